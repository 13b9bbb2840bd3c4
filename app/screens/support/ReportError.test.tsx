/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { clientV1 } from '#/utils/rest/client';
import { findWebPage } from '../../../jest/makerPages';
import { press, pressText } from '../../../jest/press';
import { openSession, renderScreen } from '../../../jest/render';
import { control, holdAnswer, until } from '../../../jest/session';

test('a report carries the failed request’s id, and what was typed outlives a refusal', async () => {
  await openSession('anna');
  await renderScreen('ReportError', { carId: 11, errorTransactionId: 'abc123def' });
  const request = jest.spyOn(clientV1, 'request');
  await control('next', { path: '/freshdesk', status: 500 });
  await fireEvent.changeText(screen.getByTestId('description-input'), 'It broke & left');
  await fireEvent.press(screen.getByTestId('button'));
  expect(await screen.findByText(/Please e-\u2060mail .* Error ID: abc123def/)).toBeOnTheScreen();
  expect(screen.getByTestId('description-input').props.value).toBe('It broke & left');
  const form = Object.fromEntries(
    new URLSearchParams(request.mock.calls.at(-1)?.[0].data as string),
  );
  expect(form).toEqual({
    car_id: '11',
    description: 'It broke & left',
    error_data: '{}',
    error_transaction_id: 'abc123def',
    subject: 'Error Report',
    user_contact_email: 'anna@example.test',
  });
});

test('a report makes one ticket, however often its button is pressed while the server works', async () => {
  await openSession('anna');
  await renderScreen('ReportError', {});
  const { isHeld, release } = holdAnswer('/freshdesk/tickets/', 'POST');
  const request = jest.mocked(clientV1.request).mockClear();
  await press('button');
  await until(isHeld);
  // The cover may come a moment after the press.
  await press(screen.getByTestId('button', { includeHiddenElements: true }));
  await act(async () => release());
  expect(await screen.findByText(/will process your request shortly\.$/)).toBeOnTheScreen();
  expect(request.mock.calls.filter(([{ method }]) => method === 'POST')).toHaveLength(1);
});

test('support is reached from the settings, by chat or by mail', async () => {
  await openSession('anna');
  await renderScreen('Settings');
  await pressText('Chat to us');
  const { address, onError } = await findWebPage();
  expect(address).toContain('email=anna%40example.test');
  await act(async () => onError?.('lost'));
  await press('button-load-retry');
  await findWebPage();
  await pressText('Back');
  expect(screen.queryByText('Back')).toBeNull();
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await press('email-us');
  expect(open).toHaveBeenCalledWith(expect.stringMatching(/^mailto:/));
});
