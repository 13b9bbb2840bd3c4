import { Button } from '#/components/Atoms/Button/Button';
import { Stack } from '#/components/Atoms/Stack/Stack';
import {
  BottomModalContent,
  BottomModalHeading,
  BottomModalText,
} from '#/components/legacy/BottomModal/BottomModal';
import { BottomModalQuestion } from '#/components/legacy/BottomModal/BottomModalQuestion';
import { BottomModalProvider } from '#/components/Organisms/BottomModalProvider/BottomModalProvider';
import { translate } from '#/i18n/translator';

/** Without trickle charging the car may fall asleep, and can't be steered then. */
export const TurnOffTrickleChargeModal = ({ onConfirm }: { onConfirm: () => void }) => (
  <BottomModalQuestion
    title={translate('turnOffTrickleChargeModal.title')}
    text={translate('turnOffTrickleChargeModal.body')}
    answers={[
      {
        label: translate('turnOffTrickleChargeModal.buttonCancel'),
        onPress: BottomModalProvider.hide,
      },
      {
        label: translate('turnOffTrickleChargeModal.buttonConfirm'),
        onPress: () => {
          onConfirm();
          BottomModalProvider.hide();
        },
      },
    ]}
  />
);

export const TurnOnTrickleChargeModal = () => (
  <Stack gap="24">
    <BottomModalContent>
      <BottomModalHeading>{translate('turnOnTrickleChargeModal.title')}</BottomModalHeading>
      <BottomModalText>{translate('turnOnTrickleChargeModal.body')}</BottomModalText>
    </BottomModalContent>
    <Button
      variant="filled"
      action="primary"
      label={translate('turnOnTrickleChargeModal.button')}
      onPress={BottomModalProvider.hide}
    />
  </Stack>
);
