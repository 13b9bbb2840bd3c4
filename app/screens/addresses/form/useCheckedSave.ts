import type { UseFormReturn } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { isDruskApp } from '#/config/appConfig';
import { useAddressCaptureNavigation } from '#/navigation/hooks';
import { useModal } from '#/utils/hooks/useModal';
import { toFormValues, useHereGeocoding } from '../geocoding';
import { getPostalCodeName } from '../postalCodes';
import { useUpdateAddress } from '../queries';
import type { AddressFormValues, GeocodeHit } from '../types';

export const INVALID_ADDRESS = 'INVALID_ADDRESS';
export const VERIFY_ADDRESS = 'VERIFY_ADDRESS';
const MODALS = [INVALID_ADDRESS, VERIFY_ADDRESS];

/** Whether the geocoder writes the address as it was entered; a flat is none of its business. */
function isWrittenAlike(entered: AddressFormValues, hit: GeocodeHit) {
  const found = toFormValues(hit);
  return (
    found.city === entered.city &&
    found.address1 === entered.address1 &&
    (!isDruskApp() || found.address2 === entered.address2) &&
    found.postalCode.includes(entered.postalCode)
  );
}

/** A code that was entered before the country had none doesn't count. */
const withoutUnusedCode = (values: AddressFormValues): AddressFormValues => ({
  ...values,
  postalCode: getPostalCodeName(values.countryCode) ? values.postalCode : '',
});

/** Saves the form's address; one that was changed is compared with the geocoder's first hit. */
export function useCheckedSave(
  form: UseFormReturn<AddressFormValues>,
  onSubmitForm: (goToMap: boolean) => void,
) {
  const navigation = useAddressCaptureNavigation();
  const { openModal, closeModal, visibleStates } = useModal(MODALS);
  const { isDirty } = form.formState;
  const entered = withoutUnusedCode(form.watch());
  const { address1, address2, city, postalCode, countryCode } = entered;
  const { hits, isCurrent } = useHereGeocoding(
    address1 && `${address1} ${address2}, ${city}, ${postalCode}`,
    countryCode,
  );
  const hit = isCurrent ? hits[0] : undefined;
  const { updateAddress, isUpdatingAddress } = useUpdateAddress({
    setError: form.setError,
    // Whoever has gone back meanwhile stays where they are.
    onSubmitForm: (goToMap) => {
      if (navigation.isFocused()) onSubmitForm(goToMap);
    },
    suggestedAddress: hit,
  });

  const save = form.handleSubmit((values) => {
    Keyboard.dismiss();
    updateAddress(withoutUnusedCode(values));
  });
  const submit = () => {
    if (!isDirty || (hit && isWrittenAlike(entered, hit))) return save();
    if (hit) return openModal(VERIFY_ADDRESS);
    // A field that is wrong says so itself.
    return form.handleSubmit(() => openModal(INVALID_ADDRESS))();
  };
  const getModal = (id: string) => ({
    visible: visibleStates[id],
    closeModal: () => closeModal(id),
    handleSubmit: save,
  });
  return { hit, submit, getModal, isUpdatingAddress };
}
