// Writes the illustrations into a table of ours, for `npm run art`.
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { illustrations } from './scenes/illustrations.ts';

/**
 * Turns the table of drawings into TypeScript source: the keys become a union type, the shapes a
 * JSON literal. The target is overwritten whole on each run.
 */
const TARGET = join(
  import.meta.dirname,
  '../../app/components/Atoms/Illustration/illustrations.generated.ts',
);

/**
 * Quoted but not escaped, so a key must not contain an apostrophe.
 */
const names = Object.keys(illustrations).map((name) => `'${name}'`);

writeFileSync(
  TARGET,
  `// Written by "npm run art" from scripts/art/scenes; change the drawings there.
import type { Drawing } from './Illustration';

// biome-ignore format: a table of drawings
export type IllustrationName = ${names.join(' | ')};

// biome-ignore format: a table of drawings
export const illustrations: Readonly<Record<IllustrationName, Drawing>> = ${JSON.stringify(illustrations)};
`,
);
