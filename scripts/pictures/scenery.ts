/*
 * Builds the people's poses and the larger props of the pictures as SVG markup. Shapes are plain
 * strings, so they can be joined, nested or passed in as the content of another shape. The
 * functions draw around an origin of their own and leave position, scale and turn to the place
 * they hand to group. Within a group the order of the list is the order of painting, so moving an
 * entry changes what covers what.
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
  radial,
  rect,
  stroke,
} from './canvas';
import type { Expression, Look } from './people';
import { arm, bust } from './people';
import { TOOTH } from './teeth';
import { INK } from './things';

/** People stand behind the floor's edge: whatever hangs below it is cut along the floor's curve. */
export const standing = (w: number, floor: number, shapes: readonly Shape[] | Shape): Shape =>
  clipped(
    path(`M -40 -60 H ${w + 40} V ${floor} Q ${w / 2} ${floor + 20} -40 ${floor} Z`, '#000'),
    shapes,
  );

/** A person who waves, points or cheers with the arm on the picture's right (or both). */
export function cheering(look: Look, expression: Expression, place: Place, both = true): Shape {
  // The arms are painted before the bust, so the body hides where they begin. Both arms run
  // through three points, from the shoulder outwards to the hand, and the left one is the right
  // one with x negated; a change to one pose needs the same change in the other.
  return group(
    [
      both
        ? arm(
            look,
            [
              [-74, 130],
              [-134, 84],
              [-112, 10],
            ],
            'open',
            { width: 40 },
          )
        : '',
      arm(
        look,
        [
          [74, 130],
          [134, 84],
          [112, 10],
        ],
        'open',
        { width: 40 },
      ),
      bust(look, expression),
    ],
    place,
  );
}

/**
 * Keeps just the arm at positive x. To have someone wave on the other side, callers flip the whole
 * figure through its place.
 */
export const waving = (look: Look, expression: Expression, place: Place): Shape =>
  cheering(look, expression, place, false);

export function pointing(look: Look, expression: Expression, place: Place): Shape {
  // Unlike in cheering, the arm comes after the bust: its lower points pass close to the body and
  // must lie over the clothes instead of vanishing behind them.
  return group(
    [
      bust(look, expression),
      arm(
        look,
        [
          [70, 136],
          [112, 176],
          [146, 108],
        ],
        'point',
        { width: 38 },
      ),
    ],
    place,
  );
}

/** The light in which a clear thing shows against clothes. */
export const halo = circle(0, 0, 84, radial(['#FFFFFF@0.95', '#FFFFFF@0.8', '#FFFFFF@0']));

/** Two hands in front of the body, holding something. */
export function presenting(look: Look, expression: Expression, held: Shape, place: Place): Shape {
  // The order makes the grip: body, then the held thing, then the fists over its edges. The thing
  // is centred at (0, 162), and the hands end at x = −52 and 52, 30 units below that centre, so it
  // should be drawn around its own origin at roughly that width. The arms mirror each other,
  // including the sign of handTurn.
  return group(
    [
      bust(look, expression),
      group(held, { x: 0, y: 162 }),
      arm(
        look,
        [
          [-76, 144],
          [-108, 218],
          [-52, 192],
        ],
        'fist',
        { width: 38, handTurn: 70 },
      ),
      arm(
        look,
        [
          [76, 144],
          [108, 218],
          [52, 192],
        ],
        'fist',
        { width: 38, handTurn: -70 },
      ),
    ],
    place,
  );
}

/**
 * A reception desk whose parts follow from the width w. With w = 200 the top runs from −100 to
 * 100, the front is set in by 6 on both sides to 188, and the shadow gets 112. The front begins at
 * y = 0 and meets the floor at 62; the top is painted over its upper edge. The tooth emblem keeps
 * its size whatever the width.
 */
export function desk(
  w: number,
  place: Place = {},
  front: readonly string[] = [C.WHITE, '#D4E6F5'],
): Shape {
  return group(
    [
      floorShadow(0, 62, w * 0.56),
      rect(-w / 2 + 6, 0, w - 12, 62, 8, linear(front, 60)),
      rect(-w / 2, -9, w, 13, 6, linear([C.LIGHT_BLUE, C.CURIOUS_BLUE], 0)),
      circle(0, 32, 16, C.WHITE),
      group(path(TOOTH, C.LIGHT_BLUE), { y: 32, scale: 0.18 }),
    ],
    place,
  );
}

export function dentalChair(place: Place = {}): Shape {
  // Painted from back to front: pole, beam of light, lamp, foot, then the seat. A cushion is a
  // dark stroke with a slightly thinner, lighter one 3 units higher, which leaves a dark rim below
  // as shading. Both follow the line of the white shell, so bending the chair means changing
  // shell, dark and light strokes together.
  return group(
    [
      floorShadow(4, 68, 96),
      stroke('M 78 44 V -84 Q 78 -108 98 -100', '#B7CADD', 7),
      path('M 96 -70 L 128 -30 L 70 -16 Z', '#FFF3C4', 'opacity="0.6"'),
      group(
        [
          path('M -20 -8 H 20 Q 18 12 0 12 Q -18 12 -20 -8 Z', linear([C.WHITE, '#B7CADD'])),
          ellipse(0, 10, 13, 4, C.SUNGLOW),
        ],
        { x: 98, y: -88, turn: 16 },
      ),
      rect(-16, 22, 34, 40, 6, linear(['#E6EFF7', '#A9BFD5'], 0)),
      rect(-42, 58, 90, 11, 5.5, linear(['#C3D3E3', '#8FA7C0'])),
      // The seat in three cushions on one white shell.
      stroke('M -82 -54 L -40 14 L 38 18 L 74 50', '#DCE8F3', 30),
      stroke('M -79 -58 L -47 -6', '#1F7FC0', 23),
      stroke('M -34 5 L 32 8', '#1F7FC0', 23),
      stroke('M 47 16 L 72 38', '#1F7FC0', 21),
      stroke('M -80 -61 L -48 -9', C.LIGHT_BLUE, 20),
      stroke('M -34 2 L 32 5', C.LIGHT_BLUE, 20),
      stroke('M 47 13 L 72 35', C.LIGHT_BLUE, 18),
      stroke('M -94 -82 L -88 -73', C.DODGER_BLUE, 22),
      stroke('M -80 -66 L -56 -28 M -30 -3 L 20 -1', C.WHITE, 3, 'opacity="0.4"'),
      stroke('M -28 -20 L 10 -18 Q 16 -18 16 -8', '#C3D3E3', 8),
    ],
    place,
  );
}

/** A flat screen on a stand, 160 by 104, its content around (0, 0). */
export function monitor(content: Shape, place: Place = {}): Shape {
  // The case is 168 by 112 and the glass 156 by 100, which leaves a rim of 6 all round. Content is
  // clipped to the glass, from −78 to 78 across and −50 to 50 down, so it may be larger than the
  // screen without spilling over the case.
  return group(
    [
      floorShadow(0, 92, 62),
      rect(-10, 50, 20, 36, 3, '#AFC4D9'),
      rect(-36, 82, 72, 9, 4.5, '#9DB5CD'),
      lifted(rect(-84, -56, 168, 112, 10, linear(['#3C4C78', INK], 50)), 5),
      clipped(rect(-78, -50, 156, 100, 6, '#000'), [
        rect(-78, -50, 156, 100, 0, linear(['#1B4E86', '#12305F'], 60)),
        content,
      ]),
    ],
    place,
  );
}

export function sanitiser(place: Place = {}): Shape {
  // The cross is centred at y = 8, the middle of the label that runs from −6 to 22. The pale
  // streak comes last, so it lies over label and bottle alike and reads as a reflection.
  return group(
    [
      floorShadow(0, 40, 26),
      stroke('M 0 -34 V -46 H -16', '#8FA7C0', 6),
      rect(-9, -38, 18, 12, 3, C.WHITE),
      rect(-20, -28, 40, 68, 10, linear(['#C9F3EA', '#6ED3BF'], 30)),
      rect(-20, -6, 40, 28, 0, C.WHITE, 'opacity="0.92"'),
      stroke('M 0 0 V 16 M -8 8 H 8', C.TEALISH, 5),
      rect(-14, -22, 4, 56, 2, C.WHITE, 'opacity="0.5"'),
    ],
    place,
  );
}

export function pin(place: Place = {}, color: readonly string[] = ['#FF8F88', '#E8455A']): Shape {
  // The tip is at (0, 0), so place names the very spot on a map that is marked, and scaling or
  // turning keeps the tip there. The round head has its centre 36 units above, where the white dot
  // sits.
  return group(
    [
      ellipse(0, 1, 12, 3.6, INK, 'opacity="0.16"'),
      path(
        'M 0 0 C -8 -14 -20 -22 -20 -36 A 20 20 0 1 1 20 -36 C 20 -22 8 -14 0 0 Z',
        linear(color, 50),
      ),
      circle(0, -36, 8.4, C.WHITE),
    ],
    place,
  );
}

export function van(place: Place = {}): Shape {
  // Tyre and hub are joined into one shape, so the two wheels differ in x alone. They reach down
  // to 46 + 15 = 61, right at the shadow on the floor.
  const wheel = (x: number) => circle(x, 46, 15, INK) + circle(x, 46, 6.4, '#C9DAEA');
  // The cab is painted first and the load box overlaps it by 4 units, which closes the seam. The
  // dark band crosses both, and the wheels come last to cover it. The streaks on the left make the
  // van drive to the right; a flipped place would take them along.
  return group(
    [
      floorShadow(2, 60, 112),
      path(
        'M 34 -28 H 66 Q 74 -28 79 -20 L 94 6 Q 100 10 100 18 V 44 H 34 Z',
        linear([C.WHITE, '#D3E4F3'], 50),
      ),
      path('M 50 -18 H 66 L 80 6 H 50 Z', linear(['#BFE9FF', '#6FC2EA'], 50)),
      rect(-98, -46, 136, 90, 9, linear(['#63CDF7', C.LIGHT_BLUE, C.CURIOUS_BLUE], 35)),
      circle(-30, -4, 25, C.WHITE, 'opacity="0.95"'),
      group(path(TOOTH, C.LIGHT_BLUE), { x: -30, y: -5, scale: 0.29 }),
      rect(-98, 32, 198, 12, 4, '#1F62A3'),
      rect(92, 20, 9, 9, 3, C.SUNGLOW),
      wheel(-58),
      wheel(62),
      stroke('M -132 -14 H -112 M -142 6 H -114 M -130 26 H -112', '#9AD4F2', 5),
    ],
    place,
  );
}

/** An open laptop from behind: we stand on the visitor's side of the desk. */
export function laptop(place: Place = {}): Shape {
  // The lid stands on y = 0, so place gives the point on the desk where the laptop rests. The
  // tooth sits near the middle of the lid's back.
  return group(
    [
      path(
        'M -50 0 L -46 -56 Q -45 -62 -39 -62 H 39 Q 45 -62 46 -56 L 50 0 Z',
        linear([C.WHITE, '#C3D5E7'], 50),
      ),
      group(path(TOOTH, '#8FD0F2'), { y: -32, scale: 0.17 }),
      rect(-56, -2, 112, 6, 3, '#9DB5CD'),
    ],
    place,
  );
}

export function envelope(place: Place = {}): Shape {
  // The lower fold is painted before the flap, because the flap's rounded point comes down to
  // about y = 10, below the fold's upper edge at 2, and has to lie on top of it.
  return group(
    [
      lifted(rect(-52, -34, 104, 70, 8, linear([C.WHITE, '#DCEBF8'], 60)), 5),
      path('M -50 34 L -12 2 H 12 L 50 34 Z', '#CFE2F2'),
      path(
        'M -50 -32 Q -52 -34 -46 -34 H 46 Q 52 -34 50 -32 L 6 8 Q 0 13 -6 8 Z',
        linear([C.LIGHT_BLUE, C.CURIOUS_BLUE], 60),
      ),
    ],
    place,
  );
}
