/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { press, pressText } from '../jest/press';
import { openSession, renderScreen, untilScene } from '../jest/render';
import { type Change, changeElsewhere, control, read, watchCalls } from '../jest/session';
import { isOn } from '../jest/systems';
import { navigate, pop } from './navigation/navigationService';

const CAR = '/devices/11/';
const GROUPS = '/users/notification-prefs/';
const ADDRESS = '/users/address/';

const show = (open: () => void) => act(async () => open());
const textOf = (testID: string) => screen.getByTestId(testID).props.value;

async function openSmartTab(name: 'anna' | 'ben') {
  await openSession(name);
  await renderScreen('TabStack', { screen: 'Smart' });
}

beforeEach(() => control('reset'));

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
  {
    editor: 'charger’s lock',
    open: () => show(() => navigate('ChargerLock')),
    change: () => control('charger/evse-1', { lock_mode: 'LOCKED' }),
    shown: () => isOn(screen.getByTestId('switch-charger-lock')),
    values: [false, true],
  },
])('the editor of the $editor shows what another phone has changed', async (row) => {
  const { open, leave = () => show(pop), change, shown, values } = row;
  await openSmartTab('anna');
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
  await openSmartTab('anna');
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

const removeCar = (id: number) => control(`car/${id}`, { removed: true });

test('the schedule of a car that is removed elsewhere isn’t saved for the next car', async () => {
  await openSmartTab('ben');
  const before = await read('/devices/22/smart-schedule/');
  await press('smart-schedule-card');
  await press('row-schedule-MON');
  await pressText('Precondition battery');
  await press('button-schedule');
  await removeCar(21);
  await pressText('Save');
  await screen.findByText(/was removed elsewhere/);
  await untilScene('Smart');
  expect(await read('/devices/22/smart-schedule/')).toEqual(before);
});

test('nobody is asked whether to save the charge limit of a car that is gone', async () => {
  await openSmartTab('ben');
  await show(() => navigate('ChargeLimit', { vehicleId: 21 }));
  const nativeEvent = { actionName: 'decrement' };
  await fireEvent(await screen.findByRole('adjustable'), 'accessibilityAction', { nativeEvent });
  await removeCar(21);
  await press('save-charge-limit-button');
  await screen.findByText(/was removed elsewhere/);
  await untilScene('Smart');
});

test.each([
  ['the next car', 'ben', 21],
  ['no car', 'anna', 11],
] as const)('the Smart tab speaks of %s once its own is gone', async (_, name, id) => {
  await openSmartTab(name);
  await screen.findByTestId('turn-off-smart-charging');
  await removeCar(id);
  await press('turn-off-smart-charging');
  await press('button-confirm-turn-off');
  await screen.findByText(/was removed elsewhere/);
  await screen.findByTestId('turn-on-smart-charging');
  expect(screen.queryByTestId('smart-schedule-card')).toBeNull();
});
