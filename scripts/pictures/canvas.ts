import { Colors as C } from '../../app/core/constants/Colors';

/** A piece of SVG markup. Every shape here returns one, so pictures are composed by joining them. */
export type Shape = string;

export interface Place {
  x?: number;
  y?: number;
  scale?: number;
  turn?: number;
  flip?: boolean;
  opacity?: number;
}

// Gradients, clips and filters are kept by content, so that equal ones share an id and the output is stable.
const definitions = new Map<string, { id: string; markup: string }>();

function define(markup: (id: string) => string): string {
  const key = markup('');
  const known = definitions.get(key);
  if (known) return known.id;
  const id = `d${definitions.size}`;
  definitions.set(key, { id, markup: markup(id) });
  return id;
}

function stops(colors: readonly string[]): string {
  return colors
    .map((color, index) => {
      const [paint = color, opacity = '1'] = color.split('@');
      const offset = colors.length === 1 ? 0 : index / (colors.length - 1);
      return `<stop offset="${offset}" stop-color="${paint}" stop-opacity="${opacity}"/>`;
    })
    .join('');
}

/** A gradient along an angle: 0 runs to the right, 90 downwards. "#112233@0.5" is a half-transparent stop. */
export function linear(colors: readonly string[], angle = 90): string {
  const radians = (angle * Math.PI) / 180;
  const dx = Math.cos(radians) / 2;
  const dy = Math.sin(radians) / 2;
  const [x1, y1, x2, y2] = [0.5 - dx, 0.5 - dy, 0.5 + dx, 0.5 + dy].map((n) => n.toFixed(3));
  const id = define(
    (name) =>
      `<linearGradient id="${name}" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${stops(colors)}</linearGradient>`,
  );
  return `url(#${id})`;
}

export function radial(colors: readonly string[], cx = 0.5, cy = 0.5, r = 0.5): string {
  const id = define(
    (name) =>
      `<radialGradient id="${name}" cx="${cx}" cy="${cy}" r="${r}">${stops(colors)}</radialGradient>`,
  );
  return `url(#${id})`;
}

export function darker(color: string): string {
  const value = Number.parseInt(color.slice(1, 7), 16);
  const part = (shift: number) => Math.round(((value >> shift) & 255) * 0.82);
  return `#${[16, 8, 0].map((shift) => part(shift).toString(16).padStart(2, '0')).join('')}`;
}

export const group = (shapes: readonly Shape[] | Shape, place: Place = {}): Shape => {
  const { x = 0, y = 0, scale = 1, turn = 0, flip = false, opacity = 1 } = place;
  const body = typeof shapes === 'string' ? shapes : shapes.join('');
  const transform = `translate(${x} ${y}) rotate(${turn}) scale(${flip ? -scale : scale} ${scale})`;
  return `<g transform="${transform}"${opacity < 1 ? ` opacity="${opacity}"` : ''}>${body}</g>`;
};

export const path = (d: string, fill: string, extra = ''): Shape =>
  `<path d="${d}" fill="${fill}" ${extra}/>`;

export const stroke = (d: string, color: string, width: number, extra = ''): Shape =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${extra}/>`;

export const circle = (x: number, y: number, r: number, fill: string, extra = ''): Shape =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" ${extra}/>`;

export const ellipse = (
  x: number,
  y: number,
  rx: number,
  ry: number,
  fill: string,
  extra = '',
): Shape => `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" ${extra}/>`;

export const rect = (
  x: number,
  y: number,
  w: number,
  h: number,
  r: number,
  fill: string,
  extra = '',
): Shape =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${fill}" ${extra}/>`;

export function clipped(outline: Shape, content: readonly Shape[] | Shape): Shape {
  const id = define((name) => `<clipPath id="${name}">${outline}</clipPath>`);
  return `<g clip-path="url(#${id})">${typeof content === 'string' ? content : content.join('')}</g>`;
}

/** The soft shadow that lifts a thing off its ground: light comes from the top left, so it falls down and right. */
export function lifted(shapes: readonly Shape[] | Shape, height = 6, opacity = 0.18): Shape {
  const id = define(
    (name) =>
      `<filter id="${name}" x="-30%" y="-30%" width="160%" height="170%"><feDropShadow dx="${height * 0.3}" dy="${height}" stdDeviation="${height * 0.9}" flood-color="${C.DARK_BLUE}" flood-opacity="${opacity}"/></filter>`,
  );
  return `<g filter="url(#${id})">${typeof shapes === 'string' ? shapes : shapes.join('')}</g>`;
}

/** The shadow of a thing that stands on the floor. */
export const floorShadow = (
  x: number,
  y: number,
  rx: number,
  ry = rx * 0.12,
  opacity = 0.22,
): Shape =>
  ellipse(
    x,
    y,
    rx,
    ry,
    radial([`${C.DARK_BLUE}@${opacity}`, `${C.DARK_BLUE}@${opacity * 0.6}`, `${C.DARK_BLUE}@0`]),
  );

export const text = (
  words: string,
  x: number,
  y: number,
  size: number,
  fill: string,
  {
    weight = 700,
    anchor = 'middle',
  }: { weight?: 500 | 700 | 800; anchor?: 'start' | 'middle' } = {},
): Shape =>
  `<text x="${x}" y="${y}" font-family="Plus Jakarta Sans, sans-serif" font-weight="${weight}" font-size="${size}" text-anchor="${anchor}" fill="${fill}">${words}</text>`;

export function svg(width: number, height: number, shapes: readonly Shape[] | Shape): string {
  const body = typeof shapes === 'string' ? shapes : shapes.join('');
  const used = new Map<string, string>();
  const collect = (markup: string) => {
    for (const [, id = ''] of markup.matchAll(/url\(#(\w+)\)/g)) {
      const found = [...definitions.values()].find((entry) => entry.id === id);
      if (found && !used.has(id)) {
        used.set(id, found.markup);
        collect(found.markup);
      }
    }
  };
  collect(body);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"><defs>${[...used.values()].join('')}</defs>${body}</svg>`;
}
