// A test fails when something complains on the console. One that expects it takes the complaint
// with a spy of its own: jest.spyOn(console, 'error').mockImplementation(() => {}).
import { format } from 'node:util';

const EXPECTED = [
  // Params carry callbacks: the app never stores where its user was.
  /^Non-serializable values were found in the navigation state/,
  // The store's checks take longer on a busy machine.
  /^\w+InvariantMiddleware took/,
  // An answer may come at any time, also when the test waits for nothing.
  /^An update to \S+ inside a test was not wrapped in act/,
  // So may a message, whose look is loaded with the first of them.
  /^A suspended resource finished loading inside a test/,
];

const complaints: string[] = [];

for (const level of ['error', 'warn'] as const) {
  console[level] = (...parts: unknown[]) => {
    const { message, stack = '' } = new Error(format(...parts));
    if (!EXPECTED.some((expected) => expected.test(message)))
      complaints.push(`console.${level}: ${stack.replace('Error: ', '')}`);
  };
}

const check = () => {
  const found = complaints.splice(0);
  if (found.length > 0) throw new Error(found.join('\n\n'));
};
afterEach(check);
afterAll(check);
