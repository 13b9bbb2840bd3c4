import { NavigationContext } from '@react-navigation/native';
import * as cache from '@tanstack/react-query';
import { useContext } from 'react';

/** Lets a query know whether its screen is shown: what is hidden needn't be current. */
function useOfScreen<Options extends { meta?: cache.QueryMeta }>(options: Options): Options {
  const isShown = useContext(NavigationContext)?.isFocused;
  return { ...options, meta: { ...options.meta, isShown } };
}

export const useQuery = ((options: cache.UseQueryOptions) =>
  cache.useQuery(useOfScreen(options))) as typeof cache.useQuery;

export const useInfiniteQuery = ((options: cache.UseInfiniteQueryOptions) =>
  cache.useInfiniteQuery(useOfScreen(options))) as typeof cache.useInfiniteQuery;
