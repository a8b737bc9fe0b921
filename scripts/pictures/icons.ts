/*
 * Builds the small pictures of the interface: line icons, logos and payment card faces, as three
 * records from file name to Picture. Shapes are strings of SVG markup, so joining them with + also
 * sets the painting order, and whatever comes later covers what came before. Most entries go
 * through a small helper that fixes the canvas, and the rest call still with a size of their own.
 * Outlines needed at several sizes or in several colours are kept as path constants and styled
 * where they are used.
 */
import { Colors as C } from '../../app/core/constants/Colors';
import type { Shape } from './canvas';
import { circle, group, linear, path, rect, stroke, text } from './canvas';
import type { Picture } from './picture';
import { still } from './picture';
import { TOOTH, tooth } from './teeth';
import { badge, INK } from './things';

/**
 * The accent of the line icons. The gradients and the logos name C.LIGHT_BLUE directly, so
 * changing this constant alone leaves them as they are.
 */
const BLUE = C.LIGHT_BLUE;

/** A line icon on the grid of 24, with the line of 2 that all of them share. */
const icon = (draw: Shape, onDark = false): Picture =>
  still(24, 24, () => draw, { density: 6, onDark });
/**
 * Colour comes before width, so an icon that needs just a heavier line still has to pass INK, as
 * down_arrow.png does with 2.2.
 */
const line = (d: string, color: string = INK, width = 2): Shape => stroke(d, color, width);

/**
 * Ten corners, alternating between the outer points and the inner notches. It reaches from 2.6 to
 * 21.4 across and from 2.6 to 20.6 down, which leaves room on the grid of 24 for an outline: with
 * a width of 1.6, another 0.8 is added on each side.
 */
const star =
  'M 12 2.6 L 14.9 8.6 L 21.4 9.5 L 16.7 14.1 L 17.8 20.6 L 12 17.5 L 6.2 20.6 L 7.3 14.1 L 2.6 9.5 L 9.1 8.6 Z';
/**
 * Attributes for a filled path. A stroke in the colour of the fill softens the corners, because
 * the round join replaces each sharp point, and makes the shape 0.8 larger all round. Passing
 * another colour gives a visible rim instead, as star.png does.
 */
const rounded = (color: string) => `stroke="${color}" stroke-width="1.6" stroke-linejoin="round"`;
/**
 * The body alone, mirrored about x = 12 and closed by a flat edge at 16.6. Both icons that use it
 * add the clapper as a separate line from y = 19.6, so moving the lower edge means moving that
 * line too.
 */
const bell =
  'M 12 3.5 C 8.2 3.5 6.4 6.4 6.4 9.6 C 6.4 13.6 4.8 15 4.2 16.6 H 19.8 C 19.2 15 17.6 13.6 17.6 9.6 C 17.6 6.4 15.8 3.5 12 3.5 Z';
/**
 * Centred near 12, 12, which is what its users reckon with. Scaled by 0.34 the centre falls at
 * 4.08, so an offset of 8 puts it at 12.08, in the middle of the white bubble; at full size an
 * offset of 10 puts it at 22, the centre of the disc of 44.
 */
const handset =
  'M 7.2 3.6 L 9.6 7.8 L 7.9 10 C 9 12.6 11.4 15 14 16.1 L 16.2 14.4 L 20.4 16.8 C 20.6 19 18.8 20.6 16.8 20.4 C 9.8 19.6 4.4 14.2 3.6 7.2 C 3.4 5.2 5 3.4 7.2 3.6 Z';
/**
 * The round part runs from y = 4 to 18.4, so its middle is 11.2, the height at which chat.png sets
 * its three dots. The tail below it doesn't count towards that middle.
 */
const speech =
  'M 12 4 C 6.8 4 3.4 7.2 3.4 11.2 C 3.4 13.4 4.4 15.2 6 16.5 L 5.2 20 L 9 18.1 C 9.9 18.3 10.9 18.4 12 18.4 C 17.2 18.4 20.6 15.2 20.6 11.2 C 20.6 7.2 17.2 4 12 4 Z';

/**
 * The mark has to come after the disc, or the disc would hide it. A radius of 11.4 leaves 0.6 of
 * the grid free on each side.
 */
const app = (colors: readonly string[], mark: Shape): Shape =>
  circle(12, 12, 11.4, linear(colors, 60)) + mark;

/**
 * A key is a file name, extension included. The icon helper takes a finished shape, so its
 * argument is worked out while this record is being built, whereas still is handed a function.
 * White line marks with no ground of their own, such as check_mark.png, pass true for onDark;
 * those that carry their own disc, such as right_arrow_filled.png, do not.
 */
export const icons: Record<string, Picture> = {
  'key.png': icon(
    circle(8.4, 15.6, 4.9, 'none', `stroke="${BLUE}" stroke-width="2"`) +
      line('M 12 12 L 20.4 3.6 M 16 8 L 19 11 M 18.4 5.6 L 20.6 7.8', BLUE) +
      circle(7.4, 16.6, 1.3, BLUE),
  ),
  'left_arrow.png': icon(line('M 20 12 H 4.4 M 10.6 5.4 L 4 12 L 10.6 18.6')),
  'right_arrow.png': icon(line('M 9 5 L 16 12 L 9 19', BLUE, 2.2)),
  'down_arrow.png': icon(line('M 5 9 L 12 16 L 19 9', INK, 2.2)),
  'up_arrow.png': icon(line('M 5 15 L 12 8 L 19 15', INK, 2.2)),
  'right_arrow_filled.png': icon(
    circle(12, 12, 11, linear([C.LIGHT_BLUE, C.CURIOUS_BLUE], 50)) +
      line('M 10 7.4 L 14.6 12 L 10 16.6', C.WHITE, 2.2),
  ),
  'icon_back_white.png': icon(line('M 20 12 H 4.4 M 10.6 5.4 L 4 12 L 10.6 18.6', C.WHITE), true),
  'icon_tick_white.png': icon(line('M 4.6 12.6 L 9.6 17.6 L 19.4 6.8', C.WHITE, 3), true),
  'check_mark.png': icon(line('M 4.6 12.6 L 9.6 17.6 L 19.4 6.8', C.WHITE, 3), true),
  'check_mark_blue.png': icon(line('M 4.6 12.6 L 9.6 17.6 L 19.4 6.8', BLUE, 3)),
  'close_black.png': icon(line('M 5.6 5.6 L 18.4 18.4 M 18.4 5.6 L 5.6 18.4')),
  'cancel.png': icon(
    circle(12, 12, 9, '#B6C0CC') + line('M 8.8 8.8 L 15.2 15.2 M 15.2 8.8 L 8.8 15.2', C.WHITE),
  ),
  'icon_plus.png': icon(line('M 12 4.5 V 19.5 M 4.5 12 H 19.5', BLUE, 2.4)),
  'calendar_icon.png': icon(
    rect(3.4, 5, 17.2, 15.6, 3.4, 'none', `stroke="${BLUE}" stroke-width="2"`) +
      line('M 8 3 V 6.6 M 16 3 V 6.6 M 3.8 10 H 20.2', BLUE) +
      circle(8, 14.2, 1.2, BLUE) +
      circle(12, 14.2, 1.2, BLUE) +
      circle(16, 14.2, 1.2, BLUE),
  ),
  'calendar_small.png': icon(
    rect(3.4, 5, 17.2, 15.6, 3.4, 'none', `stroke="${C.CHECKBOX_GRAY}" stroke-width="2"`) +
      line('M 8 3 V 6.6 M 16 3 V 6.6 M 3.8 10 H 20.2', C.CHECKBOX_GRAY),
  ),
  'calendar_date.png': icon(
    rect(3.4, 5, 17.2, 15.6, 3.4, 'none', `stroke="${C.WHITE}" stroke-width="2"`) +
      line('M 8 3 V 6.6 M 16 3 V 6.6 M 3.8 10 H 20.2 M 12 12.6 V 18 M 9.3 15.3 H 14.7', C.WHITE),
    true,
  ),
  'Group.png': icon(
    circle(9, 8, 3.6, 'none', `stroke="${BLUE}" stroke-width="2"`) +
      line('M 2.6 19.6 C 2.6 15.4 5.4 13.8 9 13.8 C 12.6 13.8 15.4 15.4 15.4 19.6', BLUE) +
      line(
        'M 15.6 4.8 C 17.6 5 18.8 6.4 18.8 8.1 C 18.8 9.8 17.6 11.2 15.8 11.4 M 17.6 14.2 C 20 14.8 21.4 16.6 21.4 19.6',
        BLUE,
      ),
  ),
  'music-player-play.png': icon(
    circle(12, 12, 11, linear([C.LIGHT_BLUE, C.CURIOUS_BLUE], 50)) +
      path('M 9.8 7.6 L 16.8 12 L 9.8 16.4 Z', C.WHITE, rounded(C.WHITE)),
  ),
  'play_button.png': still(
    64,
    64,
    () => [
      circle(32, 32, 30, INK, 'opacity="0.45"'),
      circle(32, 32, 30, 'none', `stroke="${C.WHITE}" stroke-width="2.6"`),
      path(
        'M 26.5 21 L 44 32 L 26.5 43 Z',
        C.WHITE,
        `stroke="${C.WHITE}" stroke-width="4" stroke-linejoin="round"`,
      ),
    ],
    { onDark: true },
  ),
  'smile.png': icon(
    circle(12, 12, 9.2, 'none', `stroke="${BLUE}" stroke-width="2"`) +
      line('M 7.8 14 C 9.4 17 14.6 17 16.2 14', BLUE) +
      circle(8.8, 9.6, 1.3, BLUE) +
      circle(15.2, 9.6, 1.3, BLUE),
  ),
  // A window in the shape of a smile over the staff page's progress bar.
  'smile_grey.png': still(145, 45, () => {
    // Kept in one constant because the hole and its outline must follow the same curve. In the
    // middle the opening runs from y = 12, where the upper curve dips, down to 42.
    const smile = 'M 4 5 Q 72.5 19 141 5 Q 130 42 72.5 42 Q 15 42 4 5 Z';
    // With the even-odd rule a point inside the smile lies within two contours and stays
    // unpainted, while a point outside it lies within one and turns white. The rectangle
    // overshoots the canvas of 145 by 45 by 2 on every side, so no bare rim is left. The outline
    // comes second; painted first, its outer half would vanish under the white.
    return [
      path(`M -2 -2 H 147 V 47 H -2 Z ${smile}`, C.WHITE, 'fill-rule="evenodd"'),
      path(smile, 'none', `stroke="${C.SILVER}" stroke-width="2.4" stroke-linejoin="round"`),
    ];
  }),
  'notif.png': icon(
    path(bell, 'none', `stroke="${BLUE}" stroke-width="2" stroke-linejoin="round"`) +
      line('M 9.8 19.6 C 10.6 21.2 13.4 21.2 14.2 19.6', BLUE),
  ),
  'icon_notification.png': icon(
    path(bell, 'none', `stroke="${INK}" stroke-width="2" stroke-linejoin="round"`) +
      line('M 9.8 19.6 C 10.6 21.2 13.4 21.2 14.2 19.6'),
  ),
  'icon_filter.png': icon(
    line('M 3.6 7 H 13 M 18.6 7 H 20.4 M 3.6 17 H 5.4 M 11 17 H 20.4') +
      circle(15.8, 7, 2.7, 'none', `stroke="${INK}" stroke-width="2"`) +
      circle(8.2, 17, 2.7, 'none', `stroke="${INK}" stroke-width="2"`),
  ),
  'star_grey.png': icon(path(star, '#D9DEE5', rounded('#D9DEE5'))),
  'star_blue.png': icon(path(star, BLUE, rounded(BLUE))),
  'star.png': icon(path(star, C.SAFFRON_YELLOW, rounded(C.ORANGE))),
  'star_unfilled.png': icon(
    path(star, 'none', `stroke="${C.CHECKBOX_GRAY}" stroke-width="1.8" stroke-linejoin="round"`),
  ),
  'teeth.png': icon(
    group(path(TOOTH, 'none', `stroke="${BLUE}" stroke-width="12"`), {
      x: 12,
      y: 11.2,
      scale: 0.165,
    }),
  ),
  'icon_share.png': icon(
    line(
      'M 12 15 V 3.6 M 7.6 7.6 L 12 3.4 L 16.4 7.6 M 7.4 11 H 6.4 C 5 11 4.4 11.8 4.4 13 V 18.4 C 4.4 19.8 5.2 20.6 6.6 20.6 H 17.4 C 18.8 20.6 19.6 19.8 19.6 18.4 V 13 C 19.6 11.8 19 11 17.6 11 H 16.6',
      BLUE,
    ),
  ),
  'icon_refer_friend.png': icon(
    circle(9.6, 8, 4, 'none', `stroke="${BLUE}" stroke-width="2"`) +
      line(
        'M 2.8 20 C 2.8 15.8 5.6 14.4 9.6 14.4 C 13.4 14.4 16.2 15.8 16.4 20 M 18.6 7.4 V 13.4 M 15.6 10.4 H 21.6',
        BLUE,
      ),
  ),
  'icon_copy_link.png': icon(
    line(
      'M 10 14 C 8.6 12.6 8.6 10.6 10 9.2 L 13.8 5.4 C 15.4 3.8 17.8 3.8 19.2 5.2 C 20.6 6.6 20.4 9 19 10.4 L 17 12.4 M 14 10 C 15.4 11.4 15.4 13.4 14 14.8 L 10.2 18.6 C 8.6 20.2 6.2 20.2 4.8 18.8 C 3.4 17.4 3.6 15 5 13.6 L 7 11.6',
      BLUE,
    ),
  ),
  // Plain glyphs of their kind: a bubble in the colour people look for, no one's mark.
  'icon_line.png': icon(
    app(
      ['#2BDB73', C.MALACHITE],
      path(
        'M 12 6 C 8 6 5.4 8.4 5.4 11.3 C 5.4 14 7.8 16 10.8 16.4 L 11.4 19 L 14.6 15.9 C 17 15.2 18.6 13.4 18.6 11.3 C 18.6 8.4 16 6 12 6 Z',
        C.WHITE,
      ) + line('M 9 11.4 H 15', C.MALACHITE, 1.8),
    ),
  ),
  'icon_messenger.png': icon(
    app(
      ['#7C8BFF', C.DODGER_BLUE_2],
      path(
        'M 12 5.6 C 7.8 5.6 5 8.4 5 11.8 C 5 13.8 6 15.4 7.4 16.5 V 19.2 L 9.9 17.8 C 10.6 18 11.3 18 12 18 C 16.2 18 19 15.2 19 11.8 C 19 8.4 16.2 5.6 12 5.6 Z',
        C.WHITE,
      ) + [9, 12, 15].map((x) => circle(x, 11.8, 1.1, C.DODGER_BLUE_2)).join(''),
    ),
  ),
  'whatsapp.png': icon(
    app(
      ['#4BE07C', '#1EB954'],
      rect(5.4, 5.6, 13.2, 11.4, 4, C.WHITE) +
        path('M 8 15.6 L 7.4 19.4 L 12 16.4 Z', C.WHITE) +
        group(path(handset, '#1EB954'), { x: 8, y: 7.2, scale: 0.34 }),
    ),
  ),
  'chat.png': icon(
    path(speech, 'none', `stroke="${INK}" stroke-width="2" stroke-linejoin="round"`) +
      [8.4, 12, 15.6].map((x) => circle(x, 11.2, 1.2, INK)).join(''),
  ),
  'settings.png': icon(
    circle(12, 12, 3, 'none', `stroke="${INK}" stroke-width="2"`) +
      path(
        'M 10.2 3.4 H 13.8 L 14.5 6.1 L 16.6 7.3 L 19.3 6.5 L 21.1 9.6 L 19.1 11.5 V 12.5 L 21.1 14.4 L 19.3 17.5 L 16.6 16.7 L 14.5 17.9 L 13.8 20.6 H 10.2 L 9.5 17.9 L 7.4 16.7 L 4.7 17.5 L 2.9 14.4 L 4.9 12.5 V 11.5 L 2.9 9.6 L 4.7 6.5 L 7.4 7.3 L 9.5 6.1 Z',
        'none',
        `stroke="${INK}" stroke-width="1.9" stroke-linejoin="round"`,
      ),
  ),
  'call_icon.png': still(44, 44, () => [
    circle(22, 22, 21, linear(['#35CDAA', C.PERSIAN_GREEN], 50)),
    group(path(handset, C.WHITE), { x: 10, y: 10 }),
  ]),
  'signature_icon.png': still(48, 48, () => [
    stroke(
      'M 6 36 C 12 18 18 14 18 22 C 18 30 12 36 16 36 C 20 36 22 26 26 28 C 29 30 27 35 31 35 C 34 35 36 33 42 33',
      BLUE,
      2.6,
    ),
    stroke('M 6 43 H 42', '#C7D5E3', 2),
    path('M 30 20 L 40 6 L 45 10 L 35 23 L 29 25 Z', INK),
  ]),
  'plus_icon_in_circle.png': still(48, 48, () => [
    circle(24, 24, 22, C.ALICE_BLUE_7, `stroke="${BLUE}" stroke-width="2"`),
    stroke('M 24 15 V 33 M 15 24 H 33', BLUE, 2.8),
  ]),
  'blank_slot.png': still(64, 64, () =>
    circle(
      32,
      32,
      29,
      C.ALICE_BLUE,
      `stroke="${C.FADE_CADET_BLUE}" stroke-width="2" stroke-dasharray="6 5" stroke-linecap="round"`,
    ),
  ),
  'check_circle_green_3x.png': still(96, 96, () => [
    circle(48, 48, 46, '#E1F7F1'),
    badge('tick', { x: 48, y: 48, scale: 1.45 }),
  ]),
  'success_tick.png': still(80, 80, () => badge('tick', { x: 40, y: 38, scale: 1.28 })),
  'hello.png': still(48, 48, () => [
    circle(24, 24, 23, linear(['#FFF2CF', '#FFD98A'], 60)),
    tooth({ x: 24, y: 23, scale: 0.3 }),
    stroke('M 40 8 q 4 2 4 6 M 37 12 q 3 1 3 4', C.NEON_CARROT, 2),
  ]),
};

/**
 * The colour goes to the tooth and the word, while the smile across the tooth stays light blue.
 * That smile runs from 7.6 to 20.4, so its middle is 14, the x of the tooth; the two have to be
 * moved together.
 */
const logo = (color: string): Shape =>
  group(path(TOOTH, color), { x: 14, y: 14.6, scale: 0.262 }) +
  stroke('M 7.6 11 Q 14 17.4 20.4 11', C.LIGHT_BLUE, 2.1) +
  text('Dorvik', 36, 30, 39, color, { weight: 800, anchor: 'start' });

/**
 * The two white logos need a dark page behind them and say so with onDark; the last one brings its
 * own blue square. Their smiles take a blue close to that of the ground, which makes them look cut
 * out of the white tooth. In each, the smile is centred on the tooth, for example 17 to 31 around
 * 24.
 */
export const logos: Record<string, Picture> = {
  'DorvikLogo.png': still(182, 32, () => group(logo(C.WHITE), { x: 9, y: 0.6 }), {
    onDark: true,
  }),
  // On the blue header of the appointment page.
  'icon.png': still(
    111,
    72,
    () => [
      group(path(TOOTH, C.WHITE), { x: 55.6, y: 24, scale: 0.36 }),
      stroke('M 47 19 Q 55.6 27.6 64.2 19', C.DODGER_BLUE, 2.8),
      text('Dorvik', 55.6, 68, 21, C.WHITE, { weight: 800 }),
    ],
    { onDark: true },
  ),
  'dorvik_blue_icon.png': still(48, 48, () => [
    rect(0, 0, 48, 48, 13, linear(['#62CCF6', C.LIGHT_BLUE, C.CURIOUS_BLUE], 50)),
    group(path(TOOTH, C.WHITE), { x: 24, y: 23, scale: 0.3 }),
    stroke('M 17 19 Q 24 26 31 19', C.LIGHT_BLUE, 2.4),
  ]),
};

/**
 * The edge is inset by 0.5 because a stroke of width 1 straddles its path: from 0.5 to 47.5 it
 * fills exactly 0 to 48, and with no inset half of it would be cut off. The mark is a single
 * shape, so callers join their parts first.
 */
const cardFace = (colors: readonly string[], mark: Shape): Picture =>
  still(
    48,
    32,
    () => [
      rect(
        0.5,
        0.5,
        47,
        31,
        5,
        linear(colors, 35),
        'stroke="#FFFFFF" stroke-opacity="0.3" stroke-width="1"',
      ),
      mark,
    ],
    { density: 5 },
  );

/**
 * Marks are not clipped to the card, so they have to respect its rounded corners themselves. The
 * pale wave ends in curves of 5, the radius of the card, and the dark band starts at y = 7, below
 * the upper corners. The two arcs of apple_pay.png share the middle height 16: the first spans
 * 12.4 to 19.6, the second 10.6 to 21.4.
 */
export const cards: Record<string, Picture> = {
  'visa_card.png': cardFace(
    ['#2D5BD0', '#172F86'],
    text('VISA', 24, 21, 14, C.WHITE, { weight: 800 }) +
      rect(9, 25, 30, 2.2, 1.1, C.SAFFRON_YELLOW),
  ),
  'master_card.png': cardFace(
    ['#F58A3C', '#D9413C'],
    path('M 0 20 Q 22 6 48 14 V 27 Q 48 32 43 32 H 5 Q 0 32 0 27 Z', C.WHITE, 'opacity="0.16"') +
      text('Master', 24, 19, 11.4, C.WHITE, { weight: 800 }) +
      text('card', 24, 26.6, 7, C.WHITE, { weight: 700 }),
  ),
  'amex_card.png': cardFace(
    ['#4FB3E8', '#1C74B8'],
    rect(7, 8, 34, 16, 2.4, C.WHITE) + text('AMEX', 24, 20, 11, '#1C74B8', { weight: 800 }),
  ),
  'payment_card.png': cardFace(
    ['#8796B2', '#55658A'],
    rect(0.5, 7, 47, 6, 0, INK, 'opacity="0.6"') +
      rect(6, 18, 9, 6.4, 1.6, C.SAFFRON_YELLOW) +
      rect(20, 20, 20, 2.6, 1.3, C.WHITE, 'opacity="0.8"'),
  ),
  'apple_pay.png': cardFace(
    ['#2A2D38', '#0E1018'],
    rect(7, 9.5, 7, 13, 2, C.WHITE) +
      [0, 1]
        .map((i) =>
          stroke(
            `M ${17 + i * 3} ${12.4 - i * 1.8} Q ${19.6 + i * 4} 16 ${17 + i * 3} ${19.6 + i * 1.8}`,
            C.WHITE,
            1.5,
          ),
        )
        .join('') +
      text('Pay', 34.6, 19.4, 9.6, C.WHITE, { weight: 700 }),
  ),
};
