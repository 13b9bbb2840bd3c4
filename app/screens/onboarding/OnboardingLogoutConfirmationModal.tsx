import { Button } from '#/components/Atoms/Button/Button';
import { Stack } from '#/components/Atoms/Stack/Stack';
import {
  CenterModal,
  ModalContent,
  ModalHeading,
  ModalText,
} from '#/components/Molecules/CenterModal/CenterModal';
import { translate } from '#/i18n/translator';
import { useOauthLogout } from './useOauthLogout';

type ConfirmationProps = { visible: boolean; onDismiss: () => void };

/** Going back from the first step means leaving. */
export function OnboardingLogoutConfirmationModal({ visible, onDismiss }: ConfirmationProps) {
  const { logout } = useOauthLogout();
  return (
    <CenterModal visible={visible} onRequestClose={onDismiss} testID="onboardingWelcome.modal">
      <ModalContent>
        <ModalHeading>{translate('onboardingWelcome.backConfirmTitle')}</ModalHeading>
        <ModalText>{translate('onboardingWelcome.backConfirmInfo')}</ModalText>
      </ModalContent>
      <Stack gap="8">
        <Button
          variant="filled"
          action="primary"
          label={translate('onboardingWelcome.backConfirmButtonTitle')}
          onPress={logout}
          testID="button1-welcome-confirmLogout"
        />
        <Button
          variant="outline"
          action="primary"
          label={translate('onboardingWelcome.backCancelButtonTitle')}
          onPress={onDismiss}
          testID="button2-welcome-cancelLogout"
        />
      </Stack>
    </CenterModal>
  );
}
