import {
  Accordian,
  AccordianPrimaryText,
  AccordianSubText,
} from '#/components/Molecules/Accordian/Accordian';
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
    {(solarModesVisible ? MODES : SOLAR_AND_GRID).map(({ title, description, reminder }) => (
      <Accordian key={title} title={translate(title)} selectable>
        <AccordianPrimaryText>{translate(description)}</AccordianPrimaryText>
        {reminder && <AccordianSubText>{translate(reminder)}</AccordianSubText>}
      </Accordian>
    ))}
  </FullScreenModal>
);
