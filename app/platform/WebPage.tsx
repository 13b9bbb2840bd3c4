import { useRef } from 'react';
import { WebView } from 'react-native-webview';
import type { WebPageProps } from './WebPage.types';

/** A web page within the app. */
export function WebPage({ address, onError, renderFailure, ...props }: WebPageProps) {
  const page = useRef<WebView<object>>(null);
  return (
    <WebView
      ref={page}
      source={{ uri: address }}
      onError={({ nativeEvent }) => onError(nativeEvent.description)}
      renderError={renderFailure && (() => renderFailure(() => page.current?.reload()))}
      {...props}
    />
  );
}
