import { themes } from './themes';
import { THEME_NAMES } from './types';

test.each(THEME_NAMES)('%s has a value for every token', (name) => {
  const { colors, ...others } = themes[name];
  expect(Object.keys(colors)).toEqual(
    expect.arrayContaining(Object.keys(themes.OrvaneTheme.colors)),
  );
  for (const colour of Object.values(colors)) {
    expect(colour).toMatch(/^(#[0-9a-f]{3,8}|rgba\(.+\)|linear-gradient\(.+\))$/i);
  }
  expect(Object.values(others).flatMap(Object.values)).not.toContain(undefined);
});

test.each([
  ['OrvaneTheme', 'appBackground.fill', '#FBFAF8'],
  ['OrvaneTheme', 'text.button.filledButton.primary.active.fill', '#F4FAFB'],
  ['DruskTheme', 'appBackground.fill', '#FFFFFF'],
  ['DruskTheme', 'button.filledButton.primary.active.fill', '#FFCD00'],
  ['DruskTheme', 'shadow.snackbar.default.color', 'rgba(51, 51, 51, 0.25)'],
  ['YorrinTheme', 'button.fabButton.active.fill', '#00816D'],
  ['HallixTheme', 'chargeProgress.smart.fill', '#0ABDFF'],
  ['PellanTheme', 'button.filledButton.primary.active.fill', '#0C7E71'],
] as const)('%s paints %s in %s', (name, token, colour) => {
  expect(themes[name].colors[token]).toBe(colour);
});

const channels = (colour: string) => {
  const long = colour.length === 4 ? colour.replace(/\w/g, '$&$&') : colour;
  return [1, 3, 5].map((at) => Number.parseInt(long.slice(at, at + 2), 16));
};

test.each(THEME_NAMES)('%s tells the bars of a chart apart', (name) => {
  const [smart, boost, unmanaged] = (['smart', 'boost', 'unmanaged'] as const).map((kind) =>
    channels(themes[name].colors[`graph.bars.consumption.${kind}.fill`]),
  );
  const distance = (one: number[], other: number[]) =>
    Math.hypot(...one.map((value, at) => value - other[at]));
  expect(distance(smart, boost)).toBeGreaterThan(100);
  expect(distance(smart, unmanaged)).toBeGreaterThan(100);
});

/** The relative luminance of WCAG 2. */
function getLuminance(colour: string) {
  const [red, green, blue] = channels(colour).map((value) => {
    const share = value / 255;
    return share <= 0.03928 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

function getContrast(one: string, other: string) {
  const [dark, light] = [getLuminance(one), getLuminance(other)].sort((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
}

test.each(THEME_NAMES)('%s has inactive buttons that can be read', (name) => {
  const { colors } = themes[name];
  const word = (look: 'filledButton' | 'outlineButton' | 'textButton') =>
    colors[`text.button.${look}.primary.inactive.fill`];
  const grounds = (
    ['appBackground.fill', 'actionSheet.fill', 'modal.background.fill'] as const
  ).map((ground) => colors[ground]);
  const fill = colors['button.filledButton.primary.inactive.fill'];
  const pairs = [
    [word('filledButton'), fill],
    ...grounds.flatMap((ground) => [
      [word('outlineButton'), ground],
      [word('textButton'), ground],
    ]),
  ];
  for (const [text, ground] of pairs) {
    expect(getContrast(text, ground)).toBeGreaterThanOrEqual(3);
  }
  expect(fill).not.toBe(colors['button.filledButton.primary.active.fill']);
});

test.each(THEME_NAMES)('%s has buttons and links that can be read', (name) => {
  const { colors } = themes[name];
  const label = colors['text.button.filledButton.primary.active.fill'];
  const fill = colors['button.filledButton.primary.active.fill'];
  expect(getContrast(label, fill)).toBeGreaterThan(4.5);
  expect(getContrast(colors['text.link.fill'], colors['appBackground.fill'])).toBeGreaterThan(4.5);
});

test('a text style has its own size, weight and family', () => {
  const { fontSizes, fontWeights, fonts } = themes.DruskTheme;
  expect(fontSizes['text.title.lg.fontSize']).toBe('36px');
  expect(fontWeights['text.title.lg.fontWeight']).toBe(500);
  expect(fonts['text.title.lg.fontFamily']).toBe('ClanOT-Medium');
});
