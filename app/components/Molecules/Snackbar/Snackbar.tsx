/*
 * Draws the bar of one message and keeps no state: whoever renders it decides when it comes,
 * slides and goes. The type picks the background and the animated sign, and the content of the
 * message decides between HTMLView and a plain Text. The whole content can be one button, while
 * the close button stands beside it and appears only when `onRightPress` is given.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Text, type TextProps } from '#/components/Atoms/Text/Text';
import { IconButton } from '#/components/Atoms/Touchable/IconButton';
import { OptionalButton } from '#/components/Atoms/Touchable/OptionalButton';
import {
  ExclamationAnimation,
  InformationAnimation,
  ScheduleAnimation,
  TickAnimation,
} from '#/components/legacy/Animations/animations';
import { HTMLView } from '#/components/Molecules/HTMLView/HTMLView';
import { translate } from '#/i18n/translator';
import { LegacyColors } from '#/theme/legacyColors';
import { safeObjectValue } from '#/utils/safeObjectValue';

export type SnackbarType = 'ERROR' | 'WARNING' | 'INFO' | 'SUCCESS';

export type SnackbarConfig = {
  type: SnackbarType;
  /** Drawn as markup when it holds a paragraph. */
  message?: string;
  /**
   * Stands before the message in a row that wraps, so the message moves below it when both don't
   * fit.
   */
  title?: string;
  /**
   * Matters for SUCCESS only: AnimatedIcon returns for the other three types before it looks at
   * the name.
   */
  icon?: 'schedule';
  /** The bar hides after the press. */
  onPress?: () => void;
  /** Called once the bar has hidden. */
  onClose?: () => void;
};

/**
 * The keys are plain strings, so the compiler doesn't ask for an entry when SnackbarType grows:
 * add the colour here by hand.
 */
const BACKGROUNDS: Record<string, string> = {
  ERROR: LegacyColors.DANGER050,
  WARNING: LegacyColors.WARNING050,
  INFO: LegacyColors.LIGHT_BACKGROUND,
  SUCCESS: LegacyColors.SUCCESS025,
};

const SMALL = { width: 24, height: 24 };
/** The success signs reach beyond their place. */
const LARGE = { width: 44, height: 44 };

type AnimatedIconProps = { type: string; name?: string };

export function AnimatedIcon({ type, name }: AnimatedIconProps) {
  if (type === 'ERROR')
    return <ExclamationAnimation style={SMALL} color={LegacyColors.DANGER900} />;
  if (type === 'WARNING') {
    return <ExclamationAnimation style={SMALL} color={LegacyColors.WARNING600} />;
  }
  if (type === 'INFO')
    return <InformationAnimation style={SMALL} color={LegacyColors.WARNING600} />;
  // What is left here is SUCCESS, and also any string that matched none of the checks above, as
  // `type` is a plain string.
  const Sign = name === 'schedule' ? ScheduleAnimation : TickAnimation;
  // The 24 wide box around the sign centres it, so at 44 it reaches (44 - 24) / 2 = 10 beyond each
  // side without pushing the texts away.
  return <Sign style={LARGE} color={LegacyColors.BRAND_PRIMARY} />;
}

/**
 * Shared by the title, the plain message and the paragraphs of markup. The title sets its own
 * variant and weight after spreading this, and that order lets them win.
 */
const WORDS: TextProps = {
  variant: 'footnote.body',
  color: LegacyColors.GREY900,
  textAlign: 'left',
};
const STRONG: TextProps = { ...WORDS, fontWeight: 'text.typeset.fontWeight.semiBold' };
/**
 * Keyed by tag name. It applies only when the message contains a literal `<p>`; a text with
 * nothing but a `<span>` is drawn as plain text, tags included.
 */
const MARKUP = { p: WORDS, span: STRONG };

type SnackbarProps = Omit<SnackbarConfig, 'onClose'> & { onRightPress?: () => void };

/** The bar of a short message. */
export const Snackbar = ({ type, icon, message, title, onPress, onRightPress }: SnackbarProps) => (
  <View style={[styles.bar, { backgroundColor: safeObjectValue(BACKGROUNDS, type) }]}>
    <OptionalButton style={styles.content} onPress={onPress} testID="snackbar-pressable">
      <View style={styles.icon}>
        <AnimatedIcon type={type} name={icon} />
      </View>
      <View style={styles.texts}>
        {title && (
          <Text
            {...WORDS}
            variant="footnote.title"
            fontWeight="text.title.lg.fontWeight"
            style={styles.text}
          >
            {title}
          </Text>
        )}
        {message?.includes('<p>') ? (
          <View style={styles.text}>
            <HTMLView value={message} textPropOverrides={MARKUP} />
          </View>
        ) : (
          <Text {...WORDS} style={styles.text}>
            {message}
          </Text>
        )}
      </View>
    </OptionalButton>
    {onRightPress && (
      <View style={[styles.icon, styles.close]}>
        <IconButton onPress={onRightPress} label={translate('Close')}>
          <Icon set="regular" name="Xmark" size="xs" />
        </IconButton>
      </View>
    )}
  </View>
);

/**
 * The left margin of `close` takes back the right padding of `content`, 16 each: change them
 * together. `flexShrink` on `text` lets a long message wrap inside the row.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 8,
    marginHorizontal: 4,
    marginBottom: 8,
    boxShadow: '1px 3px 5px rgba(110, 110, 110, 0.15)',
    zIndex: 10,
  },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', padding: 16 },
  close: { marginRight: 16, marginLeft: -16 },
  icon: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-start' },
  text: { paddingLeft: 8, paddingRight: 16, flexShrink: 1 },
});
