import { useState } from 'react';
import { Box } from '#/components/Atoms/Box/Box';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Touchable } from '#/components/Atoms/Touchable/Touchable';
import { Input } from '#/components/Molecules/Input/Input';
import { InputClearIcon, InputIcon } from '#/components/Molecules/Input/InputIcon';
import { ListItem } from '#/components/Molecules/ListItem/ListItem';
import { FlatList } from '#/components/Molecules/ScreenFrame/scrollers';
import { BottomModalProvider } from '#/components/Organisms/BottomModalProvider/BottomModalProvider';
import { getAllNames, getCountries } from '#/i18n/countries';
import { Translator, translate } from '#/i18n/translator';
import { removeAccents } from '#/utils/removeAccents';

export const getCountryName = (code: string) => translate(`country.${code}`);

/**
 * The countries of which a name holds the text, in the order of their usual names. One that is
 * called just so comes first.
 */
export function searchCountries(text: string) {
  const wanted = removeAccents(text.trim());
  const { languageTag } = Translator.getLanguageTag();
  const { compare } = new Intl.Collator(languageTag);
  return getCountries()
    .map(({ code }) => {
      const name = getCountryName(code);
      const names = [name, ...getAllNames(code, languageTag)].map(removeAccents);
      return { code, name, names, isExact: names.includes(wanted) };
    })
    .filter(({ names }) => names.some((name) => name.includes(wanted)))
    .sort((a, b) => Number(b.isExact) - Number(a.isExact) || compare(a.name, b.name));
}

type SelectionProps = { onSelectCountry: (code: string) => void };

/** All countries in the user's language, with a search. */
export function CountrySelectionList({ onSelectCountry }: SelectionProps) {
  const [text, setText] = useState('');
  const select = (code: string) => {
    onSelectCountry(code);
    BottomModalProvider.hide();
  };
  return (
    <Box flex={1} gap="16">
      <Box alignItems="flex-start">
        <Touchable
          onPress={BottomModalProvider.hide}
          accessibilityLabel={translate('Back')}
          testID="country-selection-back-button"
        >
          <Icon set="solid" name="ChevronLeft" size="md" />
        </Touchable>
      </Box>
      <Input
        label={translate('createAccount.searchPlaceholder')}
        hideLabel
        placeholder={translate('userProfile.country')}
        value={text}
        onChangeText={setText}
        autoFocus
        leadingComponent={<InputIcon set="regular" name="MagnifyingGlass" size="xs" />}
        trailingComponent={text !== '' && <InputClearIcon onClearPress={() => setText('')} />}
        testID="country-search"
      />
      <FlatList
        data={searchCountries(text)}
        keyExtractor={({ code }) => code}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item: { code } }) => (
          <ListItem
            title={getCountryName(code)}
            onPress={() => select(code)}
            testID={`country-${code}`}
          />
        )}
      />
    </Box>
  );
}

export const showCountrySearch = (props: SelectionProps) =>
  BottomModalProvider.show({
    children: <CountrySelectionList {...props} />,
    options: { fullScreen: true, withCloseIcon: false },
  });
