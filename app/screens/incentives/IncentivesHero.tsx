import { Image } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { ListItem } from '#/components/Molecules/ListItem/ListItem';
import { ListItemButton } from '#/components/Molecules/ListItem/ListItemButton';
import { APP_CONFIG, getIsCoreApp, isHallixApp } from '#/config/appConfig';
import { images } from '#/config/pictures';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import type { PaymentDetail, PreferredPaymentMethod } from '#/redux/userPaymentDetail/types';
import { isKeyOf } from '#/utils/safeObjectValue';
import { PROVIDERS } from './payout/PaymentMethodButton';

type MethodProps = { method: PreferredPaymentMethod; detail: PaymentDetail; onPress: () => void };

function PaymentMethod({ method, detail, onPress }: MethodProps) {
  const { logo, getAccount } = PROVIDERS[method];
  const isBill = method === 'BILL_CREDITS';
  const picture = logo && !isBill && images[logo];
  const canEdit = !APP_CONFIG.HIDE_INCENTIVES_PAYMENT_METHOD_EDIT;
  return (
    <ListItem
      title={translate('incentives.paymentMethod')}
      subtitle={isBill ? translate('incentives.billCredits') : getAccount(detail)}
      leadingComponent={
        picture && <Image source={picture} resizeMode="contain" style={{ width: 36, height: 36 }} />
      }
      trailingComponent={
        canEdit && (
          <ListItemButton action="primary" label={translate('incentives.edit')} onPress={onPress} />
        )
      }
      repeatsControl={canEdit}
      onPress={canEdit ? onPress : undefined}
    />
  );
}

type HeroProps = {
  balance?: string;
  paymentDetail?: PaymentDetail;
  /** Without it nobody knows whether there is a payment method. */
  isDetailKnown: boolean;
};

/** All that has been earned, and where the money goes. */
export function IncentivesHero({ balance, paymentDetail, isDetailKnown }: HeroProps) {
  const navigation = useAppStackNavigation();
  const select = () => navigation.navigate(AppStackRouteNames.SelectPaymentMethod);
  const chosen = paymentDetail?.preferred_payment_method;
  // A method that this version doesn't know is as good as none: another can be chosen.
  const method = chosen && isKeyOf(PROVIDERS, chosen) ? chosen : undefined;
  const hasPicture = getIsCoreApp() || isHallixApp();
  return (
    <Box gap="16">
      <Text variant="title.md" accessibilityRole="header">
        {translate('incentives.heroTitle')}
      </Text>
      <Box background="cards.default.active.fill" borderRadius="cards.default" p="16" gap="16">
        <Box direction="row" alignItems="center" gap="16">
          {hasPicture && images.present && (
            <Image source={images.present} resizeMode="contain" style={{ width: 48, height: 48 }} />
          )}
          <Box flex={1}>
            <Text variant="body.regular">{translate('incentives.totalEarned')}</Text>
            <Text variant="title.md" testID="text-incentives-total">
              {balance}
            </Text>
          </Box>
        </Box>
        {method && paymentDetail ? (
          <PaymentMethod method={method} detail={paymentDetail} onPress={select} />
        ) : (
          isDetailKnown && (
            <Button
              variant="outline"
              action="primary"
              label={translate('incentives.addPaymentMethod')}
              onPress={select}
            />
          )
        )}
      </Box>
    </Box>
  );
}
