// Writes the app's currency table: npm run currencies
import { writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';

type Published = {
  units: {
    major: { symbol: string };
    minor: { name: string; symbol: string; majorValue?: number };
  };
};

const published: Record<string, Published> = createRequire(import.meta.url)('world-currencies');

/** Where the list has the word in another form than figures want. */
const WORDS: Record<string, string> = { SEK: 'öre' };

const lines = Object.entries(published)
  .sort(([a], [b]) => a.localeCompare(b))
  .map(([code, { units }]) => {
    // The list may leave the minor symbol empty, so `||` below falls back to the name; an entry in
    // WORDS goes before both.
    const { name, symbol, majorValue } = units.minor;
    // `majorValue` is the minor unit's share of the major one: 0.01 gives 100 units, 0.001 gives
    // 1000. Rounding removes floating-point remainders, and a missing or zero value gives 1, which
    // also avoids a division by zero.
    const currency = {
      symbol: units.major.symbol,
      minor: WORDS[code] ?? (symbol || name),
      minorUnits: majorValue ? Math.round(1 / majorValue) : 1,
    };
    return `  ${code}: ${JSON.stringify(currency)},`;
  });

const source = `// Written by scripts/currencies.ts.
type Currency = { symbol: string; minor: string; minorUnits: number };

export const currencies: Record<string, Currency> = {
${lines.join('\n')}
};
`;

writeFileSync(join(import.meta.dirname, '../app/i18n/currencies.generated.ts'), source);
