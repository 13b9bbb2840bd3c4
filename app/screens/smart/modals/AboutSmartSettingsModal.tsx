import { HelpTopics } from '#/components/Molecules/Accordian/HelpTopics';
import { FullScreenModal } from '#/components/Organisms/FullScreenModal/FullScreenModal';
import { translate } from '#/i18n/translator';
import type { VisibleSettings } from '../visibility';

type AboutProps = { visible: boolean; closeModal: () => void; settings: VisibleSettings };

/** Explains the settings that this user has. */
export function AboutSmartSettingsModal({ visible, closeModal, settings }: AboutProps) {
  const topics = [
    ...(settings.offPeakSwitch ? (['OnlyChargeOffPeak', 'OffPeakPriceLimit'] as const) : []),
    ...(settings.chargerLock ? (['SmartLock', 'HolidayLock'] as const) : []),
    ...(settings.trickleSwitch ? (['TrickleCharge'] as const) : []),
  ];
  if (topics.length === 0) return null;
  return (
    <FullScreenModal
      visible={visible}
      closeModal={closeModal}
      title={translate('smartTab.titleAboutSmartSettings')}
    >
      <HelpTopics
        topics={topics.map((topic) => ({
          title: translate(`smartTab.title${topic}`),
          description: translate(`smartTab.description${topic}`),
          reminder: translate(`smartTab.reminder${topic}`),
        }))}
      />
    </FullScreenModal>
  );
}
