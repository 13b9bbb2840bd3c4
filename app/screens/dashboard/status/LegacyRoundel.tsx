/*
 * Draws the battery level as a ring around a disc that holds the percentage and the charge mode.
 * The outer ring carries the value, a second ring with the value 0 lies within it, and the disc
 * inside both. The car's status from the store gives the level and the mode, and the mode's
 * variant picks the colours. All sizes follow from one width, so the parts keep their distances
 * when large fonts change it.
 */
import { PixelRatio } from 'react-native';
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { CircularProgress } from '#/components/Atoms/CircularProgress/CircularProgress';
import { Text } from '#/components/Atoms/Text/Text';
import { fontTokens } from '#/components/Atoms/Text/variants';
import { tourTargets } from '#/demo/tourTargets';
import { getPercentSign } from '#/i18n/formats';
import { translate } from '#/i18n/translator';
import { carStatusByIdSelector } from '#/redux/statusByCarId/slice';
import { screenWidth } from '#/theme/metrics';
import type { ColourToken } from '#/theme/tokens';
import { useAppState } from '#/utils/hooks/useAppState';
import { getChargeMode, type RoundelVariant } from './legacyStatus';

const COLOURS: Record<RoundelVariant, { arc: ColourToken; text: ColourToken }> = {
  boost: {
    arc: 'display.roundel.progress.boost.fill',
    text: 'text.display.roundel.boost.fill',
  },
  charging: {
    arc: 'display.roundel.progress.charging.fill',
    text: 'text.display.roundel.charging.fill',
  },
  default: {
    arc: 'display.roundel.progress.default.fill',
    text: 'text.display.roundel.chargingComplete.fill',
  },
};

const LEVEL = 'text.display.roundel.chargePercentage';
const LARGE_FONTS = 1.2;

/** The battery as a ring, with what the car does in its middle. */
export function LegacyRoundel({ testID }: { testID: string }) {
  // The font size is the phone's: it may have changed while the app was away.
  useAppState({});
  // Larger fonts need more room in the middle. At a scale of exactly 1.2 the width stays 224, with
  // 196 for the inner ring and 176 for the disc; at 1.3 on a screen 390 wide these become 350, 322
  // and 302.
  const width = PixelRatio.getFontScale() > LARGE_FONTS ? screenWidth - 40 : 224;
  const status = useSelector(carStatusByIdSelector);
  const mode = getChargeMode(status?.vehicle_state, status?.is_charging);
  // Kept apart from percentage, because a missing level draws an empty ring without a number,
  // while a real 0 is shown as 0.
  const level = status?.charge_level_percentage;
  // Rounds up, so 79.2 shows as 80 and a nearly empty battery at 0.3 as 1.
  const percentage = Math.ceil(level ?? 0);
  const colours = COLOURS[mode?.variant ?? 'default'];
  return (
    <CircularProgress size={width} value={percentage} color={colours.arc} testID={testID}>
      <CircularProgress size={width - 28} value={0} thickness={4}>
        <Box
          width={width - 48}
          height={width - 48}
          borderRadius={width}
          background="display.roundel.innerCircle.default.fill"
          alignItems="center"
          justifyContent="center"
        >
          {typeof level === 'number' && (
            <Text color={colours.text} {...fontTokens(`${LEVEL}.number.bold`)}>
              {percentage}
              <Text color={colours.text} {...fontTokens(`${LEVEL}.symbol.bold`)}>
                {getPercentSign()}
              </Text>
            </Text>
          )}
          {mode && (
            <Box ref={tourTargets.mode} width="85%">
              <Text
                color={colours.text}
                {...fontTokens('text.display.roundel.semibold')}
                textAlign="center"
                numberOfLines={2}
              >
                {translate(mode.label)}
              </Text>
            </Box>
          )}
        </Box>
      </CircularProgress>
    </CircularProgress>
  );
}
