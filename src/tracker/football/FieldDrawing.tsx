/*
 * Draws the field as a single SVG: grass, end zones, lines, numbers and team names. The yards are
 * turned into places by fieldGeometry, which knows how the field is seen aslant. All paths and
 * transforms are worked out once, when the module loads, in the units of the drawing, and the view
 * box scales them to any size. A render therefore just adds the colours and names of the two
 * teams.
 */
import Svg, { Path, Text } from 'react-native-svg';
import type { DatavizTeam } from '../model/response';
import { FONTS } from '../model/looks';
import { drawBand, drawLine, END_ZONE, FIELD_DRAWING, GOAL_LINES, placeInDrawing } from './fieldGeometry';

const GRASS = ['#2E7D46', '#2A7340'] as const;
const LINE = '#FFFFFF';

/**
 * The yards between the goal lines, without 0 and 100: every(10) gives the nine from 10 to 90. The
 * distance has to divide 100.
 */
const every = (distance: number) => Array.from({ length: 100 / distance - 1 }, (_, index) => (index + 1) * distance);
const tens = every(10);

/**
 * Five dark bands of ten yards over a ground of the lighter green make ten stripes in turn.
 */
const darkBands = [0, 20, 40, 60, 80].map((yards) => drawBand(yards, yards + 10)).join('');
/** Where a line would run through its number, it has a gap. */
const NUMBERS = { from: 0.8, to: 0.95 };
/**
 * The goal lines have no number and run through; the others are drawn in two pieces, to 0.8 and
 * from 0.95 of the depth.
 */
const boldLines = [
  drawLine(GOAL_LINES.left),
  drawLine(GOAL_LINES.right),
  ...tens.flatMap((yards) => [drawLine(yards, 0, NUMBERS.from), drawLine(yards, NUMBERS.to, 1)]),
].join('');
/**
 * The tens are left out, as they are drawn bold and with gaps: 5, 15 and so on to 95 remain.
 */
const thinLines = every(5)
  .filter((yards) => yards % 10 !== 0)
  .map((yards) => drawLine(yards))
  .join('');
/** Between them the ball is put down. */
const hashMarks = every(1)
  .flatMap((yards) => [drawLine(yards, 0.36, 0.4), drawLine(yards, 0.6, 0.64)])
  .join('');

/** What stands on the grass leans with the lines over the field. */
function lean(yards: number, depth: number) {
  // The second point lies on the same yard line, a little further from the viewer. The angle is
  // measured from the upright: a line that goes 3 to the right while it rises 10 gives about 17
  // degrees, one that leans to the left gives less than 0.
  const [there, further] = [placeInDrawing(yards, depth), placeInDrawing(yards, depth - 0.1)];
  return { ...there, angle: (Math.atan2(further.x - there.x, there.y - further.y) * 180) / Math.PI };
}

/**
 * Both halves count up to the middle, so yard 70 reads 30. The skew has the opposite sign because
 * y grows downwards in SVG: a negative one moves the top of the digits to the right.
 */
const numbers = tens.map((yards) => {
  const { x, y, angle } = lean(yards, NUMBERS.to);
  return { text: String(Math.min(yards, 100 - yards)), transform: `translate(${x} ${y}) skewX(${-angle})` };
});

/** Read from the field's own end. */
const endZones = [
  { yards: -END_ZONE / 2, turn: -90 },
  { yards: 100 + END_ZONE / 2, turn: 90 },
].map(({ yards, turn }) => {
  // A name starts at the middle of its end zone and is turned by a quarter, then by the lean of
  // the lines there.
  const { x, y, angle } = lean(yards, 0.55);
  return `translate(${x} ${y}) rotate(${turn + angle})`;
});

/**
 * The colour is required here, so the caller has to fill in a fallback for unknown teams.
 */
type EndZoneTeam = DatavizTeam & { color: string };

/** The field, its end zones in the colours and with the names of those who defend them. */
export function FieldDrawing({ left, right }: { left: EndZoneTeam; right: EndZoneTeam }) {
  // Later shapes cover earlier ones: the dark bands go over the light ground, and lines and words
  // over the bands. The outline comes after the end zones, or their fill would hide the inner half
  // of it.
  return (
    <Svg width="100%" height="100%" viewBox={`0 0 ${FIELD_DRAWING.width} ${FIELD_DRAWING.height}`} aria-hidden>
      <Path d={drawBand(0, 100)} fill={GRASS[0]} />
      <Path d={darkBands} fill={GRASS[1]} />
      <Path d={drawBand(-END_ZONE, 0)} fill={left.color} />
      <Path d={drawBand(100, 100 + END_ZONE)} fill={right.color} />
      <Path d={hashMarks} stroke={LINE} strokeWidth={0.4} opacity={0.6} />
      <Path d={thinLines} stroke={LINE} strokeWidth={0.4} opacity={0.6} />
      <Path d={boldLines} stroke={LINE} strokeWidth={0.8} opacity={0.9} />
      <Path
        d={drawBand(-END_ZONE, 100 + END_ZONE)}
        fill="none"
        stroke={LINE}
        strokeWidth={1.2}
        strokeLinejoin="round"
      />
      {numbers.map(({ text, transform }, index) => (
        <Text
          key={index}
          transform={transform}
          fill={LINE}
          fontFamily={FONTS.bold}
          fontSize={11}
          textAnchor="middle"
          opacity={0.9}
        >
          {text}
        </Text>
      ))}
      {[left, right].map(({ abbrName }, index) => (
        <Text
          key={index}
          transform={endZones[index]}
          y={4}
          fill={LINE}
          fontFamily={FONTS.bold}
          fontSize={13}
          letterSpacing={2}
          textAnchor="middle"
        >
          {abbrName}
        </Text>
      ))}
    </Svg>
  );
}
