/*
 * Draws the battery level as an animated bar, followed by an icon and the number. The level comes
 * from the car status in the store and feeds a shared value, which the animated style turns into
 * the width of the fill; the rest renders from the level directly. The number therefore jumps to a
 * new level at once, while the bar follows over half a second. Level and charging state together
 * choose the bar's colour.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Text } from '#/components/Atoms/Text/Text';
import { fontTokens } from '#/components/Atoms/Text/variants';
import { convertNumberToLocalisedString, getPercentSign } from '#/i18n/formats';
import { translate } from '#/i18n/translator';
import { carStatusByIdSelector } from '#/redux/statusByCarId/slice';
import { getBarVariant, getIconName } from './chargeStateInfo';

const MOVE = { duration: 500, easing: Easing.out(Easing.quad) };

/** How full the battery is; nothing for a car that doesn't tell. */
export function ProgressBar() {
  const status = useSelector(carStatusByIdSelector);
  const level = status?.charge_level_percentage;
  // Starts at 0, so the bar grows from empty when the component mounts with a known level.
  const width = useSharedValue(0);
  useEffect(() => {
    width.value = withTiming(level ?? 0, MOVE);
  }, [level, width]);
  // The value is taken as a percentage of the track, so 45 gives a width of 45%.
  const fill = useAnimatedStyle(() => ({ width: `${width.value}%` }));
  // Tests for undefined and null rather than falsiness, since an empty battery at 0 must still
  // show. It stands below the hooks because these have to run on each render.
  if (level === undefined || level === null) return null;
  const variant = getBarVariant(level, status?.charging_state);
  return (
    <Box
      direction="row"
      alignItems="center"
      gap="chargeProgress.horizontalGap"
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={translate('Battery')}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={level}
      testID="progress-bar"
    >
      <Box
        flex={1}
        height="sizing.chargeProgress.height"
        background="chargeProgress.background.fill"
        borderRadius="chargeProgress.default"
        overflow="hidden"
      >
        <Animated.View style={[styles.fill, fill]}>
          <Box
            flex={1}
            background={`chargeProgress.${variant}.fill`}
            borderRadius="chargeProgress.default"
          />
        </Animated.View>
      </Box>
      <Icon
        set="solid"
        name={getIconName(level)}
        size="sizing.icon.chargeProgress.20"
        fill="icon.chargeProgress.fill"
      />
      <Text color="text.chargeProgress.fill" {...fontTokens('text.chargeProgress.number')}>
        {convertNumberToLocalisedString(level)}
        <Text color="text.chargeProgress.fill" {...fontTokens('text.chargeProgress.percentage')}>
          {getPercentSign()}
        </Text>
      </Text>
    </Box>
  );
}

const styles = StyleSheet.create({ fill: { height: '100%' } });
