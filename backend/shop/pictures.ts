import path from 'node:path';

import { SHOP_PRODUCTS_COLORS } from '../../app/core/shop/shopConstants';
import {
  circle,
  clipped,
  ellipse,
  group,
  linear,
  path as shape,
  rect,
  stroke,
  svg,
  text,
} from '../../scripts/pictures/canvas';
import type { Shape } from '../../scripts/pictures/canvas';
import { aligner } from '../../scripts/pictures/teeth';
import {
  alignerCase,
  badge,
  breathSpray,
  flossBox,
  parcel,
  shield,
  shoppingBag,
  toothbrush,
  toothpaste,
  waterFlosser,
  whiteningPen,
} from '../../scripts/pictures/things';
import { banners } from '../banners';
import { paintSmile } from '../pictures';
import { refuse } from '../service';

/** Each product in a square of 120 by 120, in the colour that was chosen. */
const drawings: Record<string, (color: string) => Shape[]> = {
  'dorvik-sonic': (color) => [toothbrush({ x: 60, y: 60, scale: 0.52, turn: 12 }, color)],
  'sonic-heads': (color) => [
    clipped(
      rect(0, 0, 120, 104, 0, '#000'),
      [28, 48, 68, 88].map((x) => toothbrush({ x, y: 118, scale: 0.98 }, color)),
    ),
  ],
  'waterflosser-pro': (color) => [
    waterFlosser({ x: 62, y: 62, scale: 0.5 }),
    rect(52, 99, 20, 10, 4, color),
  ],
  'grin-routine': (color) => [
    waterFlosser({ x: 32, y: 64, scale: 0.42 }),
    toothbrush({ x: 54, y: 60, scale: 0.46 }, color),
    toothpaste({ x: 76, y: 66, scale: 0.4 }),
    flossBox({ x: 98, y: 84, scale: 0.3 }),
  ],
  'fresh-duo': () => [
    toothpaste({ x: 46, y: 62, scale: 0.5 }),
    breathSpray({ x: 80, y: 66, scale: 0.48 }),
  ],
  'dorvik-white': () => [
    whiteningPen({ x: 50, y: 60, scale: 0.52, turn: 14 }),
    whiteningPen({ x: 74, y: 62, scale: 0.52, turn: 14 }),
  ],
  'aligner-kit': (color) => [
    alignerCase({ x: 60, y: 78, scale: 0.58 }, color),
    aligner({ x: 60, y: 34, scale: 0.42 }),
  ],
  retainers: () => [aligner({ x: 60, y: 40, scale: 0.56 }), aligner({ x: 60, y: 80, scale: 0.56 })],
  'lumfresh-day': () => [toothpaste({ x: 60, y: 60, scale: 0.6, turn: -8 })],
  'lumfresh-night': () => [toothpaste({ x: 60, y: 60, scale: 0.6, turn: 8 }, '#6C7BD9')],
  'lumfresh-shield': () => [breathSpray({ x: 64, y: 62, scale: 0.62 })],
  'lumfresh-floss': () => [flossBox({ x: 54, y: 62, scale: 0.78 })],
  'smile-voucher': () => [
    rect(18, 36, 84, 50, 8, linear(['#FFFFFF', '#E6F3FC'], 50)),
    toothbrush({ x: 42, y: 60, scale: 0.2, turn: 20 }),
    text('Dorvik', 74, 66, 13, '#23366F'),
  ],
  'travel-pouch': () => [shoppingBag({ x: 60, y: 62, scale: 0.56 })],
};

/** How many points wide and high a picture is, and what stands behind the product. */
const shapes: Record<string, [width: number, height: number, ground: string[]]> = {
  tile: [200, 200, ['#F4FAFE', '#DCEFFA']],
  'tile-2': [200, 200, ['#FFF8EC', '#FFE9C7']],
  wide: [375, 210, ['#EEFBF7', '#C9EEE4']],
  tall: [120, 220, ['#F7F2FF', '#E3D8FB']],
  banner: [375, 440, ['#EAF6FE', '#BFE1F6']],
};

const codeOf = (label: string) =>
  SHOP_PRODUCTS_COLORS[label.split('_')[0] ?? ''] ?? refuse(404, 'No such colour');

const drawProduct = (id: string, label: string, name: string) => {
  const draw = drawings[id] ?? refuse(404, 'No such product');
  const [width, height, ground] = shapes[name] ?? refuse(404, 'No such picture');
  const scale = (Math.min(width, height) / 120) * 0.94;
  const [left, top] = [(width - 120 * scale) / 2, (height - 120 * scale) / 2];
  return svg(width, height, [
    rect(0, 0, width, height, 0, linear(ground, 70)),
    group([ellipse(60, 112, 36, 4, '#23366F', 'opacity="0.12"'), ...draw(codeOf(label))], {
      x: left,
      y: top,
      scale,
    }),
  ]);
};

const card = (name: string, color: string) => [
  rect(2, 14, 60, 36, 6, '#FFFFFF', 'stroke="#D5DEE8"'),
  text(name, 32, 37, 12, color, { weight: 800 }),
];
const paper = (name: string) => [text(name, 80, 38, 20, '#8D99AA', { weight: 800 })];

/** Small signs: what a product offers, ways to pay, papers that wrote about the maker. */
const marks: Record<string, [width: number, shapes: () => Shape[]]> = {
  warranty: [64, () => [shield({ x: 32, y: 32, scale: 0.5 })]],
  delivery: [64, () => [parcel({ x: 32, y: 34, scale: 0.4 })]],
  dentist: [64, () => [badge('tick', { x: 32, y: 32, scale: 0.9 })]],
  scan: [
    64,
    () => [circle(32, 32, 28, '#DCEFFA'), stroke('M 20 32 h 24 M 32 20 v 24', '#2A94D6', 5)],
  ],
  wear: [64, () => [aligner({ x: 32, y: 32, scale: 0.4 })]],
  smile: [
    64,
    () => [
      circle(32, 32, 28, '#FFE9C7'),
      circle(23, 24, 3, '#F08A3C'),
      circle(41, 24, 3, '#F08A3C'),
      shape('M 18 34 Q 32 56 46 34 Z', '#F08A3C'),
    ],
  ],
  visa: [64, () => card('VISA', '#1F3F9C')],
  mastercard: [64, () => card('Master', '#D8482F')],
  amex: [64, () => card('AMEX', '#1B78BE')],
  'daily-grin': [160, () => paper('Daily Grin')],
  'city-post': [160, () => paper('City Post')],
  'health-now': [160, () => paper('Health Now')],
};

const drawMark = (name: string) => {
  const [width, draw] = marks[name] ?? refuse(404, 'No such picture');
  return svg(width, 64, draw());
};

const fonts = path.join(__dirname, '../../node_modules/@expo-google-fonts/plus-jakarta-sans');
const fontFiles = ['500Medium', '700Bold', '800ExtraBold'].map((weight) =>
  path.join(fonts, weight, `PlusJakartaSans_${weight}.ttf`),
);

const drawn = new Map<string, Buffer>();

/** Phones show no SVG files as pictures, so they get pixels; each picture is drawn once. */
const toPng = async (name: string, markup: () => string) => {
  const known = drawn.get(name);
  if (known) return known;
  const { Resvg } = await import('@resvg/resvg-js');
  const image = new Resvg(markup(), {
    fitTo: { mode: 'zoom', value: 2 },
    font: { fontFiles, loadSystemFonts: false },
  });
  const png = image.render().asPng();
  drawn.set(name, png);
  return png;
};

const reply = (type: string, body: Buffer | string) => ({
  body,
  headers: { 'content-type': type, 'cache-control': 'max-age=86400' },
});

export const productPicture = async (id: string, label: string, file: string) => {
  const name = file.replace('.png', '');
  const markup = () => drawProduct(id, label, name);
  return reply('image/png', await toPng([id, label, name].join('/'), markup));
};

export const bannerPicture = async (file: string) => {
  const draw = banners[file.replace('.png', '')] ?? refuse(404, 'No such picture');
  return reply('image/png', await toPng(`banners/${file}`, draw));
};

export const markPicture = async (file: string) => {
  const [name = '', type] = file.split('.');
  return type === 'svg'
    ? reply('image/svg+xml', drawMark(name))
    : reply('image/png', await toPng(name, () => drawMark(name)));
};

/** The same teeth in a square, from crowded (10) to straight (0). */
export const smilePicture = (file: string) =>
  reply('image/png', paintSmile(Math.min(parseInt(file, 10) || 0, 10) / 10, 480));
