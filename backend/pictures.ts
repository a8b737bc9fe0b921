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

// How far each upper tooth stands out of line before treatment: sideways turn and height.
const crowding = [
  [0.09, -0.05],
  [-0.1, 0.08],
  [0.07, -0.04],
  [-0.05, 0.05],
  [0.1, -0.06],
  [-0.08, 0.08],
  [0.1, -0.03],
  [-0.07, 0.05],
] as const;

/** A smile from the front, crowded at 1 and straight at 0, so that progress can be seen. */
export const paintSmile = (crowded: number) =>
  paint(480, 360, (x, y) => {
    const across = (x - 0.5) / 0.4;
    // The corners of a smiling mouth stand higher than its middle.
    const down = (y - 0.46 + across ** 2 * 0.07) / 0.25;
    const fromCentre = across ** 2 + Math.abs(down) ** 1.8;
    if (fromCentre > 1.25) return mix(skin, [214, 170, 146], Math.min(y, 1) * 0.6);
    if (fromCentre > 0.92) return mix(lips, [226, 140, 134], 1 - y);
    for (const [index, [turn, height]] of crowding.entries()) {
      const left = across - (index - 3.5) * 0.225;
      const top = down + 0.2 + height * crowded - Math.abs(index - 3.5) * 0.02;
      const turned = left + top * turn * crowded;
      const wide = index === 3 || index === 4 ? 0.112 : 0.102;
      if (Math.abs(turned / wide) ** 4 + Math.abs(top / 0.4) ** 6 < 1)
        return mix(enamel, [206, 198, 184], Math.abs(turned / wide) ** 3 * 0.7);
    }
    const low = Math.abs(down - 0.56) < 0.2 && Math.abs(((across * 6 + 20) % 1) - 0.5) < 0.44;
    return low ? mix(enamel, mouth, 0.25) : mouth;
  });

const hues: [Colour, Colour][] = [
  [
    [94, 196, 224],
    [36, 104, 196],
  ],
  [
    [255, 190, 120],
    [240, 106, 90],
  ],
  [
    [120, 214, 186],
    [24, 138, 142],
  ],
  [
    [216, 180, 246],
    [120, 98, 208],
  ],
];

/** A calm picture for banners and portraits; the same name gives the same one. */
export const paintPicture = (name: string) => {
  if (name.startsWith('smile')) return paintSmile(1);
  const seed = [...name].reduce((sum, letter) => sum + letter.charCodeAt(0), 0);
  const [light, dark] = hues[seed % hues.length] ?? [enamel, skin];
  const portrait = name.startsWith('portrait');
  return paint(portrait ? 200 : 686, portrait ? 200 : 320, (x, y) => {
    const ground = mix(light, dark, (x + y) / 2);
    if (portrait) {
      const head = (x - 0.5) ** 2 + (y - 0.4) ** 2 < 0.035;
      const shoulders = ((x - 0.5) / 0.36) ** 2 + ((y - 1) / 0.34) ** 2 < 1;
      return head || shoulders ? mix(ground, [255, 255, 255], 0.8) : ground;
    }
    const smile = Math.abs(Math.hypot((x - 0.78) * 2.1, y - 0.36) - 0.3) < 0.035 && y > 0.44;
    return smile ? [255, 255, 255] : ground;
  });
};
