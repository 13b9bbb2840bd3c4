import { useFormContext } from 'react-hook-form';
import { Box } from '#/components/Atoms/Box/Box';
import { CountrySelectionField } from '#/components/Organisms/CountrySelection/CountrySelectionField';
import { APP_CONFIG, isDruskApp } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { getPostalCodeName, validatePostalCode } from '../postalCodes';
import { useLockedAddress } from '../prefilledAddress';
import type { AddressFormValues } from '../types';
import { AddressCaptureField, getRequiredRules } from './AddressCaptureField';

const validateCode = (code: string, { countryCode }: AddressFormValues) =>
  validatePostalCode(code, countryCode) || translate('addressCaptureForm.error.invalidPostalCode');

/** The lines of an address; the keyboard leads through them, and on to the list of countries. */
export function AddressFields() {
  const { setFocus, setValue, watch } = useFormContext<AddressFormValues>();
  const locked = useLockedAddress();
  const postalCodeName = getPostalCodeName(watch('countryCode'));
  const required = getRequiredRules();
  // The Dutch give the house number a field of its own.
  const isDrusk = isDruskApp();
  return (
    <Box gap="16" px="16">
      <AddressCaptureField
        name="address1"
        label={isDrusk ? 'street' : undefined}
        rules={required}
        editable={!locked.firstLineAddress}
        onSubmit={() => setFocus('address2')}
      />
      <AddressCaptureField
        name="address2"
        label={isDrusk ? 'houseNumber' : undefined}
        rules={isDrusk ? required : undefined}
        editable={!locked.secondLineAddress}
        onSubmit={() => setFocus('city')}
      />
      <AddressCaptureField
        name="city"
        rules={required}
        editable={!locked.city}
        onSubmit={() => (postalCodeName ? setFocus('postalCode') : CountrySelectionField.show())}
      />
      {postalCodeName && (
        <AddressCaptureField
          name="postalCode"
          label={postalCodeName}
          rules={{ ...required, validate: validateCode }}
          editable={!locked.postalCode}
          onSubmit={CountrySelectionField.show}
        />
      )}
      <CountrySelectionField
        name="countryCode"
        rules={{ ...required, deps: ['postalCode'] }}
        editable={!locked.country && !APP_CONFIG.REGISTRATION_COUNTRY_CODE_LOCK}
        onClear={() => setValue('countryCode', '', { shouldDirty: true })}
      />
    </Box>
  );
}
