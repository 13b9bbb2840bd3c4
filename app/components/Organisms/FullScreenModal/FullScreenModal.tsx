import { memo, type ReactNode } from 'react';
// biome-ignore lint/style/noRestrictedImports: the page around it ends above the bar
import { Modal, ScrollView, View } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { Box } from '#/components/Atoms/Box/Box';
import { CoverContext } from '#/components/Atoms/Box/cover';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Text } from '#/components/Atoms/Text/Text';
import { IconButton } from '#/components/Atoms/Touchable/IconButton';
import { SnackbarHost } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { translate } from '#/i18n/translator';
import { useOpenDialog } from '#/utils/openDialogs';

type FullScreenModalProps = {
  visible: boolean;
  title?: string;
  closeModal: () => void;
  scrollable?: boolean;
  withCloseIcon?: boolean;
  children?: ReactNode;
};

/** A page that slides over the whole screen. */
export const FullScreenModal = memo(
  ({
    visible,
    title,
    closeModal,
    scrollable = true,
    withCloseIcon = true,
    children,
  }: FullScreenModalProps) => {
    const isShown = useOpenDialog(visible, closeModal);
    return (
      <Modal visible={isShown} animationType="slide" aria-label={title} onRequestClose={closeModal}>
        <CoverContext value={null}>
          <SafeAreaProvider>
            <Box
              as={SafeAreaView}
              background="modal.background.fill"
              flex={1}
              gap="modal.bottomSheet.verticalGap"
              py="modal.bottomSheet.verticalPadding"
            >
              {withCloseIcon && (
                <Box px="modal.bottomSheet.horizontalPadding" alignItems="flex-start">
                  <IconButton onPress={closeModal} label={translate('Close')}>
                    <Icon
                      set="regular"
                      name="Xmark"
                      size="md"
                      fill="text.modal.header.fill"
                      testID="close-icon"
                    />
                  </IconButton>
                </Box>
              )}
              <Box
                as={scrollable ? ScrollView : View}
                flex={1}
                px="modal.bottomSheet.horizontalPadding"
              >
                {title && (
                  <Text variant="title.md" accessibilityRole="header">
                    {title}
                  </Text>
                )}
                {children}
              </Box>
            </Box>
          </SafeAreaProvider>
        </CoverContext>
        <SnackbarHost isInDialog isOpen={isShown} />
      </Modal>
    );
  },
);
