import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { LegacyColors } from '#/theme/legacyColors';

type CheckboxProps = {
  selected?: boolean;
  /** Missing where the row around it takes the press: then it is only a picture. */
  onPress?: () => void;
  accessibilityLabel?: string;
  disabled?: boolean;
  testID?: string;
};

export function Checkbox({ selected = false, onPress, ...props }: CheckboxProps) {
  const style = [styles.box, selected && styles.selected];
  const tick = selected && <Icon set="regular" name="Check" fill={LegacyColors.BRAND_PRIMARY} />;
  if (!onPress) return <View style={style}>{tick}</View>;
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      aria-checked={selected}
      style={style}
      onPress={onPress}
      {...props}
    >
      {tick}
    </TouchableOpacity>
  );
}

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
