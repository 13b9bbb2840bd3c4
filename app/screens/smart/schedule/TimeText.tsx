import { Text, type TextProps } from '#/components/Atoms/Text/Text';
import { formatTimeFromState, type TimeOfDay } from '#/i18n/sessionFormats';

type TimeTextProps = TextProps & { time: TimeOfDay; period: Partial<TextProps> };

/** A time of day; where the clock has two halves, "AM" or "PM" follows in a look of its own. */
export function TimeText({ time, period, ...props }: TimeTextProps) {
  const text = formatTimeFromState(time);
  const [clock] = text.split(' ', 1);
  const half = text.slice(clock.length + 1);
  return (
    <Text {...props}>
      {clock}
      {half && <Text {...period}>{` ${half}`}</Text>}
    </Text>
  );
}
