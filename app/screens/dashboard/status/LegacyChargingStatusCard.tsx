/*
 * Composes the roundel, up to two lines about charging, and the boost button into one card.
 * Status, smart charging ability and time zone come from the store, the ready-by time from the
 * parent. Helpers turn these into the texts and the button's state, and the card decides what is
 * dimmed. The texts appear only once the status names a vehicle state.
 */
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { LiveRegion } from '#/components/Atoms/LiveRegion/LiveRegion';
import { Text } from '#/components/Atoms/Text/Text';
import { ContentCard } from '#/components/Molecules/Card/ContentCard';
import { APP_CONFIG } from '#/config/appConfig';
import { selectors } from '#/redux/selectors';
import { carStatusByIdSelector } from '#/redux/statusByCarId/slice';
import { getUserTimezoneName } from '#/redux/userProfile/slice';
import { BoostButton } from '../boost/BoostButton';
import { getBoostButtonConfig, useBoost } from '../boost/useBoost';
import { LegacyRoundel } from './LegacyRoundel';
import { getChargingStatusInfo } from './legacyStatus';

/** The card with the roundel, dimmed while the car can't be steered. */
export function LegacyChargingStatusCard({ readyByTime }: { readyByTime?: string }) {
  const status = useSelector(carStatusByIdSelector);
  const canSmartCharge = useSelector(selectors.canSmartCharge);
  const boost = useBoost(status);
  const { isBoostButtonDisabled, isBoostCharging } = getBoostButtonConfig(status);
  const zone = useSelector(getUserTimezoneName);
  // In read-only mode info1 is left out both of the visible lines and of the text for the live
  // region, so the two conditions must be changed together.
  const { info1, info2 } = getChargingStatusInfo(status, readyByTime, zone);
  // A missing status dims the card too, so it can be drawn before the first one arrives. Dimming
  // also blocks touches on the upper part; the boost button sits outside that box and is therefore
  // disabled separately by the same flag.
  const isDimmed = !canSmartCharge || !status;
  return (
    <ContentCard py="24" gap="16">
      <Box
        gap="16"
        opacity={isDimmed && 'opacity.40'}
        pointerEvents={isDimmed ? 'none' : 'auto'}
        aria-busy={!status}
      >
        <Box alignItems="center">
          <LegacyRoundel testID="view-dashboard-roundel" />
        </Box>
        {status?.vehicle_state && (
          <LiveRegion
            text={[!APP_CONFIG.READ_ONLY && info1, info2].filter(Boolean).join('. ')}
            isNews={false}
            minHeight={85}
            alignItems="center"
            justifyContent="center"
            gap="4"
          >
            {!APP_CONFIG.READ_ONLY && info1 && (
              <Text variant="body.semibold" textAlign="center" testID="view-dashboard-chargingInfo">
                {info1}
              </Text>
            )}
            {info2 && (
              <Text variant="body.regular" textAlign="center">
                {info2}
              </Text>
            )}
          </LiveRegion>
        )}
      </Box>
      <BoostButton
        disabled={isBoostButtonDisabled || isDimmed}
        isBoostCharging={isBoostCharging}
        {...boost}
      />
    </ContentCard>
  );
}
