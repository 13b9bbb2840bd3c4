import type { AnimationDocument, ColorFilter } from './LottieView.types';

const toLottie = (hex: string) => [
  ...[1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16) / 255),
  1,
];

function paint(node: unknown, colour: number[]): unknown {
  if (Array.isArray(node)) return node.map((item) => paint(item, colour));
  if (typeof node !== 'object' || node === null) return node;
  const { ty } = node as { ty?: string };
  const painted = Object.entries(node).map(([key, value]) => [key, paint(value, colour)]);
  const copy = Object.fromEntries(painted);
  return ty === 'fl' || ty === 'st' ? { ...copy, c: { a: 0, k: colour } } : copy;
}

/** A copy of the document whose named layers have other colours. */
export const recolour = (source: AnimationDocument, filters: ColorFilter[] = []) => ({
  ...source,
  layers: source.layers.map((layer) => {
    const filter = filters.find(({ keypath }) => keypath === layer.nm);
    return filter ? (paint(layer, toLottie(filter.color)) as typeof layer) : layer;
  }),
});
