import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import * as build from '#/config/build';
import { addDeveloperMenuItem } from '#/platform/developerMenu';
import { getPreference, setPreference } from '#/platform/preferences';
import { ComponentCatalogueWrapper } from './ComponentCatalogueWrapper';
import '../../jest/patience';

jest.mock('#/platform/developerMenu', () => ({ addDeveloperMenuItem: jest.fn() }));
jest.mock('#/catalogue/ComponentCatalogueRoot', () => {
  const { Text } = require('react-native');
  return { ComponentCatalogueRoot: () => <Text>catalogue</Text> };
});

const PREFERENCE = 'componentCatalogueEnabled';
const addItem = jest.mocked(addDeveloperMenuItem);

async function open(preference: string) {
  await setPreference(PREFERENCE, preference);
  await render(
    <ComponentCatalogueWrapper>
      <Text>app</Text>
    </ComponentCatalogueWrapper>,
  );
  await act(async () => {});
}

afterEach(() => {
  jest.restoreAllMocks();
  addItem.mockClear();
});

test.each([
  ['true', 'catalogue'],
  ['TRUE', 'app'],
  ['false', 'app'],
])('a preference of %s shows the %s', async (preference, shown) => {
  await open(preference);
  expect(await screen.findByText(shown)).toBeTruthy();
});

test('the developer menu switches there and back', async () => {
  await open('false');
  const toggle = addItem.mock.calls[0][1];
  await act(async () => toggle());
  expect(await screen.findByText('catalogue')).toBeTruthy();
  expect(await getPreference(PREFERENCE)).toBe('true');
  await act(async () => toggle());
  expect(await screen.findByText('app')).toBeTruthy();
  await waitFor(async () => expect(await getPreference(PREFERENCE)).toBe('false'));
});

test('a release build never leaves the app', async () => {
  jest.spyOn(build, 'getIsInDevMode').mockReturnValue(false);
  await open('true');
  expect(screen.getByText('app')).toBeTruthy();
  expect(addItem).not.toHaveBeenCalled();
});
