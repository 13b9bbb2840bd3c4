import { useForm } from 'react-hook-form';
import { useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { FormInput } from '#/components/Molecules/Input/FormInput';
import { KeyboardAvoidingScrollView } from '#/components/Molecules/KeyboardAvoidingScrollView/KeyboardAvoidingScrollView';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { isSaving } from '#/redux/saving';
import { patchUserPaymentDetailRequest } from '#/redux/userPaymentDetail/slice';
import { EMAIL_PATTERN } from '#/utils/validators';

/** The address of the user's PayPal account. */
export function EditPayPalEmail() {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const { email = '' } = useAppRoute<'EditPayPalEmail'>().params;
  const { control, formState, handleSubmit } = useForm({
    defaultValues: { email },
    mode: 'onChange',
  });
  const isPending = useSelector(isSaving(patchUserPaymentDetailRequest));
  const { isDirty, isValid } = formState;
  // The claim that may follow pays to what is stored, and shows it.
  const save = handleSubmit((form) => {
    if (isPending) return;
    if (!isDirty) return navigation.goBack();
    dispatch(
      patchUserPaymentDetailRequest({
        changes: { paypal_email_address: form.email },
        isForReward: true,
        onSuccess: () => {
          if (navigation.isFocused()) navigation.goBack();
        },
        onError: SnackbarProvider.showFailure,
      }),
    );
  });
  const title = translate('editPayPalEmail.navbarTitle');
  return (
    <ScreenFrame>
      <NavBar hasBackButton />
      <KeyboardAvoidingScrollView
        keyboardViewProps={{ keyboardVerticalOffset: 20 }}
        scrollViewProps={{ contentContainerStyle: { flexGrow: 1 } }}
      >
        <Box px="16" gap="24">
          <Text variant="title.md" accessibilityRole="header">
            {title}
          </Text>
          <FormInput
            control={control}
            name="email"
            rules={{ required: true, pattern: EMAIL_PATTERN }}
            label={title}
            placeholder={translate('editPayPalEmail.placeholder')}
            autoCapitalize="none"
            autoComplete="email"
            autoFocus
            keyboardType="email-address"
            returnKeyType="done"
            selectTextOnFocus
            onSubmitEditing={() => save()}
            testID="paypal-email"
          />
        </Box>
        <StickyBottomNav withShadow={false} shouldFillBottom>
          <Button
            variant="filled"
            action="primary"
            label={translate('editPayPalEmail.submitButtonTitle')}
            onPress={() => save()}
            inactive={!isValid}
            testID="button"
          />
        </StickyBottomNav>
      </KeyboardAvoidingScrollView>
      <LoadingOverlay visible={isPending} />
    </ScreenFrame>
  );
}
