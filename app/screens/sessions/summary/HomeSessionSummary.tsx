/*
 * Lays out the cards of a session charged at home. Nearly all of them are fed from the same usage
 * summary, and each optional card has its own condition: the edition of the app, the country of
 * the user or the data of the session. Nothing is loaded here; setScrollEnabled is only passed on
 * to the chart.
 */
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { ListHeader } from '#/components/Molecules/ListItem/ListHeader';
import { LocationCard } from '#/components/Molecules/LocationCard/LocationCard';
import { APP_CONFIG } from '#/config/appConfig';
import { LOCATION_DELTAS } from '#/config/mapRegions';
import { normalizeRegion } from '#/i18n/formats';
import { translate } from '#/i18n/translator';
import { TabRouteNames } from '#/navigation/routeNames';
import { getLegalCountry, isSteeringHiddenSelector } from '#/redux/userProfile/slice';
import type { SessionSummary } from '../types';
import { AccordionDisclaimerHomeSession } from './AccordionDisclaimerHomeSession';
import { CarbonFootprintCard } from './cards/CarbonFootprintCard';
import { ChargePriceOverview } from './cards/ChargePriceOverview';
import { ChargeSummaryTable } from './cards/ChargeSummaryTable';
import { ChargingDurationChartCard } from './cards/ChargingDurationChartCard';
import { EarnedIncentivesCard } from './cards/EarnedIncentivesCard';
import { PointsRewardsCard, SavingsRewardsCard } from './cards/RewardsCards';

/**
 * Shared with RoamingSessionSummary: ChargeSessionSummary renders either layout through one
 * variable, so both must accept the same props.
 */
export type SummaryProps = {
  sessionSummary: SessionSummary;
  setScrollEnabled: (isEnabled: boolean) => void;
};

/** Editions without rewards show neither savings nor points. */
const HAS_REWARDS = APP_CONFIG.getTabs().includes(TabRouteNames.Rewards);

export function HomeSessionSummary({ sessionSummary, setScrollEnabled }: SummaryProps) {
  const { id, latitude, longitude, mode, session_mode, usage } = sessionSummary;
  const { summary } = usage;
  // The location card at the end is left out when this gives no region.
  const region = normalizeRegion({ latitude, longitude, ...LOCATION_DELTAS });
  const isSteeringHidden = useSelector(isSteeringHiddenSelector);
  // The legal country of the profile decides, not the place of the session.
  const isBritish = useSelector(getLegalCountry) === 'GB';
  // The price note needs a price per kWh. Boolean is required there: a bare 0 before && would be
  // rendered as text, which React Native does not allow outside a Text. The incentives card is
  // hidden only by null, so credits of 0 still show it. Both rewards cards are told when steering
  // is hidden, so they must be changed together.
  return (
    <>
      <ChargePriceOverview summary={summary} locationType="home" sessionType={mode} />
      <ChargeSummaryTable summary={summary} />
      {isBritish && Boolean(summary.kWh_cost) && <AccordionDisclaimerHomeSession />}
      {HAS_REWARDS && (
        <SavingsRewardsCard
          summary={summary}
          sessionMode={session_mode}
          smartChargingUnavailable={isSteeringHidden}
        />
      )}
      {summary.bill_credits_amount !== null && (
        <EarnedIncentivesCard chargingSessionId={id} currency={summary.total_cost_currency} />
      )}
      <ChargingDurationChartCard {...{ sessionSummary, setScrollEnabled }} />
      {HAS_REWARDS && (
        <PointsRewardsCard
          summary={summary}
          sessionType={mode}
          smartChargingUnavailable={isSteeringHidden}
        />
      )}
      {!APP_CONFIG.HIDE_GREEN && <CarbonFootprintCard summary={summary} />}
      {region && (
        <Box>
          <ListHeader title={translate('chargeSessionSummary.locationCard.titleCard')} />
          <LocationCard
            region={region}
            title={translate('chargeSessionSummary.locationCard.title.home')}
          />
        </Box>
      )}
    </>
  );
}
