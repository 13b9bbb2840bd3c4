import { FormProvider, useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { Button } from '#/components/Atoms/Button/Button';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { KeyboardAvoidingScrollView } from '#/components/Molecules/KeyboardAvoidingScrollView/KeyboardAvoidingScrollView';
import { LargeHeaderText } from '#/components/Molecules/LargeHeaderText/LargeHeaderText';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { isDruskApp } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { useAddressCaptureNavigation } from '#/navigation/hooks';
import { usePrefilledDataSnackbar } from '#/screens/onboarding/usePrefilledDataSnackbar';
import { useModal } from '#/utils/hooks/useModal';
import { useMount } from '#/utils/hooks/useMount';
import { onboardingStore } from '#/utils/stores/onboardingStore';
import { toFormValues, useHereGeocoding } from '../geocoding';
import { getPostalCodeName } from '../postalCodes';
import { hasPrefilledAddress } from '../prefilledAddress';
import { useUpdateAddress } from '../queries';
import type { AddressFormValues, GeocodeHit } from '../types';
import { AddressFields } from './AddressFields';
import { InvalidAddressModal, VerifyAddressModal } from './AddressModals';
import { useKnownAddress, useLateValues } from './useKnownAddress';

const INVALID_ADDRESS = 'INVALID_ADDRESS';
const VERIFY_ADDRESS = 'VERIFY_ADDRESS';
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

/** Where the home address is completed, checked against the geocoder and saved. */
export function AddressCaptureForm({ onSubmitForm }: { onSubmitForm: (goToMap: boolean) => void }) {
  const navigation = useAddressCaptureNavigation();
  const known = useKnownAddress();
  const prefilled = onboardingStore.use.prefilledData();
  const form = useForm<AddressFormValues>({ defaultValues: known.values });
  useLateValues(form, known.values);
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
  const { openModal, closeModal, visibleStates } = useModal(MODALS);

  usePrefilledDataSnackbar(
    hasPrefilledAddress(prefilled),
    translate('addressCaptureForm.prefilledData'),
  );
  useMount(() => {
    if (known.isOnlyStored) form.setFocus('address1');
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

  return (
    <FormProvider {...form}>
      <ScreenFrame>
        <NavBar hasBackButton />
        <KeyboardAvoidingScrollView scrollViewProps={{ contentContainerStyle: { flexGrow: 1 } }}>
          <LargeHeaderText
            title={translate('addressCaptureForm.title')}
            body={translate('addressCaptureForm.subtitle')}
            containerProps={{ px: '8', mb: '8' }}
          />
          {known.isOnlyStored && known.error && (
            <LoadFailure error={known.error} onRetry={known.refetch} />
          )}
          <AddressFields />
          <StickyBottomNav withShadow={false} shouldFillBottom>
            <Button
              variant="filled"
              action="primary"
              label={translate('Continue')}
              onPress={submit}
              testID="submit-form-button"
            />
          </StickyBottomNav>
        </KeyboardAvoidingScrollView>
        <LoadingOverlay visible={known.isLoading || isUpdatingAddress} />
      </ScreenFrame>
      <InvalidAddressModal
        visible={visibleStates[INVALID_ADDRESS]}
        closeModal={() => closeModal(INVALID_ADDRESS)}
        handleSubmit={save}
      />
      {hit && (
        <VerifyAddressModal
          visible={visibleStates[VERIFY_ADDRESS]}
          closeModal={() => closeModal(VERIFY_ADDRESS)}
          handleSubmit={save}
          geoResult={hit}
        />
      )}
    </FormProvider>
  );
}
