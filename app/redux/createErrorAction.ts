import { createAction } from '@reduxjs/toolkit';
import type { APIError } from '#/utils/rest/errors';

type FailedAnswer = { message?: undefined; response: { data: unknown; status?: number } };

/** What a slice keeps of its last failure: an error record, a message of ours, or a bare answer. */
export type Failure = APIError | { message: string } | FailedAnswer;

/** The action creator of a failure type. */
export const createErrorAction = <Type extends string>(type: Type) =>
  createAction<{ error: Failure }, Type>(type);

export type ErrorActionCreator = ReturnType<typeof createErrorAction>;
