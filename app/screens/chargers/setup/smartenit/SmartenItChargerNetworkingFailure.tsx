/*
 * Offers two ways on after a failed attempt to reach the charger: trying again with the same
 * network, or opening the instructions for a manual setup in a web view. The screen keeps no state
 * of its own. The name and password come in as route parameters and go back unchanged to the
 * pairing screen, so they need not be typed again.
 */
import { Pressable } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Illustration } from '#/components/Atoms/Illustration/Illustration';
import { Text } from '#/components/Atoms/Text/Text';
import { OnboardingStepContainer } from '#/components/Organisms/OnboardingStepContainer/OnboardingStepContainer';
import { OnboardingStepFooter } from '#/components/Organisms/OnboardingStepContainer/OnboardingStepFooter';
import { translate } from '#/i18n/translator';
import { useAppRoute } from '#/navigation/hooks';
import { SmartenItNavigation } from './SmartenItNavigation';

/**
 * Both texts sit inside one Pressable, so the whole sentence reacts to a press and not just its
 * underlined end.
 */
const ManualSetUp = () => (
  <Pressable
    accessibilityRole="link"
    onPress={SmartenItNavigation.onStartManualWiFiSetupPressed}
    style={{ minHeight: 44, justifyContent: 'center' }}
    testID="button-smartenit-manual"
  >
    <Text variant="body.regular" textAlign="center">
      {translate('smartenIt.chargerNetworkingFailure.manual1')}
      <Text variant="body.regular" textDecoration="underline">
        {translate('smartenIt.chargerNetworkingFailure.manual2')}
      </Text>
    </Text>
  </Pressable>
);

/** The charger wasn't found, or didn't answer. */
export function SmartenItChargerNetworkingFailure() {
  // Holds the `ssid` and `password` of the failed attempt. Trying again hands over the whole
  // object, because the pairing screen reads both from its own parameters.
  const network = useAppRoute<'SmartenItChargerNetworkingFailure'>().params;
  return (
    <OnboardingStepContainer>
      <Box flex={1} alignItems="center" justifyContent="center" gap="16">
        <Illustration name="NoSignal" width={160} height={160} />
        <Text variant="title.sm" textAlign="center" accessibilityRole="header">
          {translate('smartenIt.chargerNetworkingFailure.title')}
        </Text>
        <Text variant="body.regular" textAlign="center">
          {translate('smartenIt.chargerNetworkingFailure.description')}
        </Text>
      </Box>
      <OnboardingStepFooter>
        <Button
          variant="filled"
          action="primary"
          label={translate('smartenIt.chargerNetworkingFailure.cta')}
          onPress={() => SmartenItNavigation.onChargerFailedTryAgainPressed(network)}
        />
        <ManualSetUp />
      </OnboardingStepFooter>
    </OnboardingStepContainer>
  );
}
