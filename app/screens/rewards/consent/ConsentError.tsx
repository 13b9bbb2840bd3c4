import { useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Note } from '#/components/Molecules/Note/Note';
import { ErrorCodes } from '#/config/enumerations';
import { type TranslationKey, translate } from '#/i18n/translator';
import { clearError, privacyConsentErrorSelector } from '#/redux/privacyConsent/slice';
import { safeObjectValue } from '#/utils/safeObjectValue';

const CONSENT_ERROR_KEYS: Record<ErrorCodes, TranslationKey> = {
  [ErrorCodes.INVALID_POSTCODE]: 'privacyConsentScreen.postalCodeInvalid',
  [ErrorCodes.METER_ALREADY_USED]: 'privacyConsentScreen.meterAlreadyExistsError',
};

const getLocalisedError = (code: unknown) =>
  translate(safeObjectValue(CONSENT_ERROR_KEYS, String(code)) ?? 'errorMessage.tryAgainLater');

/** Why the server has refused the consent. It stands until the address is another. */
export function ConsentError() {
  const dispatch = useDispatch();
  const error = useSelector(privacyConsentErrorSelector);
  if (!error) return null;
  return (
    <Box px="16" pb="8">
      <Note
        variant="caution"
        leadingIcon={{ set: 'solid', name: 'CircleExclamation' }}
        message={getLocalisedError('code' in error ? error.code : undefined)}
        onPress={() => dispatch(clearError())}
        testID="privacy-consent-error"
      />
    </Box>
  );
}
