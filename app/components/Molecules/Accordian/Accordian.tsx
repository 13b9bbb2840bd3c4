import { memo, type ReactNode, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated, { useAnimatedStyle, withSpring } from 'react-native-reanimated';
import { Box } from '#/components/Atoms/Box/Box';
import { hidden, unreachable } from '#/components/Atoms/Box/unreachable';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Text } from '#/components/Atoms/Text/Text';
import { fontTokens } from '#/components/Atoms/Text/variants';
import type { ColourToken, SizeToken, TextStyleName } from '#/theme/tokens';
import { HTMLView } from '../HTMLView/HTMLView';

type Look = {
  borderRadius: SizeToken<'radii'>;
  contentBackground: ColourToken;
  headerBackground?: ColourToken;
  headerBackgroundSelected?: ColourToken;
  headerFont: TextStyleName;
  headerHeight?: SizeToken<'sizing'>;
  headerTextColor: ColourToken;
  horizontalPaddingContent: SizeToken<'space'>;
  verticalPaddingContent: SizeToken<'space'>;
  verticalPaddingHeader: SizeToken<'space'>;
};

export const variants = {
  default: {
    borderRadius: 'accordion.expander',
    contentBackground: 'accordion.background.fill',
    headerBackgroundSelected: 'accordion.header.selected',
    headerFont: 'text.accordion.expanded.primary.regular',
    headerHeight: 'sizing.button.48',
    headerTextColor: 'text.list.singleRow.title.fill',
    horizontalPaddingContent: 'accordion.expanded.horizontalPadding',
    verticalPaddingContent: 'accordion.expanded.verticalPadding',
    verticalPaddingHeader: 'accordion.header.horizontalPadding',
  },
  info: {
    borderRadius: 'infoAccordion.collapsed.header',
    contentBackground: 'infoAccordion.expanded.background.fill',
    headerBackground: 'infoAccordion.header.fill',
    headerFont: 'text.infoAccordion.header',
    headerTextColor: 'text.infoAccordion.header.fill',
    horizontalPaddingContent: 'infoAccordion.expanded.horizontalPadding',
    verticalPaddingContent: 'infoAccordion.expanded.verticalPadding',
    verticalPaddingHeader: 'infoAccordion.header.verticalPadding',
  },
} satisfies Record<string, Look>;

type AccordianProps = {
  title?: string;
  children?: ReactNode;
  initiallyOpen?: boolean;
  hasBottomBorder?: boolean;
  variant?: keyof typeof variants;
  /** The title row takes a colour of its own while the section is open. */
  selectable?: boolean;
  testID?: string;
};

const SPRING = { mass: 0.2 };

/** A section that a press opens and closes. */
export const Accordian = memo(
  ({
    title,
    children,
    initiallyOpen = false,
    hasBottomBorder = true,
    variant = 'default',
    selectable = false,
    testID,
  }: AccordianProps) => {
    const [isOpen, setIsOpen] = useState(initiallyOpen);
    const [contentHeight, setContentHeight] = useState(0);
    const look: Look = variants[variant];
    const isSelected = selectable && isOpen;

    const height = isOpen ? contentHeight : 0;
    const angle = isOpen ? 180 : 0;
    const clip = useAnimatedStyle(() => ({ height: withSpring(height, SPRING) }), [height]);
    const chevron = useAnimatedStyle(
      () => ({ transform: [{ rotate: withSpring(`${angle}deg`, SPRING) }] }),
      [angle],
    );
    const content = (
      <Box
        background={look.contentBackground}
        borderBottomLeftRadius={look.borderRadius}
        borderBottomRightRadius={look.borderRadius}
        gap="accordion.expanded.verticalGap"
        px={look.horizontalPaddingContent}
        py={look.verticalPaddingContent}
      >
        {children}
      </Box>
    );
    return (
      <Box
        borderRadius={look.borderRadius}
        borderBottomWidth={hasBottomBorder && 'border.list.width'}
        borderColor={hasBottomBorder && 'list.border'}
      >
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={title}
          aria-expanded={isOpen}
          onPress={() => setIsOpen(!isOpen)}
          testID={testID}
        >
          <Box
            direction="row"
            alignItems="center"
            minHeight={look.headerHeight}
            px="accordion.header.horizontalPadding"
            py={look.verticalPaddingHeader}
            background={isSelected ? look.headerBackgroundSelected : look.headerBackground}
            borderTopLeftRadius={look.borderRadius}
            borderTopRightRadius={look.borderRadius}
            borderBottomLeftRadius={!isOpen && look.borderRadius}
            borderBottomRightRadius={!isOpen && look.borderRadius}
          >
            <Box flex={9} pr="8" background={look.headerBackground}>
              <Text color={look.headerTextColor} {...fontTokens(look.headerFont)}>
                {title}
              </Text>
            </Box>
            <Box flex={1} alignItems="flex-start">
              <Animated.View style={chevron}>
                <Icon set="regular" name="ChevronDown" />
              </Animated.View>
            </Box>
          </Box>
        </TouchableOpacity>
        <Animated.View style={[styles.clip, clip, !isOpen && unreachable]} {...(!isOpen && hidden)}>
          <View style={{ height: contentHeight }}>{isOpen || contentHeight ? content : null}</View>
        </Animated.View>
        {/* A copy that nobody sees or reaches tells how high the content is. */}
        <View
          style={[styles.measured, unreachable]}
          pointerEvents="none"
          {...hidden}
          onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}
        >
          {content}
        </View>
      </Box>
    );
  },
);

const { lineHeight: _, ...PRIMARY_FONT } = fontTokens('text.accordion.expanded.primary.regular');
const PRIMARY = { color: 'text.accordion.primary.fill', ...PRIMARY_FONT } as const;
const MARKUP = {
  p: PRIMARY,
  span: { ...PRIMARY, fontWeight: 'text.typeset.fontWeight.semiBold' },
} as const;
const SUB = fontTokens('text.accordion.expanded.subText.regular');

export const AccordianPrimaryText = ({ children }: { children?: ReactNode }) =>
  typeof children === 'string' && children.includes('</') ? (
    <HTMLView value={children} textPropOverrides={MARKUP} />
  ) : (
    <Text {...PRIMARY}>{children}</Text>
  );

export function AccordianSubText({ children }: { children?: ReactNode }) {
  const { lineHeight, ...font } = SUB;
  return (
    <Text color="text.accordion.subText.fill" {...font}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  measured: { position: 'absolute', top: 0, left: 0, right: 0, opacity: 0, zIndex: -1 },
});
