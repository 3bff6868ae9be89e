/*
 * Builds the Lottie drawings for the big moments of a football game once, when the module loads.
 * The makers of ball and player draw around their own 0, 0, and a placement then moves, turns,
 * scales or fades the figure, either fixed or over time. In a track made with `over`, the first
 * number of each entry is its moment and the rest is the value there. Shapes listed first lie on
 * top, so the order within a list matters.
 */
import { burst } from '../animations/lottie/burst';
import {
  ellipse,
  group,
  line,
  lottieDocument,
  over,
  type Placement,
  rectangle,
} from '../animations/lottie/lottieDocument';

// The moments of a game that have a drawing of their own. All share the ball, the players and the burst.

const LEATHER = '#B5602A';
const WHITE = '#FFFFFF';
/**
 * Green bursts go with kicks and tries that count, red with the missed kick; the other moments
 * burst in yellow, Touchdown and Safety among them.
 */
const GREEN = '#3BD16F';
const RED = '#FF5A4F';
const DARK = '#14232B';
const YELLOW = '#FFD84D';

/**
 * Places count from the middle of the frame, so x and y reach 80 either way here; a figure that
 * starts at x 96 comes in from outside.
 */
const SQUARE = [160, 160] as const;
const POV = [320, 180] as const;

/** A straight line through points: x and y of each. */
function through(...places: readonly number[]) {
  // Takes the flat list in pairs: 0, 66, 0, 14 becomes [0, 66] and [0, 14]. The outer brackets
  // keep each pair whole, as `flatMap` removes one level. After an odd count the last y is 0.
  const points = places.flatMap((x, index) => (index % 2 === 0 ? [[x, places[index + 1] ?? 0]] : []));
  return line({ points });
}

const ball = (length: number, placement: Placement) => {
  const [half, bend, rise] = [length / 2, length / 4, length * 0.4];
  // Two tips are enough for the whole outline, as handles count from their own point. At length 40
  // the upper edge leaves -20, 0 towards -10, -16 and reaches 20, 0 from 10, -16, so it rises 12
  // at its middle; the way back mirrors it below.
  const leather = line({
    points: [
      [-half, 0],
      [half, 0],
    ],
    handlesOut: [
      [bend, -rise],
      [-bend, rise],
    ],
    handlesIn: [
      [bend, rise],
      [-bend, -rise],
    ],
    isClosed: true,
  });
  const lace = length / 10;
  const laces = [-1, 0, 1].map((place) => through(place * lace, -lace, place * lace, lace));
  // The laces must stand before the leather, whose fill would otherwise cover them.
  return group(
    [
      group([through(-2 * lace, 0, 2 * lace, 0), ...laces], { stroke: WHITE, strokeWidth: length / 20 }),
      group([leather], { fill: LEATHER, stroke: WHITE, strokeWidth: length / 24 }),
    ],
    {},
    placement,
  );
};

const outline = { stroke: WHITE, strokeWidth: 3 };
/** Seen from the front, standing on the ground. */
const player = (color: string, placement: Placement) =>
  group(
    [
      group([ellipse(24)], { fill: color, ...outline }, { position: [0, -62] }),
      group([rectangle(34, 46, 12)], { fill: color, ...outline }, { position: [0, -24] }),
    ],
    {},
    placement,
  );

/**
 * A player's origin is at the feet, so a figure placed at y 58 stands on this line.
 */
const ground = group([through(-64, 58, 64, 58)], { stroke: WHITE, strokeWidth: 4 }, { opacity: 50 });

/** The referee tells with his arms what counts. */
const referee = (arms: readonly object[]) => [
  group(arms, { stroke: WHITE, strokeWidth: 11, drawn: over([4, 0], [18, 100]) }),
  group([ellipse(26)], { fill: WHITE }, { position: [0, -8] }),
  group(
    [-12, 0, 12].map((x) => through(x, 18, x, 62)),
    { stroke: '#1A1A1A', strokeWidth: 5 },
  ),
  group([rectangle(44, 54, 10)], { fill: WHITE }, { position: [0, 38] }),
];

/**
 * Shrinking from 110 to 50 percent while it climbs makes the ball fly away from the viewer. It
 * starts to fade at 40, before its way ends at 44.
 */
const throughPosts = ball(52, {
  position: over([0, 0, 36], [30, 0, -38], [44, 0, -52]),
  scale: over([0, 110, 110], [34, 50, 50]),
  rotation: over([0, 0], [44, 720]),
  opacity: over([40, 100], [50, 0]),
});

/**
 * The keys are action types, but FieldGoalAttempt and HighlightOneExtraPoint have none. Tracks
 * within a drawing depend on each other's moments: in Interception ball and player both rest from
 * 16 to 26, and in TurnoverOnDowns the arrowheads are fully visible at 32, just when the arcs are
 * fully drawn. Change such moments together.
 */
export const footballLotties = {
  Touchdown: lottieDocument(2, SQUARE, [
    burst(16, YELLOW, { position: [-28, -60] }, 16),
    burst(20, YELLOW, { position: [28, -60] }, 16),
    ...referee([through(-19, 20, -28, -54), through(19, 20, 28, -54)]),
  ]),
  FieldGoal: lottieDocument(2, SQUARE, [
    burst(28, GREEN, { position: [0, -30] }, 30),
    ball(40, {
      position: over([0, -60, 60], [28, 0, -30]),
      rotation: over([0, 0], [28, 340]),
      scale: over([0, 130, 130], [28, 80, 80]),
    }),
    group([through(0, 66, 0, 14), through(-44, -66, -44, 14, 44, 14, 44, -66)], { stroke: YELLOW, strokeWidth: 8 }),
  ]),
  TurnoverOnDowns: lottieDocument(2, SQUARE, [
    ball(56, { rotation: over([8, 0], [40, 180]) }),
    group(
      [-1, 1].map((side) =>
        line({
          points: [side, -side].map((end) => [end * 56, side * 18]),
          handlesOut: [
            [0, side * 40],
            [0, 0],
          ],
          handlesIn: [
            [0, 0],
            [0, side * 40],
          ],
        }),
      ),
      { stroke: WHITE, strokeWidth: 7, drawn: over([6, 0], [32, 100]) },
    ),
    group(
      [through(-68, 6, -56, 18, -44, 6), through(68, -6, 56, -18, 44, -6)],
      { stroke: WHITE, strokeWidth: 7 },
      { opacity: over([28, 0], [32, 100]) },
    ),
  ]),
  Interception: lottieDocument(2, SQUARE, [
    burst(16, YELLOW, { position: [14, -24] }, 24),
    ball(44, {
      position: over([0, -76, -50], [16, 14, -24], [26, 14, -24], [50, -30, 26]),
      rotation: over([0, -20], [16, 10], [50, -10]),
    }),
    player(DARK, { position: over([0, 60, 58], [16, 30, 58], [26, 30, 58], [50, -18, 58]) }),
    ground,
  ]),
  Safety: lottieDocument(2, SQUARE, [
    burst(18, YELLOW, { position: [0, -58] }, 14),
    ...referee([through(-19, 20, -32, -20, 0, -54), through(19, 20, 32, -20, 0, -54)]),
  ]),
  Fumble: lottieDocument(2, SQUARE, [
    ball(44, {
      position: over([0, -30, 4], [12, -10, 46], [22, 12, 14], [32, 30, 46], [40, 44, 32], [48, 54, 46]),
      rotation: over([0, 0], [48, 420]),
    }),
    burst(10, YELLOW, { position: [-22, 6] }, 22),
    player(WHITE, { position: [-46, 58], rotation: over([4, 0], [24, -12]) }),
    ground,
  ]),
  Sack: lottieDocument(2, SQUARE, [
    burst(14, YELLOW, { position: [28, 8] }, 24),
    player(DARK, { position: over([0, 96, 58], [14, 50, 58], [30, 50, 54]), rotation: over([8, 0], [30, -58]) }),
    player(WHITE, { position: over([14, 4, 58], [32, 20, 46]), rotation: over([14, 0], [32, -84]) }),
    ground,
  ]),
  HighlightTwoExtraPoints: lottieDocument(2, SQUARE, [
    burst(26, GREEN, { position: [34, 4] }, 30),
    ball(50, { position: over([0, -66, 4], [26, 34, 4]), rotation: over([0, -12], [26, 0]) }),
    group([through(0, -60, 0, 60)], { stroke: YELLOW, strokeWidth: 7 }),
  ]),
  FieldGoalMade: lottieDocument(2, POV, [burst(30, GREEN, { position: [0, -38] }, 36), throughPosts]),
  FieldGoalMissed: lottieDocument(2, POV, [
    burst(28, RED, { position: [54, -34] }, 16),
    ball(52, {
      position: over([0, 0, 36], [28, 54, -34], [50, 120, 10]),
      scale: over([0, 110, 110], [28, 55, 55]),
      rotation: over([0, 0], [50, 620]),
      opacity: over([42, 100], [52, 0]),
    }),
  ]),
};
