import type { ComponentProps } from 'react';
import { G, Line, Rect, Text as SvgText } from 'react-native-svg';
import { Box } from '#/components/Atoms/Box/Box';
import type { Colour } from '#/components/Atoms/Box/styleValues';
import { Text } from '#/components/Atoms/Text/Text';
import { fontTokens } from '#/components/Atoms/Text/variants';
import { useTheme } from '#/theme/AppThemeProvider';

type ChartTextProps = Omit<ComponentProps<typeof SvgText>, 'fill' | 'children'> & {
  text: string;
  /** What the eye is to find first. */
  isStrong?: boolean;
};

/** Words within a drawing. */
export function ChartText({ text, isStrong = false, ...props }: ChartTextProps) {
  const { colors, fonts } = useTheme();
  return (
    <SvgText
      fontSize={isStrong ? 16 : 12}
      fontWeight={isStrong ? 600 : 400}
      fontFamily={String(fonts['text.graph.body.fontFamily'])}
      fill={colors[isStrong ? 'text.graph.tooltip.title.fill' : 'text.graph.axis.fill']}
      {...props}
    >
      {text}
    </SvgText>
  );
}

type ValueAxisProps = {
  ticks: number[];
  toY: (value: number) => number;
  format: (value: number) => string;
  /** Where the plot begins and ends. */
  left: number;
  right: number;
  /** On the right there are only the words; the lines belong to the left axis. */
  side?: 'left' | 'right';
};

const GAP = 8;

/** The values beside the plot, each with its line across. */
export function ValueAxis({ ticks, toY, format, left, right, side = 'left' }: ValueAxisProps) {
  const line = useTheme().colors['graph.gridLines.border'];
  const isLeft = side === 'left';
  return (
    <G>
      {ticks.map((tick) => (
        <G key={tick}>
          {isLeft && (
            <Line
              x1={left}
              x2={right}
              y1={toY(tick)}
              y2={toY(tick)}
              stroke={line}
              strokeWidth={1}
            />
          )}
          <ChartText
            x={isLeft ? left - GAP : right + GAP}
            y={toY(tick) + 4}
            textAnchor={isLeft ? 'end' : 'start'}
            text={format(tick)}
          />
        </G>
      ))}
    </G>
  );
}

type TimeLabel = { x: number; text: string };

type TimeAxisProps = { labels: TimeLabel[]; y: number; left: number; right: number };

const TICK = 4;

/** The line below the plot, with the times of some of the bars. */
export function TimeAxis({ labels, y, left, right }: TimeAxisProps) {
  const line = useTheme().colors['graph.gridLines.border'];
  return (
    <G>
      <Line x1={left} x2={right} y1={y} y2={y} stroke={line} strokeWidth={1} />
      {labels.map(({ x, text }) => (
        <G key={x}>
          <Line x1={x} x2={x} y1={y} y2={y + TICK} stroke={line} strokeWidth={1} />
          <ChartText x={x} y={y + 20} textAnchor="middle" text={text} />
        </G>
      ))}
    </G>
  );
}

type BarPart = { value: number; fill: string };

type BarProps = {
  /** From the bottom up. */
  parts: BarPart[];
  /** Of its middle. */
  x: number;
  width: number;
  toY: (value: number) => number;
  radius?: number;
  border?: string;
};

/** What belongs to one time, stacked. */
export function Bar({ parts, x, width, toY, radius, border }: BarProps) {
  let below = 0;
  return (
    <G>
      {parts.map(({ value, fill }, index) => {
        if (value <= 0) return null;
        const top = toY(below + value);
        const height = toY(below) - top;
        below += value;
        return (
          <Rect
            key={index}
            x={x - width / 2}
            y={top}
            width={width}
            height={height}
            fill={fill}
            rx={radius}
            stroke={border}
            strokeWidth={border ? 1 : 0}
          />
        );
      })}
    </G>
  );
}

export type LegendEntry = {
  name: string;
  fill: Colour;
  /** For screen readers: also what the bars of this colour add up to. */
  label?: string;
};

/** What the colours mean. */
export const ChartLegend = ({ entries }: { entries: LegendEntry[] }) => (
  <Box direction="row" wrap="wrap" justifyContent="center" gap="12">
    {entries.map(({ name, fill, label }) => (
      <Box key={name} direction="row" alignItems="center" gap="4">
        <Box width={9} height={9} borderRadius={1} background={fill} />
        <Text
          accessibilityLabel={label}
          color="text.graph.key.fill"
          {...fontTokens('text.graph.body')}
        >
          {name}
        </Text>
      </Box>
    ))}
  </Box>
);
