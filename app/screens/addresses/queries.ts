import { useMutation } from '@tanstack/react-query';
import type { UseFormSetError } from 'react-hook-form';
import { useDispatch, useSelector } from 'react-redux';
import { SnackbarProvider } from '#/components/legacy/Snackbar/SnackbarProvider';
import { API_CONFIG } from '#/config/apiConfig';
import { APP_CONFIG } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { isOnboardingInProgress } from '#/redux/onboarding/slice';
import { getUserProfileRequest } from '#/redux/userProfile/slice';
import type { UserAddressRecord } from '#/redux/userProfile/types';
import { UserDetailFilters, userKeys } from '#/redux/userProfile/userQuery';
import { setOnboardingStatus } from '#/utils/devicePreferences';
import { handleMutationSuccess } from '#/utils/queries';
import { isRequestError, post } from '#/utils/rest/client';
import { useGetUserAddress, useUserQuery } from '../account/queries';
import type { AddressFormValues, GeocodeHit } from './types';

const toFormValues = (
  stored: UserAddressRecord | null | undefined,
  usualCountry: string,
): AddressFormValues => ({
  address1: stored?.address1 ?? '',
  address2: stored?.address2 ?? '',
  city: stored?.city ?? '',
  countryCode: stored?.country_code || usualCountry,
  postalCode: stored?.postal_code ?? '',
});

/** The stored address as the form needs it: blank where there is none, in the user's country. */
export function useFetchAddress() {
  const { data: stored, error, isLoading, refetch } = useGetUserAddress();
  const { data: user } = useUserQuery();
  const usualCountry = APP_CONFIG.REGISTRATION_COUNTRY_CODE_LOCK || user?.legal_country || '';
  return { address: toFormValues(stored, usualCountry), error, isLoading, refetch };
}

const isPostalCodeRefused = (error: unknown) =>
  isRequestError(error) && Boolean(error.response?.data?.data?.postal_code);

type Update = {
  setError: UseFormSetError<AddressFormValues>;
  /** Without a position the user has to show the place on the map. */
  onSubmitForm: (goToMap: boolean) => void;
  /** The geocoder's hit for the address; its position is saved along. */
  suggestedAddress?: GeocodeHit;
};

/** Saves what the form holds. During the onboarding a position ends the step of the home address. */
export function useUpdateAddress({ setError, onSubmitForm, suggestedAddress }: Update) {
  const dispatch = useDispatch();
  const isOnboarding = useSelector(isOnboardingInProgress);
  const { mutate, isPending } = useMutation({
    mutationFn: (body: UserAddressRecord) => post({ endpoint: API_CONFIG.USER_ADDRESS, body }),
    onSuccess: (_, { location }) => {
      if (isOnboarding && location) setOnboardingStatus({ LOCATION_SETUP: 'done' });
      // The server takes the time zone of a new user from the address.
      dispatch(getUserProfileRequest());
      onSubmitForm(isOnboarding && !location);
      handleMutationSuccess(userKeys.detail(UserDetailFilters.UserAddress));
    },
    onError: (error) => {
      if (!isPostalCodeRefused(error)) return SnackbarProvider.showFailure(error);
      const message = translate('addressCaptureForm.error.invalidPostalCode');
      setError('postalCode', { type: 'custom', message });
    },
  });

  const updateAddress = ({ countryCode, postalCode, ...lines }: AddressFormValues) => {
    const { position, address } = suggestedAddress ?? {};
    SnackbarProvider.hide();
    mutate({
      ...lines,
      country_code: countryCode,
      postal_code: postalCode,
      state: address?.stateCode,
      location: position && { latitude: `${position.lat}`, longitude: `${position.lng}` },
    });
  };
  return { isUpdatingAddress: isPending, updateAddress };
}
