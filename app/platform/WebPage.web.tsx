import { useEffect, useRef } from 'react';
import type { PageState, WebPageProps } from './WebPage.types';

const isPageState = (data: unknown): data is PageState =>
  typeof data === 'object' && data !== null && 'url' in data && 'title' in data;

/** Browsers don't tell where a frame has gone, so our pages report it; others can't. */
export function WebPage({ address, onLoad, onError, ...props }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const latest = useRef(props);
  latest.current = props;
  useEffect(() => {
    const listen = ({ data, origin, source }: MessageEvent) => {
      if (source !== frame.current?.contentWindow) return;
      if (!isPageState(data)) {
        latest.current.onMessage?.({ nativeEvent: { data: String(data) } });
        return;
      }
      // A page speaks only for its own place.
      if (new URL(data.url).origin !== origin) return;
      const isWanted = latest.current.onShouldStartLoadWithRequest?.(data) ?? true;
      if (isWanted) latest.current.onNavigationStateChange(data);
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);
  return (
    <iframe
      ref={frame}
      src={address}
      title={address}
      onLoad={onLoad}
      onError={() => onError(address)}
      style={{ border: 0, flex: 1, width: '100%' }}
    />
  );
}
