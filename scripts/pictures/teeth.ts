/*
 * Builds SVG markup strings for teeth and mouths from the canvas helpers. Single crowns feed the
 * rows and the close-up smile, while the whole-jaw views take their positions from one routine
 * that spaces teeth along a half ellipse. The order of the strings is the painting order, so later
 * pieces cover earlier ones, and y grows downward as usual in SVG. Where a Place is accepted it
 * goes to the outermost group, so the inner numbers stay relative to (0, 0).
 */
import { Colors as C } from '../../app/core/constants/Colors';
import type { Place, Shape } from './canvas';
import { circle, clipped, ellipse, group, linear, path, radial, rect, stroke } from './canvas';

const ENAMEL = [C.WHITE, C.WHITE, '#DDE9F5'] as const;
const GUM = '#F58E93';

/** One front tooth hanging from (0, 0): the crown as it shows in a smile. */
export function crown(width: number, height: number, fill = linear(ENAMEL, 70)): Shape {
  const w = width / 2;
  // The top edge arches about 0.12 of the height above y = 0, so the crown needs gum behind its
  // origin. The lower control point at 1.06 pulls the biting edge down to about 0.995 of the
  // height, which keeps the visible length close to the one asked for.
  const d = `M ${-w * 0.8} 0 C ${-w} ${height * 0.4} ${-w * 1.04} ${height * 0.8} ${-w * 0.86} ${height * 0.93} Q 0 ${height * 1.06} ${w * 0.86} ${height * 0.93} C ${w * 1.04} ${height * 0.8} ${w} ${height * 0.4} ${w * 0.8} 0 C ${w * 0.4} ${-height * 0.16} ${-w * 0.4} ${-height * 0.16} ${-w * 0.8} 0 Z`;
  // The outline thins with the tooth but stops at 0.5, which applies below a width of about 14.3.
  return path(d, fill, `stroke="#B9CDE2" stroke-width="${Math.max(0.5, width * 0.035)}"`);
}

const sizes = [0.82, 0.88, 0.98, 0.8, 1.1, 1.1, 0.8, 0.98, 0.88, 0.82];

/** A row of front teeth, widest in the middle as in a smile. */
export function toothRow({
  width,
  height,
  y,
  count,
  up = false,
}: {
  width: number;
  height: number;
  y: number;
  count: number;
  up?: boolean;
}): Shape {
  // Takes the middle count entries, so count must not exceed 10 and should be even: 8 gives
  // slice(1, 9), which is symmetric. An odd count is truncated to an off-centre run, and 12 would
  // start at -1 and yield a single tooth.
  const chosen = sizes.slice((sizes.length - count) / 2, (sizes.length + count) / 2);
  const unit = width / chosen.reduce((sum, size) => sum + size, 0);
  let x = -width / 2;
  return chosen
    .map((size) => {
      const w = size * unit;
      const at = x + w / 2;
      x += w;
      // A parabola that is 0 at the row's ends and 0.12 of the height in the middle. It moves the
      // middle teeth toward their biting edge, so its sign flips together with the mirroring when
      // the row points up.
      const drop = (1 - (at / (width / 2)) ** 2) * height * 0.12;
      return `<g transform="translate(${at} ${y + (up ? -drop : drop)}) scale(1 ${up ? -1 : 1})">${crown(w, height * (0.84 + size * 0.12))}</g>`;
    })
    .join('');
}

/** The whole tooth with its roots: the app's mark and its friendliest character. */
export const TOOTH =
  'M 0 -42 C 16 -54 40 -58 50 -36 C 60 -12 44 14 38 38 C 34 58 28 66 20 64 C 10 62 12 28 0 28 C -12 28 -10 62 -20 64 C -28 66 -34 58 -38 38 C -44 14 -60 -12 -50 -36 C -40 -58 -16 -54 0 -42 Z';

export function tooth(
  place: Place = {},
  { face = 'smile', tint = '#CFE3F5' }: { face?: 'smile' | 'sad' | 'none'; tint?: string } = {},
): Shape {
  // The face comes after the body and its highlight, or they would hide it. Its mouth curves by
  // its control point: 9 lies below the ends at -2 and gives a smile, -4 lies above the ends at 5
  // and gives a frown.
  return group(
    [
      path(TOOTH, linear([C.WHITE, C.WHITE, tint], 60), `stroke="#B5CDE4" stroke-width="1.6"`),
      path(
        'M -40 -30 C -34 -44 -20 -44 -12 -38 C -26 -36 -36 -26 -38 -10 C -42 -18 -43 -24 -40 -30 Z',
        C.WHITE,
      ),
      face === 'none'
        ? ''
        : [
            circle(-16, -12, 4, C.DARK_BLUE),
            circle(16, -12, 4, C.DARK_BLUE),
            circle(-14.6, -13.4, 1.4, C.WHITE),
            circle(17.4, -13.4, 1.4, C.WHITE),
            circle(-26, -2, 7, radial(['#FF8F8A@0.55', '#FF8F8A@0'])),
            circle(26, -2, 7, radial(['#FF8F8A@0.55', '#FF8F8A@0'])),
            stroke(face === 'smile' ? 'M -9 -2 Q 0 9 9 -2' : 'M -8 5 Q 0 -4 8 5', C.DARK_BLUE, 3.4),
          ].join(''),
    ],
    place,
  );
}

export interface Tilt {
  /**
   * Distance from the middle of the mouth, negative to the left; y is likewise an offset, measured
   * down from the gum line at 0.33 of the picture's height.
   */
  x: number;
  w: number;
  y?: number;
  h?: number;
  turn?: number;
  /**
   * Paints this tooth before the others and in a darker enamel, so that its neighbours overlap it.
   */
  behind?: boolean;
}

/** A smile seen from close by: gum, upper teeth as placed, lower teeth behind them. */
export function smileCloseUp(teeth: readonly Tilt[], width = 140, height = 100): Shape {
  // Teeth marked as behind sort first and are painted first. The copy leaves the caller's array in
  // its order, and the stable sort keeps the given order within both groups.
  const ordered = [...teeth].sort((a, b) => Number(b.behind ?? false) - Number(a.behind ?? false));
  // The lower row comes before the gum band and the upper teeth so that these cover it. At height
  // 100 its tips reach up to about y = 64 while a default upper tooth ends near 67. Tooth heights
  // of 26 and 34 do not scale with the picture, so another height changes this overlap.
  return [
    path(
      `M 8 ${height * 0.42} Q ${width * 0.3} ${height * 0.06} ${width / 2} ${height * 0.17} Q ${width * 0.7} ${height * 0.06} ${width - 8} ${height * 0.42} Q ${width * 0.8} ${height * 0.99} ${width / 2} ${height * 0.97} Q ${width * 0.2} ${height * 0.99} 8 ${height * 0.42} Z`,
      linear(['#F2908A', '#DB6A6C']),
    ),
    clipped(
      path(
        `M 16 ${height * 0.43} Q ${width / 2} ${height * 0.13} ${width - 16} ${height * 0.43} Q ${width * 0.76} ${height * 0.86} ${width / 2} ${height * 0.86} Q ${width * 0.24} ${height * 0.86} 16 ${height * 0.43} Z`,
        '#000',
      ),
      [
        rect(0, 0, width, height, 0, '#7A2236'),
        group(toothRow({ width: width * 0.66, height: 26, y: 0, count: 8, up: true }), {
          x: width / 2,
          y: height * 0.92,
          opacity: 0.9,
        }),
        rect(0, 0, width, height * 0.4, 0, GUM),
        ...ordered.map(({ x, w, y = 0, h = 34, turn = 0, behind }) =>
          group(crown(w, h, behind ? linear(['#E9F0F8', '#C3D3E4'], 70) : undefined), {
            x: width / 2 + x,
            y: height * 0.33 + y,
            turn,
          }),
        ),
        path(
          `M 0 0 H ${width} V ${height * 0.36} Q ${width / 2} ${height * 0.1} 0 ${height * 0.46} Z`,
          '#7A2236',
          'opacity="0.14"',
        ),
      ],
    ),
    stroke(
      `M ${width * 0.3} ${height * 0.92} Q ${width / 2} ${height * 0.955} ${width * 0.7} ${height * 0.92}`,
      C.WHITE,
      3,
      'opacity="0.35"',
    ),
  ].join('');
}

/**
 * Relative widths from one end of the jaw to the other, mirrored about the middle. They add up to
 * 177, and arch relies on the first four and last four being the broad back teeth.
 */
const archTeeth = [15, 15.5, 12, 12, 12, 10, 12, 12, 10, 12, 12, 12, 15.5, 15];

/**
 * Equal steps of angle are not equal distances on an ellipse, so the curve is cut into 400 short
 * segments and their running lengths are searched for the middle of each tooth. Here t is the
 * fraction of the angle, not of the length, because aligner feeds it back into the same cosine and
 * sine.
 */
function alongArch(
  rx: number,
  ry: number,
): { x: number; y: number; size: number; turn: number; t: number }[] {
  const steps = 400;
  const points = Array.from({ length: steps + 1 }, (_, i) => {
    const t = Math.PI * (i / steps);
    return [-rx * Math.cos(t), ry * Math.sin(t)] as const;
  });
  const lengths = [0];
  for (let i = 1; i < points.length; i += 1) {
    const [a, b] = [points[i - 1] ?? [0, 0], points[i] ?? [0, 0]];
    lengths.push((lengths[i - 1] ?? 0) + Math.hypot(b[0] - a[0], b[1] - a[1]));
  }
  const total = lengths[steps] ?? 1;
  const unit = total / archTeeth.reduce((sum, size) => sum + size, 0);
  let passed = 0;
  return archTeeth.map((size) => {
    const middle = (passed + size / 2) * unit;
    passed += size;
    // At least 1, because the slope is taken from the point before this one.
    const index = Math.max(
      1,
      lengths.findIndex((length) => length >= middle),
    );
    const [a, b] = [points[index - 1] ?? [0, 0], points[index] ?? [0, 0]];
    return {
      x: b[0],
      y: b[1],
      size: size * unit,
      turn: (Math.atan2(b[1] - a[1], b[0] - a[0]) * 180) / Math.PI,
      t: index / steps,
    };
  });
}

/** A jaw seen straight onto the biting surfaces, front teeth at the bottom. */
export function arch(rx: number, ry: number): Shape {
  return alongArch(rx, ry)
    .map(({ x, y, size, turn }, index) => {
      const molar = index < 4 || index > 9;
      // Size runs along the curve and depth across it, so back teeth are deeper than wide and
      // front teeth shallower.
      const depth = molar ? size * 1.2 : size * 0.84;
      return group(
        [
          rect(
            -size * 0.49,
            -depth / 2,
            size * 0.98,
            depth,
            size * (molar ? 0.32 : 0.3),
            linear(ENAMEL, 60),
            `stroke="#B9CDE2" stroke-width="${size * 0.05}"`,
          ),
          molar
            ? stroke(
                `M ${-size * 0.2} 0 H ${size * 0.2} M 0 ${-size * 0.2} V ${size * 0.2}`,
                '#B7CADF',
                size * 0.07,
              )
            : stroke(`M ${-size * 0.26} ${-depth * 0.12} H ${size * 0.26}`, '#C9D8E8', size * 0.07),
        ],
        { x, y, turn },
      );
    })
    .join('');
}

/** A clear aligner on its flat side, seen from the front and a little from above. */
export function aligner(place: Place = {}, tint: string = C.LIGHT_BLUE): Shape {
  const height = 21;
  const outer = alongArch(64, 54);
  const count = outer.length;
  // Border i lies halfway in angle between teeth i - 1 and i, and borders 0 and count are the open
  // ends. Neighbouring cells ask for the same border, so they meet without a gap. The radii 64 and
  // 54 must match the alongArch call above.
  const edge = (i: number) => {
    // The borders between teeth, spaced as the teeth are.
    const before = outer[Math.max(0, i - 1)]?.t ?? 0;
    const after = outer[Math.min(count - 1, i)]?.t ?? 1;
    const t = Math.PI * (i === 0 ? 0 : i === count ? 1 : (before + after) / 2);
    return {
      out: [-64 * Math.cos(t), 54 * Math.sin(t)] as const,
      inner: [-46 * Math.cos(t), 38 * Math.sin(t)] as const,
    };
  };
  const cells = outer.map(({ x, y }, i) => {
    const [a, b] = [edge(i), edge(i + 1)];
    const bulge = 1.1;
    const at = (point: readonly [number, number], up = 0) =>
      `${point[0].toFixed(1)} ${(point[1] - up).toFixed(1)}`;
    // The control point outside the arch makes each tooth swell outward; wall repeats this same
    // upper curve so that both faces share an edge.
    const top = `M ${at(a.out, height)} Q ${at([x * bulge, y * bulge], height)} ${at(b.out, height)} L ${at(b.inner, height)} Q ${at([x * 0.66, y * 0.62], height)} ${at(a.inner, height)} Z`;
    const wall = `M ${at(a.out, height)} Q ${at([x * bulge, y * bulge], height)} ${at(b.out, height)} L ${at(b.out)} Q ${at([x * 1.04, y * 1.04])} ${at(a.out)} Z`;
    // The tint is used here as it is and gets an @ suffix in the gradients, so it has to be a
    // plain colour without a suffix of its own.
    const line = `stroke="${tint}" stroke-opacity="0.6" stroke-width="1.3" stroke-linejoin="round"`;
    return {
      y,
      shape: [
        path(wall, linear(['#FFFFFF@0.6', `${tint}@0.5`]), line),
        path(top, linear(['#FFFFFF@0.9', `${tint}@0.3`], 70), line),
        Math.abs(x) < 50
          ? stroke(
              `M ${x - 2.6} ${y - height + 7.5} L ${x - 2.6} ${y - 7}`,
              C.WHITE,
              2.4,
              'opacity="0.85"',
            )
          : '',
      ].join(''),
    };
  });
  // Cells are painted from the smallest y, at the back, to the largest, so the front teeth cover
  // those behind them.
  return group(
    [
      ellipse(0, 44, 72, 17, radial([`${C.DARK_BLUE}@0.2`, `${C.DARK_BLUE}@0`])),
      ...cells.sort((a, b) => a.y - b.y).map(({ shape }) => shape),
    ],
    place,
  );
}
