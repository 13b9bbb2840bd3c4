/** @jest-environment <rootDir>/jest/withBackend.js */
import { fireEvent, screen } from '@testing-library/react-native';
import { openSession, renderScreen } from '../../../jest/render';

const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByTestId(`${field}-input`), text);
const submit = () => fireEvent.press(screen.getByTestId('change-password-submit-btn'));

beforeEach(async () => {
  await openSession('anna');
  await renderScreen('ChangePassword');
});

test('what is wrong shows at its field', async () => {
  await type('current-password', 'Charge');
  await type('new-password', 'longer-than-that');
  await submit();
  expect(await screen.findByTestId('current-password-errorText')).toBeOnTheScreen();
  expect(screen.queryByTestId('new-password-errorText')).toBeNull();
  expect(screen.getByTestId('confirm-new-password-errorText')).toBeOnTheScreen();
  await type('confirm-new-password', 'longer-than-that');
  expect(screen.queryByTestId('confirm-new-password-errorText')).toBeNull();
});

test('a wrong current password is told at its field, and what was typed stays', async () => {
  await type('current-password', 'not-the-password');
  await type('new-password', 'longer-than-that');
  await type('confirm-new-password', 'longer-than-that');
  await submit();
  expect(await screen.findByText(/^Incorrect password/)).toBeOnTheScreen();
  expect(screen.getByTestId('new-password-input').props.value).toBe('longer-than-that');
});
