/*
 * Lays out one row: an optional icon and the texts of the label at the left, and at the right a
 * value with an optional total and a second line. `ListItem1` hands all its props on to `Value`,
 * which picks out those that concern the right side. Neither keeps state, so what shows depends on
 * the props alone, and the sizes scale with `paddingWidth`.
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
import { Icon, type IconSize } from '#/components/Atoms/Icon/Icon';
import type { IconName } from '#/components/Atoms/Icon/Icons';
import { SubHeading } from '#/components/Atoms/Text/SubHeading';
import { Text } from '#/components/Atoms/Text/Text';
import { OptionalButton } from '#/components/Atoms/Touchable/OptionalButton';
import { LegacyColors } from '#/theme/legacyColors';
import { LegacyFonts } from '#/theme/legacyFonts';
import { paddingWidth } from '#/theme/metrics';
import { CO2Icons, type Intensity } from './CO2Icons';

type ListItem1Props = {
  /**
   * Required in effect: without it the whole row is left out, even if a value is given.
   */
  titleBody?: string;
  titleStyle?: StyleProp<TextStyle>;
  testIdTitleBody?: string;
  titleHeadline?: string;
  subtitle?: string;
  icon?: IconName<'regular'>;
  iconColor?: Colour;
  iconSize?: IconSize;
  unitTitle?: string;
  unitColor?: Colour;
  unitTitleStyle?: StyleProp<TextStyle>;
  testIdUnitTitle?: string;
  /**
   * Set on the value's own text, apart from the row's `onPress`.
   */
  onUnitTitlePress?: () => void;
  unitOfTotal?: string;
  unitSubtitle?: string;
  /**
   * Hides the whole second line, so `unitIcon` goes with it.
   */
  hideUnitSubtitle?: boolean;
  unitIcon?: Intensity;
  topBorder?: boolean;
  bottomBorder?: boolean;
  onPress?: () => void;
  /**
   * Needs a hold of 3000 ms, the delay that the row sets.
   */
  onLongPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * Builds the right side. The colour is spread in just when it is set, so that no explicit
 * undefined reaches SubHeading. `unitTitleStyle` stands last in the style list and so wins over
 * the bold font and the size. The letter of `unitIcon` needs a `unitSubtitle` to stand beside.
 */
function Value(props: ListItem1Props) {
  const { unitColor, unitSubtitle, unitIcon } = props;
  return (
    <View style={styles.value}>
      <View style={styles.line}>
        <SubHeading
          textAlign="right"
          numberOfLines={2}
          ellipsizeMode="tail"
          {...(unitColor && { color: unitColor })}
          style={[LegacyFonts.bold, { fontSize: paddingWidth }, props.unitTitleStyle]}
          onPress={props.onUnitTitlePress}
          testID={props.testIdUnitTitle}
        >
          {props.unitTitle}
        </SubHeading>
        {props.unitOfTotal && <Text variant="subHeading.regular">{props.unitOfTotal}</Text>}
      </View>
      {unitSubtitle && !props.hideUnitSubtitle && (
        <View style={styles.line}>
          <Text variant="footnote.body">{unitSubtitle}</Text>
          {unitIcon && <CO2Icons intensity={unitIcon} />}
        </View>
      )}
    </View>
  );
}

/** A row with a label and its value. */
export const ListItem1 = memo((props: ListItem1Props) => {
  if (!props.titleBody) return null;
  return (
    <OptionalButton
      control={TouchableOpacity}
      style={[styles.row, props.containerStyle]}
      onPress={props.onPress}
      onLongPress={props.onLongPress}
      delayLongPress={3000}
    >
      {props.topBorder && <View style={styles.border} />}
      <View style={styles.content}>
        <View style={styles.label}>
          {props.icon && (
            <View style={styles.icon}>
              <Icon set="regular" name={props.icon} fill={props.iconColor} size={props.iconSize} />
            </View>
          )}
          <Text
            variant="body.regular"
            numberOfLines={1}
            flex={1}
            style={props.titleStyle}
            testID={props.testIdTitleBody}
          >
            {props.titleBody}
          </Text>
          {props.titleHeadline && <SubHeading>{props.titleHeadline}</SubHeading>}
          {props.subtitle && <Text variant="footnote.body">{props.subtitle}</Text>}
        </View>
        <Value {...props} />
      </View>
      {props.bottomBorder && <View style={styles.border} />}
    </OptionalButton>
  );
});

/**
 * Stands above the styles because `StyleSheet.create` reads it as the module loads. With a
 * `paddingWidth` of 20 the box is 32.94 wide and high.
 */
const ICON_BOX = 1.647 * paddingWidth;

/**
 * The row's least height exceeds the content's by 0.12 of `paddingWidth`: at 20 that is 74 against
 * 71.6, and the 2.4 between them holds both borders of 1.
 */
const styles = StyleSheet.create({
  row: { minHeight: 3.7 * paddingWidth },
  border: { height: 1, backgroundColor: LegacyColors.OFF_WHITE },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 3.58 * paddingWidth,
    marginHorizontal: 20,
  },
  label: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  icon: {
    width: ICON_BOX,
    height: ICON_BOX,
    marginRight: 14,
    alignItems: 'center',
    justifyContent: 'center',
  },
  value: { alignItems: 'flex-end' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 3 },
});
