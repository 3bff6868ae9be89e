import { isWeb } from '#/config/platform/platformChecks';
import { CROSS_SIZE, MAX_STROKE_WIDTH_CROSS, MIN_STROKE_WIDTH_CROSS, MISSED_SHOT_CROSS_Y_OFFSET } from '../model/looks';
import { CourtSide } from '../model/vocabulary';

// From the court of the score service, seen from above, to the drawn one, seen from the stands.

export interface Point {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

interface Corners {
  topLeft: Point;
  topRight: Point;
  bottomLeft: Point;
  bottomRight: Point;
}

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
const FEED_COURT: Size = { width: 1128, height: 600 };

const scalePoint = ({ x, y }: Point, scale: Point): Point => ({ x: x * scale.x, y: y * scale.y });

type Transform = (point: Point) => Point;

/** The projection that lays a rectangle with its corner at 0, 0 onto four other corners. */
export function calculatePerspectiveTransform(from: Size, to: Corners): Transform {
  const { topLeft, topRight, bottomLeft, bottomRight } = to;
  const difference = (one: Point, other: Point) => ({ x: one.x - other.x, y: one.y - other.y });
  const cross = (one: Point, other: Point) => one.x * other.y - one.y * other.x;
  const right = difference(topRight, bottomRight);
  const bottom = difference(bottomLeft, bottomRight);
  const skew = {
    x: topLeft.x - topRight.x + bottomRight.x - bottomLeft.x,
    y: topLeft.y - topRight.y + bottomRight.y - bottomLeft.y,
  };
  const depthAcross = cross(skew, bottom) / cross(right, bottom);
  const depthDown = cross(right, skew) / cross(right, bottom);
  return ({ x, y }) => {
    const across = x / from.width;
    const down = y / from.height;
    const depth = depthAcross * across + depthDown * down + 1;
    const place = (axis: 'x' | 'y') =>
      (topLeft[axis] +
        across * (topRight[axis] * (1 + depthAcross) - topLeft[axis]) +
        down * (bottomLeft[axis] * (1 + depthDown) - topLeft[axis])) /
      depth;
    return { x: place('x'), y: place('y') };
  };
}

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

const pointText = ({ x, y }: Point) => `${x.toFixed(2)} ${y.toFixed(2)}`;

export const drawArc = (start: Point, end: Point, [first, second]: readonly [Point, Point]) =>
  `M${pointText(start)}C${pointText(first)} ${pointText(second)} ${pointText(end)}`;

const ARC_STEPS = 24;

/** Near enough: what is drawn of the arc has this length. */
export function measureArc(start: Point, end: Point, [first, second]: readonly [Point, Point]): number {
  const at = (part: number, axis: 'x' | 'y') => {
    const rest = 1 - part;
    return (
      rest ** 3 * start[axis] +
      3 * rest ** 2 * part * first[axis] +
      3 * rest * part ** 2 * second[axis] +
      part ** 3 * end[axis]
    );
  };
  let length = 0;
  for (let step = 1; step <= ARC_STEPS; step++) {
    const [from, to] = [(step - 1) / ARC_STEPS, step / ARC_STEPS];
    length += Math.hypot(at(to, 'x') - at(from, 'x'), at(to, 'y') - at(from, 'y'));
  }
  return length;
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

/** The basket that a side attacks is the one on its opponents' half. */
export const oppositeSide = (side: CourtSide): CourtSide =>
  side === CourtSide.Left ? CourtSide.Right : CourtSide.Left;
