import type { AppTheme, Scale } from './types';

const LENGTH = /^-?[\d.]+px$/;

/** A length such as "16px" as the number that native styles take; anything else as it is. */
export const toNative = <Value>(value: Value): Value | number =>
  typeof value === 'string' && LENGTH.test(value) ? Number.parseFloat(value) : value;

const converted = new WeakMap<AppTheme, AppTheme>();

/** The theme with its lengths as numbers, worked out once for each brand. */
export function nativeTheme(theme: AppTheme): AppTheme {
  const known = converted.get(theme);
  if (known) return known;
  const scales = Object.entries(theme).map(([name, scale]: [string, Scale]) => [
    name,
    Object.fromEntries(Object.entries(scale).map(([token, value]) => [token, toNative(value)])),
  ]);
  const native = Object.fromEntries(scales) as AppTheme;
  converted.set(theme, native);
  return native;
}
