/*
 * Composes the larger illustrations of the app from ready-made people, furniture and dental
 * objects, as one record from file name to Picture. Most entries go through scene, which fixes the
 * canvas and puts the soft ground first; the others call still with their own size and lay their
 * own background. After that the order of the list is the depth of the picture, since later shapes
 * cover earlier ones. The small helpers at the top draw around their own origin or a given corner,
 * and the entry decides where the result goes.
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
  rect,
  stroke,
  text,
} from './canvas';
import { arm, arun, bust, drLin, drTan, leo, mei, nina, sari } from './people';
import type { Picture } from './picture';
import { still } from './picture';
import {
  cheering,
  dentalChair,
  desk,
  envelope,
  laptop,
  monitor,
  pin,
  pointing,
  sanitiser,
  standing,
  van,
  waving,
} from './scenery';
import { aligner, tooth, TOOTH, toothRow } from './teeth';
import {
  alignerCase,
  badge,
  bankCard,
  bubble,
  calendar,
  clinic,
  clipboard,
  clock,
  cloud,
  confetti,
  dots,
  gift,
  ground,
  holding,
  INK,
  lines,
  magnifier,
  parcel,
  phone,
  photoCard,
  plant,
  shield,
  sparkle,
  toothbrush,
} from './things';

/**
 * The width shared by scene, people and the two scenes that call standing themselves for someone
 * behind a desk. The places inside the scenes are plain numbers chosen for this width, such as the
 * 160 on which no_internet.png is centred, so a new value would widen the ground without moving
 * what stands on it. Pictures made with still don't use it: customer_care.png, for one, repeats
 * its 356 for the canvas, the ground and the people, and those three have to agree.
 */
const W = 320;
/**
 * Goes to both the canvas and the ground inside scene, so the ground is always told the same
 * height as the picture it fills. As with the width, the shapes don't follow it: objects placed
 * near the bottom, such as a plant at y = 180 or a sanitiser at 178, hold fixed positions that
 * suit 240.
 */
const H = 240;
/**
 * The level handed to standing for people in the foreground, 24 above the lower edge of the
 * canvas. Someone behind a desk is given 176 instead, 40 higher, and the desk is listed after them
 * so that it covers their lower part. A visitor in front of the desk, as in
 * prepare_proceed_to_reception.png, goes through people again and comes later in the list.
 * Pictures with another height need another level: intercom_chat.png uses 196 of 220, which keeps
 * the same margin of 24.
 */
const FLOOR = 216;

/**
 * Taken from the third parameter of ground, counted from 0, so the names allowed here follow that
 * function without a second list to maintain. A tone that is added or renamed there is checked
 * here at once by the compiler. The link is by position: if the parameters of ground were
 * reordered, this type would silently pick up a different one, and the calls to scene would be
 * checked against that.
 */
type Tone = Parameters<typeof ground>[2];

/** The illustration over a page's text: a soft ground, a floor, and people or things that tell the message. */
const scene = (tone: Tone, variant: number, shapes: () => readonly Shape[]): Picture =>
  still(W, H, () => [ground(W, H, tone, variant), ...shapes()], { density: 3.4 });

/**
 * Gathers everyone in the foreground into one shape on the common floor. Whatever belongs to a
 * person and should be treated with them goes into the same call: in review_progress.png the arm
 * follows the bust as a second argument, with its joints given in the coordinates of the whole
 * scene. The magnifier is then listed after the call, so that it lies over the hand. People who
 * need a different level call standing directly, as this helper has no parameter for it.
 */
const people = (...shapes: readonly Shape[]): Shape => standing(W, FLOOR, shapes);

/**
 * Drawn around its own origin, mirrored about x = 0, with the notch at y = -7 and the tip at 12,
 * so it can go straight into a bubble as content. It takes no place: where it stands free, as in
 * thank_you.png, the caller wraps it in a group that carries x, y and turn. Scale multiplies the
 * distances from the origin, so heart(1.2) has its tip at 14.4.
 */
const heart = (scale = 1, color: string = C.BITTERSWEET): Shape =>
  group(
    path(
      'M 0 12 C -20 -2 -14 -14 -6 -13 C -2 -13 0 -9 0 -7 C 0 -9 2 -13 6 -13 C 14 -14 20 -2 0 12 Z',
      color,
    ),
    { scale },
  );

/**
 * A hook and a dot around the origin, from about -16.5 at the top, half the stroke included, to 16
 * at the bottom, which keeps the sign centred in a bubble without an offset. The size scales the
 * whole group and with it the line: at 0.7 the stroke of 5 is drawn as 3.5, so a small sign keeps
 * its proportions and doesn't clog. The dot has to stay in the colour of the hook, which is why
 * there is a single colour parameter.
 */
const question = (color: string, size = 1): Shape =>
  group(
    stroke('M -7 -6 Q -7 -14 0 -14 Q 8 -14 8 -6.6 Q 8 -1 0 2.4 V 5', color, 5) +
      circle(0, 13, 3, color),
    { scale: size },
  );

/**
 * One row for each width, 20 apart, with x and y at the centre of the first circle. Rows before
 * done get a green circle with a tick, the others a pale one with none; left out, done is the
 * number of rows, so every row is ticked. HT_home.png passes y = -34, four widths and 3: the rows
 * sit at -34, -14, 6 and 26, and the last stays open. Content below has to allow for that step, as
 * the row of teeth at 46 in review_results.png does.
 */
const ticked = (x: number, y: number, widths: readonly number[], done = widths.length): Shape =>
  widths
    .map((w, i) =>
      [
        circle(x, y + i * 20, 6.4, i < done ? C.TEALISH : '#DDE7F0'),
        i < done ? stroke(`M ${x - 3} ${y + i * 20} l 2.4 2.8 l 4 -5`, C.WHITE, 2) : '',
        rect(x + 12, y - 3 + i * 20, w, 6, 3, '#CFE0EF'),
      ].join(''),
    )
    .join('');

/** Jaws as a planning screen shows them. */
const jaws = (color = '#9FE3FF'): Shape =>
  [
    toothRow({ width: 96, height: 24, y: -23, count: 10 }),
    toothRow({ width: 84, height: 21, y: 27, count: 10, up: true }),
    stroke('M -62 2 H 62', color, 1.6, 'stroke-dasharray="3 4"'),
  ].join('');

/**
 * Shapes stand behind a function for a reason: linePopup reaches constants declared below this
 * record, which can't be read until the module has run past them. Some overlays repeat the numbers
 * of the thing they lie on and must change with it. In prepare_arrive_early.png the clock hand at
 * -60 degrees matches a wedge of radius 50 around 206, 108, from 206, 58 at the top back to 162.7,
 * 83. In expect_about_30_to_60_mins.png the 180 matches a half disc. Stacked coins are listed from
 * the bottom up, so each covers the one below.
 */
export const journey: Record<string, Picture> = {
  'sign_in_img.png': scene('sky', 0, () => [
    plant({ x: 44, y: 180, scale: 0.95 }),
    people(waving(mei, { eyes: 'happy' }, { x: 126, y: 106, scale: 0.66 })),
    phone(
      [
        rect(-50, -100, 100, 60, 0, linear([C.LIGHT_BLUE, C.CURIOUS_BLUE])),
        tooth({ x: 0, y: -44, scale: 0.4 }),
        rect(-36, -6, 72, 17, 8, '#E8F2FA'),
        rect(-36, 18, 72, 17, 8, '#E8F2FA'),
        rect(-36, 50, 72, 20, 10, C.LIGHT_BLUE),
        rect(-14, 58, 28, 4, 2, C.WHITE),
      ],
      { x: 242, y: 118, scale: 0.86, turn: 5 },
    ),
    badge('tick', { x: 288, y: 62, scale: 0.8 }),
    sparkle(44, 60, 10, C.SAFFRON_YELLOW),
  ]),
  'arriving_soon.png': scene('sky', 1, () => [
    cloud({ x: 96, y: 62, scale: 0.44 }),
    cloud({ x: 196, y: 44, scale: 0.34 }),
    stroke('M 74 96 Q 130 40 190 66 T 270 74', C.WHITE, 4, 'stroke-dasharray="2 10"'),
    pin({ x: 272, y: 80, scale: 1.05 }),
    van({ x: 136, y: 154, scale: 0.94 }),
    parcel({ x: 274, y: 192, scale: 0.52 }),
  ]),
  'contact_us.png': scene('mint', 2, () => [
    people(
      holding(
        leo,
        phone([
          rect(-50, -100, 100, 200, 0, linear(['#D8F1FF', '#8FD0F2'])),
          bust(drLin, { headset: true }, { x: 0, y: -16, scale: 0.78 }),
          circle(-20, 78, 12, C.ALIZARIN),
          circle(20, 78, 12, C.TEALISH),
          stroke('M -25 80 Q -20 74 -15 80 M 15 78 h 10 M 20 73 v 10', C.WHITE, 3),
        ]),
        { x: 160, y: 108, scale: 0.9 },
      ),
    ),
    bubble(72, 40, dots(C.LIGHT_BLUE), { x: 66, y: 84 }, C.WHITE, 'right'),
    bubble(64, 40, heart(0.9), { x: 258, y: 62 }),
    sparkle(270, 150, 9, C.WHITE),
  ]),
  'photo_rejected.png': scene('coral', 0, () => [
    photoCard({ x: 84, y: 126, scale: 1.02, turn: -9 }, { sad: true }),
    phone(
      [
        rect(-50, -100, 100, 200, 0, '#EEF3F8'),
        rect(-38, -70, 76, 90, 8, linear(['#DCE4EC', '#B9C8D7'], 60)),
        tooth({ x: 0, y: -26, scale: 0.52 }, { face: 'sad' }),
        lines(-38, 34, [70, 50], 14),
        rect(-38, 66, 76, 18, 9, C.BITTERSWEET),
      ],
      { x: 186, y: 118, scale: 0.9, turn: 4 },
    ),
    badge('cross', { x: 236, y: 60, scale: 1.05 }),
    stroke('M 262 108 l 14 -6 M 266 124 h 15', '#F59C94', 4),
  ]),
  'review_progress.png': scene('sky', 2, () => [
    photoCard({ x: 238, y: 84, scale: 0.86, turn: 8 }),
    photoCard({ x: 272, y: 142, scale: 0.72, turn: 14 }),
    people(
      group([bust(drTan, { turn: 0.45, mouth: 'soft' })], { x: 112, y: 102, scale: 0.72 }),
      arm(
        drTan,
        [
          [164, 196],
          [206, 224],
          [216, 186],
        ],
        'fist',
        { width: 28, handTurn: 0 },
      ),
    ),
    magnifier(tooth({ scale: 0.44 }), { x: 206, y: 138, scale: 0.94 }),
    clock({ x: 44, y: 66, scale: 0.62 }),
  ]),
  'review_failed.png': scene('sun', 1, () => [
    photoCard({ x: 92, y: 126, scale: 1.2, turn: -7 }),
    photoCard({ x: 190, y: 122, scale: 1.3, turn: 6 }, { sad: true }),
    badge('retake', { x: 242, y: 68, scale: 1.1 }),
    group(bubble(50, 44, question(C.WHITE, 0.84), {}, C.LIGHT_BLUE, 'right'), { x: 56, y: 46 }),
    sparkle(274, 134, 10, C.WHITE),
  ]),
  'good-to-see-you-again-img.png': scene('sun', 0, () => [
    plant({ x: 276, y: 180, scale: 1 }, C.LIGHT_BLUE),
    people(waving(nina, { eyes: 'happy' }, { x: 136, y: 102, scale: 0.74 })),
    group(bubble(68, 46, heart(1.15), {}), { x: 52, y: 60 }),
    sparkle(264, 50, 12, C.WHITE),
    sparkle(284, 84, 7, C.ORANGE),
  ]),
  'booking_done.png': scene('sky', 0, () => [
    clinic({ x: 98, y: 148, scale: 0.92 }),
    calendar({ x: 216, y: 124, scale: 1.2 }),
    badge('tick', { x: 278, y: 76, scale: 1.05 }),
    group(confetti(230, 40, 16, 5), { x: 50, y: 16 }),
  ]),
  'celebration.png': scene('lilac', 1, () => [
    group(confetti(290, 96, 44, 3), { x: 14, y: 4 }),
    people(
      cheering(arun, { eyes: 'happy' }, { x: 90, y: 118, scale: 0.54 }),
      cheering(sari, { eyes: 'happy' }, { x: 230, y: 120, scale: 0.54 }),
    ),
  ]),
  'review_results.png': scene('mint', 0, () => [
    people(pointing(drLin, {}, { x: 104, y: 100, scale: 0.72 })),
    clipboard(
      ticked(-30, -34, [44, 34, 48, 30]) +
        group(toothRow({ width: 60, height: 13, y: 0, count: 8 }), { y: 46 }),
      { x: 240, y: 114, scale: 1.04, turn: 4 },
    ),
    badge('tick', { x: 286, y: 52, scale: 0.85 }),
  ]),
  'dentist_review.png': scene('sky', 1, () => [
    people(bust(drTan, {}, { x: 94, y: 102, scale: 0.74 })),
    ...[
      [196, 66, -8],
      [262, 74, 7],
      [174, 148, -4],
      [230, 152, 3],
      [284, 156, 9],
    ].map(([x = 0, y = 0, turn = 0]) => photoCard({ x, y, turn, scale: 0.66 })),
    badge('tick', { x: 292, y: 50, scale: 0.56 }),
  ]),
  'ready_to_begin.png': scene('mint', 1, () => [
    alignerCase({ x: 108, y: 162, scale: 1.14 }),
    aligner({ x: 108, y: 56, scale: 0.8 }),
    group(
      [
        lifted(rect(-42, -58, 84, 116, 10, linear([C.WHITE, '#DFF1FC'], 60)), 6),
        rect(-42, -58, 84, 26, 10, C.LIGHT_BLUE),
        rect(-42, -44, 84, 12, 0, C.LIGHT_BLUE),
        text('1', 0, -38, 17, C.WHITE, { weight: 800 }),
        aligner({ x: 0, y: -6, scale: 0.46 }),
        lines(-28, 34, [56, 38], 11),
      ],
      { x: 236, y: 130, turn: 7, scale: 1.1 },
    ),
    sparkle(188, 50, 11, C.WHITE),
    sparkle(44, 62, 8, C.SAFFRON_YELLOW),
  ]),
  'review_outcome_3.png': scene('lilac', 2, () => [
    group(
      [1, 2, 3].map((n, i) =>
        group(
          [
            lifted(rect(-34, -46, 68, 92, 9, C.WHITE), 4),
            rect(
              -34,
              -46,
              68,
              22,
              9,
              [C.LIGHT_BLUE, C.CORNFLOWER_BLUE, C.TEALISH][i] ?? C.LIGHT_BLUE,
            ),
            text(`+${n}`, 0, -30, 14, C.WHITE, { weight: 800 }),
            aligner({ x: 0, y: 4, scale: 0.38 }, [C.LIGHT_BLUE, C.CORNFLOWER_BLUE, C.TEALISH][i]),
          ],
          { x: 156 + i * 58, y: 138 - i * 26, turn: -3 + i * 3 },
        ),
      ),
    ),
    people(bust(mei, { eyes: 'happy', turn: 0.3 }, { x: 76, y: 116, scale: 0.66 })),
    stroke('M 130 58 Q 190 18 236 34', C.WHITE, 4, 'stroke-dasharray="2 9"'),
  ]),
  'submission_success.png': scene('mint', 2, () => [
    envelope({ x: 150, y: 138, scale: 1.3, turn: -4 }),
    badge('tick', { x: 218, y: 86, scale: 1.3 }),
    stroke('M 48 168 Q 26 120 66 108', C.WHITE, 4, 'stroke-dasharray="2 9"'),
    sparkle(74, 60, 10, C.WHITE),
    sparkle(270, 146, 8, C.SAFFRON_YELLOW),
    group(confetti(200, 34, 14, 8), { x: 60, y: 22 }),
  ]),
  'customer_care.png': still(356, 240, () => [
    ground(356, 240, 'sky', 0),
    plant({ x: 314, y: 178, scale: 0.95 }),
    standing(356, 176, [
      bust(nina, { headset: true }, { x: 104, y: 80, scale: 0.66 }),
      bust(arun, { headset: true }, { x: 232, y: 82, scale: 0.66 }),
    ]),
    desk(290, { x: 178, y: 158 }),
    laptop({ x: 158, y: 147, scale: 0.44 }),
    laptop({ x: 284, y: 147, scale: 0.44 }),
    bubble(62, 36, dots(), { x: 46, y: 56 }, C.WHITE, 'right'),
    bubble(48, 36, heart(0.8), { x: 310, y: 58 }),
  ]),
  'intercom_chat.png': still(340, 220, () => [
    ground(340, 220, 'sky', 2),
    standing(340, 196, [
      bust(nina, { headset: true }, { x: 98, y: 94, scale: 0.68 }),
      bust(drTan, {}, { x: 242, y: 96, scale: 0.68 }),
    ]),
    bubble(78, 40, lines(-26, -8, [52, 34], 11, '#BFE0F4'), { x: 166, y: 38 }),
    bubble(60, 38, dots(C.WHITE), { x: 176, y: 92 }, C.LIGHT_BLUE, 'right'),
    sparkle(304, 44, 9, C.WHITE),
  ]),

  'appointment_details_1.png': scene('sky', 0, () => [
    dentalChair({ x: 204, y: 149, scale: 0.86 }),
    people(waving(drLin, {}, { x: 92, y: 98, scale: 0.7 })),
  ]),
  'appointment_details_2.png': scene('sun', 2, () => [
    clinic({ x: 188, y: 144, scale: 1.08 }),
    clock({ x: 72, y: 74, scale: 1.02 }),
    people(bust(arun, { turn: 0.5, mouth: 'soft' }, { x: 66, y: 158, scale: 0.42 })),
  ]),
  'appointment_details_3.png': scene('mint', 1, () => [
    people(bust(drLin, { mask: true }, { x: 112, y: 98, scale: 0.76 })),
    shield({ x: 234, y: 98, scale: 1.06 }),
    sanitiser({ x: 262, y: 178, scale: 0.88 }),
    sparkle(46, 60, 10, C.WHITE),
  ]),
  'appointment_details_4.png': scene('lilac', 0, () => [
    standing(W, 176, bust(sari, { eyes: 'happy' }, { x: 204, y: 98, scale: 0.6 })),
    desk(190, { x: 206, y: 156, scale: 1 }, [C.WHITE, '#E1DBF6']),
    ...[
      ellipse(270, 145, 14, 4, '#D98A12'),
      path('M 257 145 A 13 12 0 0 1 283 145 Z', linear([C.SUNGLOW, C.ORANGE])),
      circle(270, 131, 2.6, C.ORANGE),
    ],
    people(bust(leo, { turn: 0.7 }, { x: 70, y: 128, scale: 0.6 })),
    bubble(52, 34, dots(C.HELITROPE), { x: 124, y: 50 }),
  ]),

  'prepare_arrive_early.png': scene('sky', 1, () => [
    calendar({ x: 94, y: 128, scale: 1.06, turn: -5 }, { mark: 7 }),
    clock({ x: 206, y: 108, scale: 1.5 }, -70, -60),
    path('M 206 108 L 206 58 A 50 50 0 0 0 162.7 83 Z', C.TEALISH, 'opacity="0.42"'),
    pin({ x: 272, y: 196, scale: 1.04 }),
  ]),
  'prepare_dos_and_donts.png': scene('sun', 0, () => [
    clipboard(ticked(-30, -32, [44, 36, 46]), { x: 96, y: 120, scale: 1.08, turn: -4 }, C.TEALISH),
    toothbrush({ x: 168, y: 120, scale: 0.84, turn: 12 }),
    group(
      [
        ellipse(0, 32, 34, 6, INK, 'opacity="0.12"'),
        stroke('M 26 -4 Q 46 -4 42 12 Q 38 22 22 20', C.WHITE, 7),
        path(
          'M -28 -16 H 28 L 24 24 Q 23 32 14 32 H -14 Q -23 32 -24 24 Z',
          linear([C.WHITE, '#DCE8F3'], 20),
        ),
        ellipse(0, -16, 28, 6, '#7A4A33'),
        stroke('M -8 -32 Q -13 -40 -8 -48 M 8 -32 Q 3 -40 8 -48', C.WHITE, 4),
      ],
      { x: 236, y: 160 },
    ),
    badge('cross', { x: 272, y: 120, scale: 0.78 }),
    badge('tick', { x: 148, y: 56, scale: 0.78 }),
  ]),
  'prepare_safety_measure.png': scene('mint', 2, () => [
    people(
      bust(drTan, { mask: true }, { x: 206, y: 98, scale: 0.7 }),
      bust(mei, { mask: true, eyes: 'happy' }, { x: 96, y: 116, scale: 0.62 }),
    ),
    sanitiser({ x: 274, y: 176, scale: 0.86 }),
    shield({ x: 152, y: 54, scale: 0.56 }),
  ]),
  'prepare_proceed_to_reception.png': scene('sky', 2, () => [
    standing(W, 176, bust(drLin, { eyes: 'happy' }, { x: 214, y: 88, scale: 0.58 })),
    desk(172, { x: 222, y: 154 }),
    laptop({ x: 270, y: 143, scale: 0.44 }),
    people(waving(arun, { turn: 0.5 }, { x: 78, y: 120, scale: 0.6 })),
    plant({ x: 30, y: 184, scale: 0.7 }),
  ]),
  'prepare_receive_consent_form.png': scene('lilac', 1, () => [
    clipboard(
      [
        lines(-32, -40, [64, 52, 64, 40], 13),
        stroke(
          'M -30 38 C -22 18 -16 20 -16 28 C -16 38 -22 42 -14 40 C -6 38 -4 28 2 32 C 8 36 10 38 24 34',
          C.CURIOUS_BLUE,
          3,
        ),
        stroke('M -32 46 H 32', '#CFE0EF', 2.4),
      ].join(''),
      { x: 140, y: 120, scale: 1.22, turn: -4 },
      C.HELITROPE,
    ),
    group(
      [
        path('M -7 -70 H 7 V 30 L 0 48 L -7 30 Z', linear([C.SUNGLOW, C.ORANGE], 0)),
        rect(-7, -78, 14, 16, 4, C.BITTERSWEET),
        path('M -3.4 39 L 0 48 L 3.4 39 Z', INK),
      ],
      { x: 214, y: 126, turn: 38 },
    ),
    badge('tick', { x: 252, y: 176, scale: 0.9 }),
  ]),

  'expect_about_30_to_60_mins.png': scene('sky', 0, () => [
    dentalChair({ x: 196, y: 148, scale: 0.94 }),
    clock({ x: 62, y: 82, scale: 1.06 }, 15, 180),
    path('M 62 82 V 47 A 35 35 0 0 1 62 117 Z', C.TEALISH, 'opacity="0.32"'),
    plant({ x: 66, y: 186, scale: 0.7 }, C.SAFFRON_YELLOW),
  ]),
  'expect_xray.png': scene('lilac', 2, () => [
    monitor(
      [
        rect(-78, -50, 156, 100, 0, linear(['#24366B', '#101B3E'], 70)),
        path(
          'M -62 -34 Q 0 -50 62 -34 Q 70 20 0 42 Q -70 20 -62 -34 Z',
          '#6F8FD0',
          'opacity="0.25"',
        ),
        `<g opacity="0.92">${[-48, -34, -20, -7, 7, 20, 34, 48].map((x) => group(path(TOOTH, '#DDEBFF'), { x, y: -13, scale: 0.13 }) + `<g transform="translate(${x * 0.9} 15) scale(0.12 -0.12)">${path(TOOTH, '#BFD4F8')}</g>`).join('')}</g>`,
      ].join(''),
      { x: 198, y: 112, scale: 1.06 },
    ),
    people(bust(drTan, { turn: 0.5, mouth: 'soft' }, { x: 70, y: 118, scale: 0.62 })),
    sparkle(278, 40, 9, C.WHITE),
  ]),
  'expect_consultation.png': scene('sun', 1, () => [
    people(
      bust(drLin, { turn: 0.35 }, { x: 92, y: 110, scale: 0.68 }),
      bust(leo, { turn: -0.35 }, { x: 230, y: 114, scale: 0.66 }),
    ),
    bubble(
      70,
      42,
      group(toothRow({ width: 46, height: 15, y: -8, count: 8 })),
      { x: 146, y: 46 },
      '#CBEBFB',
    ),
    bubble(44, 38, question(C.WHITE, 0.7), { x: 270, y: 38 }, C.BITTERSWEET, 'right'),
  ]),
  'expect_replicating_current_smile.png': scene('mint', 0, () => [
    monitor(
      [
        ...[-50, -25, 0, 25, 50].map((x) =>
          stroke(`M ${x} -50 V 50`, '#5CB6E8', 0.8, 'opacity="0.4"'),
        ),
        group(jaws(), { scale: 0.98 }),
        rect(-78, -12, 156, 5, 0, '#5FF0D0', 'opacity="0.75"'),
      ].join(''),
      { x: 144, y: 110, scale: 1.18 },
    ),
    group(
      [
        rect(-10, -60, 20, 92, 10, linear([C.WHITE, '#F1F7FD', '#B9CEE2'], 0)),
        path('M -7 -58 L -4 -92 Q 0 -98 8 -94 L 12 -88 L 7 -58 Z', linear([C.WHITE, '#C9DAEA'], 0)),
        circle(0, -30, 4, C.LIGHT_BLUE),
        stroke('M 0 32 Q 4 60 30 62', '#8FA7C0', 4),
      ],
      { x: 270, y: 140, turn: -20 },
    ),
    path('M 241 57 L 196 96 L 188 58 Z', '#5FF0D0', 'opacity="0.42"'),
  ]),
  'expect_payment.png': scene('sky', 1, () => [
    group(
      [
        lifted(
          path(
            'M -44 -62 H 44 V 66 L 33 58 L 22 66 L 11 58 L 0 66 L -11 58 L -22 66 L -33 58 L -44 66 Z',
            C.WHITE,
          ),
          5,
        ),
        circle(0, -42, 11, C.LIGHT_BLUE),
        group(path(TOOTH, C.WHITE), { y: -42, scale: 0.12 }),
        lines(-30, -20, [34, 26, 36], 14),
        lines(16, -20, [14, 14, 14], 14, '#9CC6E4'),
        rect(-30, 28, 60, 13, 5, C.TEALISH),
      ],
      { x: 112, y: 112, turn: -5, scale: 1.1 },
    ),
    bankCard({ x: 222, y: 100, scale: 1.16, turn: 9 }),
    bankCard({ x: 214, y: 150, scale: 1.16, turn: -5 }, ['#35CDAA', '#0C9A80']),
    badge('tick', { x: 274, y: 176, scale: 0.86 }),
  ]),

  'next_treatment_plan.png': scene('sky', 2, () => [
    monitor(
      group(jaws(), { scale: 1.02, y: -8 }) +
        rect(-60, 30, 120, 5, 2.5, '#3A6FA8') +
        rect(-60, 30, 74, 5, 2.5, '#5FF0D0') +
        circle(14, 32.5, 6, C.WHITE),
      { x: 130, y: 108, scale: 1.2 },
    ),
    people(bust(nina, { turn: -0.4, eyes: 'happy' }, { x: 262, y: 126, scale: 0.6 })),
    calendar({ x: 46, y: 176, scale: 0.52 }),
  ]),
  'next_payment.png': scene('mint', 1, () => [
    calendar({ x: 92, y: 124, scale: 1.12, turn: -5 }, { mark: 12, color: C.TEALISH }),
    bankCard({ x: 214, y: 102, scale: 1.24, turn: 7 }),
    ...[0, 1, 2].map((i) =>
      group(
        [ellipse(0, 4, 21, 7, '#D98A12'), ellipse(0, 0, 21, 7, linear([C.SUNGLOW, C.ORANGE], 0))],
        { x: 216, y: 194 - i * 10 },
      ),
    ),
    ...[0, 1].map((i) =>
      group(
        [ellipse(0, 4, 21, 7, '#D98A12'), ellipse(0, 0, 21, 7, linear([C.SUNGLOW, C.ORANGE], 0))],
        { x: 262, y: 194 - i * 10 },
      ),
    ),
  ]),
  'next_any_enquiries.png': scene('lilac', 0, () => [
    people(bust(leo, { headset: true }, { x: 150, y: 104, scale: 0.76 })),
    bubble(60, 52, question(C.WHITE), { x: 58, y: 76 }, C.LIGHT_BLUE, 'right'),
    bubble(64, 46, dots(C.HELITROPE), { x: 254, y: 66 }),
    bubble(46, 38, heart(0.7), { x: 276, y: 134 }),
  ]),

  'survey.png': still(
    315,
    184,
    () => [
      ground(315, 184, 'sky', 0),
      ...(['sad', 'soft', 'grin'] as const).map((mood, i) =>
        group(
          [
            lifted(
              circle(
                0,
                0,
                36,
                linear(
                  [
                    ['#FFB1AA', C.BITTERSWEET],
                    ['#FFE28F', C.SAFFRON_YELLOW],
                    ['#5FE0C2', C.TEALISH],
                  ][i] ?? [],
                  60,
                ),
              ),
              5,
            ),
            circle(-12, -7, 4.6, INK),
            circle(12, -7, 4.6, INK),
            mood === 'sad'
              ? stroke('M -13 15 Q 0 4 13 15', INK, 4.4)
              : mood === 'soft'
                ? stroke('M -12 11 H 12', INK, 4.4)
                : path('M -16 6 H 16 Q 14 24 0 24 Q -14 24 -16 6 Z', INK) +
                  rect(-11, 6, 22, 6, 2, C.WHITE),
          ],
          { x: 70 + i * 88, y: i === 2 ? 80 : 90, scale: i === 2 ? 1.22 : 0.9 },
        ),
      ),
      ...[0, 1, 2, 3, 4].map((i) =>
        group(
          path(
            'M 0 -9 L 2.8 -3 L 9 -2.2 L 4.4 2.2 L 5.6 8.6 L 0 5.4 L -5.6 8.6 L -4.4 2.2 L -9 -2.2 L -2.8 -3 Z',
            i < 4 ? C.SAFFRON_YELLOW : C.WHITE,
          ),
          { x: 110 + i * 24, y: 148 },
        ),
      ),
    ],
    { density: 3.3 },
  ),
  // The words "Thank you!" stand in the middle, in the screen's language.
  'thank_you.png': still(
    283,
    204,
    () => [
      path(
        'M 20 110 C 6 50 60 8 120 18 C 170 2 256 16 266 84 C 282 140 240 190 176 184 C 120 200 34 184 20 110 Z',
        linear(['#E4F5FF', '#C6E9FB'], 70),
      ),
      ellipse(141, 102, 92, 44, C.WHITE, 'opacity="0.85"'),
      group(confetti(250, 34, 18, 11), { x: 16, y: 12 }),
      tooth({ x: 52, y: 156, scale: 0.56, turn: -10 }),
      gift({ x: 232, y: 160, scale: 0.56 }),
      group(heart(1.2), { x: 92, y: 174, turn: -14 }),
      group(heart(0.8, C.HELITROPE), { x: 186, y: 178, turn: 14 }),
      sparkle(258, 62, 9, C.WHITE),
    ],
    { density: 3.6 },
  ),

  'no_appointments.png': still(176, 120, () => [
    ground(176, 120, 'sky', 0),
    calendar({ x: 82, y: 66, scale: 0.78 }, { mark: -1 }),
    tooth({ x: 134, y: 86, scale: 0.34 }),
    text('z', 146, 60, 13, C.CURIOUS_BLUE),
    text('z', 155, 50, 10, C.CURIOUS_BLUE),
  ]),
  'no_internet.png': scene('sky', 1, () => [
    cloud({ x: 160, y: 96, scale: 2.1 }),
    ...[20, 36, 52].map((r) => {
      // Each arc spans a quarter circle around 160, 112, from 45 degrees left of the vertical to
      // 45 degrees right of it. At those two ends the distance sideways and the distance upwards
      // are equal, both the radius times the square root of one half. For a radius of 20 that is
      // about 14.14, so the arc starts at 145.86, 97.86 and ends at 174.14, 97.86.
      const side = r * Math.SQRT1_2;
      // The flags 0 and 1 choose the short way round, clockwise, which takes the line over the
      // top: the radii 20, 36 and 52 peak at y = 92, 76 and 60. With the last flag at 0 the same
      // ends would be joined by an arc that sags downwards. The radii are 16 apart and the line is
      // 9 wide, which leaves a gap of 7. The white stroke of 15 comes after the arcs and before
      // the red one of 7, so 4 of white remain on either side of the red.
      return stroke(
        `M ${160 - side} ${112 - side} A ${r} ${r} 0 0 1 ${160 + side} ${112 - side}`,
        '#8FCBEE',
        9,
      );
    }),
    circle(160, 110, 7, '#8FCBEE'),
    stroke('M 122 50 L 198 122', C.WHITE, 15),
    stroke('M 122 50 L 198 122', C.BITTERSWEET, 7),
    stroke('M 22 190 Q 60 160 108 184', INK, 5),
    rect(106, 174, 24, 20, 5, INK),
    stroke('M 130 179 H 139 M 130 189 H 139', '#8FA7C0', 4),
    stroke('M 298 186 Q 260 206 214 184', INK, 5),
    rect(190, 172, 26, 24, 6, '#43527C'),
    tooth({ x: 164, y: 176, scale: 0.42 }, { face: 'sad' }),
  ]),
  'HT_home.png': scene('mint', 0, () => [
    clipboard(
      ticked(-30, -34, [42, 34, 46, 28], 3),
      { x: 206, y: 118, scale: 1.12, turn: 4 },
      C.TEALISH,
    ),
    people(bust(mei, { eyes: 'happy' }, { x: 92, y: 112, scale: 0.66 })),
    toothbrush({ x: 152, y: 146, scale: 0.58, turn: 14 }),
    clock({ x: 276, y: 60, scale: 0.6 }),
  ]),
  'cost_effective.png': scene('sun', 2, () => [
    group(
      [
        ellipse(0, 52, 66, 9, INK, 'opacity="0.14"'),
        rect(-36, 30, 14, 24, 5, '#E8638A'),
        rect(20, 30, 14, 24, 5, '#E8638A'),
        ellipse(0, 4, 62, 42, linear(['#FFC3D3', '#F5799C'], 60)),
        ellipse(54, 6, 12, 14, '#F5799C'),
        circle(51, 5, 2.4, '#B83E64'),
        circle(57, 5, 2.4, '#B83E64'),
        path('M 20 -36 L 32 -52 L 40 -28 Z', '#F5799C'),
        circle(34, -8, 4, INK),
        rect(-18, -34, 32, 6, 3, '#B83E64'),
        stroke('M -62 0 q -12 -6 -8 -14', '#F5799C', 5),
      ],
      { x: 150, y: 152, scale: 1.2 },
    ),
    ...[
      [144, 66],
      [186, 48],
      [106, 44],
    ].map(([x = 0, y = 0]) =>
      group(
        [
          circle(2, 3, 20, '#D98A12'),
          circle(0, 0, 20, linear([C.SUNGLOW, C.ORANGE], 50)),
          group(path(TOOTH, '#FFF6D6'), { scale: 0.2 }),
        ],
        { x, y },
      ),
    ),
    badge('tick', { x: 252, y: 96, scale: 0.9 }),
  ]),
  'smile_journey.png': scene('sky', 0, () => [
    stroke('M 30 190 Q 110 200 112 150 T 210 116 T 276 62', C.WHITE, 20),
    stroke(
      'M 30 190 Q 110 200 112 150 T 210 116 T 276 62',
      C.LIGHT_BLUE,
      3.4,
      'stroke-dasharray="2 9"',
    ),
    tooth({ x: 52, y: 150, scale: 0.5 }, { face: 'sad' }),
    aligner({ x: 142, y: 86, scale: 0.6 }),
    pin({ x: 276, y: 62, scale: 1.1 }),
    tooth({ x: 234, y: 164, scale: 0.76 }),
    sparkle(282, 136, 12, C.WHITE),
  ]),
  'treatment_monitoring.png': still(164, 124, () => [
    ground(164, 124, 'sky', 0),
    phone(
      [
        rect(-50, -100, 100, 200, 0, linear(['#F3FAFF', '#DCF0FC'])),
        circle(0, -24, 36, 'none', 'stroke="#D3E7F5" stroke-width="11"'),
        stroke('M 0 -60 A 36 36 0 1 1 -34 -12', C.LIGHT_BLUE, 11),
        text('14', 0, -15, 27, INK, { weight: 800 }),
        rect(-36, 32, 72, 20, 10, C.LIGHT_BLUE),
        lines(-36, 64, [72, 48], 13),
      ],
      { x: 58, y: 64, scale: 0.5, turn: -5 },
    ),
    aligner({ x: 118, y: 76, scale: 0.5 }),
    badge('tick', { x: 92, y: 26, scale: 0.5 }),
    sparkle(138, 40, 8, C.WHITE),
  ]),
  // Behind the white greeting at the top of the appointment page.
  'header.png': still(
    375,
    305,
    () => [
      rect(0, 0, 375, 305, 0, linear(['#5CC3FA', C.DODGER_BLUE, '#1B7FD0'], 70)),
      circle(310, 60, 130, C.WHITE, 'opacity="0.09"'),
      circle(40, 300, 120, C.WHITE, 'opacity="0.07"'),
      clipped(rect(0, 0, 375, 305, 0, '#000'), [
        cloud({ x: 90, y: 76, scale: 0.7, opacity: 0.35 }),
        group(clinic({ scale: 1.06 }), { x: 262, y: 136, opacity: 0.94 }),
        path('M -10 205 Q 180 176 385 200 V 315 H -10 Z', '#1673C2', 'opacity="0.55"'),
        path('M -10 236 Q 200 200 385 236 V 315 H -10 Z', '#1265AE', 'opacity="0.5"'),
      ]),
    ],
    { onDark: true },
  ),
  'LINE_popup_App_EN.png': still(260, 190, () => linePopup(false)),
  'LINE_popup_App_TWCN.png': still(260, 190, () => linePopup(true)),
};

/**
 * Draws both language versions of the sign-in picture, so that the phone, the button and the badge
 * can't drift apart between them. The flag changes three things: the person, the variant of the
 * ground, and the label on the green button. As a function declaration it can be named in the
 * record above, but its body needs signInGlyphs and logIn, which are constants further down. It
 * therefore has to stay wrapped in a function there; called directly while the record is being
 * built, the Chinese version would fail with a reference error.
 */
function linePopup(traditionalChinese: boolean): readonly Shape[] {
  // Both figures get the same eyes, turn, place and scale below, so a change to those numbers
  // affects the two versions alike and should be looked at in both. The words on the button don't
  // depend on this choice; they test the flag again, and swapping the person here leaves the
  // language as it is.
  const who = traditionalChinese ? mei : nina;
  // From back to front: ground, person, phone, badge. The contents of the phone use its own
  // coordinates, with the screen from -50 to 50 across and -100 to 100 down, and shrink with its
  // scale, so the button of 80 is 64 wide in the picture. The button covers y = 0 to 26, which
  // puts its middle at 13, the height of the little white bubble. Either label is centred near x =
  // 6 to leave room for that bubble: the glyphs start at -9 and are about 30 wide at a scale of
  // 0.15.
  return [
    ground(260, 190, 'mint', traditionalChinese ? 1 : 0),
    standing(260, 171, bust(who, { eyes: 'happy', turn: 0.25 }, { x: 62, y: 96, scale: 0.52 })),
    phone(
      [
        rect(-50, -100, 100, 200, 0, '#F4FBF7'),
        tooth({ x: 0, y: -46, scale: 0.42 }),
        rect(-40, 0, 80, 26, 13, C.MALACHITE),
        traditionalChinese
          ? signInGlyphs({ x: -9, y: 18, scale: 0.15 })
          : text('Log in', 6, 18, 13.5, C.WHITE, { weight: 800 }),
        circle(-27, 13, 7, C.WHITE),
        path('M -30 17 L -31 22 L -25 18 Z', C.WHITE),
        rect(-40, 36, 80, 22, 11, '#E0EDE6'),
        rect(-22, 45, 44, 4, 2, '#B7CFC1'),
      ],
      { x: 162, y: 94, scale: 0.8, turn: 3 },
    ),
    badge('tick', { x: 214, y: 46, scale: 0.8 }),
  ];
}

/** "Log in" in Traditional Chinese, as outlines: the project's font has no such characters. */
const logIn = [
  'M6 7L6-3L31-3Q30-5 29-6Q28-10 26-12L34-15L20-15L20-41Q15-37 9-35Q8-36 7-38Q6-39 4-41Q3-42 2-44Q7-46 13-50Q16-52 19-54Q18-55 17-56Q15-58 13-60Q10-61 8-63L15-69Q17-68 19-67Q22-65 24-63Q25-62 26-61Q29-65 31-68Q33-70 34-72L10-72L10-81L39-81L41-82L49-78Q47-70 42-64Q40-61 38-58L63-58Q61-60 60-62Q54-71 49-81L60-85Q62-79 65-74Q65-74 65-75Q68-77 71-79Q73-82 75-84L84-78Q80-74 76-71Q73-69 70-67Q72-64 75-62Q75-62 76-62Q79-65 82-67Q85-70 87-72L95-66Q91-62 86-59Q84-57 82-55Q82-55 82-55Q90-49 99-46Q97-44 96-43Q94-41 93-39Q92-37 91-35Q85-38 80-42L80-15L64-15L74-13Q72-9 70-5Q70-4 69-3L94-3L94 7L6 7M67-33L32-33L32-24L67-24L67-33M22-42L78-42Q76-44 73-47Q71-49 68-52L68-48L33-48L33-52Q33-52 33-52Q28-47 22-42M42-5L38-3L57-3Q58-5 58-6Q60-8 61-11Q61-13 62-15L38-15Q39-13 40-10Q42-7 42-5',
  'M123-67L123-79L151-79L151-67L123-67M145-79L158-79Q158-75 158-69Q159-62 160-56Q161-49 164-42Q166-34 171-27Q175-20 182-14Q188-7 198-2Q196-1 194 1Q192 3 191 5Q189 7 188 9Q178 3 172-4Q165-12 160-20Q155-28 152-36Q149-45 148-53Q146-60 146-67Q145-74 145-79M141-57L155-55Q151-40 146-28Q140-16 132-7Q124 3 114 9Q113 8 111 6Q109 4 106 2Q104 0 103-1Q118-9 128-23Q137-38 141-57',
];

/**
 * The two outlines share one coordinate system, in which the second character starts just past x =
 * 100, so they need no offset of their own and the place moves the pair as one. Their heights are
 * mostly negative, counted upwards from a base line at 0; this is why the caller passes y = 18,
 * the same value as for the Latin label. The openings inside a character are contours that run the
 * opposite way to the outer one, so reversing or reordering the points of a contour could fill
 * them in.
 */
const signInGlyphs = (place: Place): Shape =>
  group(
    logIn.map((outline) => path(outline, C.WHITE)),
    place,
  );
