import { Button } from '#/components/Atoms/Button/Button';
import { APP_CONFIG } from '#/config/appConfig';
import { BUILD_INFO, isStagingApp } from '#/config/build';
import { useDemoMode } from '#/demo/useDemoMode';
import { translate } from '#/i18n/translator';
import { deviceName, osVersion } from '#/platform/device';
import { openEmailClient } from '#/utils/mail';

/** The screen that asks names itself in the mail. */
const LABELS = {
  chargeHistory: 'chargeHistory.buttonTitle',
  chargeSessionSummary: 'chargeSessionSummary.needHelp.title',
} as const;

type NeedHelpButtonProps = { screen: keyof typeof LABELS };

/** Writes to the support team, with what they ask for first. */
export function NeedHelpButton({ screen }: NeedHelpButtonProps) {
  const { isDemoMode } = useDemoMode();
  const write = () =>
    openEmailClient({
      to: APP_CONFIG.EMAIL_SUPPORT,
      subject: translate(`${screen}.needHelp.emailTitle`, { appName: APP_CONFIG.APP_ID }),
      body: translate(`${screen}.needHelp.emailBody`, {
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
      label={translate(LABELS[screen])}
      onPress={isDemoMode ? undefined : write}
      testID="need-help-button"
    />
  );
}
