import { useCallback } from 'react';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { KeyboardAvoidingScrollView } from '#/components/Molecules/KeyboardAvoidingScrollView/KeyboardAvoidingScrollView';
import { LargeHeaderText } from '#/components/Molecules/LargeHeaderText/LargeHeaderText';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { getIsCoreApp } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { getCurrentScene } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { useHardwareBackButton } from '#/utils/hooks/useHardwareBackButton';
import { useModal } from '#/utils/hooks/useModal';
import { OnboardingLogoutConfirmationModal } from '../onboarding/OnboardingLogoutConfirmationModal';
import { usePrefilledDataSnackbar } from '../onboarding/usePrefilledDataSnackbar';
import { CountrySelectionButton } from './CountrySelectionButton';
import { ConsentFields, IdentityFields, TEST_IDS } from './fields';
import { useCompleteRegistration } from './useCompleteRegistration';

/** Asks users whose account a partner has made for what is still missing. */
export function CompleteRegistration() {
  const { form, submit, isFetching, isContinuing, prefilledData, openLink } =
    useCompleteRegistration();
  const { visible: isAsking, openModal: ask, closeModal: stay } = useModal();
  usePrefilledDataSnackbar(true, translate('completeAccount.prefilledData'));

  const toggleQuestion = isAsking ? stay : ask;
  const handleBack = useCallback(() => {
    if (getCurrentScene() !== AppStackRouteNames.CompleteRegistration) return false;
    toggleQuestion();
    return true;
  }, [toggleQuestion]);
  useHardwareBackButton(handleBack);

  return (
    <>
      <ScreenFrame testID="screen-complete-registration">
        <NavBar
          hasBackButton
          onBackPress={toggleQuestion}
          testIDBackButton={TEST_IDS.BACK_BUTTON}
        />
        <KeyboardAvoidingScrollView
          keyboardViewProps={{ keyboardVerticalOffset: 70 }}
          scrollViewProps={{
            contentContainerStyle: { flexGrow: 1 },
            showsVerticalScrollIndicator: false,
          }}
        >
          <LargeHeaderText
            title={translate('completeAccount.title')}
            containerProps={{ px: '8', mb: '8' }}
          />
          <Box gap="16" px="16">
            <IdentityFields
              control={form.control}
              setFocus={form.setFocus}
              isNameLocked={Boolean(prefilledData.name)}
              isEmailLocked={Boolean(prefilledData.email)}
            />
            {getIsCoreApp() && <CountrySelectionButton />}
          </Box>
          <Box gap="16" px="16" py="24">
            <ConsentFields control={form.control} openLink={openLink} />
          </Box>
          <StickyBottomNav shouldFillBottom>
            <Button
              variant="filled"
              action="primary"
              label={translate('completeAccount.submitButtonTitle')}
              loading={isContinuing}
              onPress={submit}
              testID={TEST_IDS.SUBMIT_BUTTON}
            />
          </StickyBottomNav>
        </KeyboardAvoidingScrollView>
        <LoadingOverlay visible={isFetching} />
      </ScreenFrame>
      <OnboardingLogoutConfirmationModal visible={isAsking} onDismiss={stay} />
    </>
  );
}
