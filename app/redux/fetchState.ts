import type { Failure } from './createErrorAction';

/** A request's state together with what it brought; the payload outlives a failure. */
export type FetchState<Payload> = {
  error: Failure | null;
  fetching: boolean;
  /** Absent until the first success; null where the server has none. */
  payload?: Payload | null;
  /** How the last completed request ended. */
  success: boolean;
};

export const getInitialState = <Payload>(): FetchState<Payload> => ({
  error: null,
  fetching: false,
  success: false,
});

export const getFetchingState = <Payload>(previous: FetchState<Payload>): FetchState<Payload> => ({
  ...previous,
  fetching: true,
});

export const getSuccessState = <Payload>(payload: Payload | null): FetchState<Payload> => ({
  error: null,
  fetching: false,
  payload,
  success: true,
});

export const getFailureState = <Payload>(
  previous: FetchState<Payload>,
  error: Failure,
): FetchState<Payload> => ({ ...previous, error, fetching: false, success: false });
