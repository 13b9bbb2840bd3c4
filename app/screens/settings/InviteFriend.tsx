import { useState } from 'react';
import { Pressable } from 'react-native';
import { Analytics } from '#/analytics/Analytics';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { APP_CONFIG, getIsCoreApp } from '#/config/appConfig';
import { getAnimation } from '#/config/pictures';
import { translate } from '#/i18n/translator';
import { useAppRoute } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { copyText } from '#/platform/clipboard';
import { LottieView } from '#/platform/LottieView';
import { shareText } from '#/platform/share';
import { pctHeight } from '#/theme/metrics';
import { logError } from '#/utils/crashReporting';
import { useAppRating } from '../appRating/useAppRating';

function InviteFriendImage({ testID }: { testID: string }) {
  const source = getAnimation('friendPlane');
  if (!source) return null;
  // On a small phone it leaves room for the code.
  const height = Math.min(250, pctHeight(37));
  return <LottieView source={source} style={{ width: '100%', height }} testID={testID} />;
}

type CodeCardProps = { code: string; onPress: () => void };

function CodeCard({ code, onPress }: CodeCardProps) {
  const [isPressed, setIsPressed] = useState(false);
  return (
    <Box
      as={Pressable}
      accessibilityRole="button"
      onPress={onPress}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      alignItems="center"
      gap="8"
      p="16"
      background={`cards.default.${isPressed ? 'pressed' : 'active'}.fill`}
      borderRadius="cards.default"
      testID="card-invite-code"
    >
      <Text variant="footnote.title">{translate('inviteFriendScreen.bubbleTitle')}</Text>
      <Text variant="title.lg" textAlign="center">
        {code}
      </Text>
      <Text variant="footnote.body">{translate('inviteFriendScreen.bubbleFooter1')}</Text>
    </Box>
  );
}

const BUTTON = 'invite-friend-button';

/** The user's invite code, to copy or to send. */
export function InviteFriend() {
  const { referralCode } = useAppRoute<'InviteFriend'>().params;
  const buttonLabel = translate('inviteFriendScreen.buttonTitle');
  const { requestAppRating } = useAppRating();

  const copyCode = async () => {
    try {
      await copyText(referralCode);
      const message = translate('snackbarMessages.inviteFriendCodeCopied');
      SnackbarProvider.show({ type: 'SUCCESS', message });
      if (!getIsCoreApp()) requestAppRating();
    } catch (error) {
      SnackbarProvider.showFailure(error);
    }
  };
  const share = async () => {
    const screenName = AppStackRouteNames.InviteFriend;
    Analytics.logButtonPressed({ buttonLabel, buttonName: BUTTON, screenName });
    const text = translate('inviteFriendScreen.shareMessage', { referralCode });
    const message = `${text} ${APP_CONFIG.INVITE_FRIEND_URL}`;
    try {
      if (await shareText(message)) requestAppRating();
    } catch (error) {
      logError(error);
      SnackbarProvider.showFailure(error);
    }
  };

  return (
    <ScreenFrame>
      <NavBar
        hasBackButton
        testIDBackButton="button-back"
        title={translate('inviteFriendScreen.title')}
      />
      <ScrollView contentContainerStyle={{ gap: 24, paddingHorizontal: 16, paddingBottom: 24 }}>
        <InviteFriendImage testID="invite-friend-image" />
        <Text variant="body.regular" textAlign="center">
          {translate('inviteFriendScreen.text')}
        </Text>
        <CodeCard code={referralCode} onPress={copyCode} />
      </ScrollView>
      {getIsCoreApp() && (
        <StickyBottomNav>
          <Button
            variant="filled"
            action="primary"
            label={buttonLabel}
            onPress={share}
            testID={BUTTON}
          />
        </StickyBottomNav>
      )}
    </ScreenFrame>
  );
}
