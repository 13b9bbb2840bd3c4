import { APP_CONFIG } from '#/config/appConfig';
import { ChargerMakes } from '#/config/enumerations';
import { type TranslationKey, translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames, TabRouteNames } from '#/navigation/routeNames';
import { useIsSettingsTabEnabled } from '#/navigation/tabs/useTabBarConfig';
import { useScreenBack } from '#/navigation/useScreenBack';
import { ChargerError } from '#/screens/onboarding/ChargerError';
import { useChargerStep } from '../useChargerStep';
import { openSupportedChargers, writeToSupport } from './help';

/** The onboarding goes on from the screen before; later the settings are where all began. */
function useGoBack() {
  const navigation = useAppStackNavigation();
  const { isOnboarding } = useChargerStep();
  const isSettingsTabEnabled = useIsSettingsTabEnabled();
  return () => {
    if (!isOnboarding && isSettingsTabEnabled) {
      navigation.navigate(AppStackRouteNames.TabStack, { screen: TabRouteNames.Settings });
    } else if (isOnboarding || !navigation.popTo(AppStackRouteNames.Settings)) {
      navigation.goBack();
    }
  };
}

type Action = [title: TranslationKey, onPress: () => void];
type Variant = { description: TranslationKey; filled: Action; text: Action };

const SUPPORT: Action = [
  'chargeNotFoundScreen.buttonSupport',
  () => {
    const to = APP_CONFIG.EMAIL_SUPPORT;
    if (to) writeToSupport('chargeNotFoundScreen', to);
  },
];
const MORE_INFO: Action = ['chargeNotFoundScreen.buttonMoreInfo', openSupportedChargers];

/** What to do about it depends on the make, and on whether the car can charge smart anyway. */
function useVariant(goBack: () => void): Variant {
  const { smartCarConnected, selectedEVSE } = useAppRoute<'ChargerNotFound'>().params;
  const { isOnboarding, finishStep } = useChargerStep();
  if (smartCarConnected) {
    const goOn = isOnboarding ? finishStep : goBack;
    return {
      description: 'chargeNotFoundScreen.descriptionConnectedCar',
      filled: ['chargeNotFoundScreen.buttonSupportConnectedCar', goOn],
      text: SUPPORT,
    };
  }
  if (selectedEVSE === ChargerMakes.Wallbox || selectedEVSE === ChargerMakes.Zaptec) {
    return {
      description: 'chargeNotFoundScreen.descriptionWallbox',
      filled: ['chargeNotFoundScreen.tryAgain', goBack],
      text: SUPPORT,
    };
  }
  return {
    description:
      selectedEVSE === ChargerMakes.EO
        ? 'chargeNotFoundScreen.descriptionEO'
        : 'chargeNotFoundScreen.description',
    filled: SUPPORT,
    text: MORE_INFO,
  };
}

export function ChargerNotFound() {
  const { selectedEVSE } = useAppRoute<'ChargerNotFound'>().params;
  const goBack = useGoBack();
  useScreenBack(goBack);
  const { description, filled, text } = useVariant(goBack);
  return (
    <ChargerError
      title={translate('chargeNotFoundScreen.title')}
      description={translate(description)}
      buttonSupportTitle={translate(filled[0])}
      onSupportPress={filled[1]}
      buttonInfoTitle={translate(text[0])}
      onMoreInfoPress={text[1]}
      onBackPress={goBack}
      chargerMake={selectedEVSE}
      testID="ChargerNotFound"
    />
  );
}
