import { APP_CONFIG } from '#/config/appConfig';
import { ChargerMakes } from '#/config/enumerations';
import { type TranslationKey, translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { isOpen } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { ChargerError } from '#/screens/onboarding/ChargerError';
import { useChargerStep } from '../useChargerStep';
import { openSupportedChargers, writeToSupport } from './help';

const DESCRIPTIONS: Partial<Record<ChargerMakes, TranslationKey>> = {
  [ChargerMakes.EO]: 'chargeNotFoundScreen.descriptionEO',
  [ChargerMakes.Wallbox]: 'chargeNotFoundScreen.descriptionWallbox',
  [ChargerMakes.Zaptec]: 'chargeNotFoundScreen.descriptionWallbox',
};

const contactSupport = () => {
  const to = APP_CONFIG.EMAIL_SUPPORT;
  if (to) writeToSupport('chargeNotFoundScreen', to);
};

/** Most often a number or a password was wrong. */
export function ChargerNotFound() {
  const { selectedEVSE } = useAppRoute<'ChargerNotFound'>().params;
  const { goBack, popTo } = useAppStackNavigation();
  const { isCarLinked, isOnboarding, finishStep } = useChargerStep();
  const isWiFi = isOpen(AppStackRouteNames.SmartenItPasswordEntry);
  const getDescription = (): TranslationKey => {
    if (isWiFi) return 'chargeNotFoundScreen.descriptionWiFi';
    if (isCarLinked) return 'chargeNotFoundScreen.descriptionConnectedCar';
    return (selectedEVSE && DESCRIPTIONS[selectedEVSE]) ?? 'chargeNotFoundScreen.description';
  };
  // These makes have a guide of their own on the screen.
  const hasGuide = selectedEVSE === ChargerMakes.Wallbox || selectedEVSE === ChargerMakes.Zaptec;
  return (
    <ChargerError
      title={translate('chargeNotFoundScreen.title')}
      description={translate(getDescription())}
      onContinue={isOnboarding ? finishStep : undefined}
      // Without it nothing steers the charging.
      isResultNeeded={!isCarLinked}
      buttonSupportTitle={translate('chargeNotFoundScreen.tryAgain')}
      onSupportPress={isWiFi ? () => popTo(AppStackRouteNames.SmartenItPasswordEntry) : goBack}
      buttonInfoTitle={translate('chargeNotFoundScreen.buttonSupport')}
      onMoreInfoPress={contactSupport}
      onFindOutMorePress={isWiFi || isCarLinked || hasGuide ? undefined : openSupportedChargers}
      chargerMake={selectedEVSE}
      testID="ChargerNotFound"
    />
  );
}
