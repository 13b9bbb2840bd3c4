/*
 * Lays a card over a dimming layer inside a Dialog, and offers the stacks and texts that fill the
 * card. The card comes first in the tree and is lifted over the layer by its zIndex. Its wrapper
 * takes no touches itself, so a tap beside the card reaches the layer, which calls onRequestClose
 * if outside taps are allowed. The children scroll within the card, which may shrink on a short
 * screen.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { Text } from '#/components/Atoms/Text/Text';
import { fontTokens } from '#/components/Atoms/Text/variants';
import { Dialog } from '#/components/Molecules/Dialog/Dialog';
import { DialogScrollView } from '#/components/Molecules/ScreenFrame/scrollers';

type CenterModalProps = {
  visible: boolean;
  /**
   * Only asks for closing. The caller must answer by passing visible as false, or the dialog
   * stays.
   */
  onRequestClose: () => void;
  /**
   * While this is false the layer still dims the screen, but its Pressable is disabled.
   */
  outsideTapCanDismiss?: boolean;
  testID?: string;
  children?: ReactNode;
};

/** A dialog in the middle of the dimmed screen. */
export const CenterModal = ({
  visible,
  onRequestClose,
  outsideTapCanDismiss = false,
  testID,
  children,
}: CenterModalProps) => (
  <Dialog visible={visible} onRequestClose={onRequestClose} testID={testID}>
    <Box
      flex={1}
      alignItems="center"
      justifyContent="center"
      py="24"
      pointerEvents="box-none"
      // Browsers give the first focus to what comes first.
      zIndex={1}
    >
      <Box
        background="modal.background.fill"
        borderRadius="modal.centre.xl"
        shrink={1}
        px="modal.centre.horizontalPadding"
        py="modal.centre.verticalPadding"
        width="90%"
        maxWidth={480}
      >
        <DialogScrollView>
          <Box gap="modal.centre.verticalGap">{children}</Box>
        </DialogScrollView>
      </Box>
    </Box>
    <Pressable
      style={StyleSheet.absoluteFill}
      disabled={!outsideTapCanDismiss}
      onPress={onRequestClose}
      focusable={false}
      accessible={false}
      importantForAccessibility="no"
    >
      <Box flex={1} background="modal.overlay.fill" opacity="opacity.modal.overlay.40" />
    </Pressable>
  </Dialog>
);

type Content = { children?: ReactNode };

export const ModalContent = ({ children }: Content) => (
  <Stack gap="modal.centre.content.verticalGap">{children}</Stack>
);

export const ModalHeading = ({ children }: Content) => (
  <Text variant="modal.header" textAlign="center" accessibilityRole="header">
    {children}
  </Text>
);

/**
 * The font tokens are spread last, so a prop among them with the same name would win over
 * textAlign or color.
 */
export const ModalText = ({ children }: Content) => (
  <Text textAlign="center" color="text.modal.body.fill" {...fontTokens('text.modal.body')}>
    {children}
  </Text>
);

export const ModalButtonGroup = ({ children }: Content) => (
  <Stack gap="modal.centre.buttonGroup.verticalGap">{children}</Stack>
);
