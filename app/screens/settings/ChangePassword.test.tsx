/** @jest-environment <rootDir>/jest/withBackend.js */
import { fireEvent, screen } from '@testing-library/react-native';
import { press } from '../../../jest/press';
import { openSession, renderScreen, untilScene } from '../../../jest/render';
import { control } from '../../../jest/session';
import { untilRead } from '../../../jest/ways';

const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByTestId(`${field}-input`), text);
const submit = () => press('change-password-submit-btn');

beforeEach(async () => {
  await openSession('anna');
  await renderScreen('PersonalDetails');
  await press('change-password');
  await screen.findByTestId('current-password-input');
});

test('what is wrong shows at its field', async () => {
  await untilRead(
    'Change passwordUse at least 8 characters. Choose something hard to guess.',
    'Current passwordNew passwordConfirm new passwordChange password',
  );
  expect(screen.getByTestId('current-password-input')).toHaveProp('secureTextEntry', true);
  await press(screen.getAllByLabelText('Show password')[0]);
  expect(screen.getByTestId('current-password-input')).toHaveProp('secureTextEntry', false);
  await type('current-password', 'Charge');
  await type('new-password', 'longer-than-that');
  await submit();
  expect(await screen.findByText('Must be at least 8 characters')).toBeOnTheScreen();
  expect(screen.queryByTestId('new-password-errorText')).toBeNull();
  expect(screen.getByText("Passwords don't match.")).toBeOnTheScreen();
  await type('confirm-new-password', 'longer-than-that');
  expect(screen.queryByTestId('confirm-new-password-errorText')).toBeNull();
});

test('a wrong current password is told at its field, and what was typed stays', async () => {
  await type('current-password', 'not-the-password');
  await type('new-password', 'longer-than-that');
  await type('confirm-new-password', 'longer-than-that');
  await submit();
  await untilRead('Incorrect password. Passwords are case sensitive');
  expect(screen.getByTestId('new-password-input').props.value).toBe('longer-than-that');
});

test('a new password that the server finds too weak is told at its field', async () => {
  await type('current-password', 'Charge-me-8');
  await type('new-password', '19850412');
  await type('confirm-new-password', '19850412');
  await control('next', { path: '/rest-auth/password/change', status: 400 });
  await submit();
  await untilRead('This password isn’t secure enough. Please choose another one.');
  await type('new-password', 'longer-than-that');
  expect(screen.queryByTestId('new-password-errorText')).toBeNull();
});

test('a change that fails is told, and can be made again', async () => {
  await type('current-password', 'Charge-me-8');
  await type('new-password', 'longer-than-that');
  await type('confirm-new-password', 'longer-than-that');
  await control('next', { path: '/rest-auth/password/change', status: 500 });
  await submit();
  await untilRead('Something went wrong. Please try again later.');
  await submit();
  await untilRead('Success! Password updated.');
  await untilScene('PersonalDetails');
});
