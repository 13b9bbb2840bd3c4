/*
 * Draws the power of a session as bars over time, with a line and a second axis for prices that
 * change. SessionChart loads the time series, turns it into points and chooses between
 * placeholder, failure, nothing and the drawing. Drawing derives the geometry from the window's
 * width and the layout, while useChartTouch holds what a finger changes: the first slot in view
 * and the active one. Bars, line and labels get their places from the same toX and toY, so they
 * move together.
 */
import { memo, useId, useMemo } from 'react';
import { useWindowDimensions, View, type ViewStyle } from 'react-native';
import { ClipPath, Defs, G, Path, Rect, Svg } from 'react-native-svg';
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Text } from '#/components/Atoms/Text/Text';
import {
  Bar,
  ChartLegend,
  ChartText,
  TimeAxis,
  ValueAxis,
} from '#/components/Molecules/Chart/Chart';
import { scaleOf, ticksUpTo } from '#/components/Molecules/Chart/scale';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { getCurrency } from '#/i18n/currency';
import { convertNumberToLocalisedString } from '#/i18n/formats';
import { type KeyBelow, translate } from '#/i18n/translator';
import { getUserTimezoneName } from '#/redux/userProfile/slice';
import { useTheme } from '#/theme/AppThemeProvider';
import { LegacyColors } from '#/theme/legacyColors';
import { useChargingSessionTimeSeriesQuery } from '../../queries';
import type { SessionTimeSeries } from '../../types';
import {
  CHART_LINE_FILL_VARIABLE,
  describeChart,
  formatTickLabels,
  getChartData,
  getLayout,
  getLegendData,
  getScaleFactor,
  isOffline,
  type SessionChartDatum,
} from './chartData';
import { Tooltip } from './Tooltip';
import { useChartTouch } from './useChartTouch';

/**
 * With the paddings below, the plot lies between y = 80 and y = 280 - 40 = 240.
 */
const CHART_HEIGHT = 280;
/**
 * The left side has room for the labels of the power axis, the bottom for the times.
 */
const PADDING = { top: 80, bottom: 40, left: 32, right: 8 };
/** With prices beside it. */
const RIGHT_DUAL_AXIS = 32;
/**
 * Above the plot's top edge at 80, so the units stand clear of the highest tick.
 */
const UNIT_Y = 66;
/** The margins of the screen and of the card. */
const MARGINS = 64;
/**
 * The least space between two bars, however narrow the slots become.
 */
const GAP = 2;
/** Of the time below a bar: it mustn't reach beyond the drawing. */
const HALF_LABEL = 20;

/** In browsers a finger on the chart would scroll the page. */
const NO_SCROLL = { touchAction: 'none', userSelect: 'none' } as ViewStyle;

const LoadingPlaceholder = () => (
  <Box gap="8" py="32" alignItems="center" aria-busy testID="session-chart-loading">
    <Box background="skeleton.background.fill" borderRadius="8" height={200} width="100%" />
    <Box background="skeleton.background.fill" borderRadius="8" height={16} width="50%" />
  </Box>
);

const offlineText = (name: KeyBelow<'chargeSessionSummary.offlineCard'>) =>
  translate(`chargeSessionSummary.offlineCard.${name}`);

/** Says why there are no bars in sight, in their place. */
const OfflineCard = ({ right }: { right: number }) => (
  <Box
    position="absolute"
    top={PADDING.top + 24}
    left={PADDING.left}
    right={right}
    alignItems="center"
    pointerEvents="none"
  >
    <Box
      direction="row"
      gap="8"
      p="12"
      background={LegacyColors.DANGER025}
      borderWidth={1}
      borderColor="#C8C8C8"
      borderRadius={7.5}
      testID="offline-card"
    >
      <Icon set="solid" name="TriangleExclamation" size="sizing.16" fill={LegacyColors.DANGER900} />
      <Box shrink={1} maxWidth={170}>
        <Text variant="body.semibold" color={LegacyColors.JUNGLE_1}>
          {offlineText('title')}
        </Text>
        <Text variant="footnote.body" color={LegacyColors.JUNGLE_1}>
          {`${offlineText('body1')} ${offlineText('body2')}`}
        </Text>
      </Box>
    </Box>
  </Box>
);

/** Goes through the prices, and leaves out the slots that have none. */
function drawLine(
  points: SessionChartDatum[],
  toX: (index: number) => number,
  toY: (price: number) => number,
) {
  // Builds the path of an SVG from one piece of text per slot. Prices of 10, 12, none and 9 give
  // M, L, nothing and M, so the line breaks at the gap and isn't drawn across it.
  return points
    .map(({ yLine }, index) => {
      // Compares with null and not for truthiness, because a price of 0 is a real price and
      // belongs to the line.
      if (yLine === null) return '';
      // Looks at the slot before: without a price there, or at the very start, the pen has to be
      // set down anew.
      const goesOn = index > 0 && points[index - 1].yLine !== null;
      return `${goesOn ? 'L' : 'M'}${toX(index)} ${toY(yLine)}`;
    })
    .join('');
}

type ChartProps = {
  /** What the session has charged, in kWh. */
  energy: number | null;
  series: SessionTimeSeries;
  points: SessionChartDatum[];
  setScrollEnabled: (isEnabled: boolean) => void;
};

/**
 * Expects at least one point, which SessionChart sees to. The outer View takes the touches, as the
 * Svg lets them through, and stands as a single image for screen readers, described in words by
 * describeChart.
 */
function Drawing({ series, points, energy, setScrollEnabled }: ChartProps) {
  // Ids of clip paths are shared by a whole page in browsers, so a fixed one could clash with a
  // second chart.
  const clip = useId();
  const { colors } = useTheme();
  const zone = useSelector(getUserTimezoneName);
  // Depends on the series alone, so the renders that a moving finger causes don't compute it
  // again.
  const layout = useMemo(() => getLayout(series), [series]);
  const { barsPerView, isVariable } = layout;
  // Follows the window, also when the device is turned: a window of 390 leaves 390 - 64 = 326 for
  // the chart.
  const width = useWindowDimensions().width - MARGINS;
  // At a width of 326 the plot ends at 318, or at 294 when the price axis needs its place.
  const right = width - (isVariable ? RIGHT_DUAL_AXIS : PADDING.right);
  const bottom = CHART_HEIGHT - PADDING.bottom;
  const { left } = PADDING;
  // The width of one slot. From 32 to 318 there are 286, which makes about 11.9 for each of 24
  // bars.
  const step = (right - left) / barsPerView;
  // The layout's width is an upper limit: in a slot of 12 a bar gets 10 at most.
  const barWidth = Math.min(layout.barWidth, step - GAP);
  // Receives the same left and step that place the bars below. If they differed, a touch would no
  // longer match the bar under the finger.
  const { start, touchX, activeIndex, handlers } = useChartTouch({
    ...layout,
    points,
    left,
    step,
    setScrollEnabled,
  });

  // With changing prices both axes share their lines: a bar's height is written in units of price.
  const factor = isVariable ? getScaleFactor(points) : undefined;
  // With a factor of 0.5, a power of 7 is drawn at the height of a price of 14. Without a factor
  // the bars keep their own values.
  const heights = points.map(({ yBar }) => yBar / (factor ?? 1));
  // A missing price counts as 0, where the axis starts anyway, so it doesn't stretch the scale.
  const prices = isVariable ? points.map(({ yLine }) => yLine ?? 0) : [];
  const hasPower = heights.some((height) => height > 0);
  // Takes in all points, not just those in view, so the axis stays put while the chart is moved.
  // With no points at all Math.max would return -Infinity.
  const ticks = ticksUpTo(Math.max(...heights, ...prices));
  // The range runs backwards because y grows downwards in a drawing: 0 lies at the bottom and the
  // last tick at the top padding.
  const toY = scaleOf([0, ticks[ticks.length - 1]], [bottom, PADDING.top]);
  // The middle of a slot. With left 32, step 12 and start 0, slot 0 stands at 38; once start is 2,
  // slot 2 stands there and the earlier ones fall outside the clip.
  const toX = (index: number) => left + (index + 0.5 - start) * step;
  // Undoes the division by the factor, so a tick at a price of 14 reads as 7 again when the factor
  // is 0.5. Without any power the scale would mean nothing, and its labels stay blank while the
  // lines remain.
  const formatPower = (tick: number) =>
    hasPower ? convertNumberToLocalisedString(tick * (factor ?? 1)) : '';
  // A label that would stand half outside waits until there is room for it.
  const every = Math.ceil(barsPerView / 3);
  // With 24 bars in view, slots 0, 8, 16 and so on are labelled. The choice goes by a slot's index
  // and not by its place on the screen, so a label stays with its bar as the chart moves.
  const labels = points
    .map(({ x }, index) => ({ x: toX(index), text: formatTickLabels(x, zone), index }))
    .filter(({ x, index }) => index % every === 0 && x > left && x < width - HALF_LABEL);

  // Judged with the current start, so the answer can change as other slots come into view.
  const isSilent = isOffline(points, start, barsPerView);
  // Compares with undefined because 0 is the index of the first slot. While the offline card is
  // shown there is no tooltip, even if a finger rests on the chart.
  const active = activeIndex === undefined || isSilent ? undefined : points[activeIndex];
  // Tariffs are written in the minor unit of the currency, on the axis for prices.
  const symbol = getCurrency(series.units?.tariff_currency).symbolMinor;
  return (
    <View
      {...handlers}
      style={NO_SCROLL}
      accessible
      accessibilityRole="image"
      accessibilityLabel={describeChart(series, energy, zone)}
      testID="session-chart"
    >
      <Svg width={width} height={CHART_HEIGHT} pointerEvents="none">
        <Defs>
          <ClipPath id={clip}>
            <Rect x={left} y={0} width={right - left} height={bottom} />
          </ClipPath>
        </Defs>
        <ChartText
          x={left - 8}
          y={UNIT_Y}
          textAnchor="end"
          text={translate('chargeSessionSummary.sessionChart.units.power')}
        />
        <ValueAxis {...{ ticks, toY, left, right }} format={formatPower} />
        {isVariable && (
          <>
            <ChartText
              x={width}
              y={UNIT_Y}
              textAnchor="end"
              text={`${symbol}/${translate('chargeSessionSummary.sessionChart.units.energy')}`}
            />
            <ValueAxis
              {...{ ticks, toY, left, right }}
              format={convertNumberToLocalisedString}
              side="right"
            />
          </>
        )}
        <G clipPath={`url(#${clip})`}>
          {points.map(({ x, barFill }, index) => (
            <Bar
              key={x}
              x={toX(index)}
              width={barWidth}
              toY={toY}
              radius={2}
              parts={[{ value: heights[index], fill: colors[barFill] }]}
              border={index === activeIndex && !isVariable ? colors['neutral.9'] : undefined}
            />
          ))}
          {isVariable && (
            <Path
              d={drawLine(points, toX, toY)}
              stroke={colors[CHART_LINE_FILL_VARIABLE]}
              strokeWidth={2}
              fill="none"
            />
          )}
        </G>
        <TimeAxis labels={labels} y={bottom} left={left} right={right} />
        {active && touchX !== undefined && (
          <Tooltip datum={active} zone={zone} touchX={touchX} chartWidth={width} bottom={bottom} />
        )}
      </Svg>
      {isSilent && <OfflineCard right={width - right} />}
    </View>
  );
}

/**
 * Energy and setScrollEnabled pass straight through to Drawing; the other two are used up here.
 */
type SessionChartProps = Pick<ChartProps, 'energy' | 'setScrollEnabled'> & {
  sessionId: string;
  locationType: string | null;
};

/** The power of a session, slot by slot, in the colours of its prices. */
export const SessionChart = memo(({ sessionId, locationType, ...props }: SessionChartProps) => {
  // The session's id is all the query needs; refetch is handed to the failure message as its
  // retry.
  const { data, error, isPending, refetch } = useChargingSessionTimeSeriesQuery(sessionId);
  // Keeps the same array until the data or the location changes, so the renders in between don't
  // prepare it again. As a hook it has to come before the early returns, hence the empty list for
  // missing data.
  const points = useMemo(
    () => (data ? getChartData(data, locationType) : []),
    [data, locationType],
  );
  if (isPending) return <LoadingPlaceholder />;
  // Asks for the data and not for the error, so a chart that is already there survives a later
  // request that fails.
  if (!data) return <LoadFailure error={error} onRetry={refetch} />;
  // Nothing to draw, and Drawing relies on this: its scale needs at least one point.
  if (points.length === 0) return null;
  return (
    <Box gap="8">
      <Drawing series={data} points={points} {...props} />
      <ChartLegend entries={getLegendData(points)} />
    </Box>
  );
});
