// A made-up world for the browser's maps: streets, blocks, parks and water, the same at each zoom.

/** A strip of the world from one street to the next, along one axis; the world is 1 long. */
type Strip = { from: number; to: number; streets: [number, number]; district?: District };
type District = { id: number; length: number };
type Tile = { start: number; size: number };

const random = (seed: number) => Math.abs(Math.sin(seed) * 43758.5453) % 1;

const SMALLEST_BLOCK = 3e-6;
const LARGEST_DISTRICT = 3e-5;

/** Halves a strip by a street again and again, as finely as the tile can show it. */
function divide(strip: Strip, tile: Tile, seed = 1): Strip[] {
  const { from, to, streets } = strip;
  const length = to - from;
  if (to < tile.start || from > tile.start + tile.size) return [];
  if (length < Math.max(tile.size / 3, SMALLEST_BLOCK)) return [strip];
  const middle = from + length * (0.4 + 0.2 * random(seed));
  const district = strip.district ?? (length < LARGEST_DISTRICT ? { id: seed, length } : undefined);
  return [
    ...divide({ from, to: middle, streets: [streets[0], length], district }, tile, 2 * seed),
    ...divide({ from: middle, to, streets: [length, streets[1]], district }, tile, 2 * seed + 1),
  ];
}

const LAND = ['#E9E5DC', '#E4DFD3', '#EDEAE3'];

/** Some districts are a lake or a park, without any streets. */
function natureOf({ district: across }: Strip, { district: down }: Strip) {
  const kind = across && down ? random(across.id * 7 + down.id) : 1;
  if (kind < 0.1) return '#A9D3E8';
  return kind < 0.22 ? '#CDE6C1' : undefined;
}

const PIXELS = 256;

/** Where a strip's blocks begin and end on the tile: the longer a street, the wider it is. */
function edgesOf({ from, to, streets, district }: Strip, tile: Tile, isNature: boolean) {
  const [before, after] = streets.map((length) =>
    isNature && district && length <= district.length ? 0 : Math.min(6, 1 + length / tile.size),
  );
  const pixel = (at: number) => ((at - tile.start) / tile.size) * PIXELS;
  return [pixel(from) + before, pixel(to) - after];
}

/** One square of the map as a drawing. */
export function drawTile(zoom: number, column: number, row: number) {
  const size = 1 / 2 ** zoom;
  const world: Strip = { from: 0, to: 1, streets: [1, 1] };
  const [x, y] = [column, row].map((index) => ({ start: index * size, size }));
  const rows = divide(world, y);
  const blocks = divide(world, x).flatMap((across) =>
    rows.map((down) => {
      const nature = natureOf(across, down);
      const [left, right] = edgesOf(across, x, Boolean(nature));
      const [top, bottom] = edgesOf(down, y, Boolean(nature));
      const land = LAND[Math.floor(random(across.from * 1e6 + down.from * 1e7) * LAND.length)];
      const path = `M${[left, top]}H${right}V${bottom}H${left}Z`.replace(/(\.\d)\d+/g, '$1');
      return `<path d="${path}" fill="${nature ?? land}"/>`;
    }),
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${PIXELS}" height="${PIXELS}">
<path d="M0,0H${PIXELS}V${PIXELS}H0Z" fill="#FFF"/>${blocks.join('')}</svg>`;
}
