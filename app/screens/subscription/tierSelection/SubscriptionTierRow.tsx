import { TouchableOpacity } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Text } from '#/components/Atoms/Text/Text';
import { TipBubble } from '#/components/legacy/Molecules/TipBubble/TipBubble';
import { RadioButton } from '#/components/Molecules/RadioButton/RadioButton';
import { formatKWh } from '#/i18n/formats';
import { translate } from '#/i18n/translator';
import type { SubscriptionTier } from '#/redux/subscriptions/types';
import { useTheme } from '#/theme/AppThemeProvider';
import { BRAND_COLOUR } from '#/theme/brandColour';
import { LegacyColors } from '#/theme/legacyColors';
import { displayablePerPricePeriodFrom, getCompetitiveSupplyPrice, getTierPrice } from '../plans';

type RowProps = {
  tier: SubscriptionTier;
  selectedTierId?: number;
  onPress: (tierId: number) => void;
};

/** A plan to choose from. The chosen one tells what a supplier of the user's own would add. */
export function SubscriptionTierRow({ tier, selectedTierId, onPress }: RowProps) {
  const tint = useTheme().colors['primary.3'];
  const isSelected = tier.id === selectedTierId;
  const choose = () => onPress(tier.id);
  const period = displayablePerPricePeriodFrom(tier.price_period);
  const price = getTierPrice(tier);
  const supply = getCompetitiveSupplyPrice(tier);
  return (
    <>
      <TouchableOpacity
        onPress={choose}
        // Screen readers find the radio button alone.
        accessible={false}
        focusable={false}
        testID={`row-plan-${tier.id}`}
      >
        <Box
          gap="8"
          p="16"
          borderRadius="cards.default"
          borderWidth={2}
          borderColor={isSelected ? BRAND_COLOUR : LegacyColors.GREY100}
        >
          <Box direction="row" alignItems="center" gap="12">
            <Box flex={1}>
              <Text variant="body.semibold">{tier.title}</Text>
            </Box>
            <RadioButton
              accessibilityLabel={tier.title}
              selected={isSelected}
              onPress={choose}
              testID={`radio-plan-${tier.id}`}
            />
          </Box>
          <Text variant="footnote.body">
            <Text variant="title.xs">{formatKWh(tier.energy_allowance_kwh)}</Text>
            {` ${tier.description ?? ''}`}
          </Text>
          {price && <Text variant="body.semibold">{`${price} ${period}`}</Text>}
        </Box>
      </TouchableOpacity>
      {isSelected && supply && (
        <TipBubble
          title={translate('tierSelection.sourcingEnergyTipTitle')}
          subtitle={translate('tierSelection.tierSelectCompetitiveSupplier', {
            price: supply,
            period,
          })}
          backgroundColor={tint}
          iconName="CircleExclamation"
          iconColor={BRAND_COLOUR}
          trianglePosition="topLeft"
        />
      )}
    </>
  );
}
