import type { UseFormSetError } from 'react-hook-form';
import { useDispatch, useSelector } from 'react-redux';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { API_CONFIG } from '#/config/apiConfig';
import { APP_CONFIG } from '#/config/appConfig';
import { readPlace } from '#/config/mapRegions';
import { translate } from '#/i18n/translator';
import { isOnboardingInProgress } from '#/redux/onboarding/slice';
import { getUserProfileRequest } from '#/redux/userProfile/slice';
import type { UserAddressRecord } from '#/redux/userProfile/types';
import { UserDetailFilters, userKeys } from '#/redux/userProfile/userQuery';
import { setOnboardingStatus } from '#/utils/devicePreferences';
import { handleMutationSuccess, reload, useExclusiveMutation } from '#/utils/queries';
import { isRequestError, post } from '#/utils/rest/client';
import { isUnanswered } from '#/utils/rest/errors';
import { useGetUserAddress, useUserQuery } from '../account/queries';
import type { AddressFormValues, HousePlace } from './types';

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
  const address = toFormValues(stored, usualCountry);
  const place: HousePlace | undefined = readPlace(stored?.location) && {
    state: stored?.state,
    location: stored?.location,
  };
  // An address that is known needs no second look.
  return { address, place, error: stored === undefined ? error : null, isLoading, refetch };
}

/** The refused fields stand in the answer itself, or one level below. */
export function isPostalCodeRefused(error: unknown) {
  const answer = isRequestError(error) ? error.response?.data : undefined;
  return [answer, answer?.data, answer?.details].some((fields) => Boolean(fields?.postal_code));
}

type Saved = { address: AddressFormValues; place: HousePlace };

const toRecord = ({ address, place }: Saved): UserAddressRecord => {
  const { countryCode, postalCode, ...lines } = address;
  return { ...lines, country_code: countryCode, postal_code: postalCode, ...place };
};

type Update = {
  setError: UseFormSetError<AddressFormValues>;
  onSaved: (saved: Saved) => void;
};

/** Saves what the form holds. During the onboarding a position ends the step of the home address. */
export function useUpdateAddress({ setError, onSaved }: Update) {
  const dispatch = useDispatch();
  const isOnboarding = useSelector(isOnboardingInProgress);
  const { mutate, isPending } = useExclusiveMutation({
    mutationKey: userKeys.detail(UserDetailFilters.UserAddress),
    mutationFn: (saved: Saved) =>
      post({ endpoint: API_CONFIG.USER_ADDRESS, body: toRecord(saved) }),
    onSuccess: (_, saved) => {
      if (isOnboarding && saved.place.location) setOnboardingStatus({ LOCATION_SETUP: 'done' });
      // The server takes the time zone of a new user from the address.
      dispatch(getUserProfileRequest());
      // The next screen speaks of this address, not of the one before.
      handleMutationSuccess(userKeys.detail(UserDetailFilters.UserAddress), toRecord(saved));
      onSaved(saved);
    },
    onError: (error) => {
      // Without an answer nobody knows whether it was saved.
      if (isUnanswered(error)) reload(userKeys.detail(UserDetailFilters.UserAddress));
      if (!isPostalCodeRefused(error)) return SnackbarProvider.showFailure(error);
      const message = translate('addressCaptureForm.error.invalidPostalCode');
      setError('postalCode', { type: 'custom', message }, { shouldFocus: true });
    },
  });
  const updateAddress = (saved: Saved) => {
    SnackbarProvider.hide();
    mutate(saved);
  };
  return { isUpdatingAddress: isPending, updateAddress };
}
