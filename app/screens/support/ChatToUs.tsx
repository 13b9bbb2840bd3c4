/*
 * Shows the support chat as a web page under a row that leads back, and puts a retry view in its
 * place when it fails. A page is first loading, then loaded, then ready, and a cover lies over it
 * until it posts the ready message. A load error and a wait that runs out both set the same flag
 * in the window. Retrying clears that flag, which mounts a new page with fresh state.
 */
import { useEffect, useState } from 'react';
import { KeyboardAvoidingView, Platform, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Text } from '#/components/Atoms/Text/Text';
import { IconButton } from '#/components/Atoms/Touchable/IconButton';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { LoadingSign } from '#/components/Molecules/LoadingSign/LoadingSign';
import { getChatUrl } from '#/config/build';
import { translate } from '#/i18n/translator';
import { WebPage } from '#/platform/WebPage';
import { userEmailSelector } from '#/redux/userProfile/slice';
import { formOf } from '#/utils/rest/formOf';

/** What the page says once its chat is open. */
const READY = 'widget-opened';
/** A page that is loaded, but not a chat by then, is an error's. */
const PATIENCE = 15_000;

/**
 * The page only reports that it failed; the window decides what is shown instead.
 */
type ChatPageProps = { onFailure: () => void };

/** The chat as a page of its own, covered until one can write there. */
function ChatPage({ onFailure }: ChatPageProps) {
  const email = useSelector(userEmailSelector);
  const [isLoaded, setIsLoaded] = useState(false);
  const [isReady, setIsReady] = useState(false);
  // The wait begins when the page has loaded, not when it is mounted, so a slow load does not use
  // it up. A page loaded after 4 seconds and still silent is given up at 19. A new onFailure
  // function starts the wait again.
  useEffect(() => {
    if (!isLoaded || isReady) return;
    const timer = setTimeout(onFailure, PATIENCE);
    // Stops the timer once the chat is ready or the page is unmounted, or a working chat would be
    // replaced by the failure view.
    return () => clearTimeout(timer);
  }, [isLoaded, isReady, onFailure]);
  return (
    <Box flex={1} testID="webview">
      <WebPage
        address={`${getChatUrl()}?${formOf({ email })}`}
        onMessage={({ nativeEvent }) => {
          // Other messages are ignored. Nothing sets this back to false, so the cover does not
          // return during the life of this page.
          if (nativeEvent.data === READY) setIsReady(true);
        }}
        scrollEnabled={false}
        onNavigationStateChange={() => {}}
        onLoad={() => setIsLoaded(true)}
        onError={onFailure}
      />
      {!isReady && (
        <Box
          style={StyleSheet.absoluteFill}
          alignItems="center"
          justifyContent="center"
          background="modal.background.fill"
          testID="loading-state-screen"
        >
          <LoadingSign style={{ width: 200, height: 200 }} />
        </Box>
      )}
    </Box>
  );
}

/** The window of the support chat. */
export function ChatToUs({ onCloseModal }: { onCloseModal: () => void }) {
  // Held outside ChatPage because a failure unmounts that component, and its own state is lost
  // with it.
  const [hasFailed, setHasFailed] = useState(false);
  return (
    <Box as={SafeAreaView} flex={1} background="modal.background.fill">
      <KeyboardAvoidingView
        style={{ flex: 1 }}
        behavior={Platform.OS === 'ios' ? 'padding' : 'height'}
        keyboardVerticalOffset={50}
      >
        <Box direction="row" px="headers.horizontalPadding" py="headers.verticalGap">
          <IconButton direction="row" alignItems="center" gap="4" onPress={onCloseModal}>
            <Icon set="solid" name="ChevronLeft" fill="text.tabNavigation.tabButton.fill" />
            <Text variant="body.regular" color="text.tabNavigation.tabButton.fill">
              {translate('Back')}
            </Text>
          </IconButton>
        </Box>
        {hasFailed ? (
          <LoadFailure error={undefined} onRetry={() => setHasFailed(false)} />
        ) : (
          <ChatPage onFailure={() => setHasFailed(true)} />
        )}
      </KeyboardAvoidingView>
    </Box>
  );
}
