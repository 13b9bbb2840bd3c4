import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import {
  BottomModalButtonGroup,
  BottomModalContent,
  BottomModalHeading,
  BottomModalText,
} from '#/components/legacy/BottomModal/BottomModal';
import { HTMLView } from '#/components/Molecules/HTMLView/HTMLView';
import { BottomModalProvider } from '#/components/Organisms/BottomModalProvider/BottomModalProvider';
import { OnboardingStepContainer } from '#/components/Organisms/OnboardingStepContainer/OnboardingStepContainer';
import { OnboardingStepFooter } from '#/components/Organisms/OnboardingStepContainer/OnboardingStepFooter';
import { translate } from '#/i18n/translator';
import { useOauthLogout } from '#/screens/onboarding/useOauthLogout';
import { LegacyColors } from '#/theme/legacyColors';
import { useReturnToSetup } from './useReturnToSetup';

/** Without the permission the program has no place for the user, who may come back later. */
function DeclineCard() {
  const { logout } = useOauthLogout();
  const close = BottomModalProvider.hide;
  return (
    <>
      <BottomModalContent>
        <BottomModalHeading>
          {translate('utilityAPIAuthDeclinedScreen.declineCard.title')}
        </BottomModalHeading>
        <BottomModalText>
          {translate('utilityAPIAuthDeclinedScreen.declineCard.body')}
        </BottomModalText>
      </BottomModalContent>
      <BottomModalButtonGroup>
        <Button
          variant="filled"
          action="primary"
          label={translate('utilityAPIAuthDeclinedScreen.declineCard.logOut')}
          onPress={() => {
            close();
            logout();
          }}
          testID="utilityapi-declined-logout"
        />
        <Button
          variant="outline"
          action="primary"
          label={translate('utilityAPIAuthDeclinedScreen.declineCard.keepGoing')}
          onPress={close}
        />
      </BottomModalButtonGroup>
    </>
  );
}

/** Says why the utility's permission is needed, to those who have refused it. */
export function UtilityAPIAuthDeclined() {
  const returnToSetup = useReturnToSetup();
  const openDeclineCard = () =>
    BottomModalProvider.show({
      children: <DeclineCard />,
      options: { outsideTapCanDismiss: true, withCloseIcon: true },
    });
  return (
    <OnboardingStepContainer
      iconName="CircleQuestion"
      iconColor={LegacyColors.BRAND_PRIMARY}
      title={translate('utilityAPIAuthDeclinedScreen.title')}
      onBackPress={returnToSetup}
      testIDButtonBack="utilityapi-declined-back"
    >
      <Box pb="16">
        <HTMLView value={translate('utilityAPIAuthDeclinedScreen.body')} />
      </Box>
      <OnboardingStepFooter>
        <Button
          variant="filled"
          action="primary"
          label={translate('utilityAPIAuthDeclinedScreen.return')}
          onPress={returnToSetup}
          testID="utilityapi-declined-return"
        />
        <Button
          variant="filled"
          action="caution"
          label={translate('utilityAPIAuthDeclinedScreen.decline')}
          onPress={openDeclineCard}
          testID="utilityapi-declined-decline"
        />
      </OnboardingStepFooter>
    </OnboardingStepContainer>
  );
}
