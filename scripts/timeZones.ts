// Writes the app's time zones, for the years in which homes charge cars: npm run time-zones
import { writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';

const FIRST_YEAR = 2010;
/** The published data ends here. */
const LAST_YEAR = 2037;

type Bundle = { version: string; zones: string[]; links: string[] };

const require = createRequire(import.meta.url);
const published: Bundle = require('moment-timezone/data/packed/latest.json');
const { tz } = require('moment-timezone/moment-timezone-utils');

const { version, zones, links }: Bundle = tz.filterLinkPack(
  { ...published, zones: published.zones.map(tz.unpack), countries: [] },
  FIRST_YEAR,
  LAST_YEAR,
);

/** The library follows no link to a link: each leads to the zone itself. */
const leaders = new Map(links.map((link) => link.split('|').reverse() as [string, string]));
const findZone = (name: string): string => {
  const leader = leaders.get(name);
  return leader ? findZone(leader) : name;
};
const direct = [...leaders.keys()].map((name) => `${findZone(name)}|${name}`).sort();

const lines = (texts: string[]) => texts.map((text) => `    ${JSON.stringify(text)},\n`).join('');

const source = `// Written by scripts/timeZones.ts.
export const timeZones = {
  version: ${JSON.stringify(version)},
  zones: [
${lines(zones)}  ],
  links: [
${lines(direct)}  ],
};
`;

writeFileSync(join(import.meta.dirname, '../app/i18n/timeZones.generated.ts'), source);
