// What an address says besides its street, such as "Flat 4". The weights are those that went wrong
// least with some 100,000 addresses from many countries.

import { removeAccents } from '#/utils/removeAccents';
import type { AddressFormValues } from './types';

const DIRECTION = /^(?:([ns])(?:orth|outh)?\.?)?(?:([ew])(?:ast|est)?\.?)?$/;

/** A word as it is compared. Directions are capitals, as "SE" is short for no "Suite". */
const bare = (word: string) =>
  removeAccents(word)
    .replaceAll('ß', 'ss')
    .replace(/['’]/g, '')
    .trim()
    .replace(DIRECTION, (_, first = '', second = '') => (first + second).toUpperCase());

const isNumber = (word: string) => /\d/.test(word);

/** "Rd" stands for "Road", "C/" for "Calle": its letters come in the same order. */
function isShortFor(short: string, whole: string) {
  const letters = short.replace(/[./]/g, '');
  if (isNumber(short) || letters[0] !== whole[0]) return false;
  let at = 0;
  for (const letter of whole) if (letter === letters[at]) at++;
  return at === letters.length;
}

/** A mark or an abbreviation says less than a word. */
const weigh = (word: string) => (/^\W$|\D\.$/.test(word) ? 0.5 : 1);

/** Few leave out the number of their house. */
const weighMissing = (word: string) => (isNumber(word) ? 2 : weigh(word));

/** Another word counts more than a missing one: in doubt it belongs to the flat. */
function compare(typed: string, word: string) {
  if (typed === word) return 0;
  if (isShortFor(typed, word) || isShortFor(word, typed)) return 0.1;
  return isNumber(word) && !isNumber(typed) ? 2.5 : 1.1;
}

type Part = { start: number; end: number; difference: number };

/** The one that differs less, else the longer one. */
const better = (a: Part, b: Part) =>
  (b.difference - a.difference || a.end - a.start - (b.end - b.start)) < 0 ? b : a;

/** Finds the part of the typed words that differs least from the street. */
function findStreet(typed: string[], street: string[]) {
  // For as much of the street as was read: the best part that ends before each word.
  let parts = [...typed, ''].map((_, at): Part => ({ start: at, end: at, difference: 0 }));
  for (const word of street) {
    const next: Part[] = [];
    for (const [end, part] of parts.entries()) {
      const reach = ({ start, difference }: Part, more: number) => ({
        start,
        end,
        difference: difference + more,
      });
      const ways = [reach(part, weighMissing(word))];
      if (end > 0) {
        const last = typed[end - 1];
        ways.push(reach(next[end - 1], weigh(last)), reach(parts[end - 1], compare(last, word)));
      }
      next.push(ways.reduce(better));
    }
    parts = next;
  }
  // What lacks most of the street isn't it.
  return parts.reduce(better, { ...parts[0], difference: parts[0].difference * 0.6 });
}

/** "Hauptstr.8c" is three words, as is "Hauptstr. 8 c". It begins and ends with a comma. */
const split = (text: string): string[] =>
  `,${text},`.match(/(?:,|\d+|[^\s,\d/-]+\/?|[/-])\s*/g) ?? [];

/** How else a street is written: with the house at the other end, or "12 Main St N". */
const ORDERS: [RegExp, string][] = [
  [/$/, ''],
  [/^(\d\S*) (.+)$/, '$2 $1'],
  [/^(.+) (\d\S*)$/, '$2 $1'],
  [/\b([NSEW]|North|South|East|West) (.+)$/, '$2 $1'],
];

/** What two lines say besides the street, which may stand in either. */
export function getRestOfLines({ address1, address2 }: AddressFormValues, street?: string) {
  if (!street) return address2;
  const words = split(`${address1},${address2}`);
  const typed = words.map(bare);
  const { start, end } = ORDERS.map(([order, other]) =>
    findStreet(typed, split(street.replace(order, other)).map(bare)),
  ).reduce(better);
  words.splice(start, end - start, ',');
  return words
    .join('')
    .replace(/[\s/-]*,[\s,./-]*/g, ', ')
    .replace(/^, |, $/g, '');
}
