import { HelpTopics } from '#/components/Molecules/Accordian/HelpTopics';
import { FullScreenModal } from '#/components/Organisms/FullScreenModal/FullScreenModal';
import { type TranslationKey, translate } from '#/i18n/translator';

type Entry = { title: TranslationKey; description: TranslationKey; reminder?: TranslationKey };

const MODES: Entry[] = [
  {
    title: 'solarSettings.titleSolarSmartCharging',
    description: 'solarSettings.descriptionSolarSmartCharging',
    reminder: 'solarSettings.reminderSolarSmartCharging',
  },
  {
    title: 'solarSettings.titleSolarOnlyFaqs',
    description: 'solarSettings.descriptionSolarOnly',
    reminder: 'solarSettings.reminderSolarOnly',
  },
];

const SOLAR_AND_GRID: Entry[] = [
  {
    title: 'solarSettings.titleSolarAndGrid',
    description: 'solarSettings.descriptionSolarAndGrid',
  },
];

type AboutProps = { visible: boolean; solarModesVisible: boolean; closeModal: () => void };

/** Explains the ways to charge with the sun that this user has. */
export const AboutSolarSettingsModal = ({ visible, solarModesVisible, closeModal }: AboutProps) => (
  <FullScreenModal
    visible={visible}
    title={translate('solarSettings.titleHowSolarWorks')}
    closeModal={closeModal}
  >
    <HelpTopics
      topics={(solarModesVisible ? MODES : SOLAR_AND_GRID).map((entry) => ({
        title: translate(entry.title),
        description: translate(entry.description),
        reminder: entry.reminder && translate(entry.reminder),
      }))}
    />
  </FullScreenModal>
);
