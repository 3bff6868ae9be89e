import { isWeb } from '#/config/platform/platformChecks';
import { CROSS_SIZE, MAX_STROKE_WIDTH_CROSS, MIN_STROKE_WIDTH_CROSS, MISSED_SHOT_CROSS_Y_OFFSET } from '../model/looks';
import { calculatePerspectiveTransform, type Corners, type Point, scalePoint, type Size } from '../model/perspective';

// From the court of the score service, seen from above, to the drawn one, seen from the stands.

/** The drawings of the court are made in this frame. */
export const COURT_DRAWING = { width: 333, height: 93, aspectRatio: 333 / 93 };

/** The floor in that frame: narrower where it is further away. */
export const COURT_CORNERS: Corners = {
  topLeft: { x: 49.92, y: 20.3 },
  topRight: { x: 283.1, y: 20.3 },
  bottomLeft: { x: 5.64, y: 83.4 },
  bottomRight: { x: 327.42, y: 83.4 },
};

export const RIM_POSITIONS = { left: { x: 47.44, y: 20.6 }, right: { x: 285.224, y: 20.6 } };

/** The floor as the score service measures it. */
export const FEED_COURT: Size = { width: 1128, height: 600 };

/** The court as large as it stands on screen; before that is known, as large as its drawing. */
export function measureCourt({ width, height }: Size = COURT_DRAWING) {
  const scale = { x: width / COURT_DRAWING.width, y: height / COURT_DRAWING.height };
  const { topLeft, topRight, bottomLeft, bottomRight } = COURT_CORNERS;
  return {
    size: { width, height },
    scale,
    rims: { left: scalePoint(RIM_POSITIONS.left, scale), right: scalePoint(RIM_POSITIONS.right, scale) },
    /** From the service's coordinates to points on screen. */
    calculatePosition: calculatePerspectiveTransform(FEED_COURT, {
      topLeft: scalePoint(topLeft, scale),
      topRight: scalePoint(topRight, scale),
      bottomLeft: scalePoint(bottomLeft, scale),
      bottomRight: scalePoint(bottomRight, scale),
    }),
  };
}
export type CourtMeasures = ReturnType<typeof measureCourt>;

/** Around the baskets, from the feed's left and top. */
const MISSED_SHOTS = { left: 100, right: FEED_COURT.width - 100, top: 200, bottom: 400 };

/** A miss from right below the basket is drawn from some steps further out: it would have no way to fly. */
export function getSrcCoordXShotAnimation({ x, y }: Point): number {
  const isBelowBasket = y > MISSED_SHOTS.top && y < MISSED_SHOTS.bottom;
  return isBelowBasket ? Math.min(Math.max(x, MISSED_SHOTS.left), MISSED_SHOTS.right) : x;
}

/** What stands nearer is larger. `y` is a place in the drawing. */
export function applyFieldSizeScale(y: number, asset: Size, court: Size): Size {
  const platform = isWeb ? 0.35 : 0.45;
  const nearness = 0.7 + (0.6 * y) / COURT_DRAWING.height;
  const factor = Math.max(0.1, (court.width / COURT_DRAWING.width) * platform * nearness);
  return { width: asset.width * factor, height: asset.height * factor };
}

/** A ring on the floor around the shooter. */
export function getEllipseRadius({ y }: Point, scale: Point): Point {
  const nearness = 0.7 + (0.6 * y) / (COURT_DRAWING.height * scale.y);
  const radius = 7 * Math.max(scale.x, scale.y) * nearness;
  return { x: radius, y: radius * 0.4 };
}

/** A shot rises over both its ends, the higher the longer it is, but stays near the court. */
export function getControlPoints(start: Point, end: Point, court: Size): readonly [Point, Point] {
  const length = Math.abs(end.x - start.x) / court.width;
  const top = Math.min(start.y, end.y) - court.height * (0.2 + Math.min(length, 0.5) * 0.5);
  return [
    { x: start.x + (end.x - start.x) * 0.3, y: top },
    { x: start.x + (end.x - start.x) * 0.8, y: top },
  ];
}

/** The cross over the rim after a miss. */
export function getCrossStrokeProps(scale: Point) {
  const largest = Math.max(scale.x, scale.y);
  return {
    size: CROSS_SIZE * largest,
    strokeWidth: Math.min(Math.max(2 * largest, MIN_STROKE_WIDTH_CROSS), MAX_STROKE_WIDTH_CROSS),
    offsetY: MISSED_SHOT_CROSS_Y_OFFSET * scale.y,
  };
}
