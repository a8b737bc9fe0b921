import { deflateSync } from 'node:zlib';

type Colour = [red: number, green: number, blue: number];

const crcTable = Array.from({ length: 256 }, (_, byte) => {
  let value = byte;
  for (let bit = 0; bit < 8; bit += 1) value = value & 1 ? 0xedb88320 ^ (value >>> 1) : value >>> 1;
  return value >>> 0;
});

const crc = (bytes: Buffer) => {
  let value = 0xffffffff;
  for (const byte of bytes) value = (crcTable[(value ^ byte) & 0xff] ?? 0) ^ (value >>> 8);
  return (value ^ 0xffffffff) >>> 0;
};

const chunk = (type: string, data: Buffer) => {
  const length = Buffer.alloc(4);
  length.writeUInt32BE(data.length);
  const body = Buffer.concat([Buffer.from(type), data]);
  const check = Buffer.alloc(4);
  check.writeUInt32BE(crc(body));
  return Buffer.concat([length, body, check]);
};

/** A PNG whose every pixel is asked for by its place, from 0 to 1 across and down. */
const paint = (width: number, height: number, colourAt: (x: number, y: number) => Colour) => {
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, 2, 0, 0, 0], 8);
  const rows = Buffer.alloc(height * (1 + width * 3));
  for (let row = 0; row < height; row += 1)
    for (let column = 0; column < width; column += 1)
      rows.set(
        colourAt((column + 0.5) / width, (row + 0.5) / height),
        row * (1 + width * 3) + 1 + column * 3,
      );
  return Buffer.concat([
    Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(rows)),
    chunk('IEND', Buffer.alloc(0)),
  ]);
};

const mix = (one: Colour, other: Colour, share: number): Colour => [
  one[0] + (other[0] - one[0]) * share,
  one[1] + (other[1] - one[1]) * share,
  one[2] + (other[2] - one[2]) * share,
];

const skin: Colour = [236, 200, 176];
const lips: Colour = [201, 104, 102];
const mouth: Colour = [92, 34, 40];
const enamel: Colour = [250, 247, 238];

const gums: Colour = [222, 128, 134];

const within = (value: number) => Math.min(Math.max(value, 0), 1);

/** From the middle outward: where a tooth stands, how wide and how long it is. */
const toothPlaces = [
  [0.118, 0.118, 0.5],
  [0.325, 0.094, 0.44],
  [0.497, 0.084, 0.45],
  [0.64, 0.066, 0.38],
  [0.755, 0.055, 0.33],
] as const;

// The outer ones first: those in front are painted over them.
const upperTeeth = toothPlaces
  .flatMap(([place, wide, long], index) =>
    [-1, 1].map((side) => ({
      place: place * side,
      wide,
      long,
      // How far it stands out of line before treatment.
      turn: Math.sin(index * 2.3 + side * 1.1 + 1) * 0.075,
      drop: Math.cos(index * 3.1 + side * 0.7) * 0.13,
    })),
  )
  .reverse();

/** A tooth over what lies behind it; `x` and `y` run from -1 to 1 across it. */
const withTooth = (behind: Colour, x: number, y: number, shade: number) => {
  if (Math.abs(x) > 1.1 || Math.abs(y) > 1.1) return behind;
  // Round at the gum, nearly square at the edge that bites.
  const outline = y < 0 ? Math.abs(x) ** 2.6 + (-y) ** 2.6 : x ** 6 + y ** 10;
  const shaded = mix(enamel, [178, 160, 140], within(x ** 4 * 0.5 - y * 0.12 + shade));
  const gleam = within(1 - ((x + 0.3) / 0.3) ** 2 - (y / 0.55) ** 2) * 0.7;
  return mix(behind, mix(shaded, [255, 255, 255], gleam), within((1.08 - outline) * 6));
};

const insideMouth = (across: number, down: number, crowded: number) => {
  let colour = mix(gums, mouth, within((down + 0.3) * 5));
  const lower = across / (0.155 - Math.abs(across) * 0.02);
  const askew = Math.sin(Math.floor(lower) * 2.4) * 0.09 * crowded;
  const depth = across ** 2 * 0.7;
  colour = withTooth(
    colour,
    (lower - Math.floor(lower)) * 2 - 1,
    (0.66 + askew - down) / 0.36,
    0.22 + depth,
  );
  for (const { place, wide, long, turn, drop } of upperTeeth) {
    const y = (down + 0.18 + drop * crowded + (0.5 - long) * 0.2) / long;
    const x = (across - place * (1 - crowded * 0.05) + y * turn * crowded * 0.6) / wide;
    colour = withTooth(colour, x, y, depth);
  }
  return colour;
};

/** A smile from the front, crowded at 1 and straight at 0, so that progress can be seen. */
export const paintSmile = (crowded: number, height = 360) =>
  paint(480, height, (x, y) => {
    const across = (x - 0.5) / 0.41;
    // The corners of a smiling mouth stand higher than its middle.
    const down = ((y - 0.52) * (height / 360) + across ** 2 * 0.085) / 0.16;
    const face = mix(skin, [206, 158, 134], within((x - 0.5) ** 2 * 1.6 + y * 0.3));
    const bow = down < 0 ? 1.5 - 0.12 * Math.exp(-((across / 0.09) ** 2)) : 1.72;
    const toLipEdge = Math.abs(down) - bow * (1 - (across / 1.06) ** 2) ** 0.62;
    if (!(toLipEdge < 0.1)) return face;

    const gloss = within(1 - (across / 0.45) ** 2 - ((down - 1.3) / 0.2) ** 2) * 0.55;
    const lip = mix(mix(lips, [170, 76, 82], within(across ** 2 - down * 0.15)), skin, gloss);
    const outside = mix(face, lip, within((0.1 - toLipEdge) * 9));
    const toOpening = Math.abs(down) - (down < 0 ? 0.86 : 0.95) * (1 - across ** 2) ** 0.6;
    if (!(toOpening < 0.02)) return outside;

    const shadow = within(1 + toOpening * 6) * 0.45;
    const inside = mix(insideMouth(across, down, crowded), mouth, shadow);
    return mix(outside, inside, within((0.02 - toOpening) * 35));
  });

/** Blocks, a park and a red marker in the middle, at twice the size for sharp screens. */
export const paintMap = (width: number, height: number) =>
  paint(width * 2, height * 2, (across, down) => {
    const [x, y] = [(across - 0.5) * width, (down - 0.5) * height];
    const fromHead = Math.hypot(x, y + 18);
    if (fromHead < 4) return [255, 255, 255];
    if (fromHead < 11 || (y > -14 && Math.abs(x) < (2 - y) * 0.62)) return [234, 67, 53];
    const [along, beside] = [x * 0.96 + y * 0.28 + 1000, y * 0.96 - x * 0.28 + 1000];
    if (Math.abs(beside - 1016) < 7) return [253, 226, 147];
    if (along % 84 < 7 || beside % 56 < 6) return [255, 255, 255];
    return along > 1092 && along < 1176 && beside < 1008 ? [200, 230, 201] : [232, 234, 237];
  });
