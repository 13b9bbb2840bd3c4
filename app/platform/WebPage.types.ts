export type PageState = { url: string; title: string };

export type WebPageProps = {
  address: string;
  incognito?: boolean;
  allowsInlineMediaPlayback?: boolean;
  /** Runs in every page that loads. */
  injectedJavaScript?: string;
  onMessage?: (event: { nativeEvent: { data: string } }) => void;
  /** Asked before a page loads; false stops it. */
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
  onNavigationStateChange: (state: PageState) => void;
  onLoad: () => void;
  onError: (description: string) => void;
};
