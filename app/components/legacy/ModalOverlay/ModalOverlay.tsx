/*
 * Draws a centred card on a dimmed layer, with an optional circle for a picture, a title, texts,
 * the caller's children and up to two buttons. `ModalOverlay` hands its props to `IconCircle` and
 * `Title`, which both look at the picture props, so that the title's margin fits what stands above
 * it. The circle stays fixed while the rest scrolls inside the card. No state is kept: the caller
 * closes the card through `visible` or by not rendering it.
 */
import { memo, type ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import type { Colour } from '#/components/Atoms/Box/styleValues';
import { Button } from '#/components/Atoms/Button/Button';
import { Icon, type IconDescriptor } from '#/components/Atoms/Icon/Icon';
import type { IconName } from '#/components/Atoms/Icon/Icons';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { Text } from '#/components/Atoms/Text/Text';
import { HTMLView, type TextPropOverrides } from '#/components/Molecules/HTMLView/HTMLView';
import { DialogScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { LottieView } from '#/platform/LottieView';
import type { AnimationDocument, LottieViewProps } from '#/platform/LottieView.types';
import { LegacyColors } from '#/theme/legacyColors';
import { paddingWidth } from '#/theme/metrics';
import { addOpacity } from '#/utils/colours';
import { Triangle } from './Triangle';

/**
 * The headline carries the title's id too, so a query by that id can match either of them.
 */
export const ModalOverlayTestIDs = {
  MODAL_TITLE_TEXT: 'text-modalTitle',
  MODAL_INFO_TEXT: 'text-modalInfo',
} as const;

type ModalOverlayProps = {
  visible?: boolean;
  title?: string;
  /** Takes the title's place. */
  htmlTitle?: string;
  htmlStyle?: TextPropOverrides;
  headline?: string;
  text?: string;
  children?: ReactNode;
  iconImage?: ImageSourcePropType;
  hasAnimation?: boolean;
  animation?: AnimationDocument;
  animationConfig?: Partial<LottieViewProps>;
  iconName?: IconName<'regular'>;
  iconColor?: Colour;
  iconSize?: IconDescriptor['size'];
  hasIcon?: boolean;
  iconBackgroundColor?: string;
  iconPositionTopRight?: boolean;
  circleShadowStyle?: StyleProp<ViewStyle>;
  buttonText?: string;
  /**
   * The first button needs both its text and this handler; the second one is drawn for its text
   * alone.
   */
  onButtonPress?: () => void;
  button1TestID?: string;
  secondaryButtonText?: string;
  onSecondaryButtonPress?: () => void;
  subtitle2TestID?: string;
  hasTail?: boolean;
  /**
   * Has no default: `hasTail` without a direction draws no tail.
   */
  tailDirection?: 'up' | 'down';
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  headlineStyle?: StyleProp<TextStyle>;
  testID?: string;
};

/**
 * The `require` sits in a function so that the file is loaded when an animation is first wanted
 * without a document of its own, not along with this module.
 */
const playTick = (): AnimationDocument =>
  require('../../../../assets/animations/Success-tick.json');

function IconCircle(props: ModalOverlayProps) {
  const { iconImage, hasAnimation, iconName, hasIcon, iconBackgroundColor } = props;
  // An `iconImage` alone does not open the circle; one of these three has to be set too. Inside it
  // the image comes before the animation, and the animation before the icon. `hasIcon` with none
  // of them leaves a plain coloured disc.
  if (!hasIcon && !iconName && !hasAnimation) return null;
  const background = { backgroundColor: iconBackgroundColor ?? LegacyColors.BRAND_PRIMARY };
  return (
    <>
      <View style={[styles.circle, background]}>
        {iconImage ? (
          <Image source={iconImage} style={styles.image} resizeMode="contain" />
        ) : hasAnimation ? (
          <LottieView
            source={props.animation ?? playTick()}
            style={{ width: DIAMETER, height: DIAMETER }}
            {...props.animationConfig}
          />
        ) : (
          iconName && (
            <Icon set="regular" name={iconName} fill={props.iconColor} size={props.iconSize} />
          )
        )}
      </View>
      {props.iconPositionTopRight && <View style={props.circleShadowStyle} />}
    </>
  );
}

function Title({ title, htmlTitle, htmlStyle, titleStyle, ...props }: ModalOverlayProps) {
  const isBelowPicture = Boolean(props.iconImage || props.hasAnimation);
  // `hasIcon` is not looked at here, so a title under a plain disc counts as alone.
  const isAlone = !isBelowPicture && !props.iconName;
  if (title) {
    // With a `paddingWidth` of 20 the margin is 30 below an image or animation, 24 for a title
    // that is alone, and 20 below a named icon. `titleStyle` comes later in the list and can
    // replace it.
    const marginTop = isBelowPicture ? paddingWidth + 10 : isAlone ? 24 : paddingWidth;
    return (
      <Text
        variant="title.xs"
        color={LegacyColors.DARK_GREY}
        textAlign="center"
        accessibilityRole="header"
        style={[{ marginTop, marginHorizontal: isBelowPicture ? 0 : 4 }, titleStyle]}
        testID={ModalOverlayTestIDs.MODAL_TITLE_TEXT}
      >
        {title}
      </Text>
    );
  }
  // Reached just when there is no `title`, so the plain title wins if both are given. The `<p>`
  // around the markup lets a `p` entry in `htmlStyle` style the whole of it.
  if (!htmlTitle) return null;
  return (
    <View style={isAlone && { marginTop: 24 }}>
      <HTMLView value={`<p>${htmlTitle}</p>`} textPropOverrides={htmlStyle} />
    </View>
  );
}

/** A card over the dimmed screen; its caller puts it into a transparent window. */
export const ModalOverlay = memo((props: ModalOverlayProps) => {
  // A caller that mounts the card on demand can omit `visible`, as it defaults to true. The upward
  // tail is a child of the card, placed 12 above its top edge, which is the triangle's height. The
  // downward one follows the card in the layer and is the same triangle turned by 180 degrees.
  const { visible = true, headline, text, hasTail, tailDirection, buttonText } = props;
  if (!visible) return null;
  return (
    <View style={[styles.layer, props.style]} testID={props.testID ?? 'view-modalOverlay'}>
      <View style={styles.card}>
        {hasTail && tailDirection === 'up' && (
          <View style={styles.tailUp}>
            <Triangle />
          </View>
        )}
        <IconCircle {...props} />
        <DialogScrollView>
          <Title {...props} />
          {headline && (
            <Text
              variant="title.sm"
              style={props.headlineStyle}
              testID={ModalOverlayTestIDs.MODAL_TITLE_TEXT}
            >
              {headline}
            </Text>
          )}
          {text && (
            <Text
              variant="body.regular"
              color={LegacyColors.DARK_GREY}
              textAlign="center"
              style={styles.text}
              testID={ModalOverlayTestIDs.MODAL_INFO_TEXT}
            >
              {text}
            </Text>
          )}
          {props.children}
          <Stack gap="4">
            {buttonText && props.onButtonPress && (
              <View style={{ marginTop: paddingWidth }}>
                <Button
                  variant="filled"
                  action="primary"
                  label={buttonText}
                  onPress={props.onButtonPress}
                  testID={props.button1TestID}
                />
              </View>
            )}
            {props.secondaryButtonText && (
              <Button
                variant="outline"
                action="primary"
                label={props.secondaryButtonText}
                onPress={props.onSecondaryButtonPress}
                testID={props.subtitle2TestID}
              />
            )}
          </Stack>
        </DialogScrollView>
      </View>
      {hasTail && tailDirection === 'down' && (
        <Triangle triangleStyle={{ transform: [{ rotate: '180deg' }] }} />
      )}
    </View>
  );
});

/**
 * For a `paddingWidth` of 20 this is 98.8, so the radius is 49.4. The animation takes the same
 * size and fills the circle.
 */
const DIAMETER = 4.94 * paddingWidth;

/**
 * The card takes 88% of the layer's width up to 380: a layer of 400 gives 352, while one of 500
 * would give 440 and is held at 380.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: addOpacity(LegacyColors.BLACK, 0.4),
  },
  card: {
    width: '88%',
    maxHeight: '94%',
    maxWidth: 380,
    marginHorizontal: 23,
    paddingHorizontal: 14,
    paddingVertical: 20,
    borderRadius: 16,
    justifyContent: 'center',
    backgroundColor: LegacyColors.LIGHT_BACKGROUND,
  },
  circle: {
    width: DIAMETER,
    height: DIAMETER,
    borderRadius: DIAMETER / 2,
    marginTop: 5,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  image: { width: 85, height: 85 },
  text: { margin: paddingWidth / 2 },
  tailUp: { position: 'absolute', top: -12, left: 0, right: 0, alignItems: 'center' },
});
