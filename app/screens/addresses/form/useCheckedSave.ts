import { useState } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { isDruskApp } from '#/config/appConfig';
import { useAddressCaptureNavigation } from '#/navigation/hooks';
import { useModal } from '#/utils/hooks/useModal';
import { findHouse, placeOf, toFormValues, toSearchText, useHereGeocoding } from '../geocoding';
import { getPostalCodeName } from '../postalCodes';
import { hasPrefilledAddress, useLockedAddress } from '../prefilledAddress';
import { useUpdateAddress } from '../queries';
import type { AddressFormValues, GeocodeHit, HousePlace } from '../types';

export const INVALID_ADDRESS = 'INVALID_ADDRESS';
export const VERIFY_ADDRESS = 'VERIFY_ADDRESS';
const MODALS = [INVALID_ADDRESS, VERIFY_ADDRESS];

/** Whether the geocoder writes the address as it was entered; a flat is none of its business. */
function isWrittenAlike(entered: AddressFormValues, hit: GeocodeHit) {
  const found = toFormValues(hit, entered);
  return (
    (!found.city || found.city === entered.city) &&
    found.address1 === entered.address1 &&
    (!isDruskApp() || found.address2 === entered.address2) &&
    (!found.postalCode || found.postalCode.includes(entered.postalCode))
  );
}

/** What is sent: a code that was entered before the country had none doesn't count. */
const tidy = ({ countryCode, ...entered }: AddressFormValues): AddressFormValues => ({
  address1: entered.address1.trim(),
  address2: entered.address2.trim(),
  city: entered.city.trim(),
  postalCode: getPostalCodeName(countryCode) ? entered.postalCode.trim().toUpperCase() : '',
  countryCode,
});

/** A flat or a postal code that was missing makes no other house. */
const isSameHouse = (one: AddressFormValues, other: AddressFormValues) =>
  (Object.keys(one) as (keyof AddressFormValues)[]).every(
    (name) => one[name] === other[name] || (name !== 'address1' && !one[name]),
  );

/**
 * Saves the form's address with the place of the house: the known one while nobody has changed the
 * address, else that of the geocoder's first hit for it.
 */
export function useCheckedSave(
  form: UseFormReturn<AddressFormValues>,
  known: { address: AddressFormValues; place?: HousePlace },
  goOn: (place: HousePlace) => void,
) {
  const navigation = useAddressCaptureNavigation();
  const isSent = hasPrefilledAddress(useLockedAddress());
  const { openModal, closeModal, visibleStates } = useModal(MODALS);
  const [hit, setHit] = useState<GeocodeHit>();
  const [saved, setSaved] = useState<typeof known>();
  const { updateAddress, isUpdatingAddress } = useUpdateAddress({
    setError: form.setError,
    onSaved: (next) => {
      setSaved(next);
      // Whoever has gone back meanwhile stays where they are.
      if (navigation.isFocused()) goOn(next.place);
    },
  });

  const shown = tidy(form.watch());
  const first = saved ?? known;
  const isUnchanged = isSameHouse(tidy(first.address), shown);
  const place = isUnchanged ? first.place : undefined;
  // Most have their answer by the time when they go on.
  useHereGeocoding(place ? '' : toSearchText(shown), shown.countryCode);

  const save = (address: AddressFormValues, itsPlace: HousePlace) =>
    updateAddress({ address, place: itsPlace });

  const check = async (address: AddressFormValues): Promise<void> => {
    const found = await findHouse(address).catch(() => null);
    if (!navigation.isFocused()) return;
    // Somebody has typed on meanwhile.
    if (toSearchText(tidy(form.getValues())) !== toSearchText(address)) return submit();
    // An address that couldn't be looked up may well exist, and what a partner has sent is locked.
    const isAccepted =
      found === null || (isSent && isUnchanged) || (found && isWrittenAlike(address, found));
    if (isAccepted) return save(address, found ? placeOf(found) : {});
    setHit(found);
    openModal(found ? VERIFY_ADDRESS : INVALID_ADDRESS);
  };
  const submit = form.handleSubmit((values) => {
    Keyboard.dismiss();
    const address = tidy(values);
    return place ? save(address, place) : check(address);
  });

  const getModal = (id: string) => ({
    visible: visibleStates[id],
    closeModal: () => closeModal(id),
    handleSubmit: form.handleSubmit((values) => save(tidy(values), hit ? placeOf(hit) : {})),
  });
  return { hit, submit, getModal, isLookingUp: form.formState.isSubmitting, isUpdatingAddress };
}
