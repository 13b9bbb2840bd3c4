/*
 * Builds the dashboard's status card, with a skeleton in its place while the store has no car
 * status. The header turns the status and the next ready-by time into a title and a description,
 * while the bar and the hardware rows read the store for themselves. The boost button is the one
 * part that gets its state from the card.
 */
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { LiveRegion } from '#/components/Atoms/LiveRegion/LiveRegion';
import { Text } from '#/components/Atoms/Text/Text';
import { ContentCard } from '#/components/Molecules/Card/ContentCard';
import { carStatusByIdSelector } from '#/redux/statusByCarId/slice';
import { BoostButton } from '../boost/BoostButton';
import { getBoostButtonConfig, useBoost } from '../boost/useBoost';
import { getChargeStateInfo } from './chargeStateInfo';
import { HardwareStateCard } from './HardwareStateCard';
import { ProgressBar } from './ProgressBar';
import { useReadyByTime } from './useReadyByTime';

const Block = (size: { height: number; width?: `${number}%` }) => (
  <Box background="skeleton.foreground.fill" borderRadius="8" {...size} />
);

/** Stands for the card until the car’s first status has come. */
export const ChargingStatusPlaceholder = () => (
  <Box
    background="skeleton.background.fill"
    borderRadius="cards.default"
    p="16"
    gap="16"
    aria-busy
    testID="Charging-status-placeholder"
  >
    <Block height={64} />
    <Block height={8} />
    <Block height={120} />
    <Block height={48} />
  </Box>
);

function ChargingStatusHeader() {
  const status = useSelector(carStatusByIdSelector);
  const { nextReadyByTime } = useReadyByTime();
  // Either text may be missing: an empty title draws no heading, and filter(Boolean) keeps a stray
  // separator out of the live region's text.
  const { title, description } = getChargeStateInfo(status, nextReadyByTime);
  return (
    <LiveRegion text={[title, description].filter(Boolean).join('. ')} isNews={false} gap="4">
      {title !== '' && (
        <Text variant="title.xs" accessibilityRole="header">
          {title}
        </Text>
      )}
      {description && <Text variant="body.regular">{description}</Text>}
    </LiveRegion>
  );
}

/** The live state of the car: what it does, how full it is, and the boost. */
export function StatusCard() {
  const status = useSelector(carStatusByIdSelector);
  // Called before the return below, as a hook must run on each render; it therefore has to accept
  // a missing status.
  const boost = useBoost(status);
  if (!status) return <ChargingStatusPlaceholder />;
  const { isBoostButtonDisabled, isBoostCharging } = getBoostButtonConfig(status);
  return (
    <ContentCard gap="16" py="16">
      <ChargingStatusHeader />
      <ProgressBar />
      <HardwareStateCard />
      <BoostButton disabled={isBoostButtonDisabled} isBoostCharging={isBoostCharging} {...boost} />
    </ContentCard>
  );
}
