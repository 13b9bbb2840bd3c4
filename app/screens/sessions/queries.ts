import { useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { API_CONFIG, API_CONFIG_V2, type PathV2 } from '#/config/apiConfig';
import { APP_CONFIG } from '#/config/appConfig';
import { chargeHistorySummaryDemo } from '#/demo/sessions';
import { updateCurrency } from '#/demo/updateCurrency';
import { createKeys, getBody, getPage, PAGING } from '#/utils/queries';
import type { ChargingSubSession, SessionTimeSeries } from './types';

export const chargeHistoryKeys = createKeys('charge-history');

async function getSessions(endpoint: PathV2) {
  const { items, links } = await getPage<ChargingSubSession>(endpoint);
  return { chargeHistory: items, links };
}

/** All finished sessions of a car, page by page. */
export const useInfiniteChargeHistoryQuery = (carId?: number) =>
  useInfiniteQuery({
    ...PAGING,
    queryKey: chargeHistoryKeys.list(String(carId)),
    queryFn: ({ pageParam }) =>
      getSessions(pageParam || API_CONFIG_V2.getChargeHistoryEndpoint(carId ?? '')),
    enabled: Boolean(carId),
  });

type ChargeHistoryQuery = ReturnType<typeof useInfiniteChargeHistoryQuery>;

/** The sessions of all pages. One that ends between two loads moves the last row to the next page. */
export function getLoadedSessions({ data }: Pick<ChargeHistoryQuery, 'data'>) {
  const sessions = data?.pages.flatMap(({ chargeHistory }) => chargeHistory) ?? [];
  return [...new Map(sessions.map((session) => [session.id, session])).values()];
}

/** Loads one page after the other while there is too little; tells whether more is to come. */
export function useLoadOn(history: ChargeHistoryQuery, isTooLittle: boolean) {
  const { data, hasNextPage, isFetching, isFetchNextPageError, fetchNextPage } = history;
  const isLoadingOn = isTooLittle && hasNextPage && !isFetching && !isFetchNextPageError;
  const pageCount = data?.pages.length;
  // A page may come so fast that the list is never seen loading: each new page asks again.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the count is what asks again
  useEffect(() => {
    if (isLoadingOn) fetchNextPage();
  }, [isLoadingOn, pageCount, fetchNextPage]);
  return isLoadingOn;
}

const SUMMARY_SIZE = 3;

type SummaryOptions = { isDemoMode: boolean; vehicleId?: number };

/** The last three sessions of a car. */
export const useGetChargeHistorySummaryQuery = ({ isDemoMode, vehicleId }: SummaryOptions) =>
  useQuery({
    queryKey: chargeHistoryKeys.list(`${vehicleId}-${SUMMARY_SIZE}`),
    queryFn: async () => {
      if (isDemoMode) return updateCurrency(chargeHistorySummaryDemo, APP_CONFIG.CURRENCY);
      const endpoint = API_CONFIG_V2.getChargeHistoryEndpoint(vehicleId ?? '', SUMMARY_SIZE);
      return (await getSessions(endpoint)).chargeHistory;
    },
    enabled: Boolean(vehicleId),
  });

export const chargingSessionTimeSeriesKeys = createKeys('charging-session-time-series');

/** The power and the price of energy during a session. */
export const useChargingSessionTimeSeriesQuery = (sessionId: string) =>
  useQuery({
    queryKey: chargingSessionTimeSeriesKeys.detail(sessionId),
    queryFn: () =>
      getBody<SessionTimeSeries>({
        endpoint: API_CONFIG.getChargingSessionTimeSeriesUrl(sessionId),
      }),
  });
