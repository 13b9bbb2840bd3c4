import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';

/** How to close each dialog that is open. */
const dialogs = new Set<() => void>();

/** How long an iPhone takes to put a dialog away (ms). What it is asked to show meanwhile never appears. */
const CLOSES = 600;
let lastClosed = 0;

/** False until the last dialog has gone. */
function useIsFree(isOpen: boolean) {
  const [isFree, setIsFree] = useState(false);
  useLayoutEffect(() => {
    if (!isOpen) return;
    let isShown = false;
    const show = () => {
      isShown = true;
      setIsFree(true);
    };
    const wait = CLOSES - Math.abs(Date.now() - lastClosed);
    const timer = wait > 0 ? setTimeout(show, wait) : undefined;
    if (!timer) show();
    return () => {
      clearTimeout(timer);
      setIsFree(false);
      if (isShown) lastClosed = Date.now();
    };
  }, [isOpen]);
  return isFree || Platform.OS !== 'ios';
}

/**
 * Lets a dialog be closed from elsewhere, as the phone's back button would close it. Tells whether it
 * can show by now.
 */
export function useOpenDialog(isOpen = true, onClose?: () => void) {
  const latest = useRef(onClose);
  latest.current = onClose;
  useEffect(() => {
    if (!isOpen) return;
    const close = () => latest.current?.();
    dialogs.add(close);
    return () => void dialogs.delete(close);
  }, [isOpen]);
  const isFree = useIsFree(isOpen);
  return isOpen && isFree;
}

/** One that waits for an answer stays. */
export function closeDialogs() {
  for (const close of [...dialogs]) close();
}
