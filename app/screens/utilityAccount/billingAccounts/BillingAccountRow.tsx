import { TouchableOpacity } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Text } from '#/components/Atoms/Text/Text';
import { RadioButton } from '#/components/Molecules/RadioButton/RadioButton';
import { translate } from '#/i18n/translator';
import type { UtilityBillingAccount } from '#/redux/accountLink/types';
import { formatBillingAddress, isValid } from './billingAccounts';

type RowProps = {
  account: UtilityBillingAccount;
  selectedAccount: string | null;
  onPress: (accountNumber: string) => void;
};

/** One account; those that can't be chosen are pale and do nothing. */
export function BillingAccountRow({ account, selectedAccount, onPress }: RowProps) {
  const { account_number: number, account_type, service_address } = account;
  const address = formatBillingAddress(service_address);
  const disabled = !isValid(account);
  const choose = () => onPress(number);
  return (
    <TouchableOpacity
      disabled={disabled}
      onPress={choose}
      // Screen readers find the radio button alone.
      accessible={false}
      focusable={false}
      testID={`row-account-${number}`}
    >
      <Box gap="4" py="12" style={{ opacity: disabled ? 0.4 : 1 }}>
        <Box direction="row" alignItems="center" gap="12">
          <Box flex={1} gap="4">
            <Text variant="body.semibold">{address}</Text>
            <Text variant="footnote.body">
              {translate('billingAccountsScreen.accountNumber', { account: number })}
            </Text>
          </Box>
          <RadioButton
            accessibilityLabel={`${address}, ${number}`}
            selected={number === selectedAccount}
            inactive={disabled}
            onPress={choose}
            testID={`radio-account-${number}`}
          />
        </Box>
        <Text variant="footnote.body">{account_type}</Text>
      </Box>
    </TouchableOpacity>
  );
}
