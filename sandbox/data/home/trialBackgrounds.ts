import { crc32, deflateSync } from "node:zlib";

const SIDE = 96;
const BRAND_BLUE = [0, 159, 219];

function chunk(kind: string, data: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(kind), data]);
  const [length, checksum] = [Buffer.alloc(4), Buffer.alloc(4)];
  length.writeUInt32BE(data.length);
  checksum.writeUInt32BE(crc32(body));
  return Buffer.concat([length, body, checksum]);
}

/** A PNG that is clear but for a blue glow, which rises from a point of its lower edge. */
function glow(across: number, strongest: number): Buffer {
  const rows = Array.from({ length: SIDE }, (_, y) => [
    0,
    ...Array.from({ length: SIDE }, (_, x) => {
      const nearness = Math.max(0, 1 - Math.hypot((x / SIDE - across) * 2, 1 - y / SIDE));
      return [...BRAND_BLUE, Math.round(strongest * nearness)];
    }).flat(),
  ]);
  return Buffer.concat([
    Buffer.from("89504e470d0a1a0a", "hex"),
    chunk("IHDR", Buffer.from([0, 0, 0, SIDE, 0, 0, 0, SIDE, 8, 6, 0, 0, 0])),
    chunk("IDAT", deflateSync(Buffer.from(rows.flat()))),
    chunk("IEND", Buffer.alloc(0)),
  ]);
}

/** The grounds of the welcome page's trial cards, by file name. The glow stands behind the phone. */
export function trialBackground(file: string): Buffer | undefined {
  const [found, size, dark] = /^try_card(_small|_200)?(_dark)?@2x\.png$/.exec(file) ?? [];
  return found ? glow(size === "_200" ? 0.5 : 0.85, dark ? 70 : 40) : undefined;
}
