import { useEffect } from 'react';
import { API_CONFIG, API_CONFIG_V2, type PathV2 } from '#/config/apiConfig';
import { useInfiniteQuery, useQuery } from '#/utils/hooks/useQuery';
import { createKeys, getBody, getPage, PAGING } from '#/utils/queries';
import type { ChargingSubSession, SessionTimeSeries } from './types';

export const chargeHistoryKeys = createKeys('charge-history');

export async function getSessions(endpoint: PathV2) {
  const { items, links } = await getPage<ChargingSubSession>(endpoint);
  return { chargeHistory: items, links };
}

export type SessionsPage = Awaited<ReturnType<typeof getSessions>>;

/** The sessions of all pages. One that ends between two loads moves the last row to the next page. */
export function joinPages(pages: SessionsPage[]) {
  const sessions = pages.flatMap(({ chargeHistory }) => chargeHistory);
  return [...new Map(sessions.map((session) => [session.id, session])).values()];
}

/** For whoever needs many sessions rather than the first of them soon. */
export const LARGE_PAGE = 100;

/** A page of the large kind that begins with the next session, or a few before it. */
const getLargePage = (carId: number, pages: SessionsPage[]) => {
  const known = pages.flatMap(({ chargeHistory }) => chargeHistory).length;
  const number = Math.floor(known / LARGE_PAGE) + 1;
  return API_CONFIG_V2.getChargeHistoryEndpoint(carId, LARGE_PAGE, number);
};

const isLarge = (page: string) => page.includes(`page_size=${LARGE_PAGE}`);

/** Whoever has read so many pages gets large ones: each is asked for again when the app returns. */
const SMALL_PAGES = 3;

/** All finished sessions of a car, page by page; from now on large ones for whoever needs many. */
export const useInfiniteChargeHistoryQuery = (carId = 0, needsMany = false) =>
  useInfiniteQuery({
    ...PAGING,
    queryKey: chargeHistoryKeys.list(String(carId)),
    queryFn: ({ pageParam }) =>
      getSessions(pageParam || API_CONFIG_V2.getChargeHistoryEndpoint(carId)),
    getNextPageParam: ({ links }, pages, _last, asked) =>
      // After the first large one the links lead on: the server's may be smaller than ours.
      links.next && !asked.some(isLarge) && (needsMany || pages.length >= SMALL_PAGES)
        ? getLargePage(carId, pages)
        : links.next,
    enabled: Boolean(carId),
  });

type ChargeHistoryQuery = ReturnType<typeof useInfiniteChargeHistoryQuery>;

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
