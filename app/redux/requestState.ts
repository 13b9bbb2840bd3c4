import type { Failure } from './createErrorAction';

/** How the last request of a slice stands. */
export type RequestState = { error: Failure | null; fetching: boolean; success: boolean };

/** The same with what it has brought, which outlives a failure. */
export type FetchState<Payload> = RequestState & {
  /** Absent until the first success; null where the server has none. */
  payload?: Payload | null;
};

export const idle: RequestState = { error: null, fetching: false, success: false };

export const loaded = <Payload>(payload: Payload) => ({ ...idle, payload, success: true });

export const failed = (error: Failure) => ({ error, fetching: false, success: false });

/** Changes how one of a slice's requests stands. */
export const set = <State, Field extends keyof State>(
  state: State,
  field: Field,
  changes: Partial<State[Field]>,
): State => ({ ...state, [field]: { ...state[field], ...changes } });
