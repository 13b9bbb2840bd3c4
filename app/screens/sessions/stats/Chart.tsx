import { useWindowDimensions } from 'react-native';
import { Svg } from 'react-native-svg';
import { useSelector } from 'react-redux';
import { Box, type BoxProps } from '#/components/Atoms/Box/Box';
import { Text } from '#/components/Atoms/Text/Text';
import { fontTokens } from '#/components/Atoms/Text/variants';
import {
  Bar,
  ChartLegend,
  type LegendEntry,
  TimeAxis,
  ValueAxis,
} from '#/components/Molecules/Chart/Chart';
import { type Padding, scaleOf, ticksUpTo } from '#/components/Molecules/Chart/scale';
import type { PricingTier, SessionTypeConstants, TIME_UNIT } from '#/config/enumerations';
import { useDemoMode } from '#/demo/useDemoMode';
import { hasHalfDays, inZone, type Moment } from '#/i18n/dates';
import { convertNumberToLocalisedString, formatKWh } from '#/i18n/formats';
import { translate } from '#/i18n/translator';
import { getSmartChargingHiddenSelector, getUserTimezoneName } from '#/redux/userProfile/slice';
import { useTheme } from '#/theme/AppThemeProvider';
import type { ColourToken } from '#/theme/tokens';
import type { Figures, StatisticsByDate } from './figures';
import { IS_BY_TIER } from './queries';

const HEIGHT = 288;
const PLOT_HEIGHT = 200;
const PADDING: Padding = { top: 10, right: 12, bottom: 50, left: 44 };
/** The legend stands in the drawing's lower margin. */
const LEGEND_SHIFT = -24;
/** The screen's and the card's own margins. */
const MARGINS = 64;
const BAR_WIDTH = 3.6;
/** In kWh. A span with no more than this mustn't look like one with long charges. */
const SMALL_TOTAL = 4;

const add = (sum: number, energy: number) => sum + energy;

export const getEnergyTicks = (sums: number[]) =>
  ticksUpTo(sums.reduce(add, 0) > SMALL_TOTAL ? Math.max(...sums) : SMALL_TOTAL);

type Labelling = {
  label: string;
  hoursLater: number;
  /** Which columns have a label. */
  hasLabel: (time: Moment, index: number) => boolean;
};

const LABELS: Record<TIME_UNIT, Labelling> = {
  // Every second hour by the clock, also on the day when an hour comes twice.
  day: {
    label: 'H',
    hoursLater: 0,
    hasLabel: (time) => time.minute() === 0 && time.hour() % 2 === 0,
  },
  // A slot that begins at midnight belongs to the new day, also where the clocks have changed.
  month: { label: 'D', hoursLater: 1, hasLabel: (_, index) => index % 3 === 0 },
  year: { label: 'MMM', hoursLater: 1, hasLabel: (_, index) => index % 2 === 0 },
};

/** "4 PM" takes more room than "16". */
const HALF_DAYS: Labelling = {
  label: 'h A',
  hoursLater: 0,
  hasLabel: (time) => time.minute() === 0 && time.hour() % 4 === 0,
};

const getLabelling = (timeSpan: TIME_UNIT) =>
  timeSpan === 'day' && hasHalfDays() ? HALF_DAYS : LABELS[timeSpan];

/** What stands below the columns, by the clock of the home. */
export function getLabels(columns: StatisticsByDate[], timeSpan: TIME_UNIT, zone?: string | null) {
  const { label, hoursLater, hasLabel } = getLabelling(timeSpan);
  return (
    columns
      .map(({ start }) => inZone(start, zone).add(hoursLater, 'hours'))
      .map((time, index) => ({ index, text: hasLabel(time, index) ? time.format(label) : '' }))
      // Of an hour that comes twice, only the first is named: half hours lie between them.
      .filter(({ text }, index, all) => text && text !== all[index - 2]?.text)
  );
}

const barColour = (name: 'smart' | 'boost' | 'unmanaged') =>
  `graph.bars.consumption.${name}.fill` as const;
const SMART = barColour('smart');
const BOOST = barColour('boost');
const UNMANAGED = barColour('unmanaged');

type Series = [kind: SessionTypeConstants, fill: ColourToken, tier?: PricingTier];

/** From the bottom up. */
const BY_KIND: Series[] = [
  ['smart', SMART],
  ['boost', BOOST],
  ['unmanagedHome', UNMANAGED],
  ['unmanagedOTG', UNMANAGED],
];
/** Where the app only looks on, it matters when the car charged, not how. */
const BY_TIER: Series[] = [
  ['unmanagedHome', BOOST, 'peak'],
  ['smart', BOOST, 'peak'],
  ['boost', BOOST, 'peak'],
  ['unmanagedHome', SMART, 'offpeak'],
  ['smart', SMART, 'offpeak'],
  ['boost', SMART, 'offpeak'],
  ['unmanagedOTG', UNMANAGED, 'peak'],
  ['unmanagedOTG', UNMANAGED, 'offpeak'],
];

const energyOf = (column: StatisticsByDate, [kind, , tier]: Series) => {
  const usage = column[kind];
  return (tier ? usage?.[tier] : usage)?.energy_used_kwh ?? 0;
};

function useLegend(isByTier: boolean): LegendEntry[] {
  const isSmartHidden = useSelector(getSmartChargingHiddenSelector);
  const unmanaged = { name: translate('statsScreen.chartKey3'), fill: UNMANAGED };
  if (isByTier) {
    return [
      { name: translate('chargeSessionSummary.sessionChart.legend.offPeak'), fill: SMART },
      { name: translate('chargeSessionSummary.sessionChart.legend.onPeakOfTwo'), fill: BOOST },
      unmanaged,
    ];
  }
  return [
    ...(isSmartHidden ? [] : [{ name: translate('statsScreen.chartKey1'), fill: SMART }]),
    { name: translate('statsScreen.chartKey2'), fill: BOOST },
    unmanaged,
  ];
}

const GraphBox = (props: BoxProps) => (
  <Box
    background="cards.default.active.fill"
    borderRadius="graphs.default"
    px="graph.horizontalPadding"
    py="graph.verticalPadding"
    gap="graph.verticalGap"
    minHeight={HEIGHT}
    {...props}
  />
);

const PlaceholderBar = ({ width }: { width: number }) => (
  <Box background="paper.3" borderRadius="base.round" width={width} height={16} />
);

const LoadingChart = () => (
  <GraphBox aria-busy testID="stats-chart-loading">
    <PlaceholderBar width={160} />
    <PlaceholderBar width={107} />
    <PlaceholderBar width={80} />
  </GraphBox>
);

type BarsProps = { columns: StatisticsByDate[]; series: Series[]; timeSpan: TIME_UNIT };

function Bars({ columns, series, timeSpan }: BarsProps) {
  const { colors } = useTheme();
  const width = useWindowDimensions().width - MARGINS;
  const left = PADDING.left;
  const right = width - PADDING.right;
  const bottom = PLOT_HEIGHT - PADDING.bottom;

  const sums = columns.map((column) => series.map((one) => energyOf(column, one)).reduce(add, 0));
  const ticks = getEnergyTicks(sums);
  const toY = scaleOf([0, ticks[ticks.length - 1]], [bottom, PADDING.top]);
  const toX = scaleOf([-0.5, columns.length - 0.5], [left, right]);
  const zone = useSelector(getUserTimezoneName);
  const labels = getLabels(columns, timeSpan, zone).map(({ index, text }) => ({
    x: toX(index),
    text,
  }));
  return (
    <Svg width={width} height={PLOT_HEIGHT} aria-hidden>
      <ValueAxis
        {...{ ticks, toY, left, right }}
        format={(energy) => convertNumberToLocalisedString(energy, 3)}
      />
      {columns.map((column, index) => (
        <Bar
          key={column.start}
          x={toX(index)}
          width={BAR_WIDTH}
          toY={toY}
          parts={series.map((one) => ({ value: energyOf(column, one), fill: colors[one[1]] }))}
        />
      ))}
      <TimeAxis labels={labels} y={bottom} left={left} right={right} />
    </Svg>
  );
}

type ChartProps = { timeSpan?: TIME_UNIT; figures?: Figures };

/** What the car has charged in each slot of the span, and in all. */
export function Chart({ timeSpan = 'day', figures }: ChartProps) {
  const { isDemoMode } = useDemoMode();
  const isByTier = IS_BY_TIER && !isDemoMode;
  const legend = useLegend(isByTier);
  if (!figures) return <LoadingChart />;
  const { columns, totals } = figures;
  const series = isByTier ? BY_TIER : BY_KIND;
  const sumOf = (fill: LegendEntry['fill']) =>
    series
      .filter(([, colour]) => colour === fill)
      .flatMap((one) => columns.map((column) => energyOf(column, one)))
      .reduce(add, 0);
  const entries = legend.map((entry) => ({
    ...entry,
    label: `${entry.name}: ${formatKWh(sumOf(entry.fill))}`,
  }));
  return (
    <GraphBox testID="stats-chart">
      <Text
        numberOfLines={2}
        color="text.graph.subtitle.fill"
        {...fontTokens('text.graph.subtitle')}
      >
        {translate('statsScreen.chartTitle')}
      </Text>
      <Text color="text.graph.title.fill" {...fontTokens('text.graph.title')} testID="stats-total">
        {formatKWh(totals.energy, 1)}
      </Text>
      <Text color="text.graph.caption.fill" {...fontTokens('text.graph.caption')}>
        {translate('statsScreen.chartYAxisTitle')}
        {timeSpan === 'day' && ` ${translate('statsScreen.extraAxisInfo')}`}
      </Text>
      <Bars {...{ columns, series, timeSpan }} />
      <Box mt={LEGEND_SHIFT}>
        <ChartLegend entries={entries} />
      </Box>
    </GraphBox>
  );
}
