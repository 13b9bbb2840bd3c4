import codes from 'i18n-iso-countries/codes.json';

/** "GB" for "GBR"; a code of two letters stays as it is. */
export function toAlpha2(code?: string | null): string | undefined {
  if (!code || code.length === 2) return code || undefined;
  const wanted = code.toUpperCase();
  return codes.find(([, alpha3]) => alpha3 === wanted)?.[0];
}

/** "GBR" for "GB". */
export const toAlpha3 = (code?: string | null): string | undefined =>
  codes.find(([alpha2]) => alpha2 === code)?.[1];
