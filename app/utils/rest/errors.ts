import { put } from 'typed-redux-saga';
import { APP_CONFIG } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { logError } from '#/utils/crashReporting';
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

const NETWORK_CODES = ['ECONNABORTED', 'ECONNRESET', 'ETIMEDOUT'];

const getTransactionId = (error: unknown): string | undefined =>
  isRequestError(error) ? error.config?.headers['X-Transaction-ID'] : undefined;

export function addTransactionId(message: string, error: unknown) {
  const id = getTransactionId(error);
  return id ? `${message}\nError ID: ${id}` : message;
}

/** Reports the failure and makes its record. */
export function logAndCreateAPIError(
  error: any,
  { type }: FailureAction,
): Omit<APIError, 'userMessage'> {
  const answer = error?.response?.data;
  const common = {
    action: type,
    eventId: logError(error, answer?.code || error?.code, type),
    isReportable: true,
    transactionId: getTransactionId(error),
    type: 'APIError' as const,
  };
  const message = String(error?.message ?? '');
  if (NETWORK_CODES.includes(error?.code) || message.includes('Network Error')) {
    return { ...common, isReportable: false, code: error.code, message };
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
  const text = translate('errorMessage.getRequest', { email: APP_CONFIG.EMAIL_SUPPORT });
  const record = {
    ...logAndCreateAPIError(error, failure),
    userMessage: addTransactionId(text, error),
  };
  yield* put({ type: failure.type, payload: { error: record } });
}

/** Whether the server calls the session gone for good, as after the account's deletion. */
export const isSessionGone = (error: unknown) =>
  isRequestError(error) &&
  error.response?.status === 401 &&
  error.response.data?.detail === 'Invalid token.';
