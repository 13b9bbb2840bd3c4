/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getProgramDetailSuccess } from '#/redux/config/slice';
import { resetStore } from '#/redux/rootReducer';
import { store } from '#/redux/store';
import { clientV1 } from '#/utils/rest/client';
import { press } from '../../../../jest/press';
import { openSession, renderScreen } from '../../../../jest/render';
import { control, watchCalls } from '../../../../jest/session';
import { untilRead } from '../../../../jest/ways';

const LOOKUP = '/user-program-verification-data';
const SEND = 'verification-send-anyway';

async function submit(field: string, text: string) {
  await fireEvent.changeText(screen.getByTestId(`${field}-input`), text);
  await press('verification-submit-button');
}

const lookups = () =>
  jest
    .mocked(clientV1.request)
    .mock.calls.map(([{ url = '' }]) => url)
    .filter((url) => url.startsWith(LOOKUP));

beforeEach(async () => {
  await control('reset');
  store.dispatch(resetStore());
  const settled = watchCalls();
  await openSession('emil');
  await settled();
  jest.mocked(clientV1.request).mockClear();
});

test('whom nobody finds by e-mail may be looked for by the utility', async () => {
  await renderScreen('ProgramVerification');
  await submit('input-login-email', 'emil@');
  expect(await screen.findByText('Please enter a valid email address')).toBeOnTheScreen();
  expect(lookups()).toEqual([]);

  // The utility knows her.
  await submit('input-login-email', 'fay@example.test');
  await waitFor(() => expect(lookups()).toEqual([`${LOOKUP}/?email=fay%40example.test`]));
  await waitFor(() => expect(screen.getByTestId('verification-submit-button')).toBeEnabled());
  expect(screen.queryByTestId(SEND)).toBeNull();
  // A failure doesn't count as a match because there was one before.
  await control('next', { path: LOOKUP, status: 500 });
  await press('verification-submit-button');
  expect(await screen.findByTestId(SEND)).toBeOnTheScreen();
  await press('verification-try-again');
  await waitFor(() => expect(screen.queryByTestId(SEND)).toBeNull());

  await submit('input-login-email', 'emil+car@example.test');
  await control('next', { path: '/user-program-details/user', status: 500 });
  await untilRead(
    'Verify your email',
    'Please make sure emil+car@example.test is the correct email address, before submitting to Lakeside Power for verification. It may take up to 30 days to verify your email.',
    'Submit',
    'Edit email',
  );
  await press(SEND);
  expect(await screen.findByText(/Something went wrong/)).toBeOnTheScreen();
  await control('next', { path: '/user-program-details/user', method: 'PATCH', status: 204 });
  await press(SEND);
  expect(await screen.findByText('Pending')).toBeOnTheScreen();
  expect(screen.queryByTestId('verification-submit-button')).toBeNull();
});

test('other utilities know their customers by number', async () => {
  const detail = store.getState().config.userProgramDetail.payload;
  if (!detail) throw new Error('There is no program.');
  const program_config = { ...detail.program_config, user_verification_options: [] };
  const data = { ...detail, program_config, supplier_display_name: null };
  await renderScreen('ProgramVerification');
  await act(async () => store.dispatch(getProgramDetailSuccess({ data })));
  expect(screen.getByText('Please, provide your your utility account number')).toBeOnTheScreen();
  await press('verification-submit-button');
  expect(lookups()).toEqual([]);
  await submit('input-login-account', '7 1 ');
  await untilRead(
    'Verify your account number',
    'Please make sure 71 is the correct account number, before submitting to your utility for verification. It may take up to 30 days to verify your account number.',
  );
  await untilRead('Submit', 'Edit account number');
  expect(lookups()).toEqual([`${LOOKUP}/?account_number=71`]);
});
