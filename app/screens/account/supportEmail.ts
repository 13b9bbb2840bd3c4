import { useSelector } from 'react-redux';
import { getEmailSupportAddress } from '#/config/appConfig';
import { getAppBuildNumber, getAppSemVerNumber, isStagingApp } from '#/config/build';
import { type TranslationKey, translate } from '#/i18n/translator';
import { deviceName, osVersion } from '#/platform/device';
import { userEmailSelector } from '#/redux/userProfile/slice';
import { openEmailClient } from '#/utils/mail';

type PhoneFact = 'OS' | 'appVersion' | 'build' | 'env' | 'model';

/** What support needs to know of the phone. */
const getEmailBody = (key: TranslationKey<PhoneFact>) =>
  translate(key, {
    OS: osVersion,
    appVersion: getAppSemVerNumber(),
    build: getAppBuildNumber(),
    env: isStagingApp() ? 'Staging' : 'Live',
    model: deviceName,
  });

type Texts = { subject: TranslationKey<'email'>; body: TranslationKey<PhoneFact> };

const FEEDBACK: Texts = {
  subject: 'accountScreen.emailSubject',
  body: 'feedbackEmail.emailBody',
};

/** Opens a prepared message to the edition's support team. */
export function useGetSupportEmail(texts = FEEDBACK) {
  const email = useSelector(userEmailSelector) ?? '';
  return () =>
    openEmailClient({
      to: getEmailSupportAddress(),
      subject: translate(texts.subject, { email }),
      body: getEmailBody(texts.body),
    });
}

export const openConfirmEnergySetupSupportEmail = (userEmail: string) =>
  openEmailClient({
    to: getEmailSupportAddress(),
    subject: translate('confirmEnergySetupScreen.emailSubject', { userEmail }),
    body: translate('confirmEnergySetupScreen.emailBody'),
  });
