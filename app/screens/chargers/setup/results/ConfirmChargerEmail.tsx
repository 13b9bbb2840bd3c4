import { useSelector } from 'react-redux';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { OnboardingContainer } from '#/components/Organisms/OnboardingContainer/OnboardingContainer';
import { getAnimation } from '#/config/pictures';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { useScreenBack } from '#/navigation/useScreenBack';
import { userEmailSelector } from '#/redux/userProfile/slice';
import { useGetSupportEmail } from '#/screens/account/supportEmail';
import { DISC_TINT } from '#/theme/brandColour';

const TEST_IDS = {
  BACK: 'button-confirmChargerEmail-back',
  EMAIL: 'text-confirmChargerEmail-email',
  EMAIL_CORRECT: 'button-confirmChargerEmail-emailCorrect',
  EMAIL_WRONG: 'button-confirmChargerEmail-emailWrong',
  DESCRIPTION: 'text-confirmChargerEmail-description',
  HELP: 'modalNav-help',
  TITLE: 'text-confirmChargerEmail-title',
} as const;

const NO_CHARGER = {
  subject: 'noEVSE.emailSubject',
  body: 'feedbackEmail.emailBody',
} as const;

function Footer() {
  const navigation = useAppStackNavigation();
  return (
    <>
      <Button
        variant="filled"
        action="primary"
        label={translate('confirmChargerEmail.differentEmailButton')}
        onPress={() => navigation.push(AppStackRouteNames.ChargerEmail)}
        testID={TEST_IDS.EMAIL_WRONG}
      />
      <Button
        variant="outline"
        action="primary"
        label={translate('confirmChargerEmail.correctEmailButton')}
        onPress={() => navigation.push(AppStackRouteNames.ChargerNotFound)}
        testID={TEST_IDS.EMAIL_CORRECT}
      />
    </>
  );
}

/** A make without models: its chargers are known by the address that the installer was given. */
export function ConfirmChargerEmail() {
  const navigation = useAppStackNavigation();
  const email = useSelector(userEmailSelector) ?? '';
  const onEmailSupportPress = useGetSupportEmail(NO_CHARGER);
  const source = getAnimation('chargerLookup');
  const openMakes = () => navigation.navigate(AppStackRouteNames.ChargerList);
  useScreenBack(openMakes);
  return (
    <OnboardingContainer
      animation={source && { source, loop: false, colorFilters: DISC_TINT }}
      title={translate('confirmChargerEmail.title')}
      description={translate('confirmChargerEmail.description')}
      onBackPress={openMakes}
      onNavRightIconPress={() =>
        navigation.push(AppStackRouteNames.EvseInfo, { onEmailSupportPress })
      }
      FooterComponent={Footer}
      testIDButtonBack={TEST_IDS.BACK}
      testIDRightIcon={TEST_IDS.HELP}
      testIDTitle={TEST_IDS.TITLE}
      testIDDescription={TEST_IDS.DESCRIPTION}
    >
      <Text variant="body.semibold" textAlign="center" testID={TEST_IDS.EMAIL}>
        {email}
      </Text>
    </OnboardingContainer>
  );
}
