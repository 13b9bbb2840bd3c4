/*
 * Shows a web page in the app's frame, with an optional bar on top and a loading overlay or a
 * failure view over it. The route's params give the first address and the caller's callbacks. Load
 * and failure events update the screen's own state before they reach the caller. Two of the
 * callbacks also receive setters, so the caller can swap the address, control the overlay or stop
 * hearing of navigation.
 */
import { AxiosError } from 'axios';
import { useState } from 'react';
import { KeyboardAvoidingView, Platform, StyleSheet } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Text } from '#/components/Atoms/Text/Text';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { ModalNavView } from '#/components/legacy/ModalNavView/ModalNavView';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { Coverable } from '#/components/Molecules/ScreenFrame/Coverable';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { parseLink } from '#/navigation/appLinks';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { WebPage } from '#/platform/WebPage';
import type { LoadRequest, PageState, WebPageProps } from '#/platform/WebPage.types';

/**
 * Takes a plain value only; callers are not promised React's updater form.
 */
type Setter<Value> = (value: Value) => void;

/** What a caller passes to the web view. The hooks let it watch and steer the pages. */
export type WebviewRouteParams = Pick<
  WebPageProps,
  'allowsInlineMediaPlayback' | 'injectedJavaScript' | 'onMessage'
> & {
  /** The address to open. */
  source: string;
  /** Shows the page's title and host in the bar. */
  showNavbarInfo?: boolean;
  /**
   * Takes effect only while a page shows: during a load and after a failure the button is there,
   * so the user can still leave.
   */
  hideBackButton?: boolean;
  /**
   * Replaces the default of going back one screen, so leaving is then up to the caller.
   */
  onBackHandler?: () => void;
  /** Asked before each load; it may have another address loaded instead. */
  onShouldStartLoadWithRequest?: (request: LoadRequest, setAddress: Setter<string>) => boolean;
  /**
   * Gets each navigation state until `stopForwarding(true)` is called, which counts from the next
   * render on.
   */
  onNavigationStateChange?: (
    state: PageState,
    showOverlay: Setter<boolean>,
    stopForwarding: Setter<boolean>,
  ) => void;
  onLoad?: () => void;
  onError?: (description: string) => void;
};

/**
 * Only the host is shown, followed by a literal `/...`, so a long path cannot crowd it out of the
 * single line.
 */
function PageInfo({ title, url }: PageState) {
  const page = parseLink(url);
  // Looks at the scheme alone. Any other scheme, or an address that gives no parsed page, gets the
  // warning icon, and without a page the host stays blank.
  const isSafe = page?.protocol === 'https:';
  return (
    <Box flex={1} minHeight={50} alignItems="center" justifyContent="center">
      <Text variant="body.regular" numberOfLines={1} style={{ fontWeight: 'bold' }}>
        {title}
      </Text>
      <Box direction="row" alignItems="center" gap="4">
        <Icon set="regular" name={isSafe ? 'LockKeyhole' : 'CircleExclamation'} size="xs" />
        <Text variant="subHeading.regular" numberOfLines={1}>{`${page?.hostname ?? ''}/...`}</Text>
      </Box>
    </Box>
  );
}

/**
 * `LoadFailure` takes an error, but a page reports just a description. This one, with no response
 * or status, stands for any failed page.
 */
const UNREACHABLE = new AxiosError();

const PageFailure = ({ onRetry }: { onRetry: () => void }) => (
  <Box style={StyleSheet.absoluteFill} justifyContent="center" background="appBackground.fill">
    <LoadFailure error={UNREACHABLE} onRetry={onRetry} />
  </Box>
);

/** The one place where the app shows web pages; who opens it holds the flow. */
export function WebViewContainer() {
  const navigation = useAppStackNavigation();
  const { params } = useAppRoute<'Webview'>();
  // `onShouldStartLoadWithRequest` is taken out because it gets wrapped below; the other callbacks
  // are read from `page`.
  const { source, showNavbarInfo, onShouldStartLoadWithRequest, ...page } = params;
  const [isOverlayVisible, setIsOverlayVisible] = useState(true);
  // Until the first navigation event the address also serves as the title.
  const [current, setCurrent] = useState<PageState>({ title: source, url: source });
  // `source` is only the starting value: after mounting, the address changes through the setter
  // handed to the caller.
  const [address, setAddress] = useState(source);
  const [isStopped, setIsStopped] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  // Pages that need no button of ours have their own, once they show.
  const hideBackButton = params.hideBackButton && !hasFailed && !isOverlayVisible;

  return (
    <ScreenFrame>
      {(!hideBackButton || showNavbarInfo) && (
        <ModalNavView
          hideBackButton={hideBackButton}
          onPress={params.onBackHandler ?? navigation.goBack}
          renderTitle={showNavbarInfo ? () => <PageInfo {...current} /> : undefined}
        />
      )}
      <KeyboardAvoidingView
        style={{ flex: 1 }}
        behavior={Platform.OS === 'ios' ? 'padding' : 'height'}
        keyboardVerticalOffset={50}
      >
        <Coverable flex={1}>
          <WebPage
            address={address}
            allowsInlineMediaPlayback={page.allowsInlineMediaPlayback}
            injectedJavaScript={page.injectedJavaScript}
            onMessage={page.onMessage}
            onShouldStartLoadWithRequest={
              onShouldStartLoadWithRequest &&
              ((request) => onShouldStartLoadWithRequest(request, setAddress))
            }
            onNavigationStateChange={(state) => {
              // Without the title in the bar nothing reads `current`, so the extra render is
              // spared.
              if (showNavbarInfo) setCurrent(state);
              if (!isStopped) {
                page.onNavigationStateChange?.(state, setIsOverlayVisible, setIsStopped);
              }
            }}
            onLoad={() => {
              // The overlay comes down whether or not the caller passed an `onLoad`.
              setIsOverlayVisible(false);
              page.onLoad?.();
            }}
            onError={(description) => {
              // An error ends the wait too; left up, the overlay would cover the failure view and
              // its retry.
              setIsOverlayVisible(false);
              // Brings the back button back even where the caller hid it.
              setHasFailed(true);
              page.onError?.(description);
            }}
            renderFailure={(retry) => (
              <PageFailure
                onRetry={() => {
                  // The state is reset before `retry`, so an event raised by the new attempt is
                  // not overwritten by these two lines.
                  setIsOverlayVisible(true);
                  setHasFailed(false);
                  retry();
                }}
              />
            )}
          />
        </Coverable>
        <LoadingOverlay visible={isOverlayVisible} />
      </KeyboardAvoidingView>
    </ScreenFrame>
  );
}
