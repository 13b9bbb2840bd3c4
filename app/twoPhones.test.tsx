/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, screen, waitFor } from '@testing-library/react-native';
import { press } from '../jest/press';
import { openSession, renderScreen } from '../jest/render';
import { control, read, watchCalls } from '../jest/session';
import { isOn } from '../jest/systems';
import { navigate, pop } from './navigation/navigationService';
import { clientV1 } from './utils/rest/client';

const CAR = '/devices/11/';
const GROUPS = '/users/notification-prefs/';
const ADDRESS = '/users/address/';

const show = (open: () => void) => act(async () => open());
const textOf = (testID: string) => screen.getByTestId(testID).props.value;

type Change = [method: 'patch' | 'post' | 'put', path: string, part: object];

/** Another phone of the household changes a part of a record. */
async function changeElsewhere(...[method, path, part]: Change) {
  const known = await read<object>(path);
  await act(() => clientV1[method](path, method === 'patch' ? part : { ...known, ...part }));
}

beforeEach(async () => {
  await control('reset');
  await openSession('anna');
  await renderScreen('TabStack', { screen: 'Smart' });
});

test.each([
  {
    editor: 'charge limit',
    open: () => show(() => navigate('ChargeLimit', { vehicleId: 11 })),
    change: () => changeElsewhere('patch', CAR, { max_charge_percent: 65 }),
    shown: () => screen.getAllByText(/^\d+%$/)[0].props.children,
    values: ['90%', '65%'],
  },
  {
    editor: 'price limit',
    open: () => press('button-price-limit'),
    leave: () => press('bottom-modal-close'),
    change: () => changeElsewhere('patch', CAR, { price_threshold: '17' }),
    shown: () => textOf('input-price-limit-input'),
    values: ['12', '17'],
  },
  {
    editor: 'notifications',
    open: () => show(() => navigate('PushNotifications')),
    change: () => changeElsewhere('put', GROUPS, { groups: ['deals_and_offers'] }),
    shown: () => isOn(screen.getByTestId('deals_and_offers-toggle')),
    values: [false, true],
  },
  {
    editor: 'address',
    open: () => show(() => navigate('AddressCaptureSettings', { screen: 'SettingsACForm' })),
    change: () => changeElsewhere('post', ADDRESS, { address1: '1 Elm Road' }),
    shown: () => textOf('address1-input-field-input'),
    values: ['12 Willow Lane', '1 Elm Road'],
  },
])('the editor of the $editor shows what another phone has changed', async (row) => {
  const { open, leave = () => show(pop), change, shown, values } = row;
  await open();
  await waitFor(() => expect(shown()).toEqual(values[0]));
  await leave();
  await change();
  await open();
  await waitFor(() => expect(shown()).toEqual(values[1]));
});

test.each<{ editor: string; open: () => Promise<void>; save: string; change: Change }>([
  {
    editor: 'price limit',
    open: () => press('button-price-limit'),
    save: 'button-save-price-limit',
    change: ['patch', CAR, { price_threshold: '17' }],
  },
  {
    editor: 'address',
    open: () => show(() => navigate('AddressCaptureSettings', { screen: 'SettingsACForm' })),
    save: 'submit-form-button',
    change: ['post', ADDRESS, { address1: '1 Elm Road' }],
  },
])('an untouched $editor isn’t written back over what another phone has changed', async (row) => {
  const { open, save, change } = row;
  const untilAnswered = watchCalls();
  await open();
  await screen.findByTestId(save);
  await untilAnswered();
  await changeElsewhere(...change);
  await press(save);
  await waitFor(() => expect(screen.queryByTestId(save)).toBeNull());
  await untilAnswered();
  expect(await read(change[1])).toMatchObject(change[2]);
});
