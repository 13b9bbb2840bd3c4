import { Button } from '#/components/Atoms/Button/Button';
import { Stack } from '#/components/Atoms/Stack/Stack';
import {
  BottomModalContent,
  BottomModalHeading,
  BottomModalText,
} from '#/components/legacy/BottomModal/BottomModal';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { BottomModalProvider } from '#/components/Organisms/BottomModalProvider/BottomModalProvider';
import { translate } from '#/i18n/translator';
import { usePatchUserProgramDetails, type VerificationValue } from './queries';

const TEXTS = {
  email: {
    title: 'programVerification.modal.titleEmail',
    description: 'programVerification.modal.descriptionEmail',
    edit: 'programVerification.modal.tryAgainEmail',
  },
  account_number: {
    title: 'programVerification.modal.titleAccountNumber',
    description: 'programVerification.modal.descriptionAccountNumber',
    edit: 'programVerification.modal.tryAgainAccountNumber',
  },
} as const;

type ForceModalProps = VerificationValue & { supplierName: string; onSuccess: () => void };

/** Nobody has found the customer: the utility can look, unless the user has mistyped. */
export function ProgramVerificationForceModal(props: ForceModalProps) {
  const { supplierName, valueType, value, onSuccess } = props;
  const texts = TEXTS[valueType];
  const request = usePatchUserProgramDetails({
    onSuccess: () => {
      BottomModalProvider.hide();
      onSuccess();
    },
    onError: SnackbarProvider.showFailure,
  });
  return (
    <>
      <BottomModalContent>
        <BottomModalHeading>{translate(texts.title)}</BottomModalHeading>
        <BottomModalText>{translate(texts.description, { supplierName, value })}</BottomModalText>
      </BottomModalContent>
      <Stack gap="8">
        <Button
          variant="filled"
          action="primary"
          label={translate('programVerification.modal.sendAnyway')}
          loading={request.isPending}
          onPress={() => request.mutate({ valueType, value })}
          testID="verification-send-anyway"
        />
        <Button
          variant="outline"
          action="primary"
          label={translate(texts.edit)}
          inactive={request.isPending}
          onPress={BottomModalProvider.hide}
          testID="verification-try-again"
        />
      </Stack>
    </>
  );
}
