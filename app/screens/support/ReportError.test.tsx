/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { push } from '#/navigation/navigationService';
import { clientV1 } from '#/utils/rest/client';
import { findWebPage } from '../../../jest/makerPages';
import { press, pressText } from '../../../jest/press';
import { openSession, renderScreen, untilScene } from '../../../jest/render';
import { control, holdAnswer, until } from '../../../jest/session';
import { untilOpened, untilRead } from '../../../jest/ways';

// Covers a report that the server refuses: the screen names the failed request's id, the request
// carries it, and the form keeps its text for another attempt.
test('a report carries the failed request’s id, and what was typed outlives a refusal', async () => {
  await openSession('anna');
  await renderScreen('ReportError', { carId: 11, errorTransactionId: 'abc123def' });
  await untilRead(
    "Contact SupportWe're sorry for the inconvenience. Please describe what you were doing when ",
    'the error occurred, and we will get back to you as soon as possible.Contact Information',
    'We will report the Error ID: abc123def along with other details to our support team.Send',
  );
  // The address is filled in from the signed-in user's profile without any typing.
  expect(screen.getByTestId('user-contact-email-input')).toHaveProp('value', 'anna@example.test');
  expect(screen.getByTestId('description-input')).toHaveProp('autoCorrect', true);
  // The spy has no replacement behaviour, so the request still goes out and its body can be read
  // from the recorded calls afterwards.
  const request = jest.spyOn(clientV1, 'request');
  // A status of 500 is an answer, so the screen shows the text with the support address and the
  // id, not the one for a request that got no answer.
  await control('next', { path: '/freshdesk', status: 500 });
  await fireEvent.changeText(
    screen.getByPlaceholderText('Optional description'),
    'It broke & left',
  );
  await fireEvent.press(screen.getByTestId('button'));
  // The pattern includes the word joiner U+2060 after the hyphen, as the translated text does; a
  // plain "e-mail" would not match.
  expect(await screen.findByText(/Please e-\u2060mail .* Error ID: abc123def/)).toBeOnTheScreen();
  expect(screen.getByTestId('description-input').props.value).toBe('It broke & left');
  // Parses the body of the last request back into pairs. The & in the description tests the
  // encoding: sent raw, it would end the value after "It broke ".
  const form = Object.fromEntries(
    new URLSearchParams(request.mock.calls.at(-1)?.[0].data as string),
  );
  // Only what is known is sent: the missing trim, code and event id leave no keys. The details,
  // message and time are undefined too, and JSON.stringify drops them, which leaves '{}'.
  expect(form).toEqual({
    car_id: '11',
    description: 'It broke & left',
    error_data: '{}',
    error_transaction_id: 'abc123def',
    subject: 'Error Report',
    user_contact_email: 'anna@example.test',
  });
});

// AdditionalInfo is opened first so that going back after the report has a screen to return to.
test('a report makes one ticket, however often its button is pressed while the server works', async () => {
  await openSession('anna');
  await renderScreen('AdditionalInfo');
  await act(async () => push('ReportError', {}));
  // Holding the answer keeps the report pending, which gives the second press a moment to happen
  // in.
  const { isHeld, release } = holdAnswer('/freshdesk/tickets/', 'POST');
  // Forgets the requests made so far, so that the count at the end covers just those from here on.
  const request = jest.mocked(clientV1.request).mockClear();
  await press('button');
  // The first request must have reached the server before the second press, or the test would not
  // show a press during a pending report.
  await until(isHeld);
  // The cover may come a moment after the press.
  await press(screen.getByTestId('button', { includeHiddenElements: true }));
  await act(async () => release());
  await untilRead('Request received!Our support team will process your request shortly.Got it');
  // Other requests may pass through the same client, so only those that POST are counted.
  expect(request.mock.calls.filter(([{ method }]) => method === 'POST')).toHaveLength(1);
  await pressText('Got it');
  await untilScene('AdditionalInfo');
});

// Walks through the chat's states by calling the page's handlers by hand, then closes it and tries
// the mail row.
test('support is reached from the settings, by chat or by mail', async () => {
  await openSession('anna');
  await renderScreen('Settings');
  await pressText('Chat to us');
  const { address, onError, onMessage } = await findWebPage();
  expect(address).toContain('email=anna%40example.test');
  expect(screen.getByTestId('loading-state-screen')).toBeOnTheScreen();
  // No load event is sent before this: the ready message alone is enough to remove the cover.
  await act(async () => onMessage?.({ nativeEvent: { data: 'widget-opened' } } as never));
  expect(screen.queryByTestId('loading-state-screen')).toBeNull();
  // An error that comes after the chat was ready still replaces it with the retry view, and the
  // retry mounts a page again.
  await act(async () => onError?.('lost'));
  await press('button-load-retry');
  await findWebPage();
  await pressText('Back');
  // The back row belongs to the chat window and not to the web page, so its absence shows that the
  // modal has closed.
  expect(screen.queryByText('Back')).toBeNull();
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await press('email-us');
  expect(open).toHaveBeenCalledWith(expect.stringMatching(/^mailto:/));
});

// Expects the conditional blocks as well, so the session needs a core app, the legal country GB,
// and smart charging and the carbon block not hidden.
test('the help explains all figures, and leads to what the state says of prices', async () => {
  await openSession('anna');
  await renderScreen('AdditionalInfo');
  await untilRead(
    'HelpEnergy usageTotal energy used to charge your car, shown in kilowatt hours (kWh). ',
    'The graph has three categories: • Smart: we chose the best times. ',
    '• Boost: you charged straight away. • Unmanaged: you charged without smart charging. ',
    'Energy usage is calculated using: • Your car’s battery charge level or the meter in your ',
    'smart charger. • How long you charged for.',
    'Energy costHow much charging costs. Cost is calculated using: • Your rate. ',
    '• The average price of energy for that period. ',
    'Energy Price GuaranteeDue to how your rate information is given to us, there is a chance your ',
    'rate may not reflect the Energy Price Guarantee. Therefore, the charging costs and savings ',
    'shown in the app may be slighter different to the final rates you pay. ',
    'Learn more on our website.What is the EPG?This link takes you to a government website.',
    'Money savedAn estimate of how much money you saved by smart charging, compared with normal ',
    'charging.Carbon intensity and impactHow much carbon dioxide is produced per kilowatt hour',
  );
  await pressText('Learn more on our website.');
  await untilOpened(/\/help\/energy-price-guarantee/);
  await pressText('What is the EPG?');
  await untilOpened(/\/help\/energy-bills-support/);
});
