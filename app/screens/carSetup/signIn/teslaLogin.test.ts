import { openExternalTeslaLogin } from './teslaLogin';

jest.mock('#/navigation/navigationService', () => ({ push: jest.fn() }));
const { push } = jest.requireMock('#/navigation/navigationService');

const teslaAuth = { client_id: 'us', code_verifier: 'secret', code_verifier_hash: 'challenge' };

test('only the code of this very sign-in counts, and once', () => {
  const onCode = jest.fn();
  const open = () => {
    openExternalTeslaLogin(teslaAuth, onCode);
    const [, page] = push.mock.lastCall;
    return { ...page, query: new URL(page.source).searchParams };
  };
  const { state: older } = Object.fromEntries(open().query);
  const { query, source, onShouldStartLoadWithRequest } = open();
  expect(Object.fromEntries(query)).toMatchObject({
    client_id: 'us',
    code_challenge: 'challenge',
    code_challenge_method: 'S256',
  });
  expect(source).not.toContain('secret');

  const callback = query.get('redirect_uri');
  const load = (answer: string) => onShouldStartLoadWithRequest({ url: `${callback}?${answer}` });
  const state = query.get('state');
  expect(load(`error=access_denied&state=${state}`)).toBe(true);
  expect(load(`code=old&state=${older}`)).toBe(true);
  expect(onCode).not.toHaveBeenCalled();
  expect(load(`code=4+a&state=${state}`)).toBe(false);
  load(`code=again&state=${state}`);
  expect(onCode.mock.calls).toEqual([['4+a']]);
});
