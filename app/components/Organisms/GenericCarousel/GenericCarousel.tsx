import { type ReactElement, useEffect, useRef, useState } from 'react';
import {
  Animated,
  Platform,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { LegacyColors } from '#/theme/legacyColors';
import { useMouseAndKeys } from './useMouseAndKeys';

type GenericCarouselProps<Item> = {
  data: readonly Item[];
  renderItem: (info: { item: Item; index: number }) => ReactElement | null;
  activeSlideAlignment?: 'start' | 'center' | 'end';
  /** Of the items beside the current one. */
  inactiveSlideScale?: number;
  /** Of the whole; as wide as the window where it isn't given. */
  width?: number;
  itemPctWidth?: number;
  itemWidth?: number;
  /** After the last item comes the first again. */
  loops?: boolean;
  onSwipe?: (index: number) => void;
  withPagination?: boolean;
  dotStyle?: StyleProp<ViewStyle>;
  /** 0 where the items hold nothing to press: then the keyboard reaches the carousel itself. */
  tabIndex?: 0;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

const INACTIVE_DOT_OPACITY = 0.25;
/** Without a scroll event for this long, the carousel has settled. */
const SETTLED = 120;
const MARGINS = { start: 0, center: 0.5, end: 1 };

/** Items to swipe through one by one; they may be narrower than the screen. */
export function GenericCarousel<Item>({
  data,
  renderItem,
  activeSlideAlignment = 'center',
  inactiveSlideScale = 1,
  width: ownWidth,
  itemPctWidth = 100,
  itemWidth: ownItemWidth,
  loops = Platform.OS === 'ios',
  onSwipe,
  withPagination = false,
  dotStyle,
  tabIndex,
  testID,
  style,
}: GenericCarouselProps<Item>) {
  // A foldable phone changes it while the carousel is open.
  const window = useWindowDimensions();
  const width = ownWidth ?? window.width;
  const itemWidth = ownItemWidth ?? (window.width * itemPctWidth) / 100;
  const margin = (width - itemWidth) * MARGINS[activeSlideAlignment];
  const canSwipe = data.length > 1;
  const isLooping = loops && canSwipe;
  // A copy of the last item stands before the first, and one of the first after the last.
  const first = isLooping ? 1 : 0;
  const slides = isLooping ? [data.at(-1) as Item, ...data, data[0] as Item] : data;

  const [activeDot, setActiveDot] = useState(0);
  const scroller = useRef<ScrollViewInstance>(null);
  useMouseAndKeys(scroller, itemWidth);
  const offset = useRef(new Animated.Value(first * itemWidth)).current;
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const settle = (x: number) => {
    const slide = Math.round(x / itemWidth);
    const index = (slide - first + data.length) % data.length;
    if (slide !== index + first) {
      scroller.current?.scrollTo({ x: (index + first) * itemWidth, animated: false });
    }
    if (index === activeDot) return;
    onSwipe?.(index);
    setActiveDot(index);
  };

  return (
    <View style={style} testID={testID}>
      <Animated.ScrollView
        ref={scroller}
        tabIndex={tabIndex}
        horizontal
        decelerationRate={0.9}
        snapToInterval={itemWidth}
        disableIntervalMomentum
        scrollEnabled={canSwipe}
        showsHorizontalScrollIndicator={false}
        removeClippedSubviews={false}
        contentOffset={{ x: first * itemWidth, y: 0 }}
        onContentSizeChange={() =>
          scroller.current?.scrollTo({ x: (activeDot + first) * itemWidth, animated: false })
        }
        contentContainerStyle={{ paddingHorizontal: margin }}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
          useNativeDriver: Platform.OS !== 'web',
          listener: ({ nativeEvent }: { nativeEvent: { contentOffset: { x: number } } }) => {
            clearTimeout(timer.current);
            timer.current = setTimeout(() => settle(nativeEvent.contentOffset.x), SETTLED);
          },
        })}
        style={styles.snapping}
      >
        {slides.map((item, slide) => {
          const at = slide * itemWidth;
          const scale = offset.interpolate({
            inputRange: [at - itemWidth, at, at + itemWidth],
            outputRange: [inactiveSlideScale, 1, inactiveSlideScale],
            extrapolate: 'clamp',
          });
          const index = (slide - first + data.length) % data.length;
          return (
            <Animated.View
              key={slide}
              // Screen readers would begin with the copy of the last item.
              aria-hidden={slide !== index + first}
              style={[styles.item, { width: itemWidth, transform: [{ scale }] }]}
            >
              {renderItem({ item, index })}
            </Animated.View>
          );
        })}
      </Animated.ScrollView>
      {withPagination && canSwipe && (
        <View style={styles.dots}>
          {data.map((_, index) => (
            <View
              key={index}
              testID="carousel-dot"
              style={[styles.dot, index === activeDot ? dotStyle : styles.inactiveDot]}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Browsers snap by these two; phones by the interval.
  snapping: Platform.OS === 'web' ? ({ scrollSnapType: 'x mandatory' } as object) : {},
  item: Platform.OS === 'web' ? ({ scrollSnapAlign: 'center' } as object) : {},
  dots: { flexDirection: 'row', justifyContent: 'center', paddingVertical: 16 },
  dot: {
    width: 8,
    height: 8,
    borderRadius: 8,
    marginHorizontal: 4,
    backgroundColor: LegacyColors.PAGINATION_DOT,
  },
  inactiveDot: { opacity: INACTIVE_DOT_OPACITY },
});
