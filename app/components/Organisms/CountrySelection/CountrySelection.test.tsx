import { fireEvent, render, screen } from '@testing-library/react-native';
import { FormProvider, useForm } from 'react-hook-form';
import { BottomModalProvider } from '#/components/Organisms/BottomModalProvider/BottomModalProvider';
import { passTime } from '../../../../jest/clock';
import { CountrySelectionField } from './CountrySelectionField';
import { searchCountries } from './CountrySelectionList';

test.each([
  ['GER', ['DZ', 'DE', 'NE', 'NG']],
  ['(keel', ['CC']],
  ['USA', ['US']],
  ['uk ', ['GB', 'UA']],
  ['England', ['GB']],
  ['curacao', ['CW']],
  ['.*', []],
])('a search for "%s" finds %j', (text, codes) => {
  expect(searchCountries(text).map(({ code }) => code)).toEqual(codes);
});

function Form({ editable = true }) {
  const form = useForm({ defaultValues: { home: 'GB' } });
  return (
    <FormProvider {...form}>
      <CountrySelectionField
        name="home"
        editable={editable}
        onClear={() => form.setValue('home', '')}
      />
      <BottomModalProvider />
    </FormProvider>
  );
}

const country = () =>
  screen.getByTestId('register-country-input', { includeHiddenElements: true }).props.value;

test('a country is chosen from the list, and taken away again', async () => {
  await render(<Form />);
  expect(country()).toBe('United Kingdom');
  await fireEvent.press(screen.getByTestId('register-country-open'));
  await fireEvent.press(screen.getByLabelText('Back'));
  expect(screen.queryByTestId('country-search')).toBeNull();
  // A second press within a moment is dropped.
  passTime(1);
  await fireEvent.press(screen.getByTestId('register-country-open'));
  await fireEvent.changeText(await screen.findByLabelText('Search country'), 'irel');
  expect(screen.queryByText('Germany')).toBeNull();
  await fireEvent.press(screen.getAllByLabelText('Clear')[1]);
  expect(screen.getByText('Albania')).toBeOnTheScreen();
  await fireEvent.changeText(screen.getByLabelText('Search country'), 'irel');
  await fireEvent.press(screen.getByText('Ireland'));
  expect(country()).toBe('Ireland');
  expect(screen.queryByTestId('country-search')).toBeNull();
  await fireEvent.press(screen.getByTestId('inputIcon-touchable'));
  expect(country()).toBe('');
});

test('a locked country opens no list', async () => {
  await render(<Form editable={false} />);
  await fireEvent.press(screen.getByTestId('register-country-open'));
  CountrySelectionField.show();
  expect(screen.queryByTestId('country-search-input')).toBeNull();
  expect(screen.queryByTestId('inputIcon-touchable')).toBeNull();
});
