/*
 * Draws a ring from one circle per share, each with a single dash as long as its arc and turned to
 * where the earlier arcs end.
 */
import Svg, { Circle } from 'react-native-svg';

const FIELD = 58;
const PEN = 5;
/**
 * A stroke lies half outside its radius: 26.5 plus 2.5 gives 29, just within the field of 58.
 */
const RADIUS = (FIELD - PEN) / 2;
const GAP = 3;

interface PieChartProps {
  /** From 0 to 100. */
  percentages: readonly number[];
  colors: readonly string[];
}

/** A ring whose arcs start at the top and follow each other clockwise. */
export function PieChart({ percentages, colors }: PieChartProps) {
  const around = 2 * Math.PI * RADIUS;
  // A full ring has no neighbour, so it gets no gap.
  const isWhole = percentages.some((percentage) => percentage >= 100);
  return (
    <Svg width={FIELD} height={FIELD} viewBox={`0 0 ${FIELD} ${FIELD}`}>
      {percentages.map((percentage, index) => {
        // A circle's dash begins at three o'clock, hence the turn back by 90 degrees. After a
        // share of 25 the next arc is turned by 25 * 3.6 - 90 = 0.
        const start = percentages.slice(0, index).reduce((sum, earlier) => sum + earlier, 0);
        // The circumference is about 166.5, so 25 percent gives 41.6 - 3 = 38.6. Shares under
        // about 1.8 percent fall to 0 and aren't drawn, though they still push the later arcs on.
        const length = Math.max(0, (percentage / 100) * around - (isWhole ? 0 : GAP));
        return length === 0 ? null : (
          <Circle
            key={index}
            cx={FIELD / 2}
            cy={FIELD / 2}
            r={RADIUS}
            fill="none"
            stroke={colors[index]}
            strokeWidth={PEN}
            strokeDasharray={`${length} ${around - length}`}
            transform={`rotate(${start * 3.6 - 90} ${FIELD / 2} ${FIELD / 2})`}
          />
        );
      })}
    </Svg>
  );
}
