import type { Failure } from './createErrorAction';

/** A request's state together with what it brought; the payload outlives a failure. */
export type FetchState<Payload> = {
  error: Failure | null;
  fetching: boolean;
  payload: Payload | null;
  success: boolean;
};

export const getInitialState = <Payload>(): FetchState<Payload> => ({
  error: null,
  fetching: false,
  payload: null,
  success: false,
});

export const getFetchingState = <Payload>(state: FetchState<Payload>): FetchState<Payload> => ({
  ...state,
  fetching: true,
  success: false,
});

export const getSuccessState = <Payload>(payload: Payload): FetchState<Payload> => ({
  error: null,
  fetching: false,
  payload,
  success: true,
});

export const getFailureState = <Payload>(
  state: FetchState<Payload>,
  error: Failure,
): FetchState<Payload> => ({ ...state, error, fetching: false, success: false });
