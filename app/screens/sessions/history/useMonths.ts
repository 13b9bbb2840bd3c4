import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { getUserTimezoneName } from '#/redux/userProfile/slice';
import { joinPages, useInfiniteChargeHistoryQuery, useLoadOn } from '../queries';
import { getMonth, groupByMonth } from './sections';

const SCREENFUL = 20;

/**
 * The car's months with the sessions of these kinds, or with all; more come on demand. A month joins
 * the list once all of it is there, so its sum is right. Only the first one shows while it loads.
 */
export function useMonths(modes: string[], carId?: number) {
  const zone = useSelector(getUserTimezoneName);
  const history = useInfiniteChargeHistoryQuery(carId, modes.length > 0);
  const { data, hasNextPage, isFetchNextPageError, fetchNextPage } = history;
  const [wantedMonths, setWantedMonths] = useState(1);
  const sessions = useMemo(() => joinPages(data?.pages ?? []), [data]);
  const months = useMemo(() => {
    const last = sessions.at(-1);
    const openMonth = hasNextPage && last ? getMonth(last, zone) : undefined;
    const shown = sessions.filter(({ mode }) => !modes.length || modes.includes(mode));
    return groupByMonth(shown, zone).map((month) => ({
      ...month,
      isComplete: month.title !== openMonth,
    }));
  }, [sessions, modes, hasNextPage, zone]);

  const complete = months.filter(({ isComplete }) => isComplete);
  const shown = complete.length === 0 || isFetchNextPageError ? months : complete;
  // A list asks for more when its end comes near; with few matches it can't be scrolled there.
  const isTooShort =
    complete.length < wantedMonths || shown.flatMap((month) => month.data).length < SCREENFUL;
  const isLoadingOn = useLoadOn(history, isTooShort);

  const failedCall =
    (isFetchNextPageError && fetchNextPage) || (history.isLoadingError && history.refetch);
  return {
    months: shown,
    hasSessions: sessions.length > 0,
    isComplete: !hasNextPage && months.length > 0,
    /** A reload keeps nobody waiting. */
    isWaiting: history.isPending || history.isFetchingNextPage || isLoadingOn,
    loadMore: () => setWantedMonths(complete.length + 1),
    error: history.error,
    retry: failedCall ? () => failedCall() : undefined,
  };
}
