import { type ReactNode, useEffect, useRef, useState } from 'react';
import { BottomModal } from '#/components/legacy/BottomModal/BottomModal';
import { FullScreenModal } from '../FullScreenModal/FullScreenModal';

export type BottomModalOptions = {
  /** A whole page instead of a sheet. */
  fullScreen?: boolean;
  onClose?: () => void;
  outsideTapCanDismiss?: boolean;
  withCloseIcon?: boolean;
  title?: string;
  testID?: string;
};

type Content = { children: ReactNode; options?: BottomModalOptions };

const DEFAULTS = { fullScreen: false, outsideTapCanDismiss: false, withCloseIcon: false };

let host: { show: (content: Content) => void; hide: () => void } | undefined;

/** The one sheet of the app: any screen can put something into it. */
export function BottomModalProvider() {
  const [visible, setVisible] = useState(false);
  const [content, setContent] = useState<ReactNode>(null);
  const [options, setOptions] = useState<Omit<BottomModalOptions, 'onClose'>>(DEFAULTS);
  const onClose = useRef<() => void>(undefined);

  const hide = useRef(() => {
    setVisible(false);
    setContent(null);
    // Once for each sheet: a logout hides the last one again.
    const close = onClose.current;
    onClose.current = undefined;
    close?.();
  }).current;

  useEffect(() => {
    host = {
      show: ({ children, options: { onClose: close, ...look } = {} }) => {
        onClose.current = close;
        setContent(children);
        setOptions({ ...DEFAULTS, ...look });
        setVisible(true);
      },
      hide,
    };
    return () => {
      host = undefined;
    };
  }, [hide]);

  const { fullScreen, ...shown } = options;
  return fullScreen ? (
    <FullScreenModal visible={visible} closeModal={hide} scrollable={false} {...shown}>
      {content}
    </FullScreenModal>
  ) : (
    <BottomModal visible={visible} closeModal={hide} {...shown}>
      {content}
    </BottomModal>
  );
}

BottomModalProvider.show = (content: Content) => host?.show(content);
BottomModalProvider.hide = () => host?.hide();
