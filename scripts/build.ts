// Builds bundles into dist/, several at once. Arguments name platforms and editions; without any it
// builds one edition for all platforms.
import { type Bundle, makeBundle } from './bundle.ts';
import { giveUp } from './devServer.ts';

const PLATFORMS = ['web', 'android', 'ios'];
const FIRST_EDITION = 'orvane';
/** Side by side they take little longer than one; more than this want too much memory. */
const AT_ONCE = 4;

const wanted = process.argv.slice(2);
const platforms = PLATFORMS.filter((name) => wanted.includes(name));
const editions = wanted.filter((name) => !PLATFORMS.includes(name));
const stranger = editions.find((name) => !/^[a-z]+$/.test(name));
if (stranger) giveUp(`"${stranger}" is neither a platform nor an edition.`);
if (platforms.length === 0) platforms.push(...PLATFORMS);
if (editions.length === 0) editions.push(process.env.EDITION || FIRST_EDITION);

const bundles = editions.flatMap((edition) =>
  platforms.map((platform): Bundle => {
    const folder = edition === FIRST_EDITION ? `dist/${platform}` : `dist/${edition}/${platform}`;
    return { platform, edition, folder };
  }),
);

/** All lines take their next bundle from the same queue. */
const queue = bundles.values();
async function work() {
  for (const bundle of queue) {
    const start = Date.now();
    try {
      await makeBundle(bundle);
      console.log(`${bundle.folder} is built (${Math.round((Date.now() - start) / 1000)} s)`);
    } catch (error) {
      console.error((error as Error).message);
      process.exitCode = 1;
    }
  }
}

console.log(`Building ${bundles.map(({ folder }) => folder).join(', ')}`);
await Promise.all(Array.from({ length: AT_ONCE }, work));
