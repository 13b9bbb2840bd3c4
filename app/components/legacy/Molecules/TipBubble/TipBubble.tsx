/*
 * Draws a coloured hint box with an icon, texts and either a tail or a chevron. TipBubble settles
 * the defaults, the colour and the side of the tail, then hands its props to Words, which renders
 * either HTML or the plain texts. Tail gets the same colour as the box, so that the two look like
 * one shape.
 */
import { memo, type ReactNode } from 'react';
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
import { Text } from '#/components/Atoms/Text/Text';
import { OptionalButton } from '#/components/Atoms/Touchable/OptionalButton';
import { HTMLView } from '#/components/Molecules/HTMLView/HTMLView';
import { LegacyColors } from '#/theme/legacyColors';
import { LegacyFonts } from '#/theme/legacyFonts';
import { paddingWidth } from '#/theme/metrics';

const SIZE_ICON: IconSize = 'xs';

type TipBubbleProps = {
  title?: string;
  /** The four runs of one paragraph; they join without blanks of their own. */
  subtitle?: string;
  /**
   * Enough to open the paragraph even when subtitle is missing.
   */
  subtitleMedium?: string;
  /**
   * One blank is added after this run, so "See" followed by the link "here" reads "See here".
   * Without subtitle or subtitleMedium the whole paragraph is left out, this run and the link
   * included.
   */
  subtitleContinued?: string;
  /**
   * A styled run without a press handler: a tap on it counts as a tap on the whole bubble.
   */
  textLink?: string;
  textLinkStyle?: StyleProp<TextStyle>;
  /** Takes the place of all texts above. */
  htmlText?: string;
  /**
   * Colours title, subtitle and subtitleContinued. subtitleMedium stays dark grey, the link keeps
   * its link colour, and htmlText doesn't receive it.
   */
  textColor?: Colour;
  iconName?: IconName<'regular'>;
  iconColor?: Colour;
  iconSize?: IconSize;
  /**
   * Replaces the icon together with its frame and margin, so iconName, iconColor and iconSize then
   * have no effect. Null counts as not given.
   */
  imageIcon?: ReactNode;
  backgroundColor?: string;
  hasTriangle?: boolean;
  trianglePosition?: 'topLeft' | 'topRight' | 'bottomLeft' | 'bottomRight';
  /** A chevron in the place of the tail: the bubble leads somewhere. */
  hasArrow?: boolean;
  onPress?: () => void;
  /**
   * Comes after the wrapper's own style, so it can override the top margin of 10.
   */
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

const MARKUP = {
  p: { variant: 'footnote.body' },
  span: { variant: 'footnote.body', color: 'text.button.textButton.primary.active.fill' },
} as const;

/**
 * A triangle made of borders: the box has no size and its side borders, 11 each, are transparent,
 * so the one coloured border of 14 shows as a triangle 22 wide and 14 high. For "topLeft" the
 * bottom border is coloured, which makes the tip point up, near the left edge; for "bottomRight"
 * the top border is, and the tip points down near the right edge.
 */
function Tail({ position, colour }: { position: string; colour: string }) {
  const isAbove = position.startsWith('top');
  return (
    <View
      style={[
        styles.tail,
        isAbove
          ? { borderBottomWidth: 14, borderBottomColor: colour }
          : { borderTopWidth: 14, borderTopColor: colour },
        position.endsWith('Left')
          ? { alignSelf: 'flex-start', marginLeft: TAIL_INSET }
          : { alignSelf: 'flex-end', marginRight: TAIL_INSET },
      ]}
      testID="tip-bubble-tail"
    />
  );
}

/**
 * An empty htmlText is falsy and falls back to the plain texts.
 */
function Words(props: TipBubbleProps) {
  const { title, subtitle, subtitleMedium, textColor = LegacyColors.DARK_GREY } = props;
  if (props.htmlText) return <HTMLView value={props.htmlText} textPropOverrides={MARKUP} />;
  return (
    <>
      {title && (
        <Text variant="footnote.body" color={textColor} style={LegacyFonts.medium}>
          {title}
        </Text>
      )}
      {(subtitle || subtitleMedium) && (
        <Text variant="footnote.body" color={textColor}>
          {subtitle}
          <Text color={LegacyColors.DARK_GREY} style={LegacyFonts.medium}>
            {subtitleMedium}
          </Text>
          {props.subtitleContinued && `${props.subtitleContinued} `}
          <Text color="text.link.fill" style={[LegacyFonts.medium, props.textLinkStyle]}>
            {props.textLink}
          </Text>
        </Text>
      )}
    </>
  );
}

/** A hint whose tail points at what it explains. */
export const TipBubble = memo((props: TipBubbleProps) => {
  const { hasTriangle = true, hasArrow = false, trianglePosition = 'bottomLeft' } = props;
  // An empty string gets the default colour too, which ?? would let through.
  const colour = props.backgroundColor || LegacyColors.TIP_BUBBLE;
  // The arrow wins when both are set. As hasTriangle is true by default, a caller who wants the
  // chevron needs to set only hasArrow.
  const hasTail = hasTriangle && !hasArrow;
  // Made once and placed by at most one of the two tests below: before the box for the top
  // positions, after it for the bottom ones.
  const tail = <Tail position={trianglePosition} colour={colour} />;
  return (
    <OptionalButton
      control={TouchableOpacity}
      style={[styles.outer, props.containerStyle]}
      onPress={props.onPress}
      testID={props.testID}
    >
      {hasTail && /^top(Left|Right)$/.test(trianglePosition) && tail}
      <View style={[styles.bubble, { backgroundColor: colour }]}>
        {props.imageIcon ?? (
          <View style={styles.icon}>
            <Icon
              set="regular"
              name={props.iconName ?? 'CircleInfo'}
              fill={props.iconColor}
              size={props.iconSize ?? SIZE_ICON}
            />
          </View>
        )}
        <View style={[styles.words, { marginRight: hasArrow ? 3 : 14 }]}>
          <Words {...props} />
        </View>
        {hasArrow && (
          <View style={styles.arrow}>
            <Icon set="regular" name="ChevronRight" />
          </View>
        )}
      </View>
      {hasTail && /^bottom(Left|Right)$/.test(trianglePosition) && tail}
    </OptionalButton>
  );
});

/**
 * Tail reads this when it renders, after the module has been evaluated, so it may stand below its
 * use. Reading it at the top level above this line would throw.
 */
const TAIL_INSET = 2.5 * paddingWidth;

const styles = StyleSheet.create({
  outer: { marginTop: 10 },
  tail: {
    width: 0,
    height: 0,
    borderLeftWidth: 11,
    borderRightWidth: 11,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  bubble: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    padding: 12,
  },
  icon: { alignSelf: 'flex-start', marginRight: 8 },
  words: { flex: 1 },
  arrow: { marginRight: 12 },
});
