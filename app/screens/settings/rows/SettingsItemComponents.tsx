import type { ComponentType } from 'react';
import { useSelector } from 'react-redux';
import {
  getFAQsURL,
  getImprintURL,
  getPrivacyPolicyURL,
  getTermsAndConditionsURL,
} from '#/config/appConfig';
import { SettingsItem } from '#/config/enumerations';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { getLegalCountry, referralCodeSelector } from '#/redux/userProfile/slice';
import { ChatToUsSettingsItemRow } from '#/screens/support/ChatToUsSettingsItemRow';
import { EmailUsSettingsItemRow } from '#/screens/support/EmailUsSettingsItemRow';
import {
  CarSettingsItemRow,
  ChargerSettingsItemRow,
  SolarSettingsItemRow,
  TariffSettingsItemRow,
  UserAddressRow,
} from './homeRows';
import { GenericSettingsItemRow } from './SettingsItemRow';

function InviteAFriendSettingsItemRow() {
  const referralCode = useSelector(referralCodeSelector);
  if (!referralCode) return null;
  return (
    <GenericSettingsItemRow
      iconName="FaceSmile"
      title="accountScreen.inviteFriend"
      navRoute={AppStackRouteNames.InviteFriend}
      navParams={{ referralCode }}
      testID="refer-a-friend"
    />
  );
}

function PrivacyPolicySettingsItemRow() {
  const source = getPrivacyPolicyURL(useSelector(getLegalCountry) ?? undefined);
  if (!source) return null;
  return (
    <GenericSettingsItemRow
      iconName="Shield"
      title="accountScreen.privacyPolicy"
      navRoute={AppStackRouteNames.Webview}
      navParams={{ source }}
      testID="privacy-policy"
    />
  );
}

function TermsAndConditionsSettingsItemRow() {
  const source = getTermsAndConditionsURL(useSelector(getLegalCountry) ?? undefined);
  if (!source) return null;
  return (
    <GenericSettingsItemRow
      iconName="FileLines"
      title="accountScreen.termsAndConditions"
      navRoute={AppStackRouteNames.Webview}
      navParams={{ source }}
      testID="terms-and-conditions"
    />
  );
}

/** The row of each entry that an edition's settings can hold. */
export const SettingsItemComponents: Readonly<Record<SettingsItem, ComponentType>> = {
  [SettingsItem.CarSettings]: CarSettingsItemRow,
  [SettingsItem.ChargerSettings]: ChargerSettingsItemRow,
  [SettingsItem.ChargingLocation]: UserAddressRow,
  [SettingsItem.ChatToUs]: ChatToUsSettingsItemRow,
  [SettingsItem.EmailUs]: EmailUsSettingsItemRow,
  [SettingsItem.InviteAFriend]: InviteAFriendSettingsItemRow,
  [SettingsItem.PrivacyPolicy]: PrivacyPolicySettingsItemRow,
  [SettingsItem.Solar]: SolarSettingsItemRow,
  [SettingsItem.Tariff]: TariffSettingsItemRow,
  [SettingsItem.TermsAndConditions]: TermsAndConditionsSettingsItemRow,
  [SettingsItem.Account]: () => (
    <GenericSettingsItemRow
      iconName="User"
      title="settingsScreen.personalDetails"
      navRoute={AppStackRouteNames.PersonalDetails}
      testID="personal-detail"
    />
  ),
  [SettingsItem.BillingAccounts]: () => (
    <GenericSettingsItemRow
      iconName="ArrowRightArrowLeft"
      title="accountScreen.billingAccount"
      navRoute={AppStackRouteNames.BillingAccounts}
      navParams={{ openingScreen: 'settings' }}
      testID="settings-billingAccount"
    />
  ),
  [SettingsItem.DeveloperMenu]: () => (
    <GenericSettingsItemRow
      iconName="Wrench"
      title="accountScreen.developer.menu"
      navRoute={AppStackRouteNames.DeveloperMenu}
      testID="dev-menu"
    />
  ),
  [SettingsItem.HelpAndFAQs]: () => (
    <GenericSettingsItemRow
      iconName="CommentQuestion"
      title="accountScreen.faqs"
      navRoute={AppStackRouteNames.Webview}
      navParams={{ showNavbarInfo: true, source: getFAQsURL() }}
      testID="help-and-faqs"
    />
  ),
  [SettingsItem.Impress]: () => (
    <GenericSettingsItemRow
      iconName="File"
      title="accountScreen.imprint"
      navRoute={AppStackRouteNames.Webview}
      navParams={{ source: getImprintURL() }}
      testID="imprint"
    />
  ),
  [SettingsItem.Preferences]: () => (
    <GenericSettingsItemRow
      iconName="Wrench"
      title="accountScreen.preferences"
      navRoute={AppStackRouteNames.Preferences}
      testID="settings-preferences"
    />
  ),
  [SettingsItem.ProgramParticipationAgreement]: () => (
    <GenericSettingsItemRow
      iconName="File"
      title="accountScreen.pilotAgreement"
      navRoute={AppStackRouteNames.ProgramParticipationAgreement}
      navParams={{ forcingSignature: false, readOnly: true }}
      testID="participation-agreement"
    />
  ),
  [SettingsItem.PushNotifications]: () => (
    <GenericSettingsItemRow
      iconName="Bell"
      title="accountScreen.pushNotificationsTitle"
      navRoute={AppStackRouteNames.PushNotifications}
      testID="push-notifications"
    />
  ),
  [SettingsItem.Tier]: () => (
    <GenericSettingsItemRow
      iconName="License"
      title="accountScreen.aboutYourTier"
      navRoute={AppStackRouteNames.ProgramTierSelected}
      testID="tier-details"
    />
  ),
};
