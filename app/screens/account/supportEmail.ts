import { useSelector } from 'react-redux';
import { getEmailSupportAddress, getIsCoreApp } from '#/config/appConfig';
import { getAppBuildNumber, getAppSemVerNumber, isStagingApp } from '#/config/build';
import { translate } from '#/i18n/translator';
import { deviceName, osVersion } from '#/platform/device';
import { userEmailSelector } from '#/redux/userProfile/slice';
import { openEmailClient } from '#/utils/mail';

/** What support needs to know of the phone; the editions' own teams ask for nothing. */
const getEmailBody = () =>
  getIsCoreApp()
    ? translate('feedbackEmail.emailBody', {
        OS: osVersion,
        appVersion: getAppSemVerNumber(),
        build: getAppBuildNumber(),
        env: isStagingApp() ? 'Staging' : 'Live',
        model: deviceName,
      })
    : '';

/** Opens a prepared message to the edition's support team. */
export function useGetSupportEmail() {
  const email = useSelector(userEmailSelector);
  return () =>
    openEmailClient({
      to: getEmailSupportAddress(),
      subject: translate('accountScreen.emailSubject', { email }),
      body: getEmailBody(),
    });
}

export const openConfirmEnergySetupSupportEmail = (userEmail: string) =>
  openEmailClient({
    to: getEmailSupportAddress(),
    subject: translate('confirmEnergySetupScreen.emailSubject', { userEmail }),
    body: translate('confirmEnergySetupScreen.emailBody'),
  });
