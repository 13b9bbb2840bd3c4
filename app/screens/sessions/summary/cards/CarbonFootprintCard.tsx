import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { IconButton } from '#/components/Atoms/Touchable/IconButton';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { ListHeader } from '#/components/Molecules/ListItem/ListHeader';
import { convertWeightUnits } from '#/i18n/formats';
import { translate } from '#/i18n/translator';
import { measurementSystemSelector } from '#/redux/device/slice';
import { safeObjectValue } from '#/utils/safeObjectValue';
import type { SessionUsageSummary } from '../../types';
import { showExplanation } from './BaseSessionSummaryModal';
import { CarbonIntensityModal } from './modals';
import { SummaryRow } from './SummaryRow';

const GOOD = { color: 'success.9', label: 'good' };
const FAIR = { color: 'warning.9', label: 'fair' };
const POOR = { color: 'caution.9', label: 'poor' };

export const CARBON_RATING_CONFIGS: Record<string, typeof GOOD> = {
  'very low': GOOD,
  low: GOOD,
  moderate: FAIR,
  high: POOR,
  'very high': POOR,
};

const text = (name: string) => translate(`chargeSessionSummary.carbonFootprintCard.${name}`);

const write = (value: number | undefined, unit: string) =>
  `${Math.round(value ?? 0)} ${translate(unit)}`;

/** The savings come in grams, the emissions in kilograms, the intensity in grams per kWh. */
export function getCarbonFootprintConfigs(summary: SessionUsageSummary, system?: string) {
  const isImperial = system === 'imperial';
  const saving = summary.savings_co2 ?? 0;
  const emissions = summary.total_carbon ?? 0;
  const intensity = summary.unit_carbon ?? 0;
  const weight = isImperial ? 'unit.LB_CO2' : 'unit.KG_CO2';
  return {
    carbonSavingsValue:
      summary.savings_co2 === 0
        ? text('none')
        : write(convertWeightUnits(saving, 'g', isImperial ? 'lb' : 'kg'), weight),
    totalEmissionsValue: write(
      isImperial ? convertWeightUnits(emissions, 'kg', 'lb') : emissions,
      weight,
    ),
    intensityValue: isImperial
      ? write(convertWeightUnits(intensity, 'g', 'oz'), 'unit.OZ_KWH')
      : write(intensity, 'unit.G_KWH'),
    carbonRating:
      safeObjectValue(CARBON_RATING_CONFIGS, summary.carbon_classification ?? '') ?? FAIR,
  };
}

/** What the session has meant for the climate. */
export function CarbonFootprintCard({ summary }: { summary: SessionUsageSummary }) {
  const system = useSelector(measurementSystemSelector);
  const { carbonRating, ...values } = getCarbonFootprintConfigs(summary, system);
  return (
    <Box>
      <ListHeader
        title={text('title')}
        trailingComponent={
          <IconButton
            onPress={() => showExplanation(<CarbonIntensityModal />)}
            label={translate('chargeSessionSummary.carbonIntensityModal.title')}
            testID="helpIcon"
          >
            <Icon set="solid" name="CircleInfo" size="md" />
          </IconButton>
        }
      />
      <CardList mb="0" showDivider>
        <SummaryRow title={text('carbonSaving')} value={values.carbonSavingsValue} />
        <SummaryRow title={text('totalEmissions')} value={values.totalEmissionsValue} />
        <SummaryRow title={text('intensity')} value={values.intensityValue} />
        <SummaryRow
          title={text('rating')}
          value={text(carbonRating.label)}
          mark={
            <Box width={24} height={8} borderRadius="base.round" background={carbonRating.color} />
          }
        />
      </CardList>
    </Box>
  );
}
