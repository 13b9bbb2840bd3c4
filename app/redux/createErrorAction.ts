import { createAction } from '@reduxjs/toolkit';
import type { APIError } from '#/utils/rest/errors';

/** What a slice keeps of its last failure: an error record, or a plain message of the app's own. */
export type Failure = APIError | { message: string };

/** The action creator of a failure type. */
export const createErrorAction = <Type extends string>(type: Type) =>
  createAction<{ error: Failure }, Type>(type);

export type ErrorActionCreator = ReturnType<typeof createErrorAction>;
