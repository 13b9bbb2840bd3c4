import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { APP_CONFIG } from '#/config/appConfig';
import { isStagingApp } from '#/config/build';
import { useDemoMode } from '#/demo/useDemoMode';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames, TabRouteNames } from '#/navigation/routeNames';
import { formattedAppVersionSelector } from '#/redux/device/slice';
import { LandingCarousel } from './LandingCarousel';

const TEST_IDS = {
  START_SET_UP_BUTTON: 'button-landing-createAccountInfo',
  LOG_IN_BUTTON: 'button-landing-login',
  TEST_DRIVE_BUTTON: 'button-openDemo',
} as const;

export const FormattedAppVersion = () => (
  <Text variant="footnote.body" textAlign="center" testID="build-info">
    {useSelector(formattedAppVersionSelector)}
  </Text>
);

/** The first screen of a signed-out user: the ways into the app. */
export function Landing() {
  const navigation = useAppStackNavigation();
  const { setupDemoData } = useDemoMode();
  const startDemo = () => {
    setupDemoData();
    navigation.push(AppStackRouteNames.TabStack, { screen: TabRouteNames.Dashboard });
  };
  return (
    <ScreenFrame testID="screen-welcome">
      <ScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: 'center' }}>
        {isStagingApp() && <FormattedAppVersion />}
        <LandingCarousel />
      </ScrollView>
      <StickyBottomNav withShadow={false}>
        <Button
          variant="filled"
          action="primary"
          label={translate('landingScreen.buttonTitle1')}
          onPress={() => navigation.push(AppStackRouteNames.Register)}
          testID={TEST_IDS.START_SET_UP_BUTTON}
        />
        <Button
          variant="outline"
          action="primary"
          label={translate('landingScreen.buttonTitle2')}
          onPress={() => navigation.push(AppStackRouteNames.Login)}
          testID={TEST_IDS.LOG_IN_BUTTON}
        />
        {APP_CONFIG.DEMO_MODE && (
          <Box direction="row" wrap="wrap" alignItems="center" justifyContent="center">
            <Text variant="body.regular">
              {`${translate('landingScreen.buttonFooterText')}\u00A0`}
            </Text>
            <Button
              variant="text"
              action="primary"
              label={translate('landingScreen.buttonTitle3')}
              onPress={startDemo}
              testID={TEST_IDS.TEST_DRIVE_BUTTON}
            />
          </Box>
        )}
      </StickyBottomNav>
    </ScreenFrame>
  );
}
