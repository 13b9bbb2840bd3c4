import { WebView } from 'react-native-webview';
import type { WebPageProps } from './WebPage.types';

/** A web page within the app. */
export const WebPage = ({ address, onError, ...props }: WebPageProps) => (
  <WebView
    source={{ uri: address }}
    onError={({ nativeEvent }) => onError(nativeEvent.description)}
    {...props}
  />
);
