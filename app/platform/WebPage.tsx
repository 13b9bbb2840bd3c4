import { useRef } from 'react';
import { WebView } from 'react-native-webview';
import type { WebPageProps } from './WebPage.types';

/** A web page within the app. It forgets its visitor: the next user of the phone is another one. */
export function WebPage({ address, onError, renderFailure, ...props }: WebPageProps) {
  const page = useRef<WebView<object>>(null);
  return (
    <WebView
      ref={page}
      incognito
      source={{ uri: address }}
      onError={({ nativeEvent }) => onError(nativeEvent.description)}
      renderError={renderFailure && (() => renderFailure(() => page.current?.reload()))}
      {...props}
    />
  );
}
