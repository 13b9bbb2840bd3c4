import { useRef, useState } from 'react';
import { WebView } from 'react-native-webview';
import { openLink } from '#/utils/openLink';
import type { LoadRequest, WebPageProps } from './WebPage.types';

/** Frames within a page may have an address of no server. Calls and messages are the phone's. */
const SCHEMES = ['http://*', 'https://*', 'about:*', 'blob:*', 'mailto:*', 'tel:*'];
const isForPhone = ({ url }: LoadRequest) => /^(mailto|tel):/.test(url);

/** A web page within the app. It forgets its visitor: the next user of the phone is another one. */
export function WebPage({ address, onError, renderFailure, ...props }: WebPageProps) {
  const { onShouldStartLoadWithRequest: mayLoad = () => true } = props;
  const page = useRef<WebView<object>>(null);
  const [timesEnded, setTimesEnded] = useState(0);
  // While the user looks for a code elsewhere, the phone may end the page, which then stays empty.
  // An iPhone brings it back where it was; Android needs a new one.
  return (
    <WebView
      key={timesEnded}
      ref={page}
      incognito
      source={{ uri: address }}
      onContentProcessDidTerminate={() => page.current?.reload()}
      onRenderProcessGone={() => setTimesEnded((times) => times + 1)}
      onError={({ nativeEvent }) => onError(nativeEvent.description)}
      renderError={renderFailure && (() => renderFailure(() => page.current?.reload()))}
      {...props}
      originWhitelist={SCHEMES}
      onShouldStartLoadWithRequest={(request) => {
        if (!isForPhone(request)) return mayLoad(request);
        openLink(request.url);
        return false;
      }}
    />
  );
}
