import type { UseInfiniteQueryResult } from '@tanstack/react-query';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';

/** What a searchable list needs to know of a query that loads page by page. */
export function toPagedList(query: UseInfiniteQueryResult) {
  const { error, data, hasNextPage, fetchNextPage, isFetchNextPageError } = query;
  const isMissing = error !== null && (data === undefined || isFetchNextPageError);
  return {
    fetching: query.isFetching,
    hasMoreItems: hasNextPage && !isMissing,
    fetchMoreItems: fetchNextPage,
    onEndReached: () => {
      if (hasNextPage && !query.isFetching && !isMissing) fetchNextPage();
    },
    failure: isMissing && (
      <LoadFailure error={error} onRetry={data ? fetchNextPage : query.refetch} />
    ),
  };
}
