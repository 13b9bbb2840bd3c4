import { HelpTopics } from '#/components/Molecules/Accordian/HelpTopics';
import { FullScreenModal } from '#/components/Organisms/FullScreenModal/FullScreenModal';
import { translate } from '#/i18n/translator';

type AboutProps = { visible: boolean; closeModal: () => void };

/** Explains the two locks. */
export const AboutLockSettingsModal = ({ visible, closeModal }: AboutProps) => (
  <FullScreenModal
    visible={visible}
    closeModal={closeModal}
    title={translate('smartTab.titleAboutLockSettings')}
  >
    <HelpTopics
      topics={(['SmartLock', 'HolidayLock'] as const).map((lock) => ({
        title: translate(`smartTab.title${lock}`),
        description: translate(`smartTab.description${lock}`),
        reminder: translate(`smartTab.reminder${lock}`),
      }))}
    />
  </FullScreenModal>
);
