import { useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { FormInput } from '#/components/Molecules/Input/FormInput';
import { KeyboardAvoidingScrollView } from '#/components/Molecules/KeyboardAvoidingScrollView/KeyboardAvoidingScrollView';
import { LargeHeaderText } from '#/components/Molecules/LargeHeaderText/LargeHeaderText';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames, TabRouteNames } from '#/navigation/routeNames';
import type { PaymentDetail } from '#/redux/userPaymentDetail/types';
import { validateEmail } from '#/utils/validators';
import { useIncentivesPaymentDetailQuery, useUpdateIncentivesPaymentDetail } from '../queries';
import { PROVIDERS } from './PaymentMethodButton';
import { formatPhoneNumber, isValidPhoneNumber, unformatPhoneNumber } from './phoneNumbers';
import { showPaymentMethodAdded } from './SelectPaymentMethod';

type Method = 'PAYPAL' | 'VENMO';

type Kind = {
  keyboardType: 'email-address' | 'numeric';
  validate: (text: string) => boolean;
  /** Puts what was typed into the usual form. */
  format?: (text: string) => string | undefined;
  toDetail: (text: string) => Partial<PaymentDetail>;
};

const KINDS: Record<Method, Kind> = {
  PAYPAL: {
    keyboardType: 'email-address',
    validate: validateEmail,
    toDetail: (paypal_email_address) => ({ paypal_email_address }),
  },
  VENMO: {
    keyboardType: 'numeric',
    validate: isValidPhoneNumber,
    format: formatPhoneNumber,
    toDetail: (text) => ({ venmo_phone_number: unformatPhoneNumber(text) ?? '' }),
  },
};

/** Takes the account that incentives are paid to, typed twice. */
function PaymentDetailsForm({ method }: { method: Method }) {
  const navigation = useAppStackNavigation();
  const { data, error, isError, isLoading, refetch } = useIncentivesPaymentDetailQuery();
  const { keyboardType, validate, format, toDetail } = KINDS[method];
  const stored = PROVIDERS[method].getAccount(data) ?? '';
  const { control, formState, getValues, handleSubmit, setFocus, setValue, trigger } = useForm({
    mode: 'onChange',
    // What is stored may arrive after the user has begun to type.
    values: { inputValue1: stored, inputValue2: stored },
    resetOptions: { keepDirtyValues: true },
  });
  const { mutate: update, isPending } = useUpdateIncentivesPaymentDetail({
    onSuccess: () => {
      // Whoever has left may have another form open by now.
      if (!navigation.isFocused()) return;
      navigation.navigate(AppStackRouteNames.TabStack, { screen: TabRouteNames.Incentives });
      showPaymentMethodAdded();
    },
    onError: SnackbarProvider.showFailure,
  });

  const { errors, isDirty, touchedFields } = formState;
  const submit = handleSubmit(({ inputValue1 }) => {
    Keyboard.dismiss();
    if (isPending) return;
    // An account that nobody has touched may have been changed on another phone.
    update({ preferred_payment_method: method, ...(isDirty && toDetail(inputValue1)) });
  });
  // One number may be typed in two ways.
  const unify = (text: string) => format?.(text) ?? text;
  const isSameAccount = (text: string) => unify(text) === unify(getValues('inputValue1'));
  const reformat = (name: 'inputValue1' | 'inputValue2') => () => {
    const text = format?.(getValues(name));
    if (text) setValue(name, text, { shouldValidate: true, shouldDirty: true });
    if (name === 'inputValue1') trigger('inputValue2');
  };
  const common = { control, keyboardType, autoCapitalize: 'none' } as const;
  // Nobody is told off for a field that they haven't come to.
  const isConfirmationBegun = touchedFields.inputValue2 || getValues('inputValue2') !== '';

  return (
    <ScreenFrame testID="screen-payment-details">
      <NavBar hasBackButton />
      <KeyboardAvoidingScrollView scrollViewProps={{ contentContainerStyle: { flexGrow: 1 } }}>
        <LargeHeaderText
          title={translate(`paymentDetails.title.${method}`)}
          containerProps={{ px: '8', mb: '8' }}
        />
        {isError && !data && <LoadFailure error={error} onRetry={refetch} />}
        <Box gap="16" px="16">
          <FormInput
            {...common}
            name="inputValue1"
            rules={{ required: true, validate, deps: 'inputValue2' }}
            label={translate(`paymentDetails.input1Label.${method}`)}
            placeholder={translate(`paymentDetails.input1Placeholder.${method}`)}
            hasError={Boolean(errors.inputValue1)}
            errorText={translate(`paymentDetails.input1InvalidText.${method}`)}
            submitBehavior="submit"
            onBlur={reformat('inputValue1')}
            onSubmitEditing={() => setFocus('inputValue2')}
            testID="input-payment-account"
          />
          <FormInput
            {...common}
            name="inputValue2"
            rules={{ required: true, validate: isSameAccount }}
            label={translate(`paymentDetails.input2Label.${method}`)}
            placeholder={translate(`paymentDetails.input2Placeholder.${method}`)}
            hasError={Boolean(errors.inputValue2) && isConfirmationBegun}
            errorText={translate(`paymentDetails.input2InvalidText.${method}`)}
            returnKeyType="done"
            onBlur={reformat('inputValue2')}
            onSubmitEditing={() => submit()}
            testID="input-payment-confirmation"
          />
        </Box>
        <StickyBottomNav withShadow={false} shouldFillBottom>
          <Button
            variant="filled"
            action="primary"
            label={translate('paymentDetails.buttonTitle')}
            inactive={!formState.isValid || isPending}
            onPress={submit}
            testID="button-payment-confirm"
          />
        </StickyBottomNav>
      </KeyboardAvoidingScrollView>
      <LoadingOverlay visible={isLoading || isPending} />
    </ScreenFrame>
  );
}

export const PayPalDetails = () => <PaymentDetailsForm method="PAYPAL" />;
export const VenmoDetails = () => <PaymentDetailsForm method="VENMO" />;
