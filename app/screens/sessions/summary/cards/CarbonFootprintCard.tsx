/*
 * Shows what a session saved and emitted in CO2, how clean its power was, and a rating with a
 * coloured mark. The card reads the measurement system from the store, and
 * getCarbonFootprintConfigs turns the raw summary into finished strings and a rating, without any
 * hooks of its own. The card then lays these out as rows and opens the explanation from the icon
 * in the header.
 */
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { IconButton } from '#/components/Atoms/Touchable/IconButton';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { ListHeader } from '#/components/Molecules/ListItem/ListHeader';
import { UNKNOWN } from '#/i18n/currency';
import { convertWeightUnits, formatWithUnit } from '#/i18n/formats';
import { type KeyBelow, type TranslationKey, translate } from '#/i18n/translator';
import { measurementSystemSelector } from '#/redux/device/slice';
import { safeObjectValue } from '#/utils/safeObjectValue';
import type { SessionUsageSummary } from '../../types';
import { showExplanation } from './BaseSessionSummaryModal';
import { CarbonIntensityModal } from './modals';
import { SummaryRow } from './SummaryRow';

/**
 * The label is also the name of a translation, which is why it is kept as a literal: text()
 * accepts known names, not just any string.
 */
const GOOD = { color: 'success.9', label: 'good' } as const;
const FAIR = { color: 'warning.9', label: 'fair' } as const;
const POOR = { color: 'caution.9', label: 'poor' } as const;

/**
 * Five classes share three looks. The keys are values of carbon_classification, "very low" with
 * its space included, so they can't be renamed freely.
 */
export const CARBON_RATING_CONFIGS: Record<string, typeof GOOD | typeof FAIR | typeof POOR> = {
  'very low': GOOD,
  low: GOOD,
  moderate: FAIR,
  high: POOR,
  'very high': POOR,
};

const text = (name: KeyBelow<'chargeSessionSummary.carbonFootprintCard'>) =>
  translate(`chargeSessionSummary.carbonFootprintCard.${name}`);

/** The savings come in grams, the emissions in kilograms, the intensity in grams per kWh. */
export function getCarbonFootprintConfigs(summary: SessionUsageSummary, system?: string) {
  // Whatever isn't "imperial", a missing system included, gets metric units.
  const isImperial = system === 'imperial';
  // The units here have to agree with the targets passed to write() below: pounds or kilograms for
  // the two weights, ounces or grams for the intensity.
  const [weight, perKWh] = isImperial
    ? (['unit.LB_CO2', 'unit.OZ_KWH'] as const)
    : (['unit.KG_CO2', 'unit.G_KWH'] as const);
  // Converts only where the source unit differs from the target. In metric, savings of 2500 g
  // become 2.5 with the kilogram unit, while emissions already in kg are written as they come.
  const write = (value: number | null, from: 'g' | 'kg', to: string, unit: TranslationKey) =>
    formatWithUnit(from === to ? value : convertWeightUnits(value, from, to), translate(unit));
  // A saving of exactly 0 is put in words further down; null isn't 0 and goes through write() like
  // the other figures.
  const { savings_co2: saving, total_carbon: emissions, unit_carbon: intensity } = summary;
  return {
    carbonSavingsValue:
      saving === 0 ? text('none') : write(saving, 'g', isImperial ? 'lb' : 'kg', weight),
    totalEmissionsValue: write(emissions, 'kg', isImperial ? 'lb' : 'kg', weight),
    intensityValue: write(intensity, 'g', isImperial ? 'oz' : 'g', perKWh),
    carbonRating: safeObjectValue(CARBON_RATING_CONFIGS, summary.carbon_classification ?? ''),
  };
}

/** What the session has meant for the climate. */
export function CarbonFootprintCard({ summary }: { summary: SessionUsageSummary }) {
  const system = useSelector(measurementSystemSelector);
  // The rating is taken apart from the strings because it fills two places, the label and the
  // mark. Without one the row says UNKNOWN and has no mark.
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
          value={carbonRating ? text(carbonRating.label) : UNKNOWN}
          mark={
            carbonRating && (
              <Box
                width={24}
                height={8}
                borderRadius="base.round"
                background={carbonRating.color}
              />
            )
          }
        />
      </CardList>
    </Box>
  );
}
