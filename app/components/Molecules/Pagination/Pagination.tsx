import { StyleSheet } from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  withSpring,
} from 'react-native-reanimated';
import { Box } from '#/components/Atoms/Box/Box';
import type { Colour } from '#/components/Atoms/Box/styleValues';
import { Stack } from '#/components/Atoms/Stack/Stack';

type PaginationProps = {
  pageCount: number;
  /** How far the pages have been scrolled. */
  scrollX: SharedValue<number>;
  pageWidth: number;
  activeColor?: Colour;
  inactiveColor?: Colour;
};

const DOT = 8;
const STEP = 2 * DOT;
const STRETCHED = 24;
const SPRING = { mass: 0.2 };

/** A dot for each page, and one that slides and stretches with the finger. */
export function Pagination({
  pageCount,
  scrollX,
  pageWidth,
  activeColor = 'controls.pagination.active',
  inactiveColor = 'controls.pagination.inactive',
}: PaginationProps) {
  const indicator = useAnimatedStyle(() => {
    const page = pageWidth > 0 ? scrollX.value / pageWidth : 0;
    const part = page - Math.floor(page);
    return {
      left: withSpring(page * STEP, SPRING),
      width: withSpring(interpolate(part, [0, 0.5, 1], [DOT, STRETCHED, DOT]), SPRING),
    };
  }, [pageWidth]);
  return (
    <Box direction="row" justifyContent="center">
      <Box>
        <Stack axis="horizontal" alignItems="center" gap="8">
          {Array.from({ length: pageCount }, (_, page) => (
            <Box
              key={page}
              width={DOT}
              height={DOT}
              borderRadius="base.round"
              background={inactiveColor}
            />
          ))}
        </Stack>
        <Animated.View style={[styles.indicator, indicator]}>
          <Box flex={1} borderRadius="base.round" background={activeColor} />
        </Animated.View>
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({ indicator: { position: 'absolute', height: DOT } });
