/*
 * Draws the art that guides someone in photographing a mouth: faces in a wanted pose, side views
 * of a head with a phone, phone screens and close-ups of teeth. The entries of `poses` hold
 * functions, so their scenes are put together when a picture is drawn, not when the module loads.
 * `pose` places a head, then works out where its mouth ends up so that `finder` can frame it;
 * `holdFromSide` does the like to start its dashed line. Close-ups begin from the shared row
 * `regular`, which `adjusted` copies with changes. Shapes are strings laid down in painting order:
 * later ones cover earlier ones.
 */
import { Colors as C } from '../../app/core/constants/Colors';
import type { Place, Shape } from './canvas';
import {
  circle,
  clipped,
  ellipse,
  group,
  lifted,
  linear,
  path,
  radial,
  rect,
  stroke,
} from './canvas';
import type { Expression, Look } from './people';
import { arm, arun, bust, leo, mei, nina, profile, sari } from './people';
import type { Picture } from './picture';
import { still } from './picture';
import type { Tilt } from './teeth';
import { arch, crown, smileCloseUp, tooth, toothRow } from './teeth';
import { badge, bubble, ground, holding, INK, lines, phone, sparkle, turnArrow } from './things';

/** The corners of a viewfinder around what the photo must show. */
const finder = (
  x: number,
  y: number,
  w: number,
  h: number,
  color: string = C.WHITE,
  width = 4,
): Shape => {
  // The shorter side sets the arm length for both directions, so the corners stay even in a wide
  // frame: 76 by 46 gives 11.04. The rounding takes 6 of that, so a side under 25 would make the
  // straight parts run backwards.
  const l = Math.min(w, h) * 0.24;
  // Four separate strokes, clockwise from the top left. The `M` before each corner lifts the pen,
  // which leaves the middle of every side open.
  return stroke(
    `M ${x} ${y + l} V ${y + 6} Q ${x} ${y} ${x + 6} ${y} H ${x + l} M ${x + w - l} ${y} H ${x + w - 6} Q ${x + w} ${y} ${x + w} ${y + 6} V ${y + l} M ${x + w} ${y + h - l} V ${y + h - 6} Q ${x + w} ${y + h} ${x + w - 6} ${y + h} H ${x + w - l} M ${x + l} ${y + h} H ${x + 6} Q ${x} ${y + h} ${x} ${y + h - 6} V ${y + h - l}`,
    color,
    width,
  );
};

/**
 * Sides of the picture, not of the person. Right goes with a positive `turn` and up with a
 * positive `pitch`.
 */
type Direction = 'left' | 'right' | 'up' | 'down';

/** Which way the head moves: the arrow lies on the side that the nose points to, as in a mirror. */
function moveArrow(direction: Direction): Shape {
  const yellow = C.SUNGLOW;
  // All four arrows are built and the key picks one. The coordinates belong to the 144 square of
  // `pose`: left and right mirror each other about x = 72 (60 and 84, 22 and 122), and their turns
  // of 118 and 62 add up to 180. Another picture has to move or scale the result, as
  // `hold_camera_4.png` does.
  const draw = (color: string, extra: number): Shape =>
    ({
      left: turnArrow('M 60 17 Q 34 17 22 36', { x: 20, y: 41, turn: 118 }, color, 7 + extra),
      right: turnArrow('M 84 17 Q 110 17 122 36', { x: 124, y: 41, turn: 62 }, color, 7 + extra),
      up: turnArrow('M 126 92 V 62', { x: 126, y: 58, turn: -90 }, color, 7 + extra),
      down: turnArrow('M 126 46 V 76', { x: 126, y: 80, turn: 90 }, color, 7 + extra),
    })[direction];
  return lifted(draw(yellow, 0), 2, 0.35);
}

/**
 * Settings for one face. `direction` adds the arrow but does not move the head, so the caller must
 * keep it in step with the `turn` or `pitch` in `expression`.
 */
interface Pose {
  look: Look;
  expression: Expression;
  direction?: Direction;
  ground?: readonly string[];
  /**
   * False leaves the corners filled. The `.jpg` entry needs that, because JPEG has no transparency
   * to cut them out with.
   */
  round?: boolean;
}

/** A face as it should stand in the photo, with the teeth that must show in the finder. */
function pose({
  look,
  expression,
  direction,
  ground: colors = ['#D8F1FF', '#8FD0F2'],
  round = true,
}: Pose): Shape {
  const { turn = 0, pitch = 0, mouth } = expression;
  // Just these two mouths get the taller finder of 54 points; the others, `parted` among them, get
  // 46.
  const open = mouth === 'lower' || mouth === 'upper';
  const scale = 1.06;
  // The head slides a little against its turn, so the mouth, which moves with the turn, stays
  // nearer the middle. With `lower` the head sits 18 points higher: at a pitch of -0.9 the finder
  // would otherwise end at about 144.8, past the edge of the picture.
  const at = { x: 72 - turn * 4, y: mouth === 'lower' ? 50 : 68 };
  // The offset follows the turn: 0.95 puts the head at 68.2 and the mouth at about 88.3.
  const mouthX = at.x + turn * 20 * scale;
  // A raised head brings the mouth up and a lowered one takes it down, as y grows downwards.
  // Facing ahead with `bite` it is 68 + 36 * 1.06, about 106.2; with `lower` and a pitch of -0.9
  // it is 50 + 47.9 * 1.06, about 100.8. Changing the scale or the head's place moves the finder
  // along with it.
  const mouthY = at.y + (28 - pitch * 11 + (open ? 10 : 8)) * scale;
  // From back to front: ground, pale disc, head, finder, arrow. The finder must follow the head or
  // the face would hide it. Without a direction the empty string adds nothing.
  const content = [
    rect(0, 0, 144, 144, 0, linear(colors, 70)),
    circle(72, 64, 66, C.WHITE, 'opacity="0.28"'),
    bust(look, expression, { ...at, scale }),
    finder(mouthX - 38, mouthY - (open ? 28 : 23), 76, open ? 54 : 46, C.WHITE, 4),
    direction ? moveArrow(direction) : '',
  ];
  return round ? clipped(rect(0, 0, 144, 144, 20, '#000'), content) : content.join('');
}

/**
 * The size has to stay 144 by 144, since `pose` uses fixed coordinates for that square.
 */
const posePicture = (settings: Pose): Picture => still(144, 144, () => pose(settings));

/**
 * Eight teeth from left to right, mirrored about x = 0, with the middle pair at 3 and 4. The
 * square in `y` bends the row into a smile: the outer teeth get -5 + 2 = -3 and the middle ones
 * about 1.8, which is lower on the page. The lists of widths and heights must stay as long as the
 * list of places.
 */
const regular: readonly Tilt[] = [-45, -33, -21.5, -8, 8, 21.5, 33, 45].map((x, i) => ({
  x,
  w: [12, 12, 12.5, 15.5, 15.5, 12.5, 12, 12][i] ?? 12,
  y: (x / 45) ** 2 * -5 + 2,
  h: [24, 28, 30, 34, 34, 30, 28, 24][i],
}));

/**
 * Keys are positions in `regular`, from 0 at the left to 7 at the right. Fields that a change
 * leaves out keep their regular value: `3: { turn: 7, y: 4 }` still has x -8, width 15.5 and
 * height 34. Every tooth is a new object, so one picture's changes cannot reach another's.
 */
const adjusted = (changes: Partial<Record<number, Partial<Tilt>>>): readonly Tilt[] =>
  regular.map((one, i) => ({ ...one, ...changes[i] }));

/**
 * The darker patch hangs from the middle of the top edge. At 168 by 112 it runs from x 50.4 to
 * 117.6 and reaches down 11.2 points, half the depth of its control point.
 */
const skin = (w: number, h: number): Shape =>
  rect(0, 0, w, h, 0, linear(['#FFE3D3', '#F8BD9F'], 60)) +
  path(`M ${w * 0.3} 0 Q ${w * 0.5} ${h * 0.2} ${w * 0.7} 0 Z`, '#EFA98A', 'opacity="0.5"');

/**
 * The common frame of the four tooth views. Skin goes in first and the content is cut to the same
 * rounded card, so views can draw past the edge, as their full-size fills do.
 */
const view = (content: () => readonly Shape[]): Picture =>
  still(168, 112, () => clipped(rect(0, 0, 168, 112, 14, '#000'), [skin(168, 112), ...content()]));

const lip = linear(['#F2908A', '#D8676A']);
/**
 * Outer edge of the lips for the bottom and top views. Their inner clip lies 8 points further in
 * on all four sides (26 to 34, 10 to 18), and that difference is the lip that stays visible.
 * Change one and the other must follow.
 */
const openMouth = 'M 26 56 Q 30 10 84 10 Q 138 10 142 56 Q 138 102 84 102 Q 30 102 26 56 Z';

/** A phone seen from its edge, with the line from its camera to the mouth. */
function edgePhone(place: Place): Shape {
  // Drawn about its own centre, so `place` can tilt it there. The blue bar sticks out 3 points on
  // the left, near the top: that side faces the head in `holdFromSide`.
  return group(
    [
      lifted(rect(-7, -44, 14, 88, 6, linear(['#46568A', INK], 0)), 4),
      rect(-10, -34, 5, 15, 2.4, '#5AC8FA'),
    ],
    place,
  );
}

/**
 * Side view on a 200 square, with the head on the left and its mouth to the right. The phone and
 * the wrist are given apart, so moving one means moving the other to keep the fist on the phone.
 */
function holdFromSide(
  look: Look,
  pitch: number,
  phoneAt: Place,
  wrist: readonly [number, number],
): Shape {
  const at = { x: 62, y: 84 };
  // A pitch of 1 stands for 24 degrees. The minus is there because y grows downwards: a positive
  // pitch must turn the face up.
  const angle = (-pitch * 24 * Math.PI) / 180;
  // Turns the mouth's offset (54, 32) about the head's origin. At pitch 0 the result is (116,
  // 116); at 0.9, or -21.6 degrees, it is about (124, 94). The dashed line meets the lips as long
  // as `profile` tilts by the same angle.
  const mouth = [
    at.x + 54 * Math.cos(angle) - 32 * Math.sin(angle),
    at.y + 54 * Math.sin(angle) + 32 * Math.cos(angle),
  ];
  // The order matters: the head covers the top of the body, the phone covers the end of the dashed
  // line that runs to its centre, and the arm comes last so that the fist closes over the phone. A
  // level head bites; a tilted one opens its mouth.
  return clipped(rect(0, 0, 200, 200, 22, '#000'), [
    rect(0, 0, 200, 200, 0, linear(['#E9F7FF', '#B5E1F8'], 70)),
    circle(66, 78, 74, C.WHITE, 'opacity="0.4"'),
    path(
      'M -8 220 C -6 176 14 166 30 160 L 80 158 C 106 166 114 184 116 220 Z',
      linear([look.top, look.top]),
    ),
    group(profile(look, pitch, pitch === 0 ? 'bite' : 'open'), at),
    stroke(
      `M ${mouth[0]} ${mouth[1]} L ${phoneAt.x} ${phoneAt.y}`,
      C.SUNGLOW,
      3.6,
      'stroke-dasharray="1 8"',
    ),
    edgePhone(phoneAt),
    arm(look, [[72, 190], [138, 196], wrist], 'fist', { width: 30 }),
  ]);
}

/**
 * In the front and side views the lower row is drawn first, so the upper teeth overlap it. The
 * side view bends its rows by the distance from tooth 4: the first upper crown sits at 34 + 4 *
 * 0.8 = 37.2. The top view reuses the `arch` of the bottom view, mirrored by a negative y scale.
 * In `hold_camera_4.png` a whole `pose` serves as the phone's screen, moved by -72 to centre its
 * 144 points.
 */
export const poses: Record<string, Picture> = {
  // How to hold the phone, one for each of the four views of the smile assessment.
  'hold_camera_1.png': still(200, 200, () => holdFromSide(arun, 0, { x: 174, y: 114 }, [172, 146])),
  'hold_camera_2.png': still(200, 200, () =>
    holdFromSide(mei, -0.9, { x: 168, y: 74, turn: -28 }, [178, 104]),
  ),
  'hold_camera_3.png': still(200, 200, () =>
    holdFromSide(arun, 0.9, { x: 170, y: 134, turn: 30 }, [158, 164]),
  ),
  'hold_camera_4.png': still(200, 200, () =>
    clipped(rect(0, 0, 200, 200, 22, '#000'), [
      rect(0, 0, 200, 200, 0, linear(['#E9F7FF', '#B5E1F8'], 70)),
      circle(86, 84, 78, C.WHITE, 'opacity="0.4"'),
      bust(mei, { turn: -0.9, mouth: 'bite' }, { x: 84, y: 84, scale: 0.95 }),
      group(moveArrow('left'), { x: -2, y: -8, scale: 1.1 }),
      holding(
        mei,
        phone([
          rect(-50, -100, 100, 200, 0, '#BFE6FB'),
          group(pose({ look: mei, expression: { turn: -0.9, mouth: 'bite' } }), { x: -72, y: -66 }),
        ]),
        {
          x: 156,
          y: 134,
          scale: 0.42,
          turn: -4,
        },
      ),
    ]),
  ),
  'step1.png': posePicture({ look: arun, expression: { mouth: 'bite' } }),
  'step1_jp.jpg': posePicture({ look: mei, expression: { mouth: 'bite' }, round: false }),
  'step2.png': posePicture({
    look: arun,
    expression: { pitch: -0.9, mouth: 'lower' },
    direction: 'down',
  }),
  'step3.png': posePicture({
    look: arun,
    expression: { pitch: 0.9, mouth: 'upper' },
    direction: 'up',
  }),
  'step4.png': posePicture({
    look: arun,
    expression: { turn: 0.95, mouth: 'bite' },
    direction: 'right',
  }),
  'step5.png': posePicture({
    look: arun,
    expression: { turn: -0.95, mouth: 'bite' },
    direction: 'left',
  }),
  'switchImage1.png': posePicture({
    look: nina,
    expression: { mouth: 'parted' },
    ground: ['#DDF7F0', '#8EDCCB'],
  }),
  'switchImage2.png': posePicture({
    look: nina,
    expression: { turn: -0.95, mouth: 'parted' },
    direction: 'left',
    ground: ['#DDF7F0', '#8EDCCB'],
  }),
  'switchImage3.png': posePicture({
    look: nina,
    expression: { turn: 0.95, mouth: 'parted' },
    direction: 'right',
    ground: ['#DDF7F0', '#8EDCCB'],
  }),

  'crowding.png': still(140, 100, () =>
    smileCloseUp(
      adjusted({
        2: { x: -23, turn: 12, behind: true, y: -2 },
        3: { x: -9, turn: -9, y: 3 },
        4: { x: 4, turn: 6, y: 1 },
        5: { x: 16, turn: -14, behind: true },
        6: { x: 27, turn: 9, y: 4 },
        1: { x: -33, turn: -8, y: 3 },
      }),
    ),
  ),
  'protruding.png': still(140, 100, () =>
    smileCloseUp(
      adjusted({
        3: { x: -9.6, w: 20, h: 45, y: 2, turn: 3 },
        4: { x: 9.6, w: 20, h: 45, y: 2, turn: -3 },
        2: { x: -24, behind: true },
        5: { x: 24, behind: true },
      }),
    ),
  ),
  'gaps_in_Teeth.png': still(140, 100, () =>
    smileCloseUp(
      adjusted({
        3: { x: -11.5, w: 14.5 },
        4: { x: 11.5, w: 14.5 },
        2: { x: -27.5, w: 11 },
        5: { x: 27.5, w: 11 },
        1: { x: -42, w: 10.5, y: -2 },
        6: { x: 42, w: 10.5, y: -2 },
        0: { x: -56 },
        7: { x: 56 },
      }),
    ),
  ),
  'crooked.png': still(140, 100, () =>
    smileCloseUp(
      adjusted({
        3: { turn: 7, y: 4 },
        4: { turn: 4, y: -1 },
        5: { turn: -9, y: 4 },
        2: { turn: -7, y: 0 },
        6: { turn: 6 },
      }),
    ),
  ),

  'teeth_front_view.png': view(() => [
    path('M 12 54 Q 46 18 84 26 Q 122 18 156 54 Q 124 98 84 98 Q 44 98 12 54 Z', lip),
    clipped(path('M 22 54 Q 84 16 146 54 Q 118 88 84 88 Q 50 88 22 54 Z', '#000'), [
      rect(0, 0, 168, 112, 0, '#F58E93'),
      group(toothRow({ width: 112, height: 25, y: 0, count: 10, up: true }), { x: 84, y: 80 }),
      group(toothRow({ width: 124, height: 29, y: 0, count: 10 }), { x: 84, y: 32 }),
    ]),
  ]),
  'teeth_side_view.png': view(() => [
    path('M 6 52 Q 54 14 112 26 Q 140 28 156 54 Q 140 96 104 94 Q 52 100 6 52 Z', lip),
    clipped(
      path('M 14 52 Q 66 20 112 33 Q 138 38 146 55 Q 132 86 104 85 Q 58 90 14 52 Z', '#000'),
      [
        rect(0, 0, 168, 112, 0, '#F58E93'),
        ...[
          [26, 13],
          [40, 14],
          [55, 15],
          [71, 16],
          [88, 17],
          [105, 16],
          [121, 14.5],
          [134, 11],
        ].map(([x = 0, w = 0], i) =>
          group(crown(w - 1, 18 + i * 0.8), {
            x: x - 3,
            y: 77 - Math.abs(i - 4) * 1.5,
            flip: true,
            turn: 180,
          }),
        ),
        ...[
          [22, 15],
          [37, 16],
          [53, 17],
          [70, 17.5],
          [87, 17],
          [104, 18],
          [121, 16],
          [135, 11],
        ].map(([x = 0, w = 0], i) =>
          group(crown(w, 22 + i * 0.9), { x, y: 34 + Math.abs(i - 4) * 0.8 }),
        ),
      ],
    ),
  ]),
  'teeth_bottom_view.png': view(() => [
    path(openMouth, lip),
    clipped(path('M 34 56 Q 38 18 84 18 Q 130 18 134 56 Q 130 94 84 94 Q 38 94 34 56 Z', '#000'), [
      rect(0, 0, 168, 112, 0, linear(['#5C1526', '#8A2C40'])),
      path(
        'M 36 30 Q 36 96 84 96 Q 132 96 132 30 L 124 24 Q 122 76 84 76 Q 46 76 44 24 Z',
        '#F58E93',
      ),
      ellipse(84, 44, 27, 29, linear(['#F7A09D', '#E56F75'])),
      stroke('M 84 26 V 58', '#D2585F', 2),
      group(arch(41, 52), { x: 84, y: 33 }),
    ]),
  ]),
  'teeth_top_view.png': view(() => [
    path(openMouth, lip),
    clipped(path('M 34 56 Q 38 18 84 18 Q 130 18 134 56 Q 130 94 84 94 Q 38 94 34 56 Z', '#000'), [
      rect(0, 0, 168, 112, 0, linear(['#8A2C40', '#5C1526'])),
      path('M 36 86 Q 32 14 84 14 Q 136 14 132 86 Z', '#F58E93'),
      path('M 52 84 Q 50 36 84 36 Q 118 36 116 84 Z', linear(['#F9B3B0', '#E98388'])),
      stroke('M 84 44 V 80 M 70 50 Q 84 56 98 50 M 68 60 Q 84 66 100 60', '#DC757C', 2),
      `<g transform="translate(84 80) scale(1 -1)">${arch(41, 52)}</g>`,
      ellipse(84, 102, 32, 14, '#E56F75'),
    ]),
  ]),

  'photo_guide.png': still(
    279,
    253,
    () => [
      rect(0, 0, 279, 253, 0, linear(['#EAF7FF', '#BFE5FA'], 70)),
      circle(150, 120, 104, C.WHITE, 'opacity="0.45"'),
      circle(42, 46, 20, linear([C.SUNGLOW, C.ORANGE], 50)),
      ...[0, 45, 90, 135, 180, 225, 270, 315].map(
        (a) => `<g transform="rotate(${a} 42 46)">${rect(40, 14, 4, 9, 2, C.ORANGE)}</g>`,
      ),
      holding(
        leo,
        phone([
          rect(-50, -100, 100, 200, 0, linear(['#D8F1FF', '#8FD0F2'])),
          bust(leo, { mouth: 'bite' }, { x: 0, y: -14, scale: 1.06 }),
          finder(-35, 0, 70, 44, C.WHITE, 3.4),
          circle(0, 82, 11, C.WHITE),
          circle(0, 82, 8, 'none', `stroke="${INK}" stroke-width="1.4"`),
        ]),
        { x: 138, y: 122, scale: 1.02 },
      ),
      badge('tick', { x: 208, y: 34, scale: 0.9 }),
      group(bubble(62, 40, tooth({ scale: 0.28 }), {}), { x: 48, y: 124 }),
      sparkle(236, 92, 9, C.WHITE),
    ],
    { density: 3.6 },
  ),

  'assessment_1.png': still(104, 104, () => [
    rect(0, 0, 104, 104, 0, linear(['#FFF1CC', '#FFD27A'], 60)),
    circle(52, 44, 38, C.WHITE, 'opacity="0.45"'),
    bust(mei, { mouth: 'grin', eyes: 'happy' }, { x: 42, y: 47, scale: 0.42 }),
    lifted(rect(52, 62, 46, 30, 6, C.WHITE), 3),
    circle(62, 73, 5, C.LIGHT_BLUE),
    lines(71, 68, [20, 14], 8),
    lines(58, 83, [32], 8),
  ]),
  'assessment_2.png': still(104, 104, () => [
    rect(0, 0, 104, 104, 0, linear(['#ECE4FF', '#BCA1FA'], 60)),
    circle(52, 52, 40, C.WHITE, 'opacity="0.3"'),
    lifted(rect(18, 20, 68, 66, 9, C.WHITE), 4),
    ...[0, 1, 2, 3].map((i) =>
      [
        circle(29, 32 + i * 14, 4.6, i < 3 ? C.TEALISH : '#E3EAF2'),
        i < 3 ? stroke(`M ${26.8} ${32 + i * 14} l 1.8 2 l 3 -3.6`, C.WHITE, 1.6) : '',
        rect(38, 29.4 + i * 14, [38, 28, 34, 24][i] ?? 20, 5, 2.5, i < 3 ? '#C9DBEC' : '#E3EAF2'),
      ].join(''),
    ),
    group(
      bubble(
        34,
        28,
        stroke('M -5 -4 Q -5 -9 0 -9 Q 5.4 -9 5.4 -4.4 Q 5.4 -1 0 1.4 V 3', C.WHITE, 3.4) +
          circle(0, 8, 2, C.WHITE),
        {},
        C.BITTERSWEET,
        'right',
      ),
      { x: 82, y: 22 },
    ),
  ]),
  'assessment_3.png': still(104, 104, () => [
    rect(0, 0, 104, 104, 0, linear(['#DDF7F0', '#7FD9C6'], 60)),
    circle(52, 50, 40, C.WHITE, 'opacity="0.35"'),
    holding(
      sari,
      phone([
        rect(-50, -100, 100, 200, 0, linear(['#FFE3D3', '#F8BD9F'])),
        group(smileCloseUp(regular), { x: -46, y: -42, scale: 0.66 }),
        finder(-38, -48, 76, 76, C.WHITE, 5),
        circle(0, 76, 13, C.WHITE),
      ]),
      { x: 50, y: 54, scale: 0.44 },
    ),
    circle(84, 24, 9, radial(['#FFFFFF@0.95', '#FFFFFF@0'])),
    sparkle(84, 24, 9, C.WHITE),
  ]),
  'smile_assess.png': still(164, 124, () => [
    ground(164, 124, 'mint', 1),
    holding(
      nina,
      phone([
        rect(-50, -100, 100, 200, 0, linear(['#D8F1FF', '#8FD0F2'])),
        bust(nina, { mouth: 'bite' }, { x: 0, y: -14, scale: 1 }),
        finder(-34, -2, 68, 42, C.WHITE, 4),
        circle(0, 80, 11, C.WHITE),
      ]),
      { x: 84, y: 62, scale: 0.5 },
    ),
    badge('tick', { x: 126, y: 30, scale: 0.62 }),
    sparkle(32, 38, 8, C.WHITE),
    group(bubble(66, 48, tooth({ scale: 0.32 })), { x: 34, y: 62, scale: 0.62 }),
  ]),
};
