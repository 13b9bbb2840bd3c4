/** The record's own entry under a key that comes from outside and may be any text. */
export function safeObjectValue<Value>(
  record: { readonly [key: string]: Value },
  key: string | number,
): Value | undefined {
  return Object.hasOwn(record, key) ? record[key] : undefined;
}
