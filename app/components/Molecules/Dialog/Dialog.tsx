import { type ComponentProps, useId, useRef } from 'react';
import { KeyboardAvoidingView, Modal, StyleSheet } from 'react-native';
import { CoverContext } from '#/components/Atoms/Box/cover';
import { SnackbarHost } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { FootContext } from '#/utils/hooks/foot';
import { useOpenDialog } from '#/utils/openDialogs';

type DialogProps = Omit<ComponentProps<typeof Modal>, 'onRequestClose'> & {
  title?: string;
  onRequestClose?: () => void;
};

/** A window over the dimmed screen. Without a title it is called by all that it says. */
export function Dialog({ title, children, ...props }: DialogProps) {
  const id = useId();
  const { visible = true, onRequestClose } = props;
  const isShown = useOpenDialog(visible, onRequestClose);
  // What closes it often takes away what it speaks of: it fades out with its last words.
  const content = useRef(children);
  if (visible) content.current = children;
  // Most dialogs of a screen never open, so they cost it nothing. One that has closed fades out.
  const wasOpened = useRef(false);
  wasOpened.current ||= isShown;
  if (!wasOpened.current) return null;
  return (
    <Modal
      transparent
      statusBarTranslucent
      animationType="fade"
      aria-label={title}
      aria-labelledby={title ? undefined : id}
      {...props}
      visible={isShown}
    >
      <KeyboardAvoidingView id={id} behavior="padding" style={styles.content}>
        <CoverContext value={null}>
          <FootContext value={null}>{content.current}</FootContext>
        </CoverContext>
      </KeyboardAvoidingView>
      <SnackbarHost isInDialog isOpen={isShown} />
    </Modal>
  );
}

const styles = StyleSheet.create({ content: { flex: 1 } });
