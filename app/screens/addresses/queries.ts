import { useMutation } from '@tanstack/react-query';
import type { UseFormSetError } from 'react-hook-form';
import { useDispatch, useSelector } from 'react-redux';
import { SNACKBAR_CONFIG } from '#/components/legacy/Snackbar/messages';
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

const toFormValues = (stored: UserAddressRecord): AddressFormValues => ({
  address1: stored.address1 ?? '',
  address2: stored.address2 ?? '',
  city: stored.city ?? '',
  countryCode: stored.country_code ?? '',
  postalCode: stored.postal_code ?? '',
});

/** The stored address as the form needs it: blank where there is none, in the user's country. */
export function useFetchAddress() {
  const { data: stored, isFetching } = useGetUserAddress();
  const { data: user } = useUserQuery();
  const countryCode = APP_CONFIG.REGISTRATION_COUNTRY_CODE_LOCK || user?.legal_country || '';
  const blank = { address1: '', address2: '', city: '', countryCode, postalCode: '' };
  return {
    address: stored ? toFormValues(stored) : blank,
    isEmpty: !stored,
    isLoading: isFetching,
  };
}

/** A refusal fails with the answer's body, a missing answer with nothing. */
async function updateUserAddress(body: UserAddressRecord) {
  try {
    await post({ endpoint: API_CONFIG.USER_ADDRESS, body });
  } catch (error) {
    throw isRequestError(error) ? error.response?.data : error;
  }
}

type Callbacks = {
  onSuccess?: (saved: UserAddressRecord) => void;
  onError?: (failure: unknown) => void;
};

export const useUpdateUserAddress = ({ onSuccess, onError }: Callbacks = {}) =>
  useMutation<void, unknown, UserAddressRecord>({
    mutationFn: updateUserAddress,
    onSuccess: (_, saved) => {
      onSuccess?.(saved);
      handleMutationSuccess(userKeys.detail(UserDetailFilters.UserAddress));
    },
    onError,
  });

const isPostalCodeRefused = (failure: unknown) =>
  Boolean((failure as { data?: { postal_code?: unknown } } | undefined)?.data?.postal_code);

type Update = {
  setError: UseFormSetError<AddressFormValues>;
  /** Without a position the user has to show the place on the map. */
  onSubmitForm: (goToMap: boolean) => void;
  /** The geocoder's hit for the address; its position is saved along. */
  suggestedAddress?: GeocodeHit;
};

/** Saves what the form holds. During the onboarding this ends the step of the home address. */
export function useUpdateAddress({ setError, onSubmitForm, suggestedAddress }: Update) {
  const dispatch = useDispatch();
  const isOnboarding = useSelector(isOnboardingInProgress);
  const { mutate, isPending } = useUpdateUserAddress({
    onSuccess: ({ location }) => {
      if (isOnboarding) setOnboardingStatus({ LOCATION_SETUP: 'done' });
      // The server takes the time zone of a new user from the address.
      dispatch(getUserProfileRequest());
      onSubmitForm(isOnboarding && !location);
    },
    onError: (failure) => {
      if (isPostalCodeRefused(failure)) {
        const message = translate('addressCaptureForm.error.invalidPostalCode');
        setError('postalCode', { type: 'custom', message });
      } else {
        SnackbarProvider.show(SNACKBAR_CONFIG.ERROR_GENERIC);
      }
    },
  });

  const updateAddress = ({ countryCode, postalCode, ...lines }: AddressFormValues) => {
    const { position, address } = suggestedAddress ?? {};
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
