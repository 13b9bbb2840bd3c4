import { useRef } from 'react';
import { Image } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { Note } from '#/components/Molecules/Note/Note';
import { OnboardingStepContainer } from '#/components/Organisms/OnboardingStepContainer/OnboardingStepContainer';
import { OnboardingStepFooter } from '#/components/Organisms/OnboardingStepContainer/OnboardingStepFooter';
import { images } from '#/config/pictures';
import { translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { useScreenBack } from '#/navigation/useScreenBack';
import { FailureMessage } from '#/screens/support/FailureMessage';
import { useImportCharger } from '../useImportCharger';
import { SmartenItNavigation } from './SmartenItNavigation';
import { type SmartenItConnectionState, useSmartenItConnection } from './useSmartenItConnection';
import { WiFiConnectionOverlay } from './WiFiConnectionOverlay';

const STEPS = {
  Idle: undefined,
  ConnectingToCharger: 'connecting',
  ConfiguringCharger: 'configuring',
  FindingOnSystem: 'finding',
} as const satisfies Record<SmartenItConnectionState, string | undefined>;

/** The charger opens its own Wi-Fi when its button is pressed; the rest goes by itself. */
export function SmartenItPairing() {
  const { isImporting, importCharger, error } = useImportCharger();
  const navigation = useAppStackNavigation();
  const { ssid, password } = useAppRoute<'SmartenItPairing'>().params;
  const { connectionState, performConfiguration, resetConnectionState } = useSmartenItConnection();
  const step = STEPS[isImporting ? 'FindingOnSystem' : connectionState];
  /** A charger on the home's Wi-Fi of which the server has said neither yes nor no. */
  const paired = useRef<string>(undefined);
  // It would run on unseen, and a second one could start beside it.
  useScreenBack(() => !step && navigation.goBack(), !step);

  const pair = async () => {
    const serialNumber = paired.current ?? (await performConfiguration(ssid, password));
    const isStillHere = navigation.isFocused();
    if (!serialNumber) {
      resetConnectionState();
      if (isStillHere) SmartenItNavigation.onChargerNetworkingFailed({ ssid, password });
      return;
    }
    const onCompletion = () => {
      resetConnectionState();
      // Its hotspot is gone: the next attempt only asks the server again, unless its answer has
      // opened a screen.
      paired.current = isStillHere && !navigation.isFocused() ? undefined : serialNumber;
    };
    // Whoever was led away, as by a notification, gets the charger all the same.
    const isInBackground = !isStillHere;
    importCharger({ provider: 'Smartenit', serialNumber, isInBackground, onCompletion });
  };

  return (
    <WiFiConnectionOverlay
      step={
        step && {
          title: translate(`smartenIt.pairing.${step}.title`),
          subtitle: translate(`smartenIt.pairing.${step}.subtitle`),
        }
      }
    >
      <OnboardingStepContainer
        iconName="WiFiSignal"
        title={translate('smartenIt.pairing.title')}
        description={translate('smartenIt.pairing.description1')}
      >
        <Box gap="16">
          {images.smartenItSticker && (
            <Box
              borderWidth="sm"
              borderColor="border.list.color"
              borderRadius="cards.default"
              p="8"
            >
              <Image
                source={images.smartenItSticker}
                style={{ width: '100%', height: 120 }}
                resizeMode="contain"
              />
            </Box>
          )}
          <Text variant="body.regular">{translate('smartenIt.pairing.description2')}</Text>
          <Note message={translate('smartenIt.pairing.info')} />
        </Box>
        <OnboardingStepFooter>
          <FailureMessage about={ssid} error={error} />
          <Button
            variant="filled"
            action="primary"
            label={translate('smartenIt.pairing.cta')}
            onPress={pair}
            testID="button-smartenit-pair"
          />
        </OnboardingStepFooter>
      </OnboardingStepContainer>
    </WiFiConnectionOverlay>
  );
}
