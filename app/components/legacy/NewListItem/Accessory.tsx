/*
 * Draws what stands at the end of a list row: a chip, a value, a switch, a radio circle, a tick
 * box or a chevron. The row has already chosen the kind and worked out isPressable, so Accessory
 * only branches on them and passes the props on. The switch has a handler of its own; the radio
 * circle and the tick box get only their state, and presses are left to the row.
 */
import { Platform, StyleSheet, Switch, View } from 'react-native';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Text } from '#/components/Atoms/Text/Text';
import { vibrateLight } from '#/platform/haptics';
import { LegacyColors } from '#/theme/legacyColors';
import { LegacyFonts } from '#/theme/legacyFonts';
import { LoadingThickAnimation } from '../Animations/animations';
import { Checkbox } from '../Atoms/Checkbox/Checkbox';
import { Chip } from '../Chip/Chip';
import type { NewListItemAccessory, NewListItemProps } from './NewListItem';

type AccessoryProps = NewListItemProps & { kind: NewListItemAccessory; isPressable: boolean };

/**
 * A pressable value takes the link colour and has an icon after it in any case. Otherwise the icon
 * shows only if rightIcon is given, and one without a name is still a chevron.
 */
const ValueText = ({ value, valueStyle, rightIcon, isPressable }: AccessoryProps) => (
  <>
    <Text
      variant={isPressable ? 'body.semibold' : 'body.regular'}
      color={isPressable ? 'text.link.fill' : LegacyColors.GREY500}
      numberOfLines={1}
      textAlign="right"
      style={[LegacyFonts.bold, valueStyle]}
    >
      {value}
    </Text>
    {(isPressable || rightIcon) && (
      <View style={styles.afterValue}>
        <Icon set="regular" name={rightIcon?.name ?? 'ChevronRight'} fill={rightIcon?.color} />
      </View>
    )}
  </>
);

/**
 * fakeDisabled greys the switch and shows it as off even if switchValue is true, but leaves it
 * touchable, as only disabled reaches the native control. During switchLoading an animation
 * replaces the switch, so no second change can be asked for.
 */
function SwitchSlot(props: AccessoryProps) {
  const { title, disabled, fakeDisabled, switchValue = false, onSwitchValueChange } = props;
  const isGrey = disabled || fakeDisabled;
  const on = LegacyColors.BRAND_PRIMARY;
  // Grey goes before the state: disabled with switchValue true gives a GREY200 thumb, not the
  // brand colour.
  const thumb = isGrey ? LegacyColors.GREY200 : switchValue ? on : LegacyColors.GREY050;
  const off = isGrey ? LegacyColors.GREY100 : LegacyColors.GREY300;
  return (
    <View style={styles.switch}>
      {props.switchLoading ? (
        <LoadingThickAnimation style={{ width: 32 }} />
      ) : (
        <Switch
          accessibilityLabel={title}
          value={switchValue && !fakeDisabled}
          disabled={disabled}
          onValueChange={(isOn) => {
            vibrateLight();
            // The switch is controlled: unless the caller answers with a new switchValue, it goes
            // back to the old position.
            onSwitchValueChange?.(isOn);
          }}
          thumbColor={thumb}
          trackColor={{ true: on, false: Platform.OS === 'ios' ? undefined : off }}
          ios_backgroundColor="rgba(0,0,0,0)"
          testID={`switch-${title}`}
        />
      )}
    </View>
  );
}

export function Accessory(props: AccessoryProps) {
  const { kind, chipTitle, chipType, radioSelected, disabled, isPressable } = props;
  switch (kind) {
    case 'CHIP':
      // A chipTitle of false still leads here, and draws a chip with an empty title.
      return <Chip title={chipTitle || ''} type={chipType} />;
    case 'TEXT':
      return <ValueText {...props} />;
    case 'SWITCH':
      return <SwitchSlot {...props} />;
    case 'RADIO': {
      // Only the empty circle pales when disabled; a selected one keeps the brand colour.
      const empty = disabled ? LegacyColors.GREY100 : LegacyColors.GREY200;
      return (
        <Icon
          set={radioSelected ? 'solid' : 'regular'}
          name="Circle"
          fill={radioSelected ? LegacyColors.BRAND_PRIMARY : empty}
        />
      );
    }
    case 'TICKBOX':
      return <Checkbox selected={props.tickboxSelected} />;
    default:
      return isPressable ? (
        <View style={styles.afterValue}>
          <Icon set="regular" name="ChevronRight" fill={LegacyColors.JUNGLE_1} />
        </View>
      ) : null;
  }
}

const styles = StyleSheet.create({
  afterValue: { marginLeft: 16 },
  switch: { height: 32, alignItems: 'center', justifyContent: 'center' },
});
