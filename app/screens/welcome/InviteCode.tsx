/*
 * Offers a field for an invite code: a row whose link asks to open a modal, and the modal itself.
 * Neither part keeps state: the code, the visibility and the error come from the caller, and
 * changes go back through callbacks. Both apply the same check, so they appear or stay away
 * together for the same scene and `isOnboarding`.
 */
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import {
  CenterModal,
  ModalContent,
  ModalHeading,
} from '#/components/Molecules/CenterModal/CenterModal';
import { Input } from '#/components/Molecules/Input/Input';
import { APP_CONFIG, getAreInvitesEnabled } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { getCurrentScene } from '#/navigation/navigationService';

/** During the onboarding the code is asked for on one screen only: the edition names it. */
const isShown = (isOnboarding: boolean) =>
  !isOnboarding || getAreInvitesEnabled(APP_CONFIG, getCurrentScene() ?? '');

type InviteCodeRowProps = {
  inviteCode?: string;
  /**
   * Defaults to true, so a caller outside the onboarding must pass false to skip the check of the
   * scene.
   */
  isOnboarding?: boolean;
  onOpenInviteCodeModal: () => void;
};

/**
 * The scene is read while rendering and not subscribed to, so a change of scene counts only at the
 * next render.
 */
export function InviteCodeRow({
  inviteCode,
  isOnboarding = true,
  onOpenInviteCodeModal,
}: InviteCodeRowProps) {
  if (!isShown(isOnboarding)) return null;
  return (
    <Box direction="row" justifyContent="center">
      {inviteCode && (
        <Text variant="body.regular" numberOfLines={1} testID="text-referredByCodeAdded">
          {`${translate('createAccount.inputAddedText', { referredByCode: inviteCode })}\u00A0`}
        </Text>
      )}
      <Text
        variant="link.semibold"
        textDecoration="text.link.semibold.textDecoration"
        accessibilityRole="button"
        onPress={onOpenInviteCodeModal}
        testID="button-register-referred-by-code"
      >
        {translate(
          inviteCode ? 'createAccount.openModalButton2' : 'createAccount.openModalButton1',
        )}
      </Text>
    </Box>
  );
}

type InviteCodeModalProps = {
  /**
   * Marks the field and gives the text below it; an empty string counts as no error.
   */
  inputError?: string;
  inviteCode?: string;
  isLoading?: boolean;
  isOnboarding?: boolean;
  visible: boolean;
  /**
   * Carries no code, as the caller already has it from `onInviteCodeChanged`.
   */
  onAddInviteCode: () => void;
  onCloseModal: () => void;
  /**
   * Gets the text as typed, spaces included; trimming is left to the caller.
   */
  onInviteCodeChanged: (text: string) => void;
};

/**
 * The input is controlled: typed text stays only if the caller passes it back as `inviteCode`. The
 * empty default gives the input a string from the first render on.
 */
export function InviteCodeModal({
  inputError,
  inviteCode = '',
  isLoading = false,
  isOnboarding = true,
  ...props
}: InviteCodeModalProps) {
  if (!isShown(isOnboarding)) return null;
  return (
    <CenterModal
      visible={props.visible}
      onRequestClose={props.onCloseModal}
      outsideTapCanDismiss
      testID="invite-code-modal"
    >
      <ModalContent>
        <ModalHeading>{translate('createAccount.modalTitle')}</ModalHeading>
        <Input
          label={translate('createAccount.modalTitle')}
          hideLabel
          placeholder={translate('createAccount.modalPlaceholder')}
          autoCapitalize="none"
          autoFocus
          value={inviteCode}
          onChangeText={props.onInviteCodeChanged}
          hasError={Boolean(inputError)}
          errorText={inputError}
          testID="input-registerModal-referredByCode"
        />
      </ModalContent>
      <Box direction="row">
        <Button
          variant="filled"
          action="primary"
          label={translate('createAccount.modalButton')}
          loading={isLoading}
          onPress={props.onAddInviteCode}
          testID="button-registerModal"
        />
      </Box>
    </CenterModal>
  );
}
