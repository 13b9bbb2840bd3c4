import { FormProvider, useForm } from 'react-hook-form';
import { Button } from '#/components/Atoms/Button/Button';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { KeyboardAvoidingScrollView } from '#/components/Molecules/KeyboardAvoidingScrollView/KeyboardAvoidingScrollView';
import { LargeHeaderText } from '#/components/Molecules/LargeHeaderText/LargeHeaderText';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { translate } from '#/i18n/translator';
import { usePrefilledDataSnackbar } from '#/screens/onboarding/usePrefilledDataSnackbar';
import { useMount } from '#/utils/hooks/useMount';
import { hasPrefilledAddress, usePrefilledAddress } from '../prefilledAddress';
import type { AddressFormValues, HousePlace } from '../types';
import { AddressFields } from './AddressFields';
import { InvalidAddressModal, VerifyAddressModal } from './AddressModals';
import { INVALID_ADDRESS, useCheckedSave, VERIFY_ADDRESS } from './useCheckedSave';
import { useKnownAddress, useLateValues } from './useKnownAddress';

type AddressCaptureFormProps = {
  goOn: (place: HousePlace) => void;
  /** Takes the place of saving a stored address that nobody has touched. */
  onUntouched?: () => void;
};

/** Where the home address is completed, checked against the geocoder and saved. */
export function AddressCaptureForm({ goOn, onUntouched }: AddressCaptureFormProps) {
  const { values, place, isOnlyStored, isLoading, error, refetch } = useKnownAddress();
  const form = useForm<AddressFormValues>({ defaultValues: values });
  useLateValues(form, values);
  const isUntouched = isOnlyStored && place !== undefined && !form.formState.isDirty;
  const { hit, submit, getModal, isLookingUp, isUpdatingAddress } = useCheckedSave(
    form,
    { address: values, place },
    goOn,
  );

  const prefilled = usePrefilledAddress();
  usePrefilledDataSnackbar(
    hasPrefilledAddress(prefilled),
    translate('addressCaptureForm.prefilledData'),
    prefilled.skipPassword ?? false,
  );
  useMount(() => {
    if (isOnlyStored) form.setFocus('address1');
  });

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
          {isOnlyStored && error && <LoadFailure error={error} onRetry={refetch} />}
          <AddressFields />
          <StickyBottomNav withShadow={false} shouldFillBottom>
            <Button
              variant="filled"
              action="primary"
              label={translate('Continue')}
              loading={isLookingUp}
              onPress={isUntouched && onUntouched ? onUntouched : submit}
              testID="submit-form-button"
            />
          </StickyBottomNav>
        </KeyboardAvoidingScrollView>
        <LoadingOverlay visible={(isOnlyStored && isLoading) || isUpdatingAddress} />
      </ScreenFrame>
      <InvalidAddressModal {...getModal(INVALID_ADDRESS)} />
      {hit && <VerifyAddressModal {...getModal(VERIFY_ADDRESS)} geoResult={hit} />}
    </FormProvider>
  );
}
