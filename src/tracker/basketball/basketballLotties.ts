/*
 * Builds the Lottie documents for single basketball moments once, when the module loads. The small
 * builders for ball, hand and ring return groups that differ by the placement given to them, and
 * the documents combine these with a burst. Movement is written as pairs of a moment and the value
 * reached then, so parts of one document are tuned to each other by their moments: shifting a
 * ball's keyframe usually means shifting the burst or hand that meets it.
 */
import { burst } from '../animations/lottie/burst';
import { ellipse, group, line, lottieDocument, type Placement, rectangle } from '../animations/lottie/lottieDocument';

// The moments of a game that have a drawing of their own. All share the ball, the white line and the burst.

const ORANGE = '#F2853A';
const SEAM = '#7A3A12';
const WHITE = '#FFFFFF';
const GREEN = '#3BD16F';
const RED = '#FF5A4F';

const SQUARE = [160, 160] as const;
/**
 * The same 320 by 180 frame as the basket drawn behind the free throws. Both have to keep these
 * proportions, or the ball no longer meets the drawn ring.
 */
const POV = [320, 180] as const;

/**
 * Everything is derived from the size: at 40 the seams run from -20 to 20 and are 2.5 thick.
 */
const ball = (size: number, placement: Placement) => {
  const half = size / 2;
  const seams = [
    line({
      points: [
        [-half, 0],
        [half, 0],
      ],
    }),
    line({
      points: [
        [0, -half],
        [0, half],
      ],
    }),
  ];
  // The seams come before the filled ellipse because Lottie paints earlier shapes over later ones;
  // in the other order the fill would hide them.
  return group(
    [group(seams, { stroke: SEAM, strokeWidth: size / 16 }), group([ellipse(size)], { fill: ORANGE })],
    {},
    placement,
  );
};

/**
 * One plain bar serves as either hand: Rebound and Jumpball use it twice, with x and rotation of
 * opposite sign, to get a mirrored pair.
 */
const hand = (placement: Placement) => group([rectangle(52, 14, 7)], { fill: WHITE }, placement);
/**
 * The height is 0.28 of the width, so a ring 72 wide is 20.16 high and looks like a hoop seen at a
 * slant.
 */
const ring = (width: number, placement: Placement) =>
  group([ellipse(width, width * 0.28)], { stroke: RED, strokeWidth: 5 }, placement);

/**
 * FreeThrowPOVAnimation looks its drawing up by play type, so the two free throw keys must keep
 * those names. Both throws shrink the ball from 170 to 70 by moment 30, as if it flew away from
 * the viewer. The made one stays at x 0 and has its burst at 38, when the ball is at the ring; the
 * missed one has drifted to x 26 at 34, where its burst sits, and then falls off to the side,
 * growing again.
 */
export const basketballLotties = {
  Steal: lottieDocument(2, SQUARE, [
    ball(40, {
      position: [
        [0, [-46, 10]],
        [14, [-10, 0]],
        [34, [46, -10]],
      ],
      rotation: [
        [0, 0],
        [34, 360],
      ],
    }),
    burst(12, WHITE, { position: [-6, 0] }, 30),
    group(
      [
        line({
          points: [
            [-60, 34],
            [30, 34],
          ],
        }),
        line({
          points: [
            [-44, 48],
            [46, 48],
          ],
        }),
      ],
      {
        stroke: WHITE,
        strokeWidth: 5,
        drawn: [
          [14, 0],
          [34, 100],
        ],
      },
      {
        opacity: [
          [40, 100],
          [56, 0],
        ],
      },
    ),
  ]),
  Rebound: lottieDocument(2, SQUARE, [
    ball(40, {
      position: [
        [0, [0, -56]],
        [16, [0, 10]],
        [28, [0, -12]],
        [40, [0, 0]],
      ],
    }),
    hand({
      position: [
        [0, [-60, 44]],
        [30, [-26, 26]],
      ],
      rotation: [
        [0, 60],
        [30, 30],
      ],
    }),
    hand({
      position: [
        [0, [60, 44]],
        [30, [26, 26]],
      ],
      rotation: [
        [0, -60],
        [30, -30],
      ],
    }),
    burst(38, WHITE),
  ]),
  Block: lottieDocument(2, SQUARE, [
    ball(40, {
      position: [
        [0, [-20, 60]],
        [16, [4, -6]],
        [40, [-50, 40]],
      ],
    }),
    hand({
      position: [
        [0, [40, -50]],
        [14, [10, -34]],
        [30, [0, -26]],
      ],
      rotation: [
        [0, -30],
        [16, 0],
      ],
    }),
    burst(14, RED, { position: [4, -14] }),
  ]),
  Jumpball: lottieDocument(2, SQUARE, [
    ball(40, {
      position: [
        [0, [0, 40]],
        [24, [0, -44]],
        [48, [0, 10]],
      ],
      rotation: [
        [0, 0],
        [48, 180],
      ],
    }),
    hand({
      position: [
        [6, [-44, 60]],
        [26, [-34, -14]],
      ],
      rotation: 70,
    }),
    hand({
      position: [
        [6, [44, 60]],
        [26, [34, -14]],
      ],
      rotation: -70,
    }),
    burst(24, WHITE, { position: [0, -40] }, 28),
  ]),
  DunkMade: lottieDocument(2, SQUARE, [
    ring(72, { position: [0, -4] }),
    ball(44, {
      position: [
        [0, [40, -66]],
        [14, [0, -34]],
        [26, [0, 44]],
      ],
      opacity: [
        [26, 100],
        [40, 0],
      ],
    }),
    burst(18, ORANGE, { position: [0, 0] }, 46),
  ]),
  FreeThrowMade: lottieDocument(2, POV, [
    ball(46, {
      position: [
        [0, [0, 110]],
        [24, [0, -64]],
        [38, [0, -6]],
        [50, [0, 34]],
      ],
      scale: [
        [0, [170, 170]],
        [30, [70, 70]],
      ],
      opacity: [
        [50, 100],
        [58, 0],
      ],
    }),
    burst(38, GREEN, { position: [0, -14] }, 50),
  ]),
  FreeThrowMiss: lottieDocument(2, POV, [
    ball(46, {
      position: [
        [0, [0, 110]],
        [24, [10, -64]],
        [34, [26, -14]],
        [56, [110, 100]],
      ],
      scale: [
        [0, [170, 170]],
        [30, [70, 70]],
        [56, [110, 110]],
      ],
    }),
    burst(34, RED, { position: [26, -14] }, 22),
  ]),
};
