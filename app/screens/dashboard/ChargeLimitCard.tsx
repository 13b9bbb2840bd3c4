import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Text } from '#/components/Atoms/Text/Text';
import { OptionalButton } from '#/components/Atoms/Touchable/OptionalButton';
import { APP_CONFIG } from '#/config/appConfig';
import { useDemoMode } from '#/demo/useDemoMode';
import { formatPercent } from '#/i18n/formats';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { getSelectedCarById } from '#/redux/carsById/slice';
import { useMaxChargeLimitSettings } from '../chargeLimit/useMaxChargeLimitSettings';

type CardProps = { maxLimit?: number; onPress?: () => void };

function Card({ maxLimit, onPress }: CardProps) {
  const [isPressed, setIsPressed] = useState(false);
  return (
    <Box
      as={OptionalButton}
      onPress={onPress}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      testID="charge-limit-card"
      direction="row"
      alignItems="center"
      minHeight={64}
      gap="12"
      px="16"
      py="8"
      borderRadius="cards.default"
      background={`cards.default.${isPressed ? 'pressed' : 'active'}.fill`}
    >
      <Icon set="regular" name="ChargeLimit" />
      <Box flex={1}>
        <Text variant="body.semibold">{translate('dashboardScreen.maxChargeLimitCardTitle')}</Text>
      </Box>
      {maxLimit !== undefined && (
        <>
          <Text variant="body.semibold" numberOfLines={1} color="secondary.12">
            {formatPercent(maxLimit)}
          </Text>
          {onPress && <Icon set="regular" name="ChevronRight" />}
        </>
      )}
    </Box>
  );
}

function CardWithData({ vehicleId }: { vehicleId: number }) {
  const navigation = useAppStackNavigation();
  const { enabled, maxLimit } = useMaxChargeLimitSettings({ vehicleId });
  if (!enabled) return null;
  return (
    <Card
      maxLimit={maxLimit}
      onPress={() => navigation.navigate(AppStackRouteNames.ChargeLimit, { vehicleId })}
    />
  );
}

const DEMO_LIMIT = 80;

/** The car's charge limit, for cars that have one, where the app may change it. */
export function ChargeLimitCard() {
  const { isDemoMode } = useDemoMode();
  const carId = useSelector(getSelectedCarById);
  if (isDemoMode) {
    return APP_CONFIG.CHARGE_LIMIT_ENABLED_IN_DEMO_MODE ? <Card maxLimit={DEMO_LIMIT} /> : null;
  }
  if (APP_CONFIG.READ_ONLY) return null;
  return carId ? <CardWithData key={carId} vehicleId={carId} /> : null;
}
