import { isHallixApp } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { useAppRoute } from '#/navigation/hooks';
import { ChargerError } from '#/screens/onboarding/ChargerError';
import { useChargerStep } from '../useChargerStep';
import { openSupportedChargers, writeToSupport } from './help';

/** For those whose charger isn't in the list. The onboarding goes on without it. */
export function ChargerNotSupported() {
  const { email } = useAppRoute<'ChargerNotSupported'>().params;
  const { isOnboarding, finishStep } = useChargerStep();
  const actions: [title: string, onPress: () => void][] = [
    [
      translate('chargeNotSupportedScreen.buttonSupport'),
      () => writeToSupport('chargeNotSupportedScreen', email),
    ],
    [translate('chargeNotSupportedScreen.buttonMoreInfo'), openSupportedChargers],
  ];
  // The Hallix editions have their customers read first.
  const [filled, text] = isHallixApp() ? actions.toReversed() : actions;
  return (
    <ChargerError
      title={translate('chargeNotSupportedScreen.title')}
      description={translate('chargeNotSupportedScreen.description')}
      onContinue={isOnboarding ? finishStep : undefined}
      buttonSupportTitle={filled[0]}
      onSupportPress={filled[1]}
      buttonInfoTitle={text[0]}
      onMoreInfoPress={text[1]}
      testID="ChargerNotSupported"
    />
  );
}
