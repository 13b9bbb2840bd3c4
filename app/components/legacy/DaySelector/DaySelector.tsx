import { memo } from 'react';
import { Pressable } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Text } from '#/components/Atoms/Text/Text';
import { fontTokens } from '#/components/Atoms/Text/variants';
import { ContentCard } from '#/components/Molecules/Card/ContentCard';
import { getDayString } from '#/i18n/formats';
import { vibrateLight } from '#/platform/haptics';

const WEEK = ['MON', 'TUE', 'WED', 'THU', 'FRI', 'SAT', 'SUN'] as const;
type Day = (typeof WEEK)[number];

type RoundButtonProps = {
  title: string;
  /** The day's whole name, for screen readers. */
  label?: string;
  selected: boolean;
  onPress: () => void;
};

export function RoundButton({ title, label, selected, onPress }: RoundButtonProps) {
  const state = selected ? 'active' : 'inactive';
  return (
    <Box
      as={Pressable}
      accessibilityRole="checkbox"
      accessibilityLabel={label}
      aria-checked={selected}
      onPress={() => {
        onPress();
        vibrateLight();
      }}
      // On the smallest phones seven full-sized buttons would touch.
      flex={1}
      maxWidth="sizing.40"
      style={{ aspectRatio: 1 }}
      alignItems="center"
      justifyContent="center"
      borderRadius="base.round"
      background={`button.dayPicker.${state}.background.fill`}
    >
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit
        color={`text.dayPicker.${state}.fill`}
        {...fontTokens('text.dayPicker.title.regular')}
      >
        {title}
      </Text>
    </Box>
  );
}

type DaySelectorProps = { selectedDays: readonly Day[]; onChange: (days: Day[]) => void };

/** The seven days of the week, any of which can be chosen. */
export const DaySelector = memo(({ selectedDays, onChange }: DaySelectorProps) => (
  <ContentCard direction="row" justifyContent="space-between" gap="4" px="8" py="16">
    {WEEK.map((day) => {
      const isSelected = selectedDays.includes(day);
      const { shortNameDaySelector, longName } = getDayString(day);
      return (
        <RoundButton
          key={day}
          title={shortNameDaySelector}
          label={longName}
          selected={isSelected}
          onPress={() =>
            onChange(WEEK.filter((other) => (other === day) !== selectedDays.includes(other)))
          }
        />
      );
    })}
  </ContentCard>
));
