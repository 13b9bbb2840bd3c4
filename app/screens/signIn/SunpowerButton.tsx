import { Button } from '#/components/Atoms/Button/Button';
import { APP_CONFIG } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { openAuthSession } from '#/platform/authSession';
import { getDeviceCountryCode } from '#/platform/locales';
import { logError } from '#/utils/crashReporting';
import { setPartnerAsked } from '#/utils/devicePreferences';

const COUNTRIES_WITHOUT = ['CA', 'US', 'JP', 'PR'];

/** Whether the solar partner's customers can sign in here. */
export const isSunpowerOffered = () =>
  Boolean(APP_CONFIG.SUNPOWER_AUTH_URL) && !COUNTRIES_WITHOUT.includes(getDeviceCountryCode());

/** Signs in with the solar partner's account, where the partner offers it. */
export function SunpowerButton() {
  const link = APP_CONFIG.SUNPOWER_AUTH_URL;
  if (!link || !isSunpowerOffered()) return null;
  const signIn = async () => {
    await setPartnerAsked();
    await openAuthSession(link, APP_CONFIG.INTERNAL_URL_SCHEME);
  };
  return (
    <Button
      variant="outline"
      action="primary"
      label={translate('createAccount.sunpower')}
      leadingIcon={{ set: 'brand', name: 'SunPower' }}
      onPress={() => signIn().catch(logError)}
    />
  );
}
