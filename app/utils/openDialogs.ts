import { useEffect, useRef } from 'react';

/** How to close each dialog that is open. */
const dialogs = new Set<() => void>();

/** Lets a dialog be closed from elsewhere, as the phone's back button would close it. */
export function useOpenDialog(isOpen = true, onClose?: () => void) {
  const latest = useRef(onClose);
  latest.current = onClose;
  useEffect(() => {
    if (!isOpen) return;
    const close = () => latest.current?.();
    dialogs.add(close);
    return () => void dialogs.delete(close);
  }, [isOpen]);
}

/** One that waits for an answer stays. */
export function closeDialogs() {
  for (const close of [...dialogs]) close();
}
