import { useDispatch } from 'react-redux';
import { CountryInput } from '#/components/Organisms/CountrySelection/CountryInput';
import { showCountrySearch } from '#/components/Organisms/CountrySelection/CountrySelectionList';
import { translate } from '#/i18n/translator';
import { setUserProfileCountry } from '#/redux/userProfile/slice';
import { useSharedRegistration } from './useSharedRegistration';

/**
 * The country of legal residence. It waits in the store until the profile can take it, and there is
 * always one: it can be changed, but not taken away.
 */
export function CountrySelectionButton({ editable }: { editable?: boolean }) {
  const dispatch = useDispatch();
  const { countryCode } = useSharedRegistration();
  return (
    <CountryInput
      label={translate('createAccount.legalCountry')}
      code={countryCode}
      editable={editable}
      onPress={() =>
        showCountrySearch({
          onSelectCountry: (code) => dispatch(setUserProfileCountry({ countryCode: code })),
        })
      }
    />
  );
}
