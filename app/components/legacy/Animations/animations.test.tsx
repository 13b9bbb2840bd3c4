import { render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { type AnimationName, getAnimation } from '#/config/pictures';
import type { AnimationDocument, LottieViewProps } from '#/platform/LottieView.types';
import { AppThemeProvider } from '#/theme/AppThemeProvider';
import * as components from './animations';

const mockPlayer = jest.fn((_: LottieViewProps) => null);
jest.mock('#/platform/LottieView', () => ({
  LottieView: (props: LottieViewProps) => mockPlayer(props),
}));

const byName: Record<string, unknown> = { ...components };

type Style = { width: number };
type Animation = ComponentType<{ style?: Style; color?: string }>;

async function play(Component: Animation, color?: string) {
  mockPlayer.mockClear();
  await render(<Component style={{ width: 24 }} color={color} />, { wrapper: AppThemeProvider });
  return mockPlayer.mock.calls[0][0];
}

type Node = { nm?: string; a?: number; k?: unknown };

/** Everything in the document: layers, shapes and their properties, each with its key. */
function* walk(node: unknown, key = ''): Generator<[key: string, Node]> {
  if (typeof node !== 'object' || node === null) return;
  if (!Array.isArray(node)) yield [key, node];
  for (const [inner, value] of Object.entries(node)) yield* walk(value, inner);
}

const names = (source: AnimationDocument) => [...walk(source.layers)].map(([, { nm }]) => nm);

const moves = (source: AnimationDocument) =>
  [...walk(source.layers)]
    .filter(([, { a, k }]) => a === 1 && Array.isArray(k))
    .map(([key, { k }]) => {
      const frames = k as { s: number[] }[];
      return { key, first: frames[0].s, last: frames[frames.length - 1].s };
    });

/** Our suns and spinners look the same after an eighth of a turn, or a whole one. */
function expectToCloseItsCircle(source: AnimationDocument) {
  for (const { key, first, last } of moves(source)) {
    if (key === 'r') expect((last[0] - first[0]) % 45).toBe(0);
    else expect(last).toEqual(first);
  }
}

it.each(Object.entries(byName))('%s moves, and has the layers it colours', async (_, Part) => {
  const { source, colorFilters = [], loop } = await play(Part as Animation);
  expect(moves(source)).not.toHaveLength(0);
  expect(names(source)).toEqual(expect.arrayContaining(colorFilters.map(({ keypath }) => keypath)));
  if (loop) expectToCloseItsCircle(source);
});

it.each<[string, string | undefined, string]>([
  ['TickAnimation', undefined, '#003d86'],
  ['TickAnimation', 'rgba(80, 186, 72, 1)', '#50ba48'],
  ['ExclamationAnimation', undefined, '#50ba48'],
  ['ExclamationAnimation', 'rgba(255, 176, 4, 1)', '#ffb004'],
  ['LoadingAnimation', undefined, '#3A7165'],
])('%s given %s is drawn in %s', async (name, given, drawn) => {
  const { colorFilters = [] } = await play(byName[name] as Animation, given);
  expect(new Set(colorFilters.map(({ color }) => color))).toEqual(new Set([drawn]));
});

it.each<[AnimationName, string]>([
  ['chargerLookup', 'Background colour'],
  ['chargerPending', 'Background colour'],
  ['chargerSuccess', 'Background colour'],
  ['chargerUnsupported', 'Background colour'],
  ['locationSuccess', 'Background'],
  ['tick', 'Background'],
])('%s has the layer "%s" that screens colour', (name, layer) => {
  expect(names(getAnimation(name) as AnimationDocument)).toContain(layer);
});

it.each<AnimationName>([
  'chargerLookup',
  'exportError',
  'exportGeneric',
  'exportSuccess',
  'solarSuccess',
])('%s goes round without a jump', (name) => {
  expectToCloseItsCircle(getAnimation(name) as AnimationDocument);
});
