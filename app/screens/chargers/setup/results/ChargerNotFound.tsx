import { APP_CONFIG } from '#/config/appConfig';
import { ChargerMakes } from '#/config/enumerations';
import { type TranslationKey, translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { isOpen } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { ChargerError } from '#/screens/onboarding/ChargerError';
import { useChargerStep } from '../useChargerStep';
import { openSupportedChargers, writeToSupport } from './help';

type Action = [title: TranslationKey, onPress: () => void];
type Variant = { description: TranslationKey; first: Action; second: Action };

const SUPPORT: Action = [
  'chargeNotFoundScreen.buttonSupport',
  () => {
    const to = APP_CONFIG.EMAIL_SUPPORT;
    if (to) writeToSupport('chargeNotFoundScreen', to);
  },
];
const MORE_INFO: Action = ['chargeNotFoundScreen.buttonMoreInfo', openSupportedChargers];

/** What to do about it depends on the make, and on whether the car can charge smart anyway. */
function useVariant(selectedEVSE?: ChargerMakes): Variant {
  const { goBack, popTo } = useAppStackNavigation();
  const { isCarLinked } = useChargerStep();
  if (isOpen(AppStackRouteNames.SmartenItPasswordEntry)) {
    const correct = () => popTo(AppStackRouteNames.SmartenItPasswordEntry);
    const description = 'chargeNotFoundScreen.descriptionWiFi';
    return { description, first: ['chargeNotFoundScreen.tryAgain', correct], second: SUPPORT };
  }
  const tryAgain: Action = ['chargeNotFoundScreen.tryAgain', goBack];
  if (isCarLinked) {
    const description = 'chargeNotFoundScreen.descriptionConnectedCar';
    return { description, first: tryAgain, second: SUPPORT };
  }
  if (selectedEVSE === ChargerMakes.Wallbox || selectedEVSE === ChargerMakes.Zaptec) {
    const description = 'chargeNotFoundScreen.descriptionWallbox';
    return { description, first: tryAgain, second: SUPPORT };
  }
  const isEO = selectedEVSE === ChargerMakes.EO;
  return {
    description: isEO ? 'chargeNotFoundScreen.descriptionEO' : 'chargeNotFoundScreen.description',
    first: SUPPORT,
    second: MORE_INFO,
  };
}

export function ChargerNotFound() {
  const { selectedEVSE } = useAppRoute<'ChargerNotFound'>().params;
  const { isOnboarding, finishStep } = useChargerStep();
  const { description, first, second } = useVariant(selectedEVSE);
  return (
    <ChargerError
      title={translate('chargeNotFoundScreen.title')}
      description={translate(description)}
      onContinue={isOnboarding ? finishStep : undefined}
      buttonSupportTitle={translate(first[0])}
      onSupportPress={first[1]}
      buttonInfoTitle={translate(second[0])}
      onMoreInfoPress={second[1]}
      chargerMake={selectedEVSE}
      testID="ChargerNotFound"
    />
  );
}
