import { useSelector } from 'react-redux';
import { getSettingsItems } from '#/config/appConfig';
import { getIsInDevMode } from '#/config/build';
import type { SettingsSection } from '#/config/editions/types';
import { SettingsItem } from '#/config/enumerations';
import {
  currentProgramTierSelector,
  hasParticipationAgreementSelector,
} from '#/redux/config/slice';
import { useToggleFeature } from '#/redux/userProfile/useToggleFeature';

const isForDevelopers = getIsInDevMode();

export const useShowChatbot = () => useToggleFeature('SHOW_CHATBOT') || isForDevelopers;
export const useShowEmailUs = () => useToggleFeature('SHOW_EMAIL_US_SETTINGS') || isForDevelopers;

type Shown = { hasTier: boolean; hasAgreement: boolean; hasChat: boolean; hasEmail: boolean };

/** The edition's sections without the entries that aren't for this user. */
export function getShownSections(
  sections: SettingsSection[],
  { hasTier, hasAgreement, hasChat, hasEmail }: Shown,
) {
  const isShown: Partial<Record<SettingsItem, boolean>> = {
    [SettingsItem.Tier]: hasTier,
    [SettingsItem.ProgramParticipationAgreement]: hasAgreement,
    [SettingsItem.ChatToUs]: hasChat,
    [SettingsItem.EmailUs]: hasEmail,
  };
  return sections.map((section) => ({
    ...section,
    data: section.data.filter((item) => isShown[item] ?? true),
  }));
}

export const useSettingsSections = () =>
  getShownSections(getSettingsItems(), {
    hasTier: Boolean(useSelector(currentProgramTierSelector)),
    hasAgreement: useSelector(hasParticipationAgreementSelector),
    hasChat: useShowChatbot(),
    hasEmail: useShowEmailUs(),
  });
