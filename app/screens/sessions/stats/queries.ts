/*
 * Loads the charging figures of the selected car for one time span. useFigures reads car, time
 * zone and tariff from the store, makes them part of the query key and, outside the demo, has
 * getFigures ask for totals, rows and summary side by side. The rows become the columns of the
 * chart. In the demo the query is switched off and getDemoFigures answers instead.
 */
import { useSelector } from 'react-redux';
import { API_CONFIG } from '#/config/apiConfig';
import { APP_CONFIG } from '#/config/appConfig';
import { type TIME_UNIT, timeSpanToInterval } from '#/config/enumerations';
import { useDemoMode } from '#/demo/useDemoMode';
import { getDateRange } from '#/i18n/dateRanges';
import { inZone, type Moment } from '#/i18n/dates';
import { getSelectedCarById } from '#/redux/carsById/slice';
import { getUserTimezoneName, profileSelector } from '#/redux/userProfile/slice';
import { useLoadWhenShown } from '#/utils/hooks/useLoadWhenShown';
import { useQuery } from '#/utils/hooks/useQuery';
import { createKeys, getBody } from '#/utils/queries';
import { LOADED_ELSEWHERE } from '#/utils/queryClient';
import type { RoundelSummary, StatisticsRow } from '../types';
import {
  collectStatisticsByDate,
  collectStatisticsByDateAndTier,
  type Figures,
  getDemoFigures,
  readTotals,
} from './figures';

const statisticsKeys = createKeys('statistics');

/** Where the app only looks on, it matters when the car charged, not how. */
export const IS_BY_TIER = APP_CONFIG.READ_ONLY;

/** With milliseconds and the offset of the time zone. */
const write = (moment: Moment) => moment.format('YYYY-MM-DDTHH:mm:ss.SSSZ');

type Wanted = { carId: number; timeSpan: TIME_UNIT; zone?: string | null };

/** Sums, bars and summary are asked for together: so they are of one moment. */
async function getFigures({ carId, timeSpan, zone }: Wanted): Promise<Figures> {
  // The range is reckoned in the zone of the user's profile, so its days and months do not depend
  // on where the phone is.
  const { fromDate, toDate } = getDateRange(timeSpan, inZone(undefined, zone));
  const range = { carId, start: write(fromDate), end: write(toDate) };
  const getRows = (options: Parameters<typeof API_CONFIG.getStatisticsUrl>[1]) =>
    getBody<StatisticsRow[]>({ endpoint: API_CONFIG.getStatisticsUrl(range, options) });
  // If one of the two requests for rows fails, the whole load fails. A summary that fails only
  // becomes undefined, so the totals and the chart can still be shown without it.
  const [totals, rows, summary] = await Promise.all([
    getRows({ includeAlternative: true }),
    getRows({
      interval: timeSpanToInterval[timeSpan],
      breakdownBySessionType: true,
      breakdownByPricingTier: IS_BY_TIER,
    }),
    getBody<RoundelSummary>({
      endpoint: API_CONFIG.getRoundelsDataEndpointUrl(carId, timeSpan),
    }).catch(() => undefined),
  ]);
  return {
    totals: readTotals(totals),
    columns: IS_BY_TIER ? collectStatisticsByDateAndTier(rows) : collectStatisticsByDate(rows),
    summary,
  };
}

/** The figures of the selected car in a span; in the demo its own. */
export function useFigures(timeSpan: TIME_UNIT) {
  const { isDemoMode } = useDemoMode();
  const carId = useSelector(getSelectedCarById);
  const zone = useSelector(getUserTimezoneName);
  // Another tariff has other costs.
  const tariffId = useSelector(profileSelector).tariff_data?.id;
  const enabled = !isDemoMode && Boolean(carId);
  const { data, error, isLoadingError, refetch } = useQuery({
    queryKey: [...statisticsKeys.detail(carId), timeSpan, tariffId, zone],
    queryFn: () => getFigures({ carId: carId ?? 0, timeSpan, zone }),
    enabled,
    meta: LOADED_ELSEWHERE,
  });
  // The second argument is true when figures came without their summary, as they do after the
  // caught failure in getFigures.
  useLoadWhenShown(enabled ? refetch : undefined, data !== undefined && !data.summary);
  return {
    figures: isDemoMode ? getDemoFigures(timeSpan) : data,
    error,
    hasFailed: enabled && isLoadingError,
    load: refetch,
  };
}
