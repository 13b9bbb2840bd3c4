import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dialog } from '#/components/Molecules/Dialog/Dialog';
import { DialogScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { LegacyColors } from '#/theme/legacyColors';

export type CenterModalProps = {
  visible: boolean;
  closeModal: () => void;
  /** Called once it has gone; on iOS only, which shows no other window before that. */
  onDismiss?: () => void;
  children?: ReactNode;
};

export const CenterModal = memo(
  ({ visible, closeModal, onDismiss, children }: CenterModalProps) => (
    <Dialog visible={visible} onRequestClose={closeModal} onDismiss={onDismiss}>
      <View style={styles.layer}>
        <View style={styles.card}>
          <DialogScrollView>{children}</DialogScrollView>
        </View>
      </View>
    </Dialog>
  ),
);

const styles = StyleSheet.create({
  layer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: LegacyColors.DIMMED_OVERLAY,
  },
  card: {
    width: '88%',
    maxHeight: '94%',
    maxWidth: 380,
    marginHorizontal: 20,
    paddingTop: 32,
    paddingBottom: 24,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: LegacyColors.LIGHT_BACKGROUND,
  },
});
