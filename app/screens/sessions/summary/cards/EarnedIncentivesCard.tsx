/*
 * Tells what a session has earned in incentives and leads to the report about them. The session's
 * id serves twice, for the query and as parameter of the report's route. The amounts of the
 * entries are added up on each render, and the card keeps no state of its own. An answer without
 * entries still gives a card, with a total of 0 and an inactive button.
 */
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Illustration } from '#/components/Atoms/Illustration/Illustration';
import { Text } from '#/components/Atoms/Text/Text';
import { formatCurrency } from '#/i18n/currency';
import { type KeyBelow, translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { useIncentivesPerChargingSession } from '#/screens/incentives/queries';

const text = (name: KeyBelow<'chargeSessionSummary.earnedIncentivesCard'>) =>
  translate(`chargeSessionSummary.earnedIncentivesCard.${name}`);

type EarnedIncentivesCardProps = {
  /**
   * Must be the id of the session on screen, since the report opens for the same one.
   */
  chargingSessionId: string;
  /** Of the session, for one that has earned nothing. */
  currency: string | null;
};

/** What the session has earned in a utility's program. */
export function EarnedIncentivesCard({ chargingSessionId, currency }: EarnedIncentivesCardProps) {
  // Both hooks stand before the early return, because React needs them to run in the same order on
  // each render.
  const navigation = useAppStackNavigation();
  const { data } = useIncentivesPerChargingSession(chargingSessionId);
  // Without data, for whatever reason, there is neither a card nor a message. An empty list is
  // data and gets past this line.
  if (!data) return null;
  // One entry for each part of the earnings; an empty list also makes the button inactive, as
  // there would be nothing to report.
  const { energyUsage } = data;
  // Starts from 0, so an empty list gives 0 and not an error; 0.5 and 1.25 give 1.75. The sum is
  // written in the currency of the first entry, which means the entries are expected to share one.
  // The currency from the props steps in when that is missing.
  const total = energyUsage.reduce((sum, { incentiveEarned }) => sum + incentiveEarned, 0);
  return (
    <Box
      background="success.3"
      borderRadius="base.xl"
      mt="32"
      px="16"
      pt="32"
      pb="16"
      gap="12"
      testID="earned-incentives-card"
    >
      <Box position="absolute" left={30} top={-44} pointerEvents="none">
        <Illustration
          name="Save"
          width={63}
          height={72}
          background="illustrations.cards.smallCard.background.fill"
          foreground="illustrations.cards.smallCard.foreground.fill"
        />
      </Box>
      <Box direction="row" alignItems="center" justifyContent="space-between" gap="16">
        <Text variant="title.xs">{text('title')}</Text>
        <Text variant="title.lg" testID="total-amount">
          {formatCurrency(total, energyUsage[0]?.incentiveCurrency ?? currency)}
        </Text>
      </Box>
      <Text variant="body.regular">{text('description')}</Text>
      <Box width="60%">
        <Button
          variant="filled"
          action="primary"
          label={text('button')}
          leadingIcon={{ set: 'regular', name: 'Table', size: 'md' }}
          inactive={energyUsage.length === 0}
          onPress={() =>
            navigation.navigate(AppStackRouteNames.IncentivesReport, { chargingSessionId })
          }
        />
      </Box>
    </Box>
  );
}
