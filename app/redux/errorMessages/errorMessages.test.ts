/** @jest-environment <rootDir>/jest/withBackend.js */
import { store } from '#/redux/store';
import { patch } from '#/utils/rest/client';
import { openSession } from '../../../jest/render';
import { until } from '../../../jest/session';
import { getErrorMessagesRequest } from './slice';

test('the messages of car and charger arrive, the most important first', async () => {
  await openSession('ben');
  // The server puts its warning of a low limit first.
  await patch({ endpoint: '/devices/21/', body: { price_threshold: '0.01' } });
  const onSuccess = jest.fn();
  store.dispatch(getErrorMessagesRequest({ onSuccess }));
  await until(() => onSuccess.mock.calls.length > 0);
  const { errorMessages } = store.getState().errorMessages;
  expect(errorMessages[0].message_id).toBe('EXTERNAL_API_ACCOUNT_NOT_VALID');
  expect(errorMessages.at(-1)?.message_id).toBe('NOT_ENOUGH_TIME_MAX_CHARGE_PCT');
  expect(onSuccess).toHaveBeenCalledWith(errorMessages);
});
