import { Accordion } from '#/components/legacy/Accordion/Accordion';
import { BottomModalQuestion } from '#/components/legacy/BottomModal/BottomModalQuestion';
import { FullScreenModal } from '#/components/Organisms/FullScreenModal/FullScreenModal';
import { translate } from '#/i18n/translator';

type UnsavedChangesProps = { onPressSave: () => void; onPressCancel: () => void };

export const ChargeLimitUnsavedChangesModal = ({
  onPressSave,
  onPressCancel,
}: UnsavedChangesProps) => (
  <BottomModalQuestion
    title={translate('chargeLimits.unsavedChangesModal.title')}
    text={translate('chargeLimits.unsavedChangesModal.description')}
    answers={[
      { label: translate('chargeLimits.unsavedChangesModal.button1Title'), onPress: onPressSave },
      { label: translate('chargeLimits.unsavedChangesModal.button2Title'), onPress: onPressCancel },
    ]}
  />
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
