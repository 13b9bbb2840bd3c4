/*
 * Asks for the password of the home's Wi-Fi, and for its name if that isn't known, and has the
 * phone try them before the flow moves on to pairing. The state of that check drives the overlay:
 * a confirmed password waits for a press on the overlay's button, an unchecked one goes straight
 * on, and an error leads back to the form with a reason. Both ways forward end in the same
 * callback, which passes the name and password on.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { ErrorMessage } from '#/components/Molecules/ErrorMessage/ErrorMessage';
import { Input } from '#/components/Molecules/Input/Input';
import { PasswordInput } from '#/components/Molecules/Input/PasswordInput';
import { Note } from '#/components/Molecules/Note/Note';
import { OnboardingStepContainer } from '#/components/Organisms/OnboardingStepContainer/OnboardingStepContainer';
import { OnboardingStepFooter } from '#/components/Organisms/OnboardingStepContainer/OnboardingStepFooter';
import { translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { WiFiError } from '#/platform/WiFiError';
import { WiFiUtils } from '#/platform/WiFiUtils';
import { useAppState } from '#/utils/hooks/useAppState';
import { useDebouncedPress } from '#/utils/hooks/useDebouncedPress';
import { useMount } from '#/utils/hooks/useMount';
import { showHelpCard } from './HelpCard';
import { SmartenItNavigation } from './SmartenItNavigation';
import { WiFiConnectionOverlay, type WiFiConnectionStep } from './WiFiConnectionOverlay';
import { WiFiNetwork } from './WiFiNetwork';

type WiFiOperationState = 'Idle' | 'Processing' | 'Complete';

/**
 * Tries a password by joining the network, if the phone can. Without a chosen one it begins with the
 * phone's own.
 */
function useWiFiValidate(selectedNetwork: string | undefined, goOn: () => void) {
  const { isFocused } = useAppStackNavigation();
  const [networkName, setNetworkName] = useState(selectedNetwork);
  const [validationState, setValidationState] = useState<WiFiOperationState>('Idle');
  // Keeps the exact pair that failed along with the reason, so the form can tell whether its
  // fields still hold it. The next failure replaces it; nothing resets it.
  const [refused, setRefused] = useState<{ name: string; passphrase: string; reason: string }>();
  const readName = () => {
    // A network chosen from the list is never overwritten. If reading fails, the name stays as it
    // was, at first undefined, and the form shows a field for it.
    if (!selectedNetwork) WiFiUtils.getCurrentWiFiSSID().then(setNetworkName, () => {});
  };
  useMount(readName);
  // Whoever was on a network that the charger can't join has chosen another one in the settings.
  // Above this screen and during a check the phone changes its network by itself.
  useAppState({
    onForeground: () => {
      // Without a `networkName` the user may be typing one, and a name read now would win over it
      // in `networkName ?? typedName`.
      if (networkName && validationState === 'Idle' && isFocused()) readName();
    },
  });
  const validateNetwork = async (name: string, passphrase: string) => {
    setValidationState('Processing');
    try {
      const isChecked = await WiFiUtils.checkPassphrase(name, passphrase);
      setValidationState(isChecked ? 'Complete' : 'Idle');
      // There is no success to confirm here, so the flow goes on without a press, unless the user
      // has left the screen while the check ran.
      if (!isChecked && isFocused()) goOn();
    } catch (thrown) {
      const error = WiFiError.from(thrown);
      const reason = error.mayBeSpelling
        ? translate('smartenIt.passwordEntry.error')
        : error.message;
      setValidationState('Idle');
      setRefused({ name, passphrase, reason });
    }
  };
  // The form stays in the stack below the next screen. Without the reset to 'Idle', whoever comes
  // back to it would still find the overlay on top.
  const finish = () => {
    setValidationState('Idle');
    goOn();
  };
  return { networkName, validateNetwork, validationState, finish, refused };
}

/**
 * 'Idle' gives no step. 'Processing' yields only a title and subtitle; 'Complete' reads the
 * `validated` texts instead and adds the button with its handler.
 */
function getStep(state: WiFiOperationState, onPress: () => void): WiFiConnectionStep | undefined {
  if (state === 'Idle') return undefined;
  const isComplete = state === 'Complete';
  const text = `smartenIt.passwordEntry.${isComplete ? 'validated' : 'processing'}` as const;
  return {
    title: translate(`${text}.title`),
    subtitle: translate(`${text}.subtitle`),
    ...(isComplete && {
      isComplete,
      buttonTitle: translate('smartenIt.passwordEntry.validated.cta'),
      onPress,
    }),
  };
}

/** A field is judged once something was typed into it. */
const isBlank = (text?: string) => text !== undefined && !text.trim();

export function SmartenItPasswordEntry() {
  const { selectedNetwork } = useAppRoute<'SmartenItPasswordEntry'>().params;
  const { networkName, validateNetwork, validationState, finish, refused } = useWiFiValidate(
    selectedNetwork,
    () => goOn(),
  );
  // Undefined until the first change, but '' once emptied again: `isBlank` lets the first pass and
  // marks the second as an error.
  const [typedName, setTypedName] = useState<string>();
  const [password, setPassword] = useState<string>();
  const ssid = networkName ?? typedName;
  // Hides the reason as soon as a field differs from what failed. After 'Home' with 'abc' was
  // refused, typing 'abcd' removes the message and going back to 'abc' shows it again. The help
  // button looks at `refused` alone and stays.
  const isRefused =
    validationState === 'Idle' && refused?.name === ssid && refused?.passphrase === password;
  // Trimming is for this test only: '   ' can't be submitted, while 'abc ' is tried and passed on
  // with its space.
  const canSubmit = Boolean(ssid?.trim() && password?.trim());
  const submit = useDebouncedPress(() => {
    // The keyboard's done key calls this too, whatever the button's `inactive` says, so the fields
    // are tested again.
    if (!ssid || !password || !canSubmit) return;
    Keyboard.dismiss();
    validateNetwork(ssid, password);
  });

  // Needs `ssid`, which needs the hook's `networkName`, so it can only be defined after the hook
  // call. That is why the hook gets `() => goOn()`: passing `goOn` itself would read the constant
  // before it is initialised and throw.
  const goOn = () =>
    ssid && password && SmartenItNavigation.onConnectedToWifiContinuePressed({ ssid, password });
  return (
    <WiFiConnectionOverlay step={getStep(validationState, finish)}>
      <OnboardingStepContainer title={translate('smartenIt.passwordEntry.title')}>
        <Box gap="16">
          {networkName ? (
            <CardList mb="0">
              <WiFiNetwork ssid={networkName} />
            </CardList>
          ) : (
            <Input
              label={translate('smartenIt.passwordEntry.networkName')}
              value={typedName ?? ''}
              onChangeText={setTypedName}
              hasError={isBlank(typedName)}
              errorText={translate('smartenIt.passwordEntry.networkNameInvalid')}
              autoCapitalize="none"
              testID="input-networkName"
            />
          )}
          <PasswordInput
            isRequired
            label={translate('smartenIt.passwordEntry.password')}
            value={password ?? ''}
            onChangeText={setPassword}
            hasError={isBlank(password)}
            errorText={translate('smartenIt.passwordEntry.passwordInvalid')}
            returnKeyType="done"
            onSubmitEditing={submit}
            testID="input-password"
          />
          <Note message={translate('smartenIt.passwordEntry.info')} />
        </Box>
        <OnboardingStepFooter>
          <ErrorMessage message={isRefused ? refused?.reason : undefined} />
          <Button
            variant="filled"
            action="primary"
            label={translate(`smartenIt.passwordEntry.${refused ? 'tryAgain' : 'next'}`)}
            inactive={!canSubmit}
            onPress={submit}
            testID="button-smartenit-next"
          />
          {refused && (
            <Button
              variant="outline"
              action="primary"
              label={translate('smartenIt.passwordEntry.help')}
              onPress={() => showHelpCard('wifiDetailsErrorCard')}
            />
          )}
        </OnboardingStepFooter>
      </OnboardingStepContainer>
    </WiFiConnectionOverlay>
  );
}
