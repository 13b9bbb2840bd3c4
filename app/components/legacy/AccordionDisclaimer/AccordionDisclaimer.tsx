import { type ReactNode, useRef, useState } from 'react';
import { Animated, Easing, Pressable, StyleSheet, View } from 'react-native';
import { hidden, unreachable } from '#/components/Atoms/Box/unreachable';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Text } from '#/components/Atoms/Text/Text';
import { LegacyColors } from '#/theme/legacyColors';
import { LegacyFonts } from '#/theme/legacyFonts';

/** A warning that unfolds from below its title. */
export function AccordionDisclaimer({ title, children }: { title: string; children?: ReactNode }) {
  const [expanded, setExpanded] = useState(false);
  const [bodyHeight, setBodyHeight] = useState(0);
  const progress = useRef(new Animated.Value(0)).current;

  const toggle = () => {
    Animated.timing(progress, {
      toValue: expanded ? 0 : 1,
      duration: 300,
      easing: Easing.bezier(0.4, 0, 0.2, 1),
      useNativeDriver: false,
    }).start();
    setExpanded(!expanded);
  };

  const height = progress.interpolate({ inputRange: [0, 1], outputRange: [0, bodyHeight] });
  const rotate = progress.interpolate({ inputRange: [0, 1], outputRange: ['0rad', '3.14159rad'] });
  return (
    <View>
      <Pressable
        style={styles.header}
        onPress={toggle}
        accessibilityRole="button"
        aria-expanded={expanded}
      >
        <Text variant="footnote.body" color={LegacyColors.GREY900} style={LegacyFonts.medium}>
          {title}
        </Text>
        <Animated.View style={{ transform: [{ rotate }] }}>
          <Icon set="regular" name="ChevronDown" />
        </Animated.View>
      </Pressable>
      <Animated.View
        style={[styles.clip, { height }, !expanded && unreachable]}
        {...(!expanded && hidden)}
      >
        <View
          style={styles.body}
          onLayout={({ nativeEvent }) => setBodyHeight(nativeEvent.layout.height)}
        >
          {children}
        </View>
      </Animated.View>
    </View>
  );
}

type ContentProps = { content: string; linkTitle: string; onPress?: () => void };

/** The pieces of a disclaimer's text. */
export const BaseContentAccordion = ({ children }: { children?: ReactNode }) => <>{children}</>;

BaseContentAccordion.Content = ({ content, linkTitle, onPress }: ContentProps) => (
  <Text variant="footnote.body" color={LegacyColors.GREY900}>
    {content}{' '}
    <Text
      variant="link.semibold"
      accessibilityRole="link"
      onPress={onPress}
      style={[LegacyFonts.medium, styles.link]}
    >
      {linkTitle}
    </Text>
  </Text>
);

BaseContentAccordion.Link = ({ content, onPress }: Omit<ContentProps, 'linkTitle'>) => (
  <Text
    variant="link.semibold"
    textAlign="center"
    accessibilityRole="link"
    onPress={onPress}
    style={[LegacyFonts.medium, styles.link, { marginTop: 24 }]}
  >
    {content}
  </Text>
);

BaseContentAccordion.BottomText = ({ content }: { content: string }) => (
  <Text variant="footnote.body" textAlign="center" style={[LegacyFonts.medium, { marginTop: 12 }]}>
    {content}
  </Text>
);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    paddingVertical: 12,
    backgroundColor: LegacyColors.WARNING050,
  },
  clip: { overflow: 'hidden', borderBottomWidth: 1, borderBottomColor: LegacyColors.GREY050 },
  body: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    paddingTop: 12,
    paddingBottom: 24,
    paddingHorizontal: 20,
  },
  link: { fontSize: 12, lineHeight: 16 },
});
