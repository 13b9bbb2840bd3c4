import { memo, useEffect, useRef, useState } from 'react';
import { Animated, Platform, StyleSheet, TouchableOpacity, View } from 'react-native';
import { hidden, unreachable } from '#/components/Atoms/Box/unreachable';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { SubHeading } from '#/components/Atoms/Text/SubHeading';
import { Text } from '#/components/Atoms/Text/Text';
import { OptionalButton } from '#/components/Atoms/Touchable/OptionalButton';
import { HTMLView } from '#/components/Molecules/HTMLView/HTMLView';
import { LegacyColors } from '#/theme/legacyColors';

export type AccordionCopy = {
  /** Also tells the sections apart. */
  title: string;
  /** May hold markup. */
  description?: string;
  benefit?: string;
  reminder?: string;
};

type AccordionProps = { copyConfig?: readonly AccordionCopy[]; allCollapsed?: boolean };

const MARKUP = {
  p: {
    color: LegacyColors.GREY900,
    fontFamily: 'text.body.regular.fontFamily',
    fontSize: 17,
    lineHeight: 22,
  },
  span: { color: LegacyColors.GREY900, fontSize: 17, fontWeight: 'bold' },
} as const;

const Body = ({ description, benefit, reminder }: AccordionCopy) => (
  <View style={styles.body}>
    {description && (
      <View style={styles.description}>
        {description.includes('<p>') ? (
          <HTMLView value={description} textPropOverrides={MARKUP} />
        ) : (
          <Text variant="body.regular" color={LegacyColors.GREY900} lineHeight={24}>
            {description}
          </Text>
        )}
      </View>
    )}
    {benefit && (
      <Text variant="body.regular" color={LegacyColors.GREY500} lineHeight={24} style={styles.note}>
        {benefit}
      </Text>
    )}
    {reminder && (
      <Text variant="body.regular" color={LegacyColors.GREY500} lineHeight={24}>
        {reminder}
      </Text>
    )}
  </View>
);

type SectionProps = {
  copy: AccordionCopy;
  index: number;
  count: number;
  height: number;
  isOpen: boolean;
  onPress: () => void;
};

function Section({ copy, index, count, height, isOpen, onPress }: SectionProps) {
  const shownHeight = useRef(new Animated.Value(isOpen ? height : 0)).current;
  const turn = useRef(new Animated.Value(isOpen ? 1 : 0)).current;
  useEffect(() => {
    const useNativeDriver = Platform.OS !== 'web';
    Animated.parallel([
      Animated.timing(shownHeight, {
        toValue: isOpen ? height : 0,
        duration: 300,
        useNativeDriver: false,
      }),
      Animated.spring(turn, { toValue: isOpen ? 1 : 0, friction: 5, tension: 5, useNativeDriver }),
    ]).start();
  }, [isOpen, height, shownHeight, turn]);

  const isOnly = count === 1;
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  return (
    <View testID={`animated-accordion-${index}`}>
      <OptionalButton
        control={TouchableOpacity}
        style={[styles.header, index < count - 1 && styles.line]}
        onPress={isOnly ? undefined : onPress}
        aria-expanded={isOnly ? undefined : isOpen}
      >
        <SubHeading shrink={1}>{copy.title}</SubHeading>
        {!isOnly && (
          <Animated.View style={[styles.chevron, { transform: [{ rotate }] }]}>
            <Icon set="regular" name="ChevronDown" />
          </Animated.View>
        )}
      </OptionalButton>
      <Animated.View
        style={[styles.clip, { height: shownHeight }, !isOpen && unreachable]}
        {...(!isOpen && hidden)}
      >
        <Body {...copy} />
      </Animated.View>
    </View>
  );
}

/** A list of sections of which one at most is open. */
export const Accordion = memo(({ copyConfig = [], allCollapsed = false }: AccordionProps) => {
  const [heights, setHeights] = useState<Record<string, number>>({});
  const [openIndex, setOpenIndex] = useState(allCollapsed ? undefined : 0);
  if (copyConfig.length === 0) return null;
  const isMeasured = copyConfig.every(({ title }) => title in heights);
  return (
    <View>
      {copyConfig.map((copy, index) => (
        <View
          key={copy.title}
          style={[styles.measured, unreachable]}
          pointerEvents="none"
          {...hidden}
          testID={`hidden-accordion-content-${index}`}
          onLayout={({ nativeEvent }) =>
            setHeights((known) => ({ ...known, [copy.title]: nativeEvent.layout.height }))
          }
        >
          <Body {...copy} />
        </View>
      ))}
      {isMeasured &&
        copyConfig.map((copy, index) => (
          <Section
            key={copy.title}
            copy={copy}
            index={index}
            count={copyConfig.length}
            height={heights[copy.title] ?? 0}
            isOpen={index === openIndex}
            onPress={() => setOpenIndex(index === openIndex ? undefined : index)}
          />
        ))}
    </View>
  );
});

const styles = StyleSheet.create({
  measured: { position: 'absolute', left: 0, right: 0, opacity: 0, zIndex: -1 },
  header: { flexDirection: 'row', justifyContent: 'space-between', padding: 20 },
  line: { borderBottomWidth: 1, borderBottomColor: LegacyColors.GREY025 },
  chevron: { alignSelf: 'center' },
  clip: { overflow: 'hidden' },
  body: {
    backgroundColor: LegacyColors.GREY025,
    paddingHorizontal: 20,
    paddingVertical: 24,
    minHeight: '100%',
  },
  description: { marginBottom: 12 },
  note: { marginBottom: 4 },
});
