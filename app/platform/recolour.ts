import type { AnimationDocument, ColorFilter } from './LottieView.types';

type Colour = number[];

const toLottie = (hex: string): Colour => [
  ...[1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16) / 255),
  1,
];

function copy(node: unknown, colours: Map<unknown, Colour>, outer?: Colour): unknown {
  if (Array.isArray(node)) return node.map((item) => copy(item, colours, outer));
  if (typeof node !== 'object' || node === null) return node;
  const { nm, ty } = node as { nm?: string; ty?: unknown };
  const colour = colours.get(nm) ?? outer;
  const copied = Object.fromEntries(
    Object.entries(node).map(([key, value]) => [key, copy(value, colours, colour)]),
  );
  return colour && (ty === 'fl' || ty === 'st') ? { ...copied, c: { a: 0, k: colour } } : copied;
}

/** A copy of the document whose named layers and shapes have other colours. */
export const recolour = (source: AnimationDocument, filters: ColorFilter[] = []) =>
  copy(
    source,
    new Map(filters.map(({ keypath, color }) => [keypath, toLottie(color)])),
  ) as AnimationDocument;
