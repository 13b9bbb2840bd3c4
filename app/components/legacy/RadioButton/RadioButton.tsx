/*
 * Draws a ring, with a dot in it when selected. It keeps no state: a press calls onChange, and the
 * caller has to pass the new selected.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { LegacyColors } from '#/theme/legacyColors';

/**
 * onChange gets no value, and is called even if the button is already selected.
 */
type RadioButtonProps = { selected?: boolean; disabled?: boolean; onChange?: () => void };

export const RadioButton = ({ selected = false, disabled, onChange }: RadioButtonProps) => (
  <TouchableOpacity
    accessibilityRole="radio"
    aria-checked={selected}
    style={[styles.ring, selected && styles.selected]}
    disabled={disabled}
    onPress={() => onChange?.()}
    testID="radio"
  >
    {selected && <View style={styles.dot} testID="radio-selected" />}
  </TouchableOpacity>
);

/**
 * Ring and dot leave an even gap: (24 - 2 * 2 - 16) / 2 = 2 on each side.
 */
const styles = StyleSheet.create({
  ring: {
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 2,
    borderColor: LegacyColors.GREY200,
    alignItems: 'center',
    justifyContent: 'center',
  },
  selected: { borderColor: LegacyColors.BRAND_PRIMARY },
  dot: { width: 16, height: 16, borderRadius: 8, backgroundColor: LegacyColors.BRAND_PRIMARY },
});
