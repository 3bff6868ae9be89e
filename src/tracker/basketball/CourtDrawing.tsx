import Svg, { Path } from 'react-native-svg';
import { type Point, pointText } from '../model/perspective';
import { BasketCompetition } from '../model/vocabulary';
import { COURT_CORNERS, COURT_DRAWING, FEED_COURT, measureCourt, RIM_POSITIONS } from './courtGeometry';

// The lines of a court in feet, laid onto the drawn floor like everything that happens on it.

const LENGTH = 94;
const WIDTH = 50;
const RIM_FROM_BASELINE = 5.25;
const FREE_THROW_LINE = 19;
const CIRCLE_RADIUS = 6;

/** From the rim to the three-point line, how close that comes to the side, and the width of the lane. */
const markings = {
  [BasketCompetition.NBA]: { threePoints: 23.75, fromSide: 3, lane: 16 },
  [BasketCompetition.WNBA]: { threePoints: 22.15, fromSide: 3.3, lane: 16 },
  [BasketCompetition.NCAAB]: { threePoints: 22.15, fromSide: 3.3, lane: 12 },
};

const WOOD = '#D9A566';
const LINE = '#FFFFFF';
const RIM = '#F26B21';

const { calculatePosition } = measureCourt();
const onFloor = ([x, y]: readonly [number, number]): Point =>
  calculatePosition({ x: (x / LENGTH) * FEED_COURT.width, y: (y / WIDTH) * FEED_COURT.height });

type FloorPoint = readonly [fromLeft: number, fromTop: number];
const path = (points: readonly FloorPoint[]) => `M${points.map((point) => pointText(onFloor(point))).join('L')}`;

/** Part of a circle, from one angle to another, in degrees from the way to the right. */
function arc([x, y]: FloorPoint, radius: number, from: number, to: number): FloorPoint[] {
  const steps = 24;
  return Array.from({ length: steps + 1 }, (_, step) => {
    const angle = ((from + ((to - from) * step) / steps) * Math.PI) / 180;
    return [x + Math.cos(angle) * radius, y + Math.sin(angle) * radius];
  });
}

const corners = [COURT_CORNERS.topLeft, COURT_CORNERS.topRight, COURT_CORNERS.bottomRight, COURT_CORNERS.bottomLeft];
const floor = `M${corners.map(({ x, y }) => `${x} ${y}`).join('L')}Z`;

/** What stands on the left half; the right one mirrors it. */
function listHalf(comp: BasketCompetition, mirror: (points: readonly FloorPoint[]) => FloorPoint[]) {
  const { threePoints, fromSide, lane } = markings[comp];
  const [top, bottom] = [(WIDTH - lane) / 2, (WIDTH + lane) / 2];
  const rim: FloorPoint = [RIM_FROM_BASELINE, WIDTH / 2];
  const widest = (Math.asin((WIDTH / 2 - fromSide) / threePoints) * 180) / Math.PI;
  return {
    lane: `${path(
      mirror([
        [0, top],
        [FREE_THROW_LINE, top],
        [FREE_THROW_LINE, bottom],
        [0, bottom],
      ]),
    )}Z`,
    lines: [
      path(mirror([[0, fromSide], ...arc(rim, threePoints, -widest, widest), [0, WIDTH - fromSide]])),
      path(mirror(arc([FREE_THROW_LINE, WIDTH / 2], CIRCLE_RADIUS, -90, 90))),
    ],
  };
}

const asItIs = (points: readonly FloorPoint[]) => [...points];
const mirrored = (points: readonly FloorPoint[]) => points.map(([x, y]): FloorPoint => [LENGTH - x, y]);

const middle = [
  path([
    [LENGTH / 2, 0],
    [LENGTH / 2, WIDTH],
  ]),
  path(arc([LENGTH / 2, WIDTH / 2], CIRCLE_RADIUS, 0, 360)),
];

/** Pole, board and ring, seen from the side. */
const drawBasket = ({ x, y }: Point, out: 1 | -1) =>
  `M${x - out * 11} ${y + 12}V${y - 4}L${x - out * 5} ${y - 4}M${x - out * 5} ${y - 12}V${y + 2}`;
const drawRing = ({ x, y }: Point) => `M${x - 4} ${y}a4 1.6 0 1 0 8 0a4 1.6 0 1 0 -8 0`;

interface CourtDrawingProps {
  comp: BasketCompetition;
  leftTeamColor: string;
  rightTeamColor: string;
}

/** The court of the competition, its lanes in the colours of those who defend them. */
export function CourtDrawing({ comp, leftTeamColor, rightTeamColor }: CourtDrawingProps) {
  const [left, right] = [listHalf(comp, asItIs), listHalf(comp, mirrored)];
  const lines = [...middle, ...left.lines, ...right.lines];
  return (
    <Svg width="100%" height="100%" viewBox={`0 0 ${COURT_DRAWING.width} ${COURT_DRAWING.height}`} aria-hidden>
      <Path d={floor} fill={WOOD} stroke={LINE} strokeWidth={1} strokeLinejoin="round" />
      <Path d={left.lane} fill={leftTeamColor} stroke={LINE} strokeWidth={0.7} />
      <Path d={right.lane} fill={rightTeamColor} stroke={LINE} strokeWidth={0.7} />
      <Path d={lines.join('')} fill="none" stroke={LINE} strokeWidth={0.7} />
      <Path
        d={drawBasket(RIM_POSITIONS.left, 1) + drawBasket(RIM_POSITIONS.right, -1)}
        fill="none"
        stroke={LINE}
        strokeWidth={1.5}
        strokeLinecap="round"
      />
      <Path
        d={drawRing(RIM_POSITIONS.left) + drawRing(RIM_POSITIONS.right)}
        fill="none"
        stroke={RIM}
        strokeWidth={1.2}
      />
    </Svg>
  );
}
