import { Button } from '#/components/Atoms/Button/Button';
import { APP_CONFIG } from '#/config/appConfig';
import { BUILD_INFO, isStagingApp } from '#/config/build';
import { useDemoMode } from '#/demo/useDemoMode';
import { translate } from '#/i18n/translator';
import { deviceName, osVersion } from '#/platform/device';
import { openEmailClient } from '#/utils/mail';

/** Writes to the support team, with what they ask for first. */
export function NeedHelpButton() {
  const { isDemoMode } = useDemoMode();
  const write = () =>
    openEmailClient({
      to: APP_CONFIG.EMAIL_SUPPORT,
      subject: translate('chargeHistory.needHelp.emailTitle', { appName: APP_CONFIG.APP_ID }),
      body: translate('chargeHistory.needHelp.emailBody', {
        model: deviceName,
        OS: osVersion,
        appVersion: BUILD_INFO.SEMVER_NUMBER,
        build: BUILD_INFO.BUILD_NUMBER,
        env: isStagingApp() ? 'Staging' : 'Live',
      }),
    });
  return (
    <Button
      variant="outline"
      action="primary"
      label={translate('chargeHistory.buttonTitle')}
      onPress={isDemoMode ? undefined : write}
    />
  );
}
