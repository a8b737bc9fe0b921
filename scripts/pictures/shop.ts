/*
 * Describes the pictures of the shop, its warranty pages and its onboarding slides as a table from
 * file name to picture. Small helpers supply what recurs: a disc for single products, a round
 * table, a warranty card, a carton and a wide card. The shapes are wrapped in functions, so
 * loading the table draws nothing until a picture is encoded. Product pictures are always laid out
 * on a 120 by 120 field and scaled to the size asked for: at 100 the factor is 0.833, and the
 * disc's radius of 56 becomes about 46.7.
 */
import { Colors as C } from '../../app/core/constants/Colors';
import type { Place, Shape } from './canvas';
import {
  circle,
  clipped,
  ellipse,
  floorShadow,
  group,
  lifted,
  linear,
  path,
  rect,
  stroke,
  text,
} from './canvas';
import { arun, bust, leo, mei, nina, sari } from './people';
import type { Picture } from './picture';
import { still } from './picture';
import { halo, presenting, standing, waving } from './scenery';
import { aligner, TOOTH, tooth } from './teeth';
import {
  alignerCase,
  badge,
  breathSpray,
  bubble,
  cloud,
  coin,
  confetti,
  flossBox,
  ground,
  holding,
  INK,
  lines,
  magnifier,
  phone,
  plant,
  shield,
  shoppingBag,
  sparkle,
  toothbrush,
  toothpaste,
  waterFlosser,
  whiteningPen,
} from './things';

/** A product on its own: the soft disc behind it is the same for the whole shelf. */
const product = (
  shapes: () => readonly Shape[],
  colors: readonly string[] = ['#F2FAFF', '#CBEAFB'],
  size = 120,
): Picture =>
  still(size, size, () =>
    group(
      [
        circle(60, 60, 56, linear(colors, 60)),
        ellipse(60, 106, 34, 5, INK, 'opacity="0.12"'),
        ...shapes(),
      ],
      {
        scale: size / 120,
      },
    ),
  );

/** Where products stand in a row: a low round table. */
const podium = (
  x: number,
  y: number,
  rx: number,
  colors: readonly string[] = [C.WHITE, '#D5E9F8'],
): Shape =>
  [
    ellipse(x, y + 30, rx * 1.05, rx * 0.16, INK, 'opacity="0.12"'),
    path(
      `M ${x - rx} ${y} V ${y + 22} Q ${x} ${y + 22 + rx * 0.34} ${x + rx} ${y + 22} V ${y} Z`,
      linear(colors, 0),
    ),
    ellipse(x, y, rx, rx * 0.15, linear([C.WHITE, '#EAF5FD'], 0)),
  ].join('');

/**
 * A card of 124 by 80 around its own centre. The barcode is a fixed pattern, so repeated runs give
 * the same picture: bars start 5.7 units apart, from −48 to 43.2. Indexes divisible by 3 are 3.6
 * wide, of the rest those that leave 1 when divided by 4 are 1.6, and the others 2.4. Index 9
 * meets both tests and is 3.6, because the first one wins. The widest bar still leaves a gap of
 * 2.1. Switching highlight off removes the yellow frame but keeps the number, which is painted
 * after the frame to stay readable.
 */
const warrantyCard = (place: Place, highlight = true): Shape =>
  group(
    [
      lifted(rect(-62, -40, 124, 80, 9, linear([C.WHITE, '#E6F3FC'], 50)), 5),
      path(
        'M -62 -16 V -31 Q -62 -40 -53 -40 H 53 Q 62 -40 62 -31 V -16 Z',
        linear([C.LIGHT_BLUE, C.CURIOUS_BLUE], 0),
      ),
      group(path(TOOTH, C.WHITE), { x: -48, y: -28, scale: 0.12 }),
      rect(-36, -31, 48, 6, 3, C.WHITE, 'opacity="0.85"'),
      ...Array.from({ length: 17 }, (_, i) =>
        rect(-48 + i * 5.7, -4, i % 3 === 0 ? 3.6 : i % 4 === 1 ? 1.6 : 2.4, 17, 0, INK),
      ),
      highlight
        ? rect(-54, 17, 108, 17, 5, '#FFF0C2', `stroke="${C.ORANGE}" stroke-width="2"`)
        : '',
      text('S/N 0123 4567', 0, 29.6, 11, INK, { weight: 800 }),
    ],
    place,
  );

/**
 * A carton seen slightly from the right, with its front from −38 to 38 and its foot on the shadow
 * at y = 66. The side is painted first and starts at x = 36, so the front overlaps it by 2 units
 * and no gap shows between them. The side's shade starts from the second front colour, which keeps
 * the two faces related; a list with a single colour falls back to blue. Content is painted over
 * the front around the carton's centre and is not clipped, so callers have to scale it down to
 * fit, as they do with toothbrushes at about half size.
 */
const box = (place: Place, colors: readonly string[], content: Shape): Shape =>
  group(
    [
      floorShadow(2, 66, 46),
      path('M 36 -62 L 50 -54 V 58 L 36 66 Z', linear([colors[1] ?? C.CURIOUS_BLUE, '#1A5C9E'])),
      rect(-38, -62, 76, 128, 4, linear(colors, 60)),
      content,
    ],
    place,
  );

/** A card that fills the width, with room for words on its left. */
const banner = (shapes: () => readonly Shape[], onDark = false): Picture =>
  still(350, 172, shapes, { onDark, dither: 0.8 });

/**
 * A video call for the inside of a phone: a 100 by 200 background around (0, 0) with a happy face
 * over it. It does no clipping of its own, so it belongs inside phone instead of standing free in
 * a picture. Because it is one shape, it can also open a longer list whose later entries cover it,
 * as on the promotions slide, where a white panel from y = 54 to 104 lies across its lower part.
 */
const smilingScreen = (who: typeof mei): Shape =>
  [
    rect(-50, -100, 100, 200, 0, linear(['#D8F1FF', '#8FD0F2'])),
    bust(who, { eyes: 'happy' }, { x: 0, y: 0, scale: 0.8 }),
  ].join('');

/**
 * The keys matter beyond lookup: encode chooses the format by their ending, and drawSheet finds
 * the file and its size by them, so a renamed key needs a renamed file. Pictures filled with wide
 * gradients raise dither to 0.8 against visible bands. Slides marked onDark have no background of
 * their own and leave the corners clear for the gradient behind. Where standing gets a floor below
 * the picture's height, such as 140 in one 124 high, the cut stays out of sight; on the sign-in
 * slide, 338 of 360, the curve shows.
 */
export const shop: Record<string, Picture> = {
  'toothbrushes.png': product(() => [
    toothbrush({ x: 44, y: 62, scale: 0.48, turn: -10 }),
    toothbrush({ x: 76, y: 62, scale: 0.48, turn: 10 }, C.TEALISH, false),
  ]),
  'toothpastes.png': product(
    () => [
      toothpaste({ x: 47, y: 62, scale: 0.52, turn: -8 }),
      toothpaste({ x: 78, y: 64, scale: 0.46, turn: 9 }, C.LIGHT_BLUE),
    ],
    ['#EEFBF7', '#BFEBE0'],
  ),
  'breath_shield.png': product(() => [breathSpray({ x: 64, y: 64, scale: 0.6 })]),
  'floss.png': product(() => [flossBox({ x: 54, y: 62, scale: 0.78 })], ['#F7F2FF', '#DDCFFB']),
  'dorvik_invisible_braces.png': product(() => [
    aligner({ x: 60, y: 62, scale: 0.66 }),
    sparkle(92, 34, 7, C.SAFFRON_YELLOW),
  ]),
  'dorvik_clear_aligner.png': still(164, 164, () => [
    circle(82, 82, 78, linear(['#F2FAFF', '#BFE5FA'], 60)),
    alignerCase({ x: 82, y: 112, scale: 0.8 }),
    aligner({ x: 82, y: 46, scale: 0.66 }),
    sparkle(134, 46, 8, C.WHITE),
  ]),
  'dorvik_vidiv_toothbrush.png': still(164, 164, () => [
    circle(82, 82, 78, linear(['#EEFBF7', '#A9E4D6'], 60)),
    podium(82, 130, 44),
    toothbrush({ x: 66, y: 74, scale: 0.64 }),
    toothbrush({ x: 100, y: 80, scale: 0.56 }, C.TEALISH),
  ]),
  // Shown 50 points square beside an order.
  'retainer_product.png': product(() => [aligner({ x: 60, y: 58, scale: 0.74 })], undefined, 100),
  'Retainers_2.png': product(
    () => [
      alignerCase({ x: 60, y: 74, scale: 0.6 }, C.TEALISH),
      aligner({ x: 60, y: 30, scale: 0.42 }, C.TEALISH),
    ],
    ['#EEFBF7', '#BFEBE0'],
    100,
  ),
  'Whitening_Pen.png': product(
    () => [
      whiteningPen({ x: 60, y: 64, scale: 0.58, turn: 24 }),
      sparkle(36, 38, 9, C.SAFFRON_YELLOW),
      sparkle(88, 88, 6, C.ORANGE),
    ],
    ['#FFFAEC', '#FFE7AC'],
    100,
  ),

  'empty_cart.png': still(240, 200, () => [
    ground(240, 200, 'sky', 0),
    shoppingBag({ x: 116, y: 112 }),
    plant({ x: 204, y: 152, scale: 0.72 }),
    sparkle(46, 66, 9, C.SAFFRON_YELLOW),
  ]),
  'empty_shop.png': still(240, 200, () => [
    ground(240, 200, 'mint', 1),
    rect(58, 74, 124, 102, 6, linear([C.WHITE, '#D8ECE7'], 40)),
    rect(
      74,
      108,
      44,
      40,
      5,
      linear(['#BFE9FF', '#6FC2EA'], 50),
      `stroke="${C.WHITE}" stroke-width="4"`,
    ),
    rect(132, 104, 34, 72, 5, linear([C.TEALISH, '#0C9A80'])),
    circle(158, 142, 3, C.WHITE),
    ...[0, 1, 2, 3, 4, 5].map((i) =>
      path(
        `M ${48 + i * 24} 62 H ${72 + i * 24} V 88 A 12 12 0 0 1 ${48 + i * 24} 88 Z`,
        i % 2 ? C.WHITE : C.BITTERSWEET,
      ),
    ),
    rect(45, 48, 150, 18, 6, linear([C.BITTERSWEET, '#DB4456'], 0)),
    tooth({ x: 208, y: 154, scale: 0.4 }),
    lifted(rect(76, 116, 40, 18, 4, C.SUNGLOW), 2),
    lines(82, 122, [28], 8, INK),
  ]),
  'empty_orders.png': still(240, 200, () => [
    ground(240, 200, 'sun', 2),
    group(
      [
        floorShadow(4, 44, 66),
        path('M -56 -22 L 0 -2 L 0 48 L -56 26 Z', linear(['#F3C48E', '#E5AD70'])),
        path('M 56 -22 L 0 -2 L 0 48 L 56 26 Z', linear(['#DDA062', '#C98A4D'])),
        path('M 0 -44 L 56 -22 L 0 -2 L -56 -22 Z', '#A86F3A'),
        path('M -56 -22 L 0 -2 L -22 18 L -82 -4 Z', '#FFDDB0'),
        path('M 56 -22 L 0 -2 L 24 18 L 84 -4 Z', '#F5C993'),
        path('M -56 -22 L 0 -44 L -16 -64 L -76 -42 Z', '#FFE6C4'),
        path('M 56 -22 L 0 -44 L 18 -64 L 76 -42 Z', '#FBD4A4'),
      ],
      { x: 116, y: 126, scale: 1.05 },
    ),
    sparkle(104, 44, 9, C.ORANGE),
    sparkle(134, 30, 6, C.WHITE),
    tooth({ x: 204, y: 152, scale: 0.4 }),
  ]),
  'referral_no_products.png': still(240, 200, () => [
    ground(240, 200, 'lilac', 1),
    lifted(rect(52, 46, 128, 116, 12, C.WHITE), 5),
    ...[0, 1, 2, 3].map((i) =>
      rect(
        64 + (i % 2) * 56,
        58 + Math.floor(i / 2) * 50,
        48,
        42,
        8,
        '#EAE2FB',
        `stroke="#C9B4F5" stroke-width="2" stroke-dasharray="5 5"`,
      ),
    ),
    group(magnifier(tooth({ scale: 0.36 }, { face: 'sad' })), { x: 168, y: 126, scale: 0.8 }),
  ]),

  'shop_happy_img.png': still(164, 124, () => [
    rect(0, 0, 164, 124, 0, linear(['#FFF4D8', '#FFDB8C'], 60)),
    circle(120, 48, 52, C.WHITE, 'opacity="0.35"'),
    standing(164, 140, waving(nina, { eyes: 'happy' }, { x: 58, y: 54, scale: 0.42 })),
    shoppingBag({ x: 126, y: 86, scale: 0.46 }),
    toothbrush({ x: 118, y: 40, scale: 0.22, turn: -8 }),
  ]),
  'activate_warranty.png': still(164, 124, () => [
    ground(164, 124, 'sun', 1),
    toothbrush({ x: 50, y: 62, scale: 0.5, turn: -8 }),
    shield({ x: 102, y: 62, scale: 0.78 }),
    sparkle(140, 32, 8, C.WHITE),
    sparkle(30, 30, 6, C.ORANGE),
  ]),
  'warranty_banner.png': still(131, 173, () => [
    path('M 8 173 V 92 Q 10 30 70 24 Q 131 24 131 80 V 173 Z', linear(['#CDEBFB', '#8ED3F5'], 60)),
    standing(
      131,
      190,
      presenting(nina, { eyes: 'happy' }, halo + aligner({ scale: 0.86, y: -14 }), {
        x: 68,
        y: 70,
        scale: 0.54,
      }),
    ),
    sparkle(22, 66, 8, C.WHITE),
  ]),
  'cross_sell_banner_image.png': still(327, 451, () => [
    rect(0, 0, 327, 451, 24, linear(['#E6F6FF', '#A9DCF7'], 75)),
    clipped(rect(0, 0, 327, 451, 24, '#000'), [
      circle(164, 190, 150, C.WHITE, 'opacity="0.4"'),
      circle(294, 60, 70, C.WHITE, 'opacity="0.25"'),
      path('M 0 396 Q 164 366 327 396 V 451 H 0 Z', C.LIGHT_BLUE, 'opacity="0.5"'),
      presenting(mei, { eyes: 'happy' }, alignerCase({ scale: 0.9, y: 4 }), {
        x: 164,
        y: 170,
        scale: 1.12,
      }),
      aligner({ x: 70, y: 74, scale: 0.62, turn: -10 }),
      group(bubble(78, 54, tooth({ scale: 0.36 }), {}), { x: 268, y: 72 }),
    ]),
    sparkle(40, 178, 11, C.WHITE),
    sparkle(292, 196, 9, C.SAFFRON_YELLOW),
  ]),
  'find_serial_no_1.png': still(320, 200, () => [
    ground(320, 200, 'sky', 0),
    box(
      { x: 72, y: 108, scale: 0.98 },
      ['#62CCF6', C.CURIOUS_BLUE],
      toothbrush({ y: -4, scale: 0.54 }, C.TEALISH),
    ),
    box(
      { x: 132, y: 122, scale: 0.76 },
      ['#FFFFFF', '#CFE2F2'],
      waterFlosser({ y: 2, scale: 0.5 }),
    ),
    warrantyCard({ x: 222, y: 108, scale: 1.16, turn: 4 }),
  ]),
  'find_serial_no_3.png': still(320, 200, () => [
    ground(320, 200, 'mint', 1),
    box(
      { x: 86, y: 108, scale: 0.98 },
      ['#5FDCC0', '#0FA586'],
      toothbrush({ y: -4, scale: 0.56 }, C.LIGHT_BLUE, false),
    ),
    warrantyCard({ x: 212, y: 108, scale: 1.2, turn: -4 }),
  ]),
  'troubleshooting-vidiv-video-cover.png': still(
    340,
    192,
    () => [
      rect(0, 0, 340, 192, 0, linear(['#2E95D3', '#1A4F93', INK], 50)),
      circle(240, 96, 110, C.WHITE, 'opacity="0.07"'),
      circle(240, 96, 74, C.WHITE, 'opacity="0.07"'),
      toothbrush({ x: 242, y: 98, scale: 0.86, turn: 14 }),
      toothbrush({ x: 292, y: 108, scale: 0.7, turn: 24 }, C.TEALISH),
      group(
        [
          circle(0, 0, 26, C.SUNGLOW),
          ...[0, 45, 90, 135].map(
            (a) => `<g transform="rotate(${a})">${rect(-5, -32, 10, 64, 3, C.SUNGLOW)}</g>`,
          ),
          circle(0, 0, 11, '#1F5E9F'),
        ],
        { x: 78, y: 74 },
      ),
      group(
        [
          circle(0, 0, 16, '#8FD0F2'),
          ...[0, 45, 90, 135].map(
            (a) => `<g transform="rotate(${a})">${rect(-3.4, -21, 6.8, 42, 2, '#8FD0F2')}</g>`,
          ),
          circle(0, 0, 7, '#1F5E9F'),
        ],
        { x: 122, y: 112 },
      ),
    ],
    { dither: 0.8 },
  ),
  // As tall as a phone, with the confetti above the texts and clear of the close button.
  'warranty_success_popup_background.png': still(
    200,
    432,
    () => [
      rect(0, 0, 200, 432, 0, linear(['#DFF7F0', '#F4FCF9', C.WHITE], 90)),
      circle(0, 60, 60, C.WHITE, 'opacity="0.6"'),
      circle(205, 150, 50, C.WHITE, 'opacity="0.6"'),
      group(confetti(150, 26, 14, 9), { x: 10, y: 10, opacity: 0.75 }),
    ],
    { dither: 0.8 },
  ),

  'banner_invisible_braces.png': still(
    335,
    160,
    () => [
      rect(0, 0, 335, 160, 0, linear(['#E9F7FF', '#A6DBF7'], 20)),
      circle(256, 84, 92, C.WHITE, 'opacity="0.4"'),
      standing(335, 190, bust(sari, { eyes: 'happy' }, { x: 278, y: 74, scale: 0.58 })),
      aligner({ x: 180, y: 84, scale: 0.86, turn: -6 }),
      sparkle(232, 28, 9, C.SAFFRON_YELLOW),
    ],
    { dither: 0.8 },
  ),
  'Dorvik_fresh_card.png': banner(() => [
    rect(0, 0, 350, 172, 0, linear(['#EFFBF7', '#B5E9DC'], 10)),
    circle(274, 92, 96, C.WHITE, 'opacity="0.42"'),
    podium(270, 128, 68),
    toothpaste({ x: 238, y: 80, scale: 0.58 }),
    breathSpray({ x: 276, y: 84, scale: 0.6 }),
    toothbrush({ x: 308, y: 72, scale: 0.6, turn: 6 }, C.TEALISH),
  ]),
  'Dorvik_clear_card.png': banner(
    () => [
      rect(0, 0, 350, 172, 0, linear(['#1670BF', '#2C9ADB', '#58BDEE'], 10)),
      circle(276, 84, 104, C.WHITE, 'opacity="0.1"'),
      circle(276, 84, 70, C.WHITE, 'opacity="0.14"'),
      alignerCase({ x: 270, y: 120, scale: 0.76 }, C.TEALISH),
      aligner({ x: 270, y: 52, scale: 0.68 }),
      sparkle(312, 20, 8, C.WHITE),
      sparkle(216, 40, 6, C.SUNGLOW),
    ],
    true,
  ),
  'Dorvik_social_media.png': banner(() => [
    rect(0, 0, 350, 172, 0, linear(['#FFF3EF', '#FFD0C6'], 10)),
    circle(274, 92, 92, C.WHITE, 'opacity="0.45"'),
    holding(leo, phone(smilingScreen(mei)), { x: 264, y: 92, scale: 0.66 }),
    group(
      bubble(
        50,
        36,
        group(
          path(
            'M 0 11 C -16 0 -12 -11 -5 -10 C -2 -10 0 -7 0 -5 C 0 -7 2 -10 5 -10 C 12 -11 16 0 0 11 Z',
            C.WHITE,
          ),
        ),
        {},
        C.BITTERSWEET,
        'right',
      ),
      { x: 206, y: 46 },
    ),
    group(
      bubble(
        44,
        32,
        circle(0, -4, 4.4, C.WHITE) + path('M -8 9 Q 0 -3 8 9 Z', C.WHITE),
        {},
        C.LIGHT_BLUE,
      ),
      { x: 324, y: 38 },
    ),
  ]),
  'aligner_alignerBox.png': still(244, 244, () => [
    circle(122, 118, 106, linear([C.WHITE, '#CBEAFB'], 60)),
    alignerCase({ x: 122, y: 168, scale: 1.16 }),
    aligner({ x: 122, y: 62, scale: 0.94 }),
    sparkle(206, 62, 12, C.SAFFRON_YELLOW),
    sparkle(36, 84, 9, C.WHITE),
    sparkle(42, 166, 7, C.LIGHT_BLUE),
  ]),
  // Texts and white cards lie over this one: it stays quiet.
  'about_retainer.png': still(
    374,
    368,
    () => [
      rect(0, 0, 374, 368, 0, linear(['#E2F4FE', '#C4E8FA'], 75)),
      circle(338, 34, 96, C.WHITE, 'opacity="0.38"'),
      circle(20, 330, 110, C.WHITE, 'opacity="0.3"'),
      group(path(TOOTH, C.WHITE, 'opacity="0.5"'), { x: 316, y: 74, scale: 0.94, turn: 14 }),
      group(aligner({ scale: 0.9 }), { x: 70, y: 316, opacity: 0.4 }),
    ],
    { dither: 0.8, density: 2.4 },
  ),
  'about_retainer_1.png': still(
    375,
    284,
    () => [
      rect(0, 0, 375, 284, 0, linear(['#DDF3FE', '#9AD6F5'], 70)),
      circle(96, 78, 34, C.WHITE, 'opacity="0.5"'),
      rect(
        232,
        26,
        112,
        112,
        14,
        linear(['#F4FBFF', '#C6E8FA'], 60),
        `stroke="${C.WHITE}" stroke-width="7"`,
      ),
      cloud({ x: 284, y: 84, scale: 0.5 }),
      stroke('M 288 30 V 134 M 236 82 H 340', C.WHITE, 5),
      path('M 0 226 H 375 V 284 H 0 Z', linear([C.WHITE, '#CFE7F6'])),
      rect(0, 220, 375, 10, 0, C.WHITE),
      group(
        [
          ellipse(0, 52, 40, 7, INK, 'opacity="0.12"'),
          toothbrush({ x: -12, y: -32, scale: 0.62, turn: -14 }, C.BITTERSWEET, false),
          toothbrush({ x: 12, y: -34, scale: 0.62, turn: 12 }, C.TEALISH, false),
          path(
            'M -30 -16 H 30 L 25 46 Q 24 52 17 52 H -17 Q -24 52 -25 46 Z',
            linear(['#FFFFFF@0.92', '#B9DEF4@0.92'], 20),
          ),
        ],
        { x: 62, y: 184 },
      ),
      alignerCase({ x: 196, y: 186, scale: 1.04 }),
      aligner({ x: 196, y: 92, scale: 0.8 }),
      plant({ x: 316, y: 190, scale: 1.04 }),
      ...[0, 1, 2, 3].map((i) =>
        circle(144 + i * 30, 52 - (i % 2) * 14, 6 + (i % 3) * 2, C.WHITE, 'opacity="0.6"'),
      ),
    ],
    { dither: 0.8 },
  ),

  // The slides of the refill onboarding stand on bold gradients of their own.
  'exclusive_promotions.png': still(
    270,
    370,
    () => [
      circle(135, 180, 126, C.WHITE, 'opacity="0.12"'),
      circle(135, 180, 92, C.WHITE, 'opacity="0.12"'),
      holding(
        mei,
        phone([
          smilingScreen(mei),
          rect(-50, 54, 100, 50, 0, C.WHITE),
          rect(-38, 66, 76, 6, 3, '#D5E6F3'),
          rect(-38, 66, 52, 6, 3, C.TEALISH),
          circle(14, 69, 6, C.TEALISH),
          text('18 / 24', 0, 88, 12, INK, { weight: 800 }),
        ]),
        { x: 134, y: 158, scale: 1.16 },
      ),
      group(bubble(76, 50, tooth({ scale: 0.34 }), {}), { x: 44, y: 76 }),
      aligner({ x: 224, y: 294, scale: 0.5, turn: 10 }),
      badge('tick', { x: 222, y: 62, scale: 1.1 }),
      sparkle(34, 258, 13, C.SUNGLOW),
    ],
    { onDark: true },
  ),
  'shop_oral_care.png': still(
    270,
    370,
    () => [
      circle(135, 190, 126, C.WHITE, 'opacity="0.14"'),
      podium(135, 300, 112),
      toothbrush({ x: 58, y: 204, scale: 1 }, C.LIGHT_BLUE),
      toothpaste({ x: 108, y: 212, scale: 1.06 }, C.BITTERSWEET),
      breathSpray({ x: 166, y: 218, scale: 0.98 }),
      flossBox({ x: 218, y: 254, scale: 0.74 }),
      group(
        [
          circle(0, 0, 34, linear([C.SUNGLOW, C.NEON_CARROT], 50)),
          text('%', 0, 14, 40, C.WHITE, { weight: 800 }),
        ],
        { x: 210, y: 104, turn: 12 },
      ),
      sparkle(60, 74, 13, C.WHITE),
      sparkle(136, 54, 9, C.SUNGLOW),
    ],
    { onDark: true },
  ),
  'activate_warranty_onboarding.png': still(
    270,
    370,
    () => [
      circle(135, 180, 126, C.WHITE, 'opacity="0.18"'),
      shield({ x: 136, y: 170, scale: 2.3 }, '', ['#62CCF6', '#1F6FB8']),
      toothbrush({ x: 136, y: 172, scale: 0.92, turn: 14 }, C.TEALISH),
      badge('tick', { x: 212, y: 262, scale: 1.7 }),
      warrantyCard({ x: 88, y: 306, scale: 0.86, turn: -8 }, false),
      sparkle(36, 88, 13, C.WHITE),
      sparkle(236, 70, 10, C.WHITE),
    ],
    { onDark: true },
  ),
  'rpOnboardingSignInImage.png': still(
    320,
    360,
    () => [
      circle(160, 170, 140, C.WHITE, 'opacity="0.1"'),
      circle(160, 170, 100, C.WHITE, 'opacity="0.12"'),
      standing(320, 338, [
        waving(arun, { eyes: 'happy', turn: -0.2 }, { x: 84, y: 190, scale: 0.7, flip: true }),
        bust(sari, { eyes: 'happy', turn: -0.25 }, { x: 250, y: 196, scale: 0.7 }),
        bust(mei, {}, { x: 160, y: 184, scale: 0.92 }),
      ]),
      group(bubble(72, 48, tooth({ scale: 0.33 }), {}), { x: 92, y: 52 }),
      coin({ x: 262, y: 84, scale: 0.9 }, '%'),
      sparkle(166, 34, 12, C.SUNGLOW),
    ],
    { onDark: true },
  ),
};
