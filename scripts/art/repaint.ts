import { crc32 } from 'node:zlib';
import sharp from 'sharp';

const SIGNATURE = 8;
/** A chunk's length, its name and its check sum. */
const FRAME = 12;

function findPalette(png: Buffer) {
  let at = SIGNATURE;
  while (png.toString('latin1', at + 4, at + 8) !== 'PLTE') at += FRAME + png.readUInt32BE(at);
  return { from: at + 8, to: at + 8 + png.readUInt32BE(at) };
}

const pixelsOf = (png: Buffer) => sharp(png).ensureAlpha().raw().toBuffer();

/**
 * A picture with a palette, in the colours of a second drawing of the same shapes. Nothing but the
 * palette changes, so that the history of versions stores the pixels of all brands once.
 */
export async function repaint(picture: Buffer, drawing: Buffer) {
  const [before, after] = await Promise.all([pixelsOf(picture), pixelsOf(drawing)]);
  const sums = new Map<number, number[]>();
  for (let at = 0; at < before.length; at += 4) {
    const colour = before.readUIntBE(at, 3);
    const sum = sums.get(colour) ?? [0, 0, 0, 0];
    for (const channel of [0, 1, 2]) sum[channel] += after[at + channel] * after[at + 3];
    sum[3] += after[at + 3];
    sums.set(colour, sum);
  }
  const painted = Buffer.from(picture);
  const { from, to } = findPalette(painted);
  for (let at = from; at < to; at += 3) {
    const [red, green, blue, weight] = sums.get(picture.readUIntBE(at, 3)) ?? [];
    if (weight)
      painted.set(
        [red, green, blue].map((sum) => Math.round(sum / weight)),
        at,
      );
  }
  painted.writeUInt32BE(crc32(painted.subarray(from - 4, to)), to);
  return painted;
}
