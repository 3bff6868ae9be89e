import {
  calculatePerspectiveTransform,
  type Corners,
  type Point,
  pointText,
  scalePoint,
  type Size,
} from '../model/perspective';

// From yards to the drawn field, seen from the stands. A yard is counted from the goal line on the left.

/** The drawing of the field is made in this frame. */
export const FIELD_DRAWING = { width: 333, height: 93, aspectRatio: 333 / 93 };

/** The field with its end zones in that frame: narrower where it is further away. */
const FIELD_CORNERS: Corners = {
  topLeft: { x: 38, y: 13 },
  topRight: { x: 295, y: 13 },
  bottomLeft: { x: 2, y: 92 },
  bottomRight: { x: 331, y: 92 },
};

export const GOAL_LINES = { left: 0, right: 100 };
export const END_ZONE = 10;
export const RED_ZONE = 20;

/** From the far sideline to the near one. */
export const Depth = { Far: 0, Middle: 0.5, Near: 1 } as const;

const onField = calculatePerspectiveTransform({ width: 100 + 2 * END_ZONE, height: 1 }, FIELD_CORNERS);

/** In the frame of the drawing. */
export const placeInDrawing = (yards: number, depth: number) => onField({ x: yards + END_ZONE, y: depth });

/** The field as large as it stands on screen; before that is known, as large as its drawing. */
export function measureField({ width, height }: Size = FIELD_DRAWING) {
  const scale = { x: width / FIELD_DRAWING.width, y: height / FIELD_DRAWING.height };
  return {
    size: { width, height },
    scale,
    place: (yards: number, depth: number) => scalePoint(placeInDrawing(yards, depth), scale),
  };
}
export type FieldMeasures = ReturnType<typeof measureField>;

/** In the frame of the drawing, from one yard to another, over the whole width of the field. */
export const drawBand = (from: number, to: number) =>
  `M${[
    placeInDrawing(from, Depth.Far),
    placeInDrawing(to, Depth.Far),
    placeInDrawing(to, Depth.Near),
    placeInDrawing(from, Depth.Near),
  ]
    .map(pointText)
    .join('L')}Z`;

export const drawLine = (yards: number, from: number = Depth.Far, to: number = Depth.Near) =>
  `M${pointText(placeInDrawing(yards, from))}L${pointText(placeInDrawing(yards, to))}`;

/** How a line over the field stands on screen. */
export function placeMarker(yards: number, { place }: FieldMeasures) {
  const [top, bottom] = [place(yards, Depth.Far), place(yards, Depth.Near)];
  const [across, down] = [bottom.x - top.x, bottom.y - top.y];
  return {
    x: (top.x + bottom.x) / 2,
    y: (top.y + bottom.y) / 2,
    length: Math.hypot(across, down),
    /** From upright, in radians. */
    angle: -Math.atan2(across, down),
  };
}

/** A ball in the air rises the higher the further it flies, but stays under the words at the field's upper edge. */
export function bendFlight(start: Point, end: Point, { scale }: FieldMeasures): readonly [Point, Point] {
  const rise = Math.min(8 * scale.y + Math.abs(end.x - start.x) * 0.4, 32 * scale.y);
  const at = (part: number) => ({ x: start.x + (end.x - start.x) * part, y: start.y - rise });
  return [at(0.25), at(0.75)];
}

/** The scrimmage line lies on the field. */
export const validateScrimmageLine = (line: number | null | undefined): line is number =>
  typeof line === 'number' && line >= GOAL_LINES.left && line <= GOAL_LINES.right;

/** With goal to go there is no other line to reach than the goal line itself. */
export const validateYardLine = (line: number | null | undefined): line is number =>
  typeof line === 'number' && line > GOAL_LINES.left && line < GOAL_LINES.right;
