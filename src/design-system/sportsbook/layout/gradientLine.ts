export interface Point {
  x: number;
  y: number;
}

/** Where a gradient begins and ends, in the unit square. An angle is in degrees, 0 pointing up, growing clockwise. */
export function gradientLine(angle: number, center: Point = { x: 0.5, y: 0.5 }): { start: Point; end: Point } {
  const radians = (angle * Math.PI) / 180;
  const [x, y] = [Math.sin(radians), -Math.cos(radians)];
  // So long that the corners get the pure colours.
  const half = (Math.abs(x) + Math.abs(y)) / 2;
  return {
    start: { x: center.x - x * half, y: center.y - y * half },
    end: { x: center.x + x * half, y: center.y + y * half },
  };
}
