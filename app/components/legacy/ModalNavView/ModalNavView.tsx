/*
 * Draws a navigation bar in three parts: a control at the left, a title in the middle, and skip
 * and help buttons at the right. `ModalNavView` passes its props to `LeftControl`, which decides
 * between a word, an icon and nothing. The bar navigates nowhere itself; each press calls a
 * handler from the caller.
 */
import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import type { Colour } from '#/components/Atoms/Box/styleValues';
import { Icon } from '#/components/Atoms/Icon/Icon';
import type { IconName } from '#/components/Atoms/Icon/Icons';
import { SubHeading } from '#/components/Atoms/Text/SubHeading';
import { Text } from '#/components/Atoms/Text/Text';
import { IconButton } from '#/components/Atoms/Touchable/IconButton';
import { translate } from '#/i18n/translator';
import { LegacyColors } from '#/theme/legacyColors';
import { paddingWidth } from '#/theme/metrics';

type ModalNavViewProps = {
  /**
   * Shared by Cancel and the back icon, as one of them at most is drawn.
   */
  onPress?: () => void;
  /** A word in the place of the icon at the left. */
  hasCancel?: boolean;
  hideBackButton?: boolean;
  leftIcon?: IconName<'regular'>;
  iconColor?: Colour;
  text?: string;
  testIDNavTitle?: string;
  /**
   * Wins over `text`. Its result is placed in the bar as it is, without the centring View or
   * `testIDNavTitle`.
   */
  renderTitle?: () => ReactNode;
  rightButtonTitle?: string;
  /**
   * If left out, it follows from whether `rightButtonTitle` is given. An explicit false hides the
   * button even when there is a title.
   */
  hasSkip?: boolean;
  onSkipPress?: () => void;
  hasRightIcon?: boolean;
  onRightIconPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * The order of the checks matters: `hasCancel` is tested first, so with both flags set Cancel
 * still appears and `hideBackButton` has no effect.
 */
function LeftControl(props: ModalNavViewProps) {
  // The default chevron applies just when `leftIcon` is undefined. The spoken label stays "Back"
  // for other icons too.
  const { hasCancel, hideBackButton, leftIcon = 'ChevronLeft', onPress, iconColor } = props;
  if (hasCancel) {
    return (
      <TouchableOpacity style={styles.viewCancel} onPress={onPress} accessibilityRole="button">
        <Text variant="subHeading.regular" style={styles.cancelText}>
          {translate('Cancel')}
        </Text>
      </TouchableOpacity>
    );
  }
  if (hideBackButton) return null;
  return (
    <TouchableOpacity
      style={styles.closeView}
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={translate('Back')}
    >
      <Icon set="regular" name={leftIcon} fill={iconColor} />
    </TouchableOpacity>
  );
}

/** The bar of screens that stand over others, such as the web view. */
export const ModalNavView = memo((props: ModalNavViewProps) => {
  const { text, renderTitle, rightButtonTitle, iconColor } = props;
  // With 'Done' as `rightButtonTitle` and no `hasSkip`, the button shows and reads "Done". With
  // `hasSkip` alone it reads the translated "Skip". With neither it is absent, though the
  // right-hand View stays and keeps its least width of 50.
  const { hasSkip = rightButtonTitle !== undefined } = props;
  return (
    <View style={[styles.navView, props.containerStyle]}>
      <LeftControl {...props} />
      {renderTitle
        ? renderTitle()
        : text && (
            <View style={styles.textView}>
              <SubHeading numberOfLines={1} testID={props.testIDNavTitle}>
                {text}
              </SubHeading>
            </View>
          )}
      <View style={styles.rightView}>
        {hasSkip && (
          <TouchableOpacity
            style={styles.textView}
            onPress={props.onSkipPress}
            accessibilityRole="button"
            testID="button-modalNavView-skip"
          >
            <Text variant="body.regular" style={styles.skipText}>
              {rightButtonTitle || translate('Skip')}
            </Text>
          </TouchableOpacity>
        )}
        {props.hasRightIcon && (
          <IconButton
            onPress={props.onRightIconPress}
            label={translate('Help')}
            testID="modalNav-help"
          >
            <Icon set="regular" name="CircleQuestion" fill={iconColor ?? LegacyColors.JUNGLE_1} />
          </IconButton>
        )}
      </View>
    </View>
  );
});

/**
 * The least height of the bar and the side of the square around the back icon: 50 for a
 * `paddingWidth` of 20. It has to precede the styles, which read it at load.
 */
const SIDE = 2.5 * paddingWidth;

const styles = StyleSheet.create({
  navView: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: SIDE,
    backgroundColor: LegacyColors.LIGHT_BACKGROUND,
  },
  viewCancel: { justifyContent: 'center', marginLeft: 20 },
  cancelText: { color: LegacyColors.BRAND_PRIMARY },
  closeView: {
    width: SIDE,
    height: SIDE,
    paddingLeft: 5,
    justifyContent: 'center',
    alignItems: 'center',
  },
  textView: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  rightView: { minWidth: 50, paddingRight: 10 },
  skipText: { color: LegacyColors.BRAND_PRIMARY, marginRight: 10, textAlign: 'right' },
});
