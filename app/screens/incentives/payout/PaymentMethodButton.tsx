import { Image } from 'react-native';
import { ListItem } from '#/components/Molecules/ListItem/ListItem';
import { RadioButton } from '#/components/Molecules/RadioButton/RadioButton';
import { images } from '#/config/pictures';
import { type TranslationKey, translate } from '#/i18n/translator';
import type { PaymentDetail, PreferredPaymentMethod } from '#/redux/userPaymentDetail/types';
import { formatPhoneNumber } from './phoneNumbers';

type Provider = {
  title?: TranslationKey;
  logo?: keyof typeof images;
  logoWidth: number;
  /** The account that the money goes to. */
  getAccount: (detail?: PaymentDetail) => string | null | undefined;
};

export const PROVIDERS: Record<PreferredPaymentMethod, Provider> = {
  PAYPAL: {
    title: 'incentives.paypal',
    logo: 'payPal',
    logoWidth: 28,
    getAccount: (detail) => detail?.paypal_email_address,
  },
  VENMO: {
    title: 'incentives.venmo',
    logo: 'venmo',
    logoWidth: 28,
    getAccount: (detail) => formatPhoneNumber(detail?.venmo_phone_number),
  },
  BILL_CREDITS: { logo: 'utilityLogo', logoWidth: 90, getAccount: () => undefined },
};

type PaymentMethodButtonProps = {
  provider: PreferredPaymentMethod;
  detail?: PaymentDetail;
  onPress: () => void;
};

export function PaymentMethodButton({ provider, detail, onPress }: PaymentMethodButtonProps) {
  const { title, logo, logoWidth, getAccount } = PROVIDERS[provider];
  const name = title ? translate(title) : '';
  const isSelected = detail?.preferred_payment_method === provider;
  const picture = logo && images[logo];
  return (
    <ListItem
      title={name}
      subtitle={getAccount(detail)}
      leadingComponent={
        picture && (
          <Image source={picture} resizeMode="contain" style={{ width: logoWidth, height: 28 }} />
        )
      }
      trailingComponent={
        <RadioButton
          selected={isSelected}
          onPress={onPress}
          accessibilityLabel={name || translate('selectPaymentMethod.billCredits')}
        />
      }
      repeatsControl
      onPress={onPress}
      testID={`payment-method-${provider}`}
    />
  );
}
