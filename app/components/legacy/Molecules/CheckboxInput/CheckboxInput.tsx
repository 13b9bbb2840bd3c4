/*
 * Draws a checkbox with a markup label beside it, which gives way to an error message when there
 * is one. The tick follows `selected` and a press just calls `onPress`, so the caller has to hold
 * the value and pass it back.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { HTMLView, type TextPropOverrides } from '#/components/Molecules/HTMLView/HTMLView';
import { getPlainText } from '#/components/Molecules/HTMLView/parseMarkup';
import { LegacyColors } from '#/theme/legacyColors';
import { paddingHeight } from '#/theme/metrics';

type CheckboxInputProps = {
  selected?: boolean;
  onPress?: () => void;
  /** The label, in markup. */
  htmlBody?: string;
  /** Takes the label's place and marks the box. */
  invalidInputText?: string;
  /**
   * Receives the target of a link pressed in the label or in the error message.
   */
  openLink?: (target: string) => void;
  containerStyle?: StyleProp<ViewStyle>;
  testIDBoxButton?: string;
};

/**
 * Keyed by tag: text inside an `invalid` element of the markup takes the caution colour, and spans
 * take the title variant.
 */
const LABEL: TextPropOverrides = {
  p: { variant: 'footnote.body' },
  a: { variant: 'footnote.body' },
  span: { variant: 'footnote.title' },
  invalid: { color: 'caution.10', variant: 'footnote.body' },
};

export const CheckboxInput = memo((props: CheckboxInputProps) => {
  const { selected = false, htmlBody = '', invalidInputText } = props;
  // Drives the look of the box and the margins. The spoken label is still made from `htmlBody`, so
  // a screen reader names the box by its consent text while the error is on show.
  const isInvalid = Boolean(invalidInputText);
  return (
    <View style={[styles.block, props.containerStyle, isInvalid && styles.block]}>
      <View style={styles.row}>
        <TouchableOpacity
          accessibilityRole="checkbox"
          accessibilityLabel={getPlainText(htmlBody)}
          aria-checked={selected}
          style={[styles.box, isInvalid && styles.invalid, selected && styles.selected]}
          onPress={props.onPress}
          testID={props.testIDBoxButton}
        >
          {selected && (
            <Icon
              set="regular"
              name="Check"
              size="sm"
              fill={LegacyColors.BRAND_PRIMARY}
              testID="checkbox-selected"
            />
          )}
        </TouchableOpacity>
        <View style={styles.label}>
          <HTMLView
            value={invalidInputText ?? htmlBody}
            onLinkPress={props.openLink}
            rootComponentProps={{ testID: 'text-checkbox-input' }}
            textPropOverrides={LABEL}
          />
        </View>
      </View>
    </View>
  );
});

/**
 * `selected` is applied after `invalid` and sets the border's width to 0, so a ticked box shows no
 * red edge even with an error.
 */
const styles = StyleSheet.create({
  block: { marginVertical: paddingHeight / 2 },
  row: { flexDirection: 'row', marginRight: 2 },
  box: {
    width: 28,
    height: 28,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: LegacyColors.LIGHT_GREY,
    backgroundColor: LegacyColors.OFF_LIGHT_BACKGROUND,
    marginRight: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  invalid: { borderColor: LegacyColors.RED },
  selected: { backgroundColor: LegacyColors.TIP_BUBBLE, borderWidth: 0 },
  label: { flex: 1 },
});
