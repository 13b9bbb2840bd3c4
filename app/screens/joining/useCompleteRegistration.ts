import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { useDispatch } from 'react-redux';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { translate } from '#/i18n/translator';
import { patchUserProfileRequest } from '#/redux/userProfile/slice';
import { useUserQuery } from '../account/queries';
import type { AccountValues } from './fields';
import { useSharedRegistration } from './useSharedRegistration';

export function useCompleteRegistration() {
  const dispatch = useDispatch();
  const { data, isLoading } = useUserQuery();
  const { countryCode, openLink } = useSharedRegistration();
  const [isContinuing, setIsContinuing] = useState(false);
  const name = data?.name ?? '';
  const email = data?.email ?? '';
  const marketing = data?.gdpr_consent ?? false;
  const form = useForm<AccountValues>({ defaultValues: { name, email, marketing, terms: false } });

  // The same data fetched again leaves the form as it is.
  const { reset } = form;
  useEffect(() => reset({ name, email, marketing, terms: false }), [reset, name, email, marketing]);

  // Busy until the next screen opens, or the profile couldn't be saved.
  useFocusEffect(useCallback(() => setIsContinuing(false), []));
  const onError = () => {
    setIsContinuing(false);
    SnackbarProvider.show({ type: 'ERROR', message: translate('completeAccount.updateError') });
  };

  const submit = form.handleSubmit(({ marketing: gdpr_consent, terms: terms_consent }) => {
    Keyboard.dismiss();
    SnackbarProvider.hide();
    setIsContinuing(true);
    const profile = { gdpr_consent, legal_country: countryCode, terms_consent };
    dispatch(patchUserProfileRequest({ onboarding: true, profile, onError }));
  });

  return {
    form,
    submit,
    isFetching: isLoading,
    isContinuing,
    prefilledData: { name, email, marketing },
    openLink,
  };
}
