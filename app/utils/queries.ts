// What the queries of all features are made of.
import {
  type MutationKey,
  type QueryKey,
  type UseMutationOptions,
  useIsMutating,
  useMutation,
  useMutationState,
} from '@tanstack/react-query';
import type { PathV1, PathV2 } from '#/config/apiConfig';
import { queryClient } from './queryClient';
import { get, isNotFound } from './rest/client';
import { bodyOf, isUnanswered, KnownFailure } from './rest/errors';

/** The cache keys of one kind of data: a list or a record is named below its kind. */
export const createKeys = <Root extends string>(root: Root) => ({
  all: [root] as const,
  lists: () => [root, 'list'] as const,
  list: (filters: string) => [root, 'list', { filters }] as const,
  details: () => [root, 'detail'] as const,
  detail: (id: string | number | undefined) => [root, 'detail', id] as const,
});

/** What a query loads with one GET. */
export const getBody = async <Body>(request: Parameters<typeof get>[0]) =>
  bodyOf(await get<Body>(request));

/** The same where there may be nothing: servers say so with a 404, with null or without a word. */
export async function getBodyIfAny<Body>(request: Parameters<typeof get>[0]) {
  try {
    return (await get<Body>(request)).data || null;
  } catch (error) {
    if (isNotFound(error)) return null;
    throw error;
  }
}

/** The server answers with a list; the app knows one of each. */
export async function getFirst<Item>(endpoint: PathV1): Promise<Item | null> {
  const [first] = await getBody<Item[]>({ endpoint });
  return first ?? null;
}

/** One record of the server's newer half. */
export const getRecord = <Item>(endpoint: PathV2) => getBody<Item>({ endpoint, apiVersion: 2 });

const LINK = /<([^>]*)>([^<]*)/g;
const RELATION = /;\s*rel\s*=\s*(?:"([^"]*)"|([^\s;,]+))/i;

export type PageLinks = { next?: PathV2; previous?: PathV2 };

/** The neighbours of a page, from its Link header. */
export function getHeaderPageLinks(header?: string | null) {
  const links: PageLinks = {};
  for (const [, target, parameters] of (header ?? '').matchAll(LINK)) {
    if (target === 'about:blank') continue;
    const [, quoted, plain] = parameters.match(RELATION) ?? [];
    for (const relation of (quoted ?? plain ?? '').toLowerCase().split(/\s+/)) {
      if (relation === 'next' || relation === 'previous') links[relation] = target as PathV2;
    }
  }
  return links;
}

/** One page of a list of the server's newer half. */
export async function getPage<Item>(endpoint: PathV2) {
  const response = await get<Item[]>({ endpoint, apiVersion: 2 });
  return { items: bodyOf(response), links: getHeaderPageLinks(response.headers.link) };
}

/** The first page has a path of ours; each further one is named by the page before it. */
export const PAGING = {
  initialPageParam: '' as PathV2 | '',
  getNextPageParam: ({ links }: { links?: PageLinks }) => links?.next,
  getPreviousPageParam: ({ links }: { links?: PageLinks }) => links?.previous,
};

type Known<Data> = { queryKey: QueryKey; queryFn: () => Promise<Data> };

/** What has been loaded already, unless somebody has put it in doubt since. */
export const getKnown = <Data>(query: Known<Data>) =>
  queryClient.fetchQuery({ ...query, staleTime: Number.POSITIVE_INFINITY });

/** Looks again after a lost answer. Until that works, what was known stays in doubt. */
export async function lookAgain<Data>(query: Known<Data>) {
  await queryClient.invalidateQueries({ queryKey: query.queryKey, refetchType: 'none' });
  return getKnown(query);
}

/** What the user has one of. Another phone may have added it since there was none. */
export const getOnly = async <Data>(
  query: Known<Data>,
  isThere: (data: Data) => boolean = Boolean,
) => {
  const known = await getKnown(query);
  return isThere(known) ? known : lookAgain(query);
};

/** Has the screens that show this ask again. What still loads may be older than the change. */
export function reload(queryKey: QueryKey) {
  // Whoever waits for the dropped answer gets the next one.
  queryClient.cancelQueries({ queryKey, type: 'active' }, { silent: true });
  return queryClient.invalidateQueries({ queryKey });
}

/** Puts what a mutation brought into the cache, or has the screens that show it ask again. */
export function handleMutationSuccess(queryKey: QueryKey, data?: unknown) {
  if (!data) return reload(queryKey);
  queryClient.cancelQueries({ queryKey, exact: true });
  queryClient.setQueryData(queryKey, data);
  return queryClient.invalidateQueries({ queryKey, refetchType: 'none' });
}

type ExclusiveOptions<Data, Variables> = UseMutationOptions<Data, unknown, Variables> & {
  mutationKey: MutationKey;
};

type QueuedOptions<Loaded, Saved, Changes> = Omit<
  UseMutationOptions<Saved, unknown, Changes>,
  'mutationKey'
> & { query: Known<Loaded> };

/** A change of which one runs at a time: what is asked for meanwhile is dropped, on any screen. */
export function useExclusiveMutation<Data, Variables>(options: ExclusiveOptions<Data, Variables>) {
  const { mutationKey } = options;
  const { mutate, variables, isSuccess } = useMutation(options);
  return {
    variables,
    isSuccess,
    isPending: useIsMutating({ mutationKey }) > 0,
    mutate: (next: Variables) => {
      if (queryClient.isMutating({ mutationKey }) === 0) mutate(next);
    },
  };
}

/**
 * Changes of what a query brings, saved one after the other. `unsaved` holds those on their way: a
 * screen shows what was chosen last. Only the last one says that it is done. A save returns all that
 * the query brings, or nothing: then it is loaded again.
 */
// biome-ignore lint/suspicious/noConfusingVoidType: what a save without an answer returns
export function useQueuedMutation<Loaded, Saved extends Loaded | void, Changes>(
  options: QueuedOptions<Loaded, Saved, Changes>,
) {
  const { query, onSuccess, onError } = options;
  const mutationKey = query.queryKey;
  const { mutate } = useMutation({
    ...options,
    mutationKey,
    scope: { id: mutationKey.join() },
    onSuccess: (data, ...rest) => {
      if (queryClient.isMutating({ mutationKey }) === 1) onSuccess?.(data, ...rest);
      return handleMutationSuccess(mutationKey, data);
    },
    onError: (error, ...rest) => {
      // Without an answer, or one that says nothing, nobody knows whether it was saved.
      if (isUnanswered(error) || error instanceof KnownFailure) reload(mutationKey);
      return onError?.(error, ...rest);
    },
  });
  const unsaved = useMutationState({
    filters: { mutationKey, status: 'pending' },
    select: ({ state }) => state.variables as Changes,
  });
  return { mutate, unsaved };
}
