/** The record's own entry under a key that comes from outside and may be any text. */
export function safeObjectValue<Value>(
  record: { readonly [key: string]: Value },
  key: string | number,
): Value | undefined {
  return Object.hasOwn(record, key) ? record[key] : undefined;
}

/** Tells whether a text from outside is one of the record's own keys. */
export const isKeyOf = <Known extends object>(
  record: Known,
  key: PropertyKey,
): key is keyof Known => Object.hasOwn(record, key);
