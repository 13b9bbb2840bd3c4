import type { ReactElement } from 'react';

export type PageState = { url: string; title: string };

/** An iPhone also asks for the frames within a page. */
export type LoadRequest = { url: string; isTopFrame?: boolean };

export type WebPageProps = {
  address: string;
  allowsInlineMediaPlayback?: boolean;
  /** False for a page that scrolls its own parts. Browsers leave that to the page. */
  scrollEnabled?: boolean;
  /** Runs in every page that loads. */
  injectedJavaScript?: string;
  onMessage?: (event: { nativeEvent: { data: string } }) => void;
  /** Asked before a page loads; false stops it. */
  onShouldStartLoadWithRequest?: (request: LoadRequest) => boolean;
  onNavigationStateChange: (state: PageState) => void;
  onLoad: () => void;
  onError: (description: string) => void;
  /** Stands where a page can't be reached. Browsers have a page of their own for that. */
  renderFailure?: (retry: () => void) => ReactElement;
};
