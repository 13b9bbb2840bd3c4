import { type ComponentProps, useId } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { SnackbarHost } from '#/components/legacy/Snackbar/SnackbarProvider';

type DialogProps = ComponentProps<typeof Modal> & { title?: string };

/** A window over the dimmed screen. Without a title it is called by all that it says. */
export function Dialog({ title, children, ...props }: DialogProps) {
  const id = useId();
  return (
    <Modal
      transparent
      statusBarTranslucent
      animationType="fade"
      aria-label={title}
      aria-labelledby={title ? undefined : id}
      {...props}
    >
      <View id={id} style={styles.content}>
        {children}
      </View>
      <SnackbarHost isInDialog isOpen={props.visible} />
    </Modal>
  );
}

const styles = StyleSheet.create({ content: { flex: 1 } });
