import { formatZipCode } from '#/i18n/formats';
import { translate } from '#/i18n/translator';
import type { UtilityBillingAccount } from '#/redux/accountLink/types';

type BillingAccountsSection = {
  data: UtilityBillingAccount[];
  index: number;
  title: string;
};

/** Only these can be chosen. */
export const isValid = ({ state }: UtilityBillingAccount) => state === 'VALID';

/** The accounts that can be chosen come first. Without any account there is no list. */
export function buildSectionedBillingAccountsData(
  accounts?: UtilityBillingAccount[],
): BillingAccountsSection[] | null {
  if (!accounts?.length) return null;
  const groups = [
    { title: 'valid', data: accounts.filter(isValid) },
    { title: 'invalid', data: accounts.filter((account) => !isValid(account)) },
  ] as const;
  return groups
    .filter(({ data }) => data.length > 0)
    .map(({ title, data }, index) => ({
      data,
      index,
      title: translate(`billingAccountsScreen.sectionTitles.${title}`),
    }));
}

/** The address in one line. */
export function formatBillingAddress(address?: Partial<UtilityBillingAccount['service_address']>) {
  if (!address) return '';
  return [
    address.address_street_name,
    address.address_street_name_1,
    address.address_street_name_2,
    address.city,
    address.state,
    formatZipCode(address.zip_code, address.zip_code_extension).replace('-', '-\u2060'),
  ]
    .map((part) => part?.trim())
    .filter(Boolean)
    .join(', ');
}
