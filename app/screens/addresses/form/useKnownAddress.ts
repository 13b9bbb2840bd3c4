import { useEffect, useRef } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { APP_CONFIG } from '#/config/appConfig';
import { useAddressCaptureRoute } from '#/navigation/hooks';
import { useUserQuery } from '#/screens/account/queries';
import { autoFillSignupEnabled, generateTestAddress } from '#/utils/autoFill';
import { hasPrefilledAddress, usePrefilledAddress } from '../prefilledAddress';
import { useFetchAddress } from '../queries';
import type { AddressFormValues } from '../types';

const NO_LINES = { address1: '', address2: '', city: '', postalCode: '' };

/**
 * What the form begins with. Each field takes what a partner has sent, else what belongs to the
 * address that was searched for or, without a search, to the stored one. `place` is that of the
 * house, where it needn't be looked up.
 */
export function useKnownAddress() {
  const { address, place: storedPlace, ...request } = useFetchAddress();
  const { data: user } = useUserQuery();
  const { params } = useAddressCaptureRoute<'OnboardingACForm' | 'SettingsACForm'>();
  const prefilled = usePrefilledAddress();
  if (autoFillSignupEnabled()) {
    return { values: generateTestAddress(), place: undefined, isOnlyStored: false, ...request };
  }
  const isOnlyStored = Object.keys({ ...params, ...prefilled }).length === 0;
  const newCountry = prefilled.country || params.countryCode || user?.legal_country;
  const known = params.address1 === undefined ? address : { ...NO_LINES, ...params };
  const values: AddressFormValues = {
    address1: prefilled.firstLineAddress || known.address1,
    address2: prefilled.secondLineAddress || known.address2,
    city: prefilled.city || known.city,
    postalCode: prefilled.postalCode || known.postalCode,
    countryCode:
      APP_CONFIG.REGISTRATION_COUNTRY_CODE_LOCK ||
      (!isOnlyStored && newCountry) ||
      address.countryCode,
  };
  const place = isOnlyStored ? storedPlace : params.place;
  return {
    values,
    place: hasPrefilledAddress(prefilled) ? undefined : place,
    isOnlyStored,
    ...request,
  };
}

/** What becomes known while the form is open fills the fields that nobody has changed. */
export function useLateValues(
  { formState, resetField }: UseFormReturn<AddressFormValues>,
  values: AddressFormValues,
) {
  const { dirtyFields } = formState;
  const known = useRef(values);
  useEffect(() => {
    for (const name of Object.keys(values) as (keyof AddressFormValues)[]) {
      if (values[name] === known.current[name] || dirtyFields[name]) continue;
      resetField(name, { defaultValue: values[name] });
    }
    known.current = values;
  });
}
