import { G, Line, Rect } from 'react-native-svg';
import { ChartText } from '#/components/Molecules/Chart/Chart';
import { formatDay } from '#/i18n/formats';
import { useTheme } from '#/theme/AppThemeProvider';
import { formatTickLabels, type SessionChartDatum } from './chartData';

const WIDTH = 120;
const HEIGHT = 56;
const RADIUS = 8.5;

type TooltipProps = {
  datum: SessionChartDatum;
  zone?: string | null;
  touchX: number;
  chartWidth: number;
  /** Down to where the line under the finger goes. */
  bottom: number;
};

/** Tells about the bar under the finger; the box stays within the chart. */
export function Tooltip({ datum, zone, touchX, chartWidth, bottom }: TooltipProps) {
  const { colors } = useTheme();
  const left = Math.min(Math.max(1, touchX - WIDTH / 2), chartWidth - WIDTH - 1);
  const middle = left + WIDTH / 2;
  return (
    <G>
      <Line
        x1={touchX}
        x2={touchX}
        y1={HEIGHT}
        y2={bottom}
        stroke={colors['neutral.9']}
        strokeWidth={1}
      />
      <Rect
        x={left + 1}
        y={2}
        width={WIDTH}
        height={HEIGHT}
        rx={RADIUS}
        fill={colors['shadow.actionSheet.dropShadow.color']}
      />
      <Rect
        x={left}
        y={1}
        width={WIDTH}
        height={HEIGHT}
        rx={RADIUS}
        fill={colors['graph.tooltip.fill']}
        stroke={colors['graph.tooltip.border']}
      />
      <ChartText
        x={middle}
        y={20}
        textAnchor="middle"
        text={`${formatTickLabels(datum.x, zone)} ${formatDay(datum.x, 'rowDay', zone)}`}
      />
      <ChartText x={middle} y={42} textAnchor="middle" isStrong text={datum.tooltipTitle} />
    </G>
  );
}
