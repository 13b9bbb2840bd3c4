import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { CountryInput } from '#/components/Organisms/CountrySelection/CountryInput';
import { showCountrySearch } from '#/components/Organisms/CountrySelection/CountrySelectionList';
import { translate } from '#/i18n/translator';
import { setUserProfileCountry } from '#/redux/userProfile/slice';
import { useSharedRegistration } from './useSharedRegistration';

/** The country of legal residence. It waits in the store until the profile can take it. */
export function CountrySelectionButton({ editable }: { editable?: boolean }) {
  const dispatch = useDispatch();
  const { countryCode } = useSharedRegistration();
  const [shown, setShown] = useState(countryCode);
  const select = (code: string) => {
    setShown(code);
    dispatch(setUserProfileCountry({ countryCode: code }));
  };
  return (
    <CountryInput
      label={translate('createAccount.legalCountry')}
      placeholder={translate('createAccount.searchPlaceholder')}
      code={shown}
      editable={editable}
      onPress={() => showCountrySearch({ onSelectCountry: select })}
      onClear={() => setShown('')}
    />
  );
}
