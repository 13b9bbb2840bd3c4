/*
 * Lays out the cards of a session charged away from home. It shares prices, table, chart and
 * carbon card with the home layout, but has no rewards and puts the place right below the price.
 */
import { LocationCard as LegacyLocationCard } from '#/components/legacy/LocationCard/LocationCard';
import { APP_CONFIG } from '#/config/appConfig';
import { LOCATION_DELTAS } from '#/config/mapRegions';
import { translate } from '#/i18n/translator';
import { CarbonFootprintCard } from './cards/CarbonFootprintCard';
import { ChargePriceOverview } from './cards/ChargePriceOverview';
import { ChargeSummaryTable } from './cards/ChargeSummaryTable';
import { ChargingDurationChartCard } from './cards/ChargingDurationChartCard';
import type { SummaryProps } from './HomeSessionSummary';

/**
 * With both parts the translation joins them, the name filling its address slot and the address
 * its postalCode slot. With one part, that part stands alone; with neither, the result is
 * undefined and not an empty text.
 */
const describePlace = (name: string, address?: string | null) =>
  name && address
    ? translate('chargeSessionSummary.locationCard.address', { address: name, postalCode: address })
    : name || address || undefined;

export function RoamingSessionSummary({ sessionSummary, setScrollEnabled }: SummaryProps) {
  const { latitude, longitude, location, usage } = sessionSummary;
  const { summary } = usage;
  // The kind also ends the translation key of the title, so another kind needs a text of its own
  // there. The chart is left out for the type 'away' alone.
  const kind = location.type === 'supercharger' ? 'supercharger' : 'general';
  return (
    <>
      <ChargePriceOverview
        summary={summary}
        locationType={location.type}
        sessionType="UNMANAGED_OTG"
      />
      <LegacyLocationCard
        region={{ latitude, longitude, ...LOCATION_DELTAS }}
        sessionLocation={kind}
        title={translate(`chargeSessionSummary.locationCard.title.${kind}`)}
        subtitle={describePlace(location.name, location.address)}
      />
      <ChargeSummaryTable summary={summary} />
      {location.type !== 'away' && (
        <ChargingDurationChartCard {...{ sessionSummary, setScrollEnabled }} />
      )}
      {!APP_CONFIG.HIDE_GREEN && <CarbonFootprintCard summary={summary} />}
    </>
  );
}
