import { crashReporter } from '#/platform/crashReporter';
import { watchSignIn } from './vehicleAuth';

const API = 'http://localhost:8090';
const CALLBACK = `${API}/vehicle-authorization/callback`;
const encoded = encodeURIComponent(`${CALLBACK}?code=a1&state=s`);

function visit(...addresses: string[]) {
  const outcome = { onSuccess: jest.fn(), onError: jest.fn() };
  const watch = watchSignIn(outcome);
  for (const address of addresses) watch(address);
  return outcome;
}

beforeEach(() => {
  jest.spyOn(crashReporter, 'captureException').mockReturnValue('');
});

test.each([
  ['the callback', `${CALLBACK}?code=a1&state=s`, 'a1', undefined],
  [
    'a code with a plus and escapes',
    `${CALLBACK}?state=s&code=4+a%2Fb%2526#end`,
    '4+a/b%26',
    undefined,
  ],
  [
    'a carried address',
    `https://maker.example/go?to=${CALLBACK}?code=a1`,
    'a1',
    `${CALLBACK}?code=a1`,
  ],
  [
    'a carried address in escapes',
    `https://maker.example/go?id=7&to=${encoded}`,
    'a1',
    `${CALLBACK}?code=a1&state=s`,
  ],
])('%s brings the code, once', (_, address, code, carrier = address) => {
  const { onSuccess, onError } = visit(address, address, `${CALLBACK}?code=b2`);
  expect(onSuccess.mock.calls).toEqual([[code, carrier]]);
  expect(onError).not.toHaveBeenCalled();
});

test.each([
  ['another host', 'https://maker.example/callback?code=a1'],
  ['a host that only contains ours', 'http://localhost:8090.evil.example/?code=a1'],
  ['our host as a user name', 'http://localhost:8090@evil.example/?code=a1'],
  ['our host as a part of the path', `https://evil.example/localhost:8090?code=a1`],
  ['our host in the text of a parameter', `https://evil.example/?x=at%20${encoded}`],
  ['another port', 'http://localhost:9000/?code=a1'],
  ['a login page that remembers the way back', `https://maker.example/login?next=${encoded}`],
  ['broken escapes', 'https://maker.example/?discount=50%&q=%E0%A4%A'],
])('%s brings nothing', (_, address) => {
  const { onSuccess, onError } = visit(address);
  expect(onSuccess).not.toHaveBeenCalled();
  expect(onError).not.toHaveBeenCalled();
});

test('an error is told once, and a code may still follow', () => {
  const refused = `${CALLBACK}?error=access_denied`;
  const { onSuccess, onError } = visit(
    refused,
    refused,
    `${CALLBACK}?code=`,
    `${CALLBACK}?code=a1`,
  );
  expect(onError).toHaveBeenCalledTimes(1);
  expect(onSuccess).toHaveBeenCalledTimes(1);
});
