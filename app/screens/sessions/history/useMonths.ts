import { useEffect, useMemo } from 'react';
import { useInfiniteChargeHistoryQuery } from '../queries';
import { groupByMonth } from './sections';

const SCREENFUL = 20;

/** The car's months with the sessions of these kinds, or with all; more come on demand. */
export function useMonths(modes: string[], carId?: number) {
  const history = useInfiniteChargeHistoryQuery(carId);
  const { data, hasNextPage, isFetching, isFetchNextPageError, fetchNextPage } = history;
  const sessions = useMemo(
    () => data?.pages.flatMap(({ chargeHistory }) => chargeHistory) ?? [],
    [data],
  );
  const months = useMemo(
    () => groupByMonth(sessions.filter(({ mode }) => !modes.length || modes.includes(mode))),
    [sessions, modes],
  );

  const canLoadMore = hasNextPage && !isFetching && !isFetchNextPageError;
  // A list asks for more when its end comes near; with few matches it can't be scrolled there.
  const isTooShort = canLoadMore && months.flatMap(({ data }) => data).length < SCREENFUL;
  const pageCount = data?.pages.length;
  // A page may come so fast that the list is never seen loading: each new page asks again.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the count is what asks again
  useEffect(() => {
    if (isTooShort) fetchNextPage();
  }, [isTooShort, pageCount, fetchNextPage]);

  const failedCall =
    (isFetchNextPageError && fetchNextPage) || (history.isLoadingError && history.refetch);
  return {
    months,
    hasSessions: sessions.length > 0,
    isComplete: !hasNextPage && months.length > 0,
    isFetching,
    isWaiting: history.isPending || history.isFetchingNextPage || isTooShort,
    loadMore: () => {
      if (canLoadMore) fetchNextPage();
    },
    error: history.error,
    retry: failedCall ? () => failedCall() : undefined,
  };
}
