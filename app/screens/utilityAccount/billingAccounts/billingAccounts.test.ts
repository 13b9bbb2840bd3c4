import type { UtilityBillingAccount } from '#/redux/accountLink/types';
import { buildSectionedBillingAccountsData, formatBillingAddress } from './billingAccounts';

const account = (account_number: string, state: string) =>
  ({ account_number, state }) as UtilityBillingAccount;
const a = account('a', 'VALID');
const b = account('b', 'CLOSED');
const c = account('c', 'VALID');

test.each([
  [undefined, null],
  [[], null],
  [
    [a, b, c],
    [
      ['Available', 0, [a, c]],
      ['Not available', 1, [b]],
    ],
  ],
  [[b], [['Not available', 0, [b]]]],
])('the sections of %j', (accounts, expected) => {
  const sections = buildSectionedBillingAccountsData(accounts);
  expect(sections?.map(({ title, index, data }) => [title, index, data]) ?? null).toEqual(expected);
});

test.each([
  [undefined, ''],
  [{ address_street_name: '  ', city: '', zip_code: ' ' }, ''],
  [{ zip_code: '12207', zip_code_extension: ' ' }, '12207'],
  [
    {
      address_street_name: ' 17 Beacon Hill ',
      address_street_name_1: '',
      address_street_name_2: ' ',
      city: 'Boston',
      state: 'MA',
      zip_code: '02108',
      zip_code_extension: '1402',
    },
    '17 Beacon Hill, Boston, MA, 02108-\u20601402',
  ],
])('the address %j', (address, expected) => {
  expect(formatBillingAddress(address)).toBe(expected);
});
