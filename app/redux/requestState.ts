import type { Failure } from './createErrorAction';

/** How the last request of a slice stands. */
export type RequestState = { error: Failure | null; fetching: boolean; success: boolean };

export const idle: RequestState = { error: null, fetching: false, success: false };

export const failed = (error: Failure) => ({ error, fetching: false, success: false });
