import { useSelector } from 'react-redux';
import { getSettingsItems } from '#/config/appConfig';
import { getIsInDevMode } from '#/config/build';
import type { SettingsSection } from '#/config/editions/types';
import { SettingsItem } from '#/config/enumerations';
import { demoStore } from '#/demo/demoStore';
import {
  currentProgramTierSelector,
  hasParticipationAgreementSelector,
} from '#/redux/config/slice';
import { useToggleFeature } from '#/redux/userProfile/useToggleFeature';

const isForDevelopers = getIsInDevMode();

export const useShowChatbot = () => useToggleFeature('SHOW_CHATBOT') || isForDevelopers;
export const useShowEmailUs = () => useToggleFeature('SHOW_EMAIL_US_SETTINGS') || isForDevelopers;

type Shown = {
  hasTier: boolean;
  hasAgreement: boolean;
  hasChat: boolean;
  hasEmail: boolean;
  isDemoMode: boolean;
};

/** What there is to see without an account; all else belongs to one. */
const FOR_EVERYBODY: SettingsItem[] = [
  SettingsItem.CarSettings,
  SettingsItem.Preferences,
  SettingsItem.HelpAndFAQs,
  SettingsItem.Impress,
  SettingsItem.TermsAndConditions,
  SettingsItem.PrivacyPolicy,
  SettingsItem.DeveloperMenu,
];

/** The edition's sections without the entries that aren't for this user. */
export function getShownSections(
  sections: SettingsSection[],
  { hasTier, hasAgreement, hasChat, hasEmail, isDemoMode }: Shown,
) {
  const isShown: Partial<Record<SettingsItem, boolean>> = {
    [SettingsItem.Tier]: hasTier,
    [SettingsItem.ProgramParticipationAgreement]: hasAgreement,
    [SettingsItem.ChatToUs]: hasChat,
    [SettingsItem.EmailUs]: hasEmail,
  };
  return sections.map((section) => ({
    ...section,
    data: section.data.filter((item) =>
      isDemoMode ? FOR_EVERYBODY.includes(item) : (isShown[item] ?? true),
    ),
  }));
}

export const useSettingsSections = () =>
  getShownSections(getSettingsItems(), {
    hasTier: Boolean(useSelector(currentProgramTierSelector)),
    hasAgreement: useSelector(hasParticipationAgreementSelector),
    hasChat: useShowChatbot(),
    hasEmail: useShowEmailUs(),
    isDemoMode: demoStore.use.isDemoMode(),
  });
