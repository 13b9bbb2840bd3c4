/*
 * Holds each translated table against the English one: first that the keys agree, then that
 * getFixedParts finds the same pieces in both texts of a key. Each entry of tables gets its own
 * run of both tests. English is the yardstick, so it is not in the list itself.
 */
import { table as english } from './en/table';

/**
 * A language is tested only once it has an entry here; the key also becomes its name in the test
 * output.
 */
const tables: Record<string, Record<string, string>> = {
  de: require('./de/table').table,
  es: require('./es/table').table,
  it: require('./it/table').table,
  nl: require('./nl/table').table,
  pt: require('./pt/table').table,
  'en-US': require('./en-US').table,
  'es-US': require('./es-US').table,
};

/** What a translation must take over as it stands: placeholders, tags, and blanks at its ends. */
const getFixedParts = (text: string) =>
  (text.match(/%\{\w+\}|<\/?[a-z]+[^>]*>|^\s+|\s+$/g) ?? []).sort().join('|');

describe.each(Object.keys(tables))('the texts in %s', (language) => {
  const table = tables[language];

  test('are there for every key of the English ones, and for no other', () => {
    // Both sides are sorted because tables may list the same keys in a different order.
    expect(Object.keys(table).sort()).toEqual(Object.keys(english).sort());
  });

  test('keep the placeholders, the markup and the blanks at their ends', () => {
    // The parts are sorted before they are compared, so a translation may put %{time} before
    // %{date}, but it may not drop, rename or repeat one. A missing key counts as an empty text
    // here; where the English text has no fixed parts that passes, and only the key test above
    // reports it.
    const wrong = Object.entries(english).filter(
      ([key, text]) => getFixedParts(table[key] ?? '') !== getFixedParts(text),
    );
    // Comparing the whole list with an empty one makes a failure show every wrong key at once,
    // with both texts beside it.
    expect(wrong.map(([key, text]) => [key, text, table[key]])).toEqual([]);
  });
});
