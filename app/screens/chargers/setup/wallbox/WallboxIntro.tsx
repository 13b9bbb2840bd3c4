import { useEffect } from 'react';
import { Platform } from 'react-native';
import { Button } from '#/components/Atoms/Button/Button';
import { Input } from '#/components/Molecules/Input/Input';
import { InputIcon } from '#/components/Molecules/Input/InputIcon';
import { SNACKBAR_CONFIG } from '#/components/Molecules/Snackbar/messages';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { BottomModalProvider } from '#/components/Organisms/BottomModalProvider/BottomModalProvider';
import { OnboardingStepContainer } from '#/components/Organisms/OnboardingStepContainer/OnboardingStepContainer';
import { OnboardingStepFooter } from '#/components/Organisms/OnboardingStepContainer/OnboardingStepFooter';
import { APP_CONFIG } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { copyText } from '#/platform/clipboard';
import { vibrateLight } from '#/platform/haptics';
import { WallboxConfirmationModal } from './WallboxConfirmationModal';

const TEST_IDS = {
  BACK: 'button-findWallbox-back',
  COPY: 'wallbox-copy',
  TITLE: 'text-findWallbox-title',
} as const;

/** From version 13 on Android says itself that something was copied. */
const SAYS_WHAT_IS_COPIED = Platform.OS === 'android' && Platform.Version >= 33;

async function copyAddress() {
  await copyText(APP_CONFIG.OCPP_SERVER_URL);
  vibrateLight();
  if (!SAYS_WHAT_IS_COPIED) SnackbarProvider.show(SNACKBAR_CONFIG.SUCCESS_INPUT_COPIED);
}

function askWhetherReady() {
  SnackbarProvider.hide();
  BottomModalProvider.show({
    children: <WallboxConfirmationModal />,
    options: { outsideTapCanDismiss: true, withCloseIcon: true },
  });
}

/** The charger finds us by an address that its owner enters in the maker's app. */
export function WallboxIntro() {
  const navigation = useAppStackNavigation();
  // What was copied is told here alone.
  useEffect(() => navigation.addListener('blur', SnackbarProvider.hide), [navigation]);
  return (
    <OnboardingStepContainer
      iconName="Plug"
      title={translate('wallbox.intro.title')}
      description={translate('wallbox.intro.description')}
      testIDTitle={TEST_IDS.TITLE}
      testIDButtonBack={TEST_IDS.BACK}
    >
      <Input
        label={translate('wallbox.intro.ocppInfo')}
        value={APP_CONFIG.OCPP_SERVER_URL}
        isReadOnly
        trailingComponent={
          <InputIcon
            set="regular"
            name="Copy"
            label={translate('wallbox.intro.ocppInfo')}
            onPress={() => copyAddress().catch(SnackbarProvider.showFailure)}
            testID={TEST_IDS.COPY}
          />
        }
      />
      <OnboardingStepFooter>
        <Button
          variant="filled"
          action="primary"
          label={translate('Continue')}
          onPress={askWhetherReady}
        />
      </OnboardingStepFooter>
    </OnboardingStepContainer>
  );
}
