/*
 * Draws two crossing diagonals as one path, centred on a point.
 */
import { Path } from 'react-native-svg';
import type { Point } from '../model/perspective';

interface CrossProps {
  at: Point;
  size: number;
  strokeWidth: number;
}

/** Here it went wrong. Drawn into an `Svg`. */
export function Cross({ at, size, strokeWidth }: CrossProps) {
  // The upper left corner: a size of 8 around 20, 20 starts at 16, 16.
  const [x, y] = [at.x - size / 2, at.y - size / 2];
  return (
    <Path
      d={`M${x} ${y}l${size} ${size}M${x + size} ${y}l${-size} ${size}`}
      stroke="#FF5A4F"
      strokeWidth={strokeWidth}
      strokeLinecap="round"
    />
  );
}
