import { useEffect, useRef } from 'react';
import { Image } from 'react-native';
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import type { IconName } from '#/components/Atoms/Icon/Icons';
import { Text } from '#/components/Atoms/Text/Text';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { InfoCard, InfoCardCircle } from '#/components/Molecules/InfoCard/InfoCard';
import { InfoItem } from '#/components/Molecules/InfoItem/InfoItem';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import {
  APP_CONFIG,
  getAppCountry,
  getChargePointSupportUrl,
  getIsCoreApp,
  getOAuthClientID,
} from '#/config/appConfig';
import { images } from '#/config/pictures';
import { type TranslationKey, translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { getAccountLinkError, getAccountLinkFetching } from '#/redux/accountLink/slice';
import { getCarDetail, getCarsByIdFirstCar } from '#/redux/carsById/slice';
import { getCarBeingCreated } from '#/redux/evSetup/slice';
import type { RootState } from '#/redux/rootReducer';
import { logError } from '#/utils/crashReporting';
import { openLink } from '#/utils/openLink';
import { useChargerStep } from '../useChargerStep';

const TEST_IDS = {
  BACK: 'button-permissions-left',
  LOADING: 'chargepoint-permissions-loading',
  SUPPORT_NOTE: 'chargepoint-permissions-support-note',
} as const;

const STEPS: [icon: IconName<'light'>, title: TranslationKey, subtitle: TranslationKey][] = [
  [
    'ArrowRightToBracket',
    'chargePointPermissions.itemLoginTitle',
    'chargePointPermissions.itemLoginInfo',
  ],
  [
    'Check',
    'chargePointPermissions.itemAuthoriseTitle',
    'chargePointPermissions.itemAuthoriseInfo',
  ],
  [
    'ArrowTurnDownLeft',
    'chargePointPermissions.itemReturnTitle',
    'chargePointPermissions.itemReturnInfo',
  ],
];

/** The make of the car that is being added, or of the one that is there. */
const getOnboardedCarMake = (state: RootState) =>
  getCarBeingCreated(state)?.make?.name || getCarDetail(getCarsByIdFirstCar(state), 'make').name;

const isForAmericans = () => getIsCoreApp() || getAppCountry(getOAuthClientID()) === 'us';

function SupportNote() {
  const navigation = useAppStackNavigation();
  return (
    <InfoCard
      body={translate('chargePointPermissions.supportNote')}
      leadingComponent={
        <InfoCardCircle>
          <Image source={images.USFlag} style={{ width: 28, height: 28 }} resizeMode="contain" />
        </InfoCardCircle>
      }
      onPress={() =>
        navigation.push(AppStackRouteNames.Webview, { source: getChargePointSupportUrl() })
      }
      testID={TEST_IDS.SUPPORT_NOTE}
    />
  );
}

/** A link that fails meanwhile closes the screen. One that had failed before was a car's. */
function useLeaveOnFailure() {
  const { goBack } = useAppStackNavigation();
  const error = useSelector(getAccountLinkError);
  const known = useRef(error);
  useEffect(() => {
    if (!error || error === known.current) return;
    logError(new Error('CS_chargepoint_auth_failure'));
    goBack();
  }, [error, goBack]);
}

/** The charger is reached through its owner's account: how we get access to it. */
export function ChargePointPermissions() {
  const navigation = useAppStackNavigation();
  const { isOnboarding, finishStep } = useChargerStep();
  const isTesla = useSelector(getOnboardedCarMake) === 'Tesla';
  const isLinking = useSelector(getAccountLinkFetching);
  useLeaveOnFailure();

  const logIn = () => {
    openLink(APP_CONFIG.CHARGEPOINT_AUTHORIZATION_URL);
    // Whoever comes back finds the next step.
    navigation.push(AppStackRouteNames.FindChargePoint);
  };

  return (
    <ScreenFrame>
      <NavBar
        hasBackButton
        testIDBackButton={TEST_IDS.BACK}
        topRightButtonTitle={translate('Skip')}
        onTopRightButtonPress={isOnboarding && isTesla ? finishStep : undefined}
      />
      <ScrollView alwaysBounceVertical={false}>
        <Box gap="16" px="24" pb="16">
          <Image
            source={images.chargePointLogo}
            style={{ alignSelf: 'center', width: 180, height: 44 }}
            resizeMode="contain"
            accessibilityLabel="ChargePoint"
          />
          <Box gap="8">
            <Text variant="title.sm" accessibilityRole="header">
              {translate('chargePointPermissions.title')}
            </Text>
            <Text variant="body.regular">{translate('chargePointPermissions.description')}</Text>
          </Box>
          {STEPS.map(([icon, title, subtitle]) => (
            <InfoItem
              key={title}
              iconName={icon}
              title={translate(title)}
              subtitle={translate(subtitle)}
            />
          ))}
        </Box>
      </ScrollView>
      <StickyBottomNav withShadow={false}>
        {isForAmericans() && <SupportNote />}
        <Button
          variant="filled"
          action="primary"
          label={translate('chargePointPermissions.button')}
          onPress={logIn}
        />
      </StickyBottomNav>
      <LoadingOverlay visible={isLinking} testID={TEST_IDS.LOADING} />
    </ScreenFrame>
  );
}
