/*
 * Lets the user describe what went wrong and sends it, with the error details from the route's
 * parameters, to the support desk. The form checks the input, makeTicket joins it with the
 * parameters into one encoded body, and the mutation posts that body. The mutation's state then
 * drives the screen: an overlay while it is pending, a dialog once it succeeds, a snackbar when it
 * fails. Closing the dialog leaves the screen, whereas a failure leaves the form as it was.
 */
import { useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { ModalOverlay } from '#/components/legacy/ModalOverlay/ModalOverlay';
import { Dialog } from '#/components/Molecules/Dialog/Dialog';
import { FormInput } from '#/components/Molecules/Input/FormInput';
import { KeyboardAvoidingScrollView } from '#/components/Molecules/KeyboardAvoidingScrollView/KeyboardAvoidingScrollView';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { Note } from '#/components/Molecules/Note/Note';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { API_CONFIG } from '#/config/apiConfig';
import { getEmailSupportAddress } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import type { ParamsOf } from '#/navigation/routeParams';
import { userEmailSelector } from '#/redux/userProfile/slice';
import { useExclusiveMutation } from '#/utils/queries';
import { post } from '#/utils/rest/client';
import { isUnanswered } from '#/utils/rest/errors';
import { formOf } from '#/utils/rest/formOf';
import { EMAIL_PATTERN } from '#/utils/validators';

/**
 * The description may stay empty: '' is falsy, so the ticket then says 'No description provided'.
 * Blanks alone count as text and are sent as they are.
 */
type Form = { description: string; userContactEmail: string };

/** The ticket of a reported error, in the words of the support team's desk. */
const makeTicket = (error: ParamsOf<'ReportError'>, form: Form) =>
  formOf({
    car_id: error.carId,
    car_trim_id: error.carTrimId,
    description: form.description || 'No description provided',
    error_code: error.errorCode,
    error_data: JSON.stringify({
      details: error.errorDetails,
      message: error.errorMessage,
      timestamp: error.errorTimestamp,
    }),
    error_event_id: error.errorEventId,
    error_transaction_id: error.errorTransactionId,
    subject: 'Error Report',
    user_contact_email: form.userContactEmail,
  });

/**
 * The mutation is exclusive because the overlay may appear a moment after the press: a second
 * press in that gap must not make a second ticket. The caller supplies onError, as the message
 * needs the transaction id of the screen.
 */
const usePostCustomerSupport = (onError: (error: unknown) => void) =>
  useExclusiveMutation({
    mutationKey: ['support ticket'],
    // Takes the body already encoded by makeTicket, so nothing of the form or the route is needed
    // here.
    mutationFn: (body: string) =>
      post<{ ticket_id: string }>({ endpoint: API_CONFIG.CUSTOMER_SUPPORT_ENDPOINT_URL, body }),
    onError,
  });

type SentProps = { visible: boolean; onClose: () => void };

/**
 * The button and the system's close request share onClose, so either way of closing the dialog
 * also leaves the screen.
 */
const Sent = ({ visible, onClose }: SentProps) => (
  <Dialog visible={visible} onRequestClose={onClose}>
    <ModalOverlay
      hasAnimation
      title={translate('reportErrorScreen.successTitle')}
      text={translate('reportErrorScreen.successBody')}
      buttonText={translate('GotIt')}
      onButtonPress={onClose}
      button1TestID="button-report-sent"
    />
  </Dialog>
);

/** Sends an error's details to the support team, with what the user was doing. */
export function ReportError() {
  const navigation = useAppStackNavigation();
  const { params } = useAppRoute<'ReportError'>();
  // An empty id reads as 'None' too, which ?? would let through as a blank. This value is for the
  // texts on the screen; the ticket takes the id from the parameters unchanged.
  const transactionId = params.errorTransactionId || translate('None');
  // With onTouched, a field is first checked when it loses focus and from then on at each change,
  // so no error shows while an address is first being typed. The address from the profile is only
  // the starting value: a later change in the store does not overwrite what the user has entered.
  const { control, handleSubmit, formState } = useForm<Form>({
    mode: 'onTouched',
    defaultValues: { description: '', userContactEmail: useSelector(userEmailSelector) ?? '' },
  });
  // Runs for a failed request only. The form is not reset, so the same text can be sent again.
  const report = usePostCustomerSupport((error) => {
    // Without an answer the failure has a text of its own. Any other error asks the user to write
    // to support by mail, quoting the transaction id. The return keeps the second message from
    // following the first.
    if (isUnanswered(error)) {
      SnackbarProvider.showFailure(error);
      return;
    }
    const texts = { email: getEmailSupportAddress(), transactionId };
    const message = translate('errorMessage.errorShouldEmailSupport', texts);
    SnackbarProvider.show({ type: 'ERROR', message });
  });
  // handleSubmit calls this only when the rules are met, so an invalid address neither closes the
  // keyboard nor sends anything. The button is also inactive while the form is invalid.
  const submit = handleSubmit((form) => {
    Keyboard.dismiss();
    // Reads the parameters and the form at the time of the press, so a retry after a refusal
    // builds a new ticket from the current text.
    report.mutate(makeTicket(params, form));
  });
  return (
    <ScreenFrame>
      <NavBar hasBackButton title={translate('reportErrorScreen.title')} />
      <KeyboardAvoidingScrollView scrollViewProps={{ contentContainerStyle: { flexGrow: 1 } }}>
        <Box gap="16" px="16" pt="8" pb="16">
          <Text variant="body.regular">{translate('reportErrorScreen.body')}</Text>
          <FormInput
            autoFocus
            control={control}
            name="description"
            hideLabel
            label={translate('reportErrorScreen.descriptionPlaceholder')}
            placeholder={translate('reportErrorScreen.descriptionPlaceholder')}
            autoCorrect
            multiline
            maxLength={2000}
            textAlignVertical="top"
            returnKeyType="default"
            style={{ height: 128, maxHeight: 200 }}
            testID="description"
          />
          <FormInput
            control={control}
            name="userContactEmail"
            rules={{ pattern: EMAIL_PATTERN }}
            label={translate('reportErrorScreen.contactInfoTitle')}
            placeholder={translate('reportErrorScreen.contactInfoPlaceholder')}
            hasError={Boolean(formState.errors.userContactEmail)}
            errorText={translate('EMAIL_INVALID_MESSAGE')}
            keyboardType="email-address"
            autoCapitalize="none"
            autoComplete="email"
            selectTextOnFocus
            returnKeyType="done"
            testID="user-contact-email"
          />
        </Box>
        <StickyBottomNav withShadow={false} shouldFillBottom>
          <Note
            shadow={false}
            leadingIcon={{ set: 'regular', name: 'CircleQuestion' }}
            message={translate('reportErrorScreen.privacyTip', { transactionId })}
          />
          <Button
            variant="filled"
            action="primary"
            label={translate('reportErrorScreen.send')}
            inactive={!formState.isValid}
            onPress={submit}
            testID="button"
          />
        </StickyBottomNav>
      </KeyboardAvoidingScrollView>
      <LoadingOverlay visible={report.isPending} />
      <Sent visible={report.isSuccess} onClose={navigation.goBack} />
    </ScreenFrame>
  );
}
