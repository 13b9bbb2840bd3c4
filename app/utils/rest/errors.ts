import { isCancel } from 'axios';
import { put } from 'typed-redux-saga';
import { APP_CONFIG } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { logError } from '#/utils/crashReporting';
import { netInfoStore } from '#/utils/stores/netInfoStore';
import { isRequestError } from './client';

/** What is kept of a failed request, for the screens and the support team. */
export type APIError = {
  action: string;
  /** The crash report's id, or "error skipped". */
  eventId: string;
  isReportable: boolean;
  transactionId?: string;
  type: 'APIError';
  code?: string | number;
  details?: unknown;
  message?: string;
  status?: number;
  timestamp?: string;
  userMessage: string;
};

type FailureAction = { type: string };

/** A failure with a text of our own, such as an answer without a body: stored, never reported. */
export class KnownFailure extends Error {
  /** That of the server's answer, if any. */
  readonly status?: number;

  constructor(message: string, status?: number) {
    super(message);
    this.status = status;
  }
}

/** The answer was lost, and so was the look at what has come of the request. */
export class OutcomeUnknown extends KnownFailure {
  constructor() {
    super(translate('errorMessage.outcomeUnknown'));
  }
}

/** The answer's body. Without one the load has failed: it never means that there is nothing. */
export function bodyOf<Body>(
  response: { data?: Body } | null | undefined,
  message = translate('errorMessage.loadData'),
): Body {
  const body = response?.data;
  if (body === undefined || body === null || body === '') throw new KnownFailure(message);
  return body;
}

/**
 * What a change has brought. A server that ends it without a word, by a 204, has made it all the
 * same: then there is nothing, and the data is to be loaded again.
 */
export const changeOf = <Body>(response: { data?: Body; status: number }) =>
  response.status === 204 ? undefined : bodyOf(response);

/** A request that was ended by us, as by a logout, has neither failed nor been answered. */
const hasNoAnswer = (error: unknown) =>
  isRequestError(error) && !error.response && !isCancel(error);

/** Whether no answer came: told from what was thrown, or from what the store keeps of it. */
export const isUnanswered = (failure: unknown) =>
  hasNoAnswer(failure) || (failure as Partial<APIError> | null)?.isReportable === false;

/** What the user reads of a failure that has no words of its own; it holds markup. */
export function getFailureText(failure?: unknown) {
  if (failure instanceof OutcomeUnknown) return failure.message;
  const { isInternetReachable } = netInfoStore.getState();
  const isOffline = failure ? isUnanswered(failure) : isInternetReachable === false;
  return translate(isOffline ? 'snackbarMessages.errorOffline' : 'snackbarMessages.errorGeneric');
}

const getTransactionId = (error: unknown): string | undefined =>
  isRequestError(error) ? error.config?.headers['X-Transaction-ID'] : undefined;

export function addTransactionId(message: string, error: unknown) {
  const id = getTransactionId(error);
  return id ? `${message}\nError ID: ${id}` : message;
}

const support = () => ({ email: APP_CONFIG.EMAIL_SUPPORT });
const getNetworkText = () => translate('errorMessage.network', support());

/** Reports the failure and makes its record. */
export function logAndCreateAPIError(
  error: any,
  { type }: FailureAction,
): Omit<APIError, 'userMessage'> {
  const answer = error?.response?.data;
  const common = {
    action: type,
    eventId: isCancel(error) ? 'error skipped' : logError(error, answer?.code || error?.code, type),
    isReportable: true,
    transactionId: getTransactionId(error),
    type: 'APIError' as const,
  };
  if (hasNoAnswer(error)) {
    return { ...common, isReportable: false, code: error.code, message: getNetworkText() };
  }
  return {
    ...common,
    code: answer?.code,
    details: answer?.details,
    message: answer?.message,
    status: error?.response?.status,
    timestamp: answer?.timestamp,
  };
}

/** Ends a failed request: its failure action carries the record with a text for the user. */
export function* handleApiRequestFailure(failure: FailureAction, error: unknown) {
  const record = {
    ...logAndCreateAPIError(error, failure),
    userMessage: hasNoAnswer(error)
      ? getNetworkText()
      : addTransactionId(translate('errorMessage.getRequest', support()), error),
  };
  yield* put({ type: failure.type, payload: { error: record } });
}

/** Whether the server calls the session gone for good, as after the account's deletion. */
export const isSessionGone = (error: unknown) =>
  isRequestError(error) &&
  error.response?.status === 401 &&
  error.response.data?.detail === 'Invalid token.';
