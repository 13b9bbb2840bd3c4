/*
 * Settings row for writing to support; useGetSupportEmail is a hook, so it runs during render and
 * the function it returns handles the press.
 */
import { translate } from '#/i18n/translator';
import { useGetSupportEmail } from '../account/supportEmail';
import { SettingsItemRow } from '../settings/rows/SettingsItemRow';

export const EmailUsSettingsItemRow = () => (
  <SettingsItemRow
    iconName="Envelope"
    title={translate('accountScreen.emailUs')}
    onPress={useGetSupportEmail()}
    testID="email-us"
  />
);
