/*
 * Draws a row with icon, texts and badge on the left and one accessory on the right. getAccessory
 * picks the kind from the props that are given, and that kind then settles the role and checked
 * state for screen readers, the room for the texts, and what Accessory draws. The row keeps no
 * selection itself: the caller answers a press by passing new props. Accessory.tsx imports only
 * types from here, so at run time the dependency goes one way.
 */
import { memo } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import type { Colour } from '#/components/Atoms/Box/styleValues';
import { Icon } from '#/components/Atoms/Icon/Icon';
import type { IconName } from '#/components/Atoms/Icon/Icons';
import { Text } from '#/components/Atoms/Text/Text';
import { vibrateLight } from '#/platform/haptics';
import { LegacyColors } from '#/theme/legacyColors';
import { LegacyFonts } from '#/theme/legacyFonts';
import { pctWidth } from '#/theme/metrics';
import { useDebouncedPress } from '#/utils/hooks/useDebouncedPress';
import { AnimatedDot } from '../Atoms/AnimatedDot/AnimatedDot';
import type { LegacyChipType } from '../Chip/Chip';
import { Accessory } from './Accessory';

export type NewListItemProps = {
  title?: string;
  boldTitle?: boolean;
  wrapTitle?: boolean;
  subtitle?: string;
  wrapSubtitle?: boolean;
  iconName?: IconName<'regular'>;
  colorIcon?: Colour;
  /** A red dot after the title. */
  badgeVisible?: boolean;
  /**
   * Adds a dot before the accessory and doesn't replace it.
   */
  showIndicator?: boolean;
  /**
   * false still claims the accessory, for a chip with an empty title. Leave it undefined to let
   * another one show.
   */
  chipTitle?: string | false;
  chipType?: LegacyChipType;
  value?: string;
  valueStyle?: StyleProp<TextStyle>;
  /**
   * Has an effect only together with value.
   */
  rightIcon?: { name?: IconName<'regular'>; color?: Colour };
  /**
   * Does nothing without onSwitchValueChange, which is what makes the row a switch.
   */
  switchValue?: boolean;
  onSwitchValueChange?: (isOn: boolean) => void;
  switchLoading?: boolean;
  /**
   * false draws an empty circle; undefined draws no radio.
   */
  radioSelected?: boolean;
  tickboxSelected?: boolean;
  /**
   * Blocks presses on the row as well as its switch.
   */
  disabled?: boolean;
  /** Looks disabled, and still reacts. */
  fakeDisabled?: boolean;
  onPress?: () => void;
  /**
   * Enough by itself to make the row pressable. It fires after the row has been held for 4000 ms.
   */
  onLongPress?: () => void;
  borderTop?: boolean;
  borderBottom?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

export type NewListItemAccessory = 'CHIP' | 'TEXT' | 'SWITCH' | 'RADIO' | 'TICKBOX' | 'DEFAULT';

/** The first of these properties that is given picks the accessory; false, 0 and "" are given. */
const ACCESSORIES: [keyof NewListItemProps, NewListItemAccessory][] = [
  ['chipTitle', 'CHIP'],
  ['value', 'TEXT'],
  ['onSwitchValueChange', 'SWITCH'],
  ['radioSelected', 'RADIO'],
  ['tickboxSelected', 'TICKBOX'],
];

/**
 * Compares with undefined and null instead of testing for truth, so that an unselected radio stays
 * a radio. { value: '', radioSelected: false } gives "TEXT", because value stands earlier in the
 * list; { title: 'Name' } finds nothing and gives "DEFAULT".
 */
function getAccessory(props: NewListItemProps): NewListItemAccessory {
  const given = ACCESSORIES.find(([name]) => props[name] !== undefined && props[name] !== null);
  return given ? given[1] : 'DEFAULT';
}

/** Rows that choose or tick tell so themselves; what they draw for it is only a picture. */
const CHOICE_ROLES: Partial<Record<NewListItemAccessory, 'radio' | 'checkbox'>> = {
  RADIO: 'radio',
  TICKBOX: 'checkbox',
};

/**
 * Rows with nothing to choose give undefined, not false, so that a screen reader doesn't announce
 * them as unchecked.
 */
function getIsChosen(props: NewListItemProps, accessory: NewListItemAccessory) {
  if (accessory === 'RADIO') return Boolean(props.radioSelected);
  return accessory === 'TICKBOX' ? Boolean(props.tickboxSelected) : undefined;
}

/**
 * disabled greys both texts and icon, while fakeDisabled greys the texts and leaves the icon its
 * colour. An undefined numberOfLines lifts the limit of one line.
 */
function Label(props: NewListItemProps) {
  const isGrey = props.disabled || props.fakeDisabled;
  return (
    <>
      {props.iconName && (
        <View style={styles.icon}>
          <Icon
            set="regular"
            name={props.iconName}
            color={props.disabled ? LegacyColors.GREY200 : props.colorIcon}
          />
        </View>
      )}
      <View style={styles.words}>
        <Text
          variant="body.regular"
          numberOfLines={props.wrapTitle ? undefined : 1}
          color={isGrey ? LegacyColors.GREY300 : LegacyColors.GREY900}
          style={props.boldTitle && LegacyFonts.bold}
        >
          {props.title}
        </Text>
        {props.subtitle && (
          <Text
            variant="footnote.body"
            numberOfLines={props.wrapSubtitle ? undefined : 1}
            color={isGrey ? LegacyColors.GREY300 : LegacyColors.GREY500}
            style={styles.subtitle}
          >
            {props.subtitle}
          </Text>
        )}
      </View>
      {props.badgeVisible && <View style={styles.badge} />}
    </>
  );
}

/** A row of settings with one accessory at its end. */
export const NewListItem = memo((props: NewListItemProps) => {
  const { onPress, onLongPress, disabled = false } = props;
  const accessory = getAccessory(props);
  // Also decides the button role and the chevron, so a row without handlers neither looks nor
  // sounds pressable.
  const isPressable = !disabled && Boolean(onPress || onLongPress);
  // Without a value or an icon the texts may take pctWidth(85). A row with title and subtitle gets
  // that; adding either iconName or value brings it down to 75.
  const isWide = accessory !== 'TEXT' && !props.iconName;
  const press = useDebouncedPress(() => {
    // A row that has only onLongPress still receives short presses, which must then do nothing.
    if (!onPress) return;
    // Felt only when the choice is about to change. Pressing the selected radio again stays still,
    // but onPress is called all the same.
    if (accessory === 'RADIO' && !props.radioSelected) vibrateLight();
    onPress();
  });
  return (
    <TouchableOpacity
      accessibilityRole={CHOICE_ROLES[accessory] ?? (isPressable ? 'button' : undefined)}
      aria-checked={getIsChosen(props, accessory)}
      style={[
        styles.row,
        (props.subtitle || props.chipTitle) && styles.highRow,
        props.borderTop && styles.borderTop,
        props.borderBottom && styles.borderBottom,
        props.containerStyle,
      ]}
      disabled={!isPressable}
      onPress={press}
      onLongPress={onLongPress}
      delayLongPress={4000}
      testID={props.testID}
    >
      <View style={[styles.left, { maxWidth: pctWidth(isWide ? 85 : 75) }]}>
        <Label {...props} />
      </View>
      <View style={styles.right}>
        {props.showIndicator && <AnimatedDot />}
        <Accessory {...props} kind={accessory} isPressable={isPressable} />
      </View>
    </TouchableOpacity>
  );
});

/**
 * The width limits of the two sides add up to more than 100: 75 or 85 on the left and 70 on the
 * right. Only the left side may shrink, so long texts give way to the accessory.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 8,
    paddingHorizontal: 12,
    paddingVertical: 20,
    borderColor: LegacyColors.GREY050,
  },
  highRow: { paddingVertical: 14 },
  borderTop: { borderTopWidth: 1 },
  borderBottom: { borderBottomWidth: 1 },
  left: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  icon: { marginRight: 16 },
  words: { paddingRight: 10, flexShrink: 1 },
  subtitle: { marginTop: 3 },
  badge: {
    width: 12,
    height: 12,
    borderRadius: 6,
    borderWidth: 1,
    borderColor: LegacyColors.GREY025,
    backgroundColor: LegacyColors.RED,
    marginTop: 2,
  },
  right: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    maxWidth: pctWidth(70),
  },
});
