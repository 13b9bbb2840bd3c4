import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { getDefaultMarketingOptInValue } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { hasSessionFailed } from '#/redux/oauth/slice';
import {
  getOnboardingError,
  isAccountCreated,
  isParticipationAgreementLoading,
  onboardingCleanAfterError,
  registerRequest,
} from '#/redux/onboarding/slice';
import type { RootState } from '#/redux/rootReducer';
import { autoFillSignupEnabled, generateTestAccount } from '#/utils/autoFill';
import { useMount } from '#/utils/hooks/useMount';
import { onboardingStore, type PrefilledSignupData } from '#/utils/stores/onboardingStore';
import { getErrorMessage } from '#/utils/validators';
import type { AccountValues } from './fields';
import { useSharedRegistration } from './useSharedRegistration';

const getInviteErrors = () => [
  translate('errorMessage.inviteUsedError'),
  translate('errorMessage.invalidInviteCode'),
];

function getFirstValues({ email = '', firstName, lastName }: PrefilledSignupData): AccountValues {
  if (autoFillSignupEnabled()) {
    const { testEmail, testName, testPassword } = generateTestAccount();
    return {
      name: testName,
      email: testEmail,
      password: testPassword,
      inviteCode: '',
      terms: true,
      marketing: false,
    };
  }
  return {
    name: firstName ? [firstName, lastName].filter(Boolean).join(' ') : '',
    email,
    password: '',
    inviteCode: '',
    terms: false,
    marketing: getDefaultMarketingOptInValue(),
  };
}

export function useRegistration() {
  const dispatch = useDispatch();
  const prefilledData = onboardingStore.use.prefilledData();
  const error = useSelector(getOnboardingError);
  const isLoading = useSelector(isParticipationAgreementLoading);
  const isCreated = useSelector(isAccountCreated);
  const hasFailed = useSelector(hasSessionFailed);
  const { openLink } = useSharedRegistration();
  const [defaultValues] = useState(() => getFirstValues(prefilledData));
  const form = useForm<AccountValues>({ defaultValues });

  const { getState } = useStore<RootState>();
  const { resetField } = form;
  // The form stays below the screens of the new account, the password doesn't.
  useFocusEffect(
    useCallback(
      () => () => void (isAccountCreated(getState()) && resetField('password')),
      [getState, resetField],
    ),
  );

  const clearError = () => {
    dispatch(onboardingCleanAfterError());
  };
  // An invite code that was refused on an earlier visit is no concern of this one.
  useMount(() => {
    if (error) clearError();
  });

  // It stays covered until the next screen opens; a session that fails to load frees it.
  const isBusy = isLoading || (isCreated && !hasFailed);
  const message = getErrorMessage(error);
  const isAboutInvite = getInviteErrors().includes(message);
  // What the server has refused may be right by now.
  useEffect(() =>
    form.subscribe({
      formState: { values: true },
      callback: ({ name }) => {
        if (message && isAboutInvite === (name === 'inviteCode')) clearError();
      },
    }),
  );

  const submit = form.handleSubmit(
    ({ name, password, inviteCode, terms, marketing, ...values }) => {
      Keyboard.dismiss();
      if (isBusy) return;
      const data = {
        checkedMarketing: marketing,
        checkedTerms: terms,
        email: values.email.toLowerCase(),
        name,
        password: prefilledData.skipPassword ? undefined : password,
        referredByCode: inviteCode.trim(),
      };
      dispatch(registerRequest({ data }));
    },
  );

  return {
    form,
    submit,
    isBusy,
    errorMessage: isAboutInvite ? '' : message,
    inviteError: isAboutInvite ? message : '',
    clearError,
    prefilledData,
    openLink,
  };
}
