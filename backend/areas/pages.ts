/*
 * Draws the web pages and pictures that the app links to, so that none has to be stored. Page
 * titles come from the path, and pictures are SVG text filled in from the query. Names and sizes
 * from the query are cut down to a few plain characters or a bounded number before they enter the
 * SVG. The PNG routes draw the same kind of SVG and pass it through toPng.
 */
import type { App } from '../http.ts';
import { page } from '../page.ts';

const titleOf = (path: string) => {
  // The last part of the path gives the title: /site/privacy-policy becomes "Privacy policy". A
  // path that ends in a slash has an empty last part, and the fallback then makes it "Help", so
  // there is a first letter to raise.
  const words = path.split('/').at(-1)?.replaceAll('-', ' ') || 'help';
  return words[0].toUpperCase() + words.slice(1).replace(/[^\w ]/g, '');
};

/** Phones show no SVG where the app expects a picture. */
async function toPng(svg: string) {
  // Loaded at the first PNG and not at start-up; later calls get the module that is already
  // loaded.
  const { default: sharp } = await import('sharp');
  // A density of 144 is twice sharp's default of 72, so the drawing gets twice as many pixels
  // along each side.
  return new Uint8Array(await sharp(Buffer.from(svg), { density: 144 }).png().toBuffer());
}

const drawMaker = (name?: string) => {
  // "zaptec" gives Z, while a name that starts with a digit, or no name, gives a question mark.
  const letter = (name || '?')[0].toUpperCase().replace(/[^A-Z]/, '?');
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48"><circle cx="24" cy="24" r="22" fill="#e4f6f1"/><text x="24" y="31" font-family="sans-serif" font-size="20" text-anchor="middle" fill="#19332e">${letter}</text></svg>`;
};

/**
 * Missing text, words and 0 all fall back to 300. A minus sign is dropped, so -400 gives 400, and
 * 5000 is held to 2000, which bounds the picture that has to be drawn.
 */
const toLength = (text?: string) => Math.min(Math.abs(Number(text)) || 300, 2000);

export function pagesArea(app: App) {
  app.get('/site/*', (c) =>
    c.html(
      page({
        title: titleOf(c.req.path),
        text: 'This page of the vendor’s site stands in for the real one.',
      }),
    ),
  );

  app.get('/static/card.png', async (c) => {
    const width = toLength(c.req.query('width'));
    const height = toLength(c.req.query('height'));
    c.header('Content-Type', 'image/png');
    // Circle and text are placed as shares of the width and height, so they keep their place in a
    // card of any shape.
    return c.body(
      await toPng(
        `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}"><path fill="#1d5f8a" d="M0 0h${width}v${height}H0z"/><circle cx="${width * 0.8}" cy="${height * 0.3}" r="${height * 0.2}" fill="#ffd166"/><text x="${width * 0.08}" y="${height * 0.85}" font-family="sans-serif" font-size="32" fill="#fff">Brightwell</text></svg>`,
      ),
    );
  });

  app.get('/static/maker.png', async (c) => {
    c.header('Content-Type', 'image/png');
    return c.body(await toPng(drawMaker(c.req.query('name'))));
  });

  app.get('/static/maker.svg', (c) => {
    c.header('Content-Type', 'image/svg+xml');
    return c.body(drawMaker(c.req.query('name')));
  });

  // White, for a ground in the partner's colour.
  app.get('/static/partner.svg', (c) => {
    // Leaves letters, digits, underscores and spaces, which need no escaping inside the SVG, and
    // at most 12 of them.
    const name = (c.req.query('name') ?? '').replace(/[^\w ]/g, '').slice(0, 12);
    // Ten units for each character and 28 for the ring and margins: a name of eight gives 108. The
    // text is then fitted into the remaining 80, whatever font the device uses.
    const width = name.length * 10 + 28;
    c.header('Content-Type', 'image/svg+xml');
    return c.body(
      `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} 40"><circle cx="12" cy="20" r="8" fill="none" stroke="#fff" stroke-width="4"/><text x="26" y="26" font-family="sans-serif" font-size="18" font-weight="bold" textLength="${width - 28}" lengthAdjust="spacingAndGlyphs" fill="#fff">${name}</text></svg>`,
    );
  });

  app.get('/static/program.svg', (c) => {
    c.header('Content-Type', 'image/svg+xml');
    return c.body(
      '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 120 40"><path fill="#1d5f8a" d="M24 8a12 12 0 1 0 8 20A13 13 0 0 1 24 8z"/><text x="40" y="26" font-family="sans-serif" font-size="16" font-weight="bold" textLength="78" lengthAdjust="spacingAndGlyphs" fill="#1d5f8a">Lakeside</text></svg>',
    );
  });
}
