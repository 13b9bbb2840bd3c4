/** The one e-mail rule of the app, as browsers have it. */
export const EMAIL_PATTERN =
  /^[a-zA-Z0-9.!#$%&'*+/=?^_`{|}~-]+@[a-zA-Z0-9](?:[a-zA-Z0-9-]{0,61}[a-zA-Z0-9])?(?:\.[a-zA-Z0-9](?:[a-zA-Z0-9-]{0,61}[a-zA-Z0-9])?)*$/;

export const validateEmail = (text: string) => EMAIL_PATTERN.test(text);

export const MIN_PASSWORD_LENGTH = 8;

type ErrorValue = string | { userMessage?: string; message?: string } | null | undefined;

/** What an error banner says of this error. */
export function getErrorMessage(error: ErrorValue): string {
  if (!error || typeof error === 'string') return error || '';
  return error.userMessage || error.message || '';
}
