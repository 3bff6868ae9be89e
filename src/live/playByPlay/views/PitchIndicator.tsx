/*
 * Draws a square picture of the strike zone with a dot for one pitch. Everything scales with the
 * size given: the grid lines lie at fractions of it and the zone takes up 83% of it, centred. The
 * dot is placed from that same centre and half zone, so it keeps its place relative to the frame
 * at any size.
 */
import Svg, { Circle, Line, Rect } from 'react-native-svg';
import type { PitchRecord } from '#/services/documents/live/playByPlay';

interface PitchIndicatorProps {
  size: number;
  pitch: PitchRecord['pitch'];
  color: string;
  gridColor: string;
}

const FURTHEST = 150;
const DOT_RADIUS = 2;
const gridLines = [0.34, 0.66];

/** From -100 to 100 across the strike zone; a wild pitch stays in sight. */
const placeIn = (center: number, halfZone: number, value: number) =>
  center + (Math.min(Math.max(value, -FURTHEST), FURTHEST) * halfZone) / 100;

/** Where a pitch crossed the plate. */
export function PitchIndicator({ size, pitch, color, gridColor }: PitchIndicatorProps) {
  // At size 100 the centre is 50, the half zone 41.5 and the frame starts at 8.5. A value of 100
  // lands on the frame at 91.5; 150 and anything above it land at 112.25.
  const center = size / 2;
  const halfZone = (0.83 * size) / 2;
  const start = center - halfZone;
  // Without a pitch both are undefined and no dot is drawn; 0 is a real place, the centre.
  const { x, y } = pitch ?? {};
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`} style={visible}>
      {gridLines.map((part) => (
        <Line
          key={`across-${part}`}
          x1={0}
          x2={size}
          y1={part * size}
          y2={part * size}
          stroke={gridColor}
          strokeWidth={0.5}
        />
      ))}
      {gridLines.map((part) => (
        <Line
          key={`down-${part}`}
          y1={0}
          y2={size}
          x1={part * size}
          x2={part * size}
          stroke={gridColor}
          strokeWidth={0.5}
        />
      ))}
      <Rect
        x={start}
        y={start}
        width={2 * halfZone}
        height={2 * halfZone}
        stroke={gridColor}
        strokeWidth={1}
        fill="none"
      />
      {x !== undefined && y !== undefined && (
        // The service counts x from top to bottom.
        <Circle cx={placeIn(center, halfZone, y)} cy={placeIn(center, halfZone, x)} r={DOT_RADIUS} fill={color} />
      )}
    </Svg>
  );
}

/**
 * Lets a dot beyond the edge of the picture, such as one at 112.25 of 100, still be seen.
 */
const visible = { overflow: 'visible' } as const;
