import { StyleSheet, TouchableOpacity } from 'react-native';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { LegacyColors } from '#/theme/legacyColors';

type CheckboxProps = {
  selected?: boolean;
  onPress?: () => void;
  disabled?: boolean;
  testID?: string;
};

export const Checkbox = ({ selected = false, onPress, disabled, testID }: CheckboxProps) => (
  <TouchableOpacity
    accessibilityRole="checkbox"
    aria-checked={selected}
    style={[styles.box, selected && styles.selected]}
    onPress={onPress}
    disabled={disabled}
    testID={testID}
  >
    {selected && <Icon set="regular" name="Check" fill={LegacyColors.BRAND_PRIMARY} />}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  box: {
    width: 28,
    height: 28,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: LegacyColors.LIGHT_GREY,
    marginRight: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  selected: { backgroundColor: LegacyColors.TIP_BUBBLE, borderWidth: 0 },
});
