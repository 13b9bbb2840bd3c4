import { Button } from '#/components/Atoms/Button/Button';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { Accordion } from '#/components/legacy/Accordion/Accordion';
import {
  BottomModalButtonGroup,
  BottomModalContent,
  BottomModalHeading,
  BottomModalText,
} from '#/components/legacy/BottomModal/BottomModal';
import { FullScreenModal } from '#/components/Organisms/FullScreenModal/FullScreenModal';
import { translate } from '#/i18n/translator';

type UnsavedChangesProps = { onPressSave: () => void; onPressCancel: () => void };

export const ChargeLimitUnsavedChangesModal = ({
  onPressSave,
  onPressCancel,
}: UnsavedChangesProps) => (
  <Stack gap="24">
    <BottomModalContent>
      <BottomModalHeading>{translate('chargeLimits.unsavedChangesModal.title')}</BottomModalHeading>
      <BottomModalText>{translate('chargeLimits.unsavedChangesModal.description')}</BottomModalText>
    </BottomModalContent>
    <BottomModalButtonGroup>
      <Button
        variant="filled"
        action="primary"
        label={translate('chargeLimits.unsavedChangesModal.button1Title')}
        onPress={onPressSave}
      />
      <Button
        variant="outline"
        action="primary"
        label={translate('chargeLimits.unsavedChangesModal.button2Title')}
        onPress={onPressCancel}
      />
    </BottomModalButtonGroup>
  </Stack>
);

type InfoProps = { visible: boolean; closeModal: () => void };

export const ChargeLimitInfoModal = ({ visible, closeModal }: InfoProps) => (
  <FullScreenModal
    visible={visible}
    closeModal={closeModal}
    title={translate('chargeLimits.infoModal.title')}
  >
    <Accordion
      allCollapsed
      copyConfig={[
        {
          title: translate('chargeLimits.infoModal.item1.title'),
          description: translate('chargeLimits.infoModal.item1.description'),
        },
        {
          title: translate('chargeLimits.infoModal.item2.title'),
          description: translate('chargeLimits.infoModal.item2.description'),
        },
      ]}
    />
  </FullScreenModal>
);
