import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { SubHeading } from '#/components/Atoms/Text/SubHeading';
import { LegacyColors } from '#/theme/legacyColors';
import { safeObjectValue } from '#/utils/safeObjectValue';

const TYPES = {
  SUCCESS: {
    main: LegacyColors.SUCCESS500,
    background: LegacyColors.SUCCESS025,
    text: 'success.11',
  },
  WARNING: {
    main: LegacyColors.WARNING500,
    background: LegacyColors.WARNING025,
    text: 'warning.11',
  },
  DANGER: { main: LegacyColors.DANGER500, background: LegacyColors.DANGER025, text: 'caution.11' },
} as const;

export type LegacyChipType = keyof typeof TYPES;

/** A state as a dot and a word. */
export const Chip = memo(
  ({ title, type = 'SUCCESS' }: { title: string; type?: LegacyChipType }) => {
    const colours = safeObjectValue(TYPES, type);
    return (
      <View style={[styles.pill, { backgroundColor: colours?.background }]}>
        <View style={[styles.dot, { backgroundColor: colours?.main }]} />
        <SubHeading {...(colours && { color: colours.text })}>{title}</SubHeading>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 100,
    paddingHorizontal: 16,
    paddingVertical: 6,
  },
  dot: { width: 10, height: 10, borderRadius: 10, marginRight: 8 },
});
