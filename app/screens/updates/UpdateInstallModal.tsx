/*
 * Shows the progress of an update's download in a box centred over a dimmed layer. It holds no
 * state: isDownloading opens and closes the dialog, and progress is a fraction that sets the width
 * of the bar, so 0.25 gives 25% and null, before any progress is known, gives 0%.
 */
import { StyleSheet, View } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Text } from '#/components/Atoms/Text/Text';
import { Dialog } from '#/components/Molecules/Dialog/Dialog';
import { translate } from '#/i18n/translator';
import type { Download } from '#/platform/updates';

/**
 * The dialog asks for a handler of close requests, such as Android's back button; doing nothing
 * keeps it open until isDownloading turns false.
 */
const keepOpen = () => {};

/** Covers the app while an update downloads; nothing but its end closes it. */
export const UpdateInstallModal = ({ isDownloading, progress }: Download) => (
  <Dialog visible={isDownloading} onRequestClose={keepOpen}>
    <View style={styles.layer}>
      <Box
        width="90%"
        maxWidth={500}
        gap="16"
        p="24"
        background="modal.background.fill"
        borderRadius="modal.centre.xl"
      >
        <Text variant="body.regular">{translate('codePushDialog.downloadProgressTitle')}</Text>
        <Box direction="row" height={6} borderRadius="base.round" background="secondary.3">
          <Box
            width={`${100 * (progress ?? 0)}%`}
            borderRadius="base.round"
            background="primary.9"
          />
        </Box>
      </Box>
    </View>
  </Dialog>
);

/**
 * Stands below the component that uses it, which works because the styles are read at render,
 * after the module has run.
 */
const styles = StyleSheet.create({
  layer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
});
