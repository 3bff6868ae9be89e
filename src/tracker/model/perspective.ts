// Field and court are measured from above and drawn as they look from the stands.

export interface Point {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

export interface Corners {
  topLeft: Point;
  topRight: Point;
  bottomLeft: Point;
  bottomRight: Point;
}

export const scalePoint = ({ x, y }: Point, scale: Point): Point => ({ x: x * scale.x, y: y * scale.y });

/** In the path of a drawing. */
export const pointText = ({ x, y }: Point) => `${x.toFixed(2)} ${y.toFixed(2)}`;

/** The projection that lays a rectangle with its corner at 0, 0 onto four other corners. */
export function calculatePerspectiveTransform(from: Size, to: Corners): (point: Point) => Point {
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
