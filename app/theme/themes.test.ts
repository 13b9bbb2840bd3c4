import { themes } from './themes';
import { THEME_NAMES } from './types';

const SIZES = {
  borderWidths: 14,
  fontSizes: 140,
  lineHeights: 137,
  paragraphSpacing: 30,
  textCase: 4,
  fontWeights: 134,
  textDecoration: 8,
  fonts: 133,
  letterSpacing: 3,
  space: 128,
  dimension: 57,
  other: 24,
  radii: 67,
  opacity: 24,
  sizing: 61,
};

test.each(THEME_NAMES)('%s holds every token', (name) => {
  const { colors, ...others } = themes[name];
  const lacksSecondaryBorders = name === 'OrvaneTheme' || name === 'HallixTheme';
  expect(Object.keys(colors)).toHaveLength(lacksSecondaryBorders ? 571 : 573);
  expect(
    Object.fromEntries(
      Object.entries(others).map(([scale, map]) => [scale, Object.keys(map).length]),
    ),
  ).toEqual(SIZES);
  for (const colour of Object.values(colors)) {
    expect(colour).toMatch(/^(#[0-9a-f]{3,8}|rgba\(.+\)|linear-gradient\(.+\))$/i);
  }
});

test.each([
  ['OrvaneTheme', 'appBackground.fill', '#FBFAF8'],
  ['OrvaneTheme', 'text.button.filledButton.primary.active.fill', '#F4FAFB'],
  ['DruskTheme', 'appBackground.fill', '#FFFFFF'],
  ['DruskTheme', 'button.filledButton.primary.active.fill', '#FFCD00'],
  ['DruskTheme', 'shadow.snackbar.default.color', 'rgba(51, 51, 51, 0.25)'],
  ['YorrinTheme', 'button.fabButton.active.fill', '#00816D'],
  ['HallixTheme', 'chargeProgress.smart.fill', '#0ABDFF'],
  ['PellanTheme', 'display.roundel.progress.boost.fill', '#A3DAD6'],
] as const)('%s paints %s in %s', (name, token, colour) => {
  expect(themes[name].colors[token]).toBe(colour);
});

const channels = (colour: string) =>
  [1, 3, 5].map((at) => Number.parseInt(colour.slice(at, at + 2), 16));

test.each(THEME_NAMES)('%s tells the bars of a chart apart', (name) => {
  const [smart, boost, unmanaged] = (['smart', 'boost', 'unmanaged'] as const).map((kind) =>
    channels(themes[name].colors[`graph.bars.consumption.${kind}.fill`]),
  );
  const distance = (one: number[], other: number[]) =>
    Math.hypot(...one.map((value, at) => value - other[at]));
  expect(distance(smart, boost)).toBeGreaterThan(100);
  expect(distance(smart, unmanaged)).toBeGreaterThan(100);
});

test('a text style has its own size, weight and family', () => {
  const { fontSizes, fontWeights, fonts } = themes.DruskTheme;
  expect(fontSizes['text.title.lg.fontSize']).toBe('36px');
  expect(fontWeights['text.title.lg.fontWeight']).toBe(500);
  expect(fonts['text.title.lg.fontFamily']).toBe('ClanOT-Medium');
});
