import Svg, { Path } from 'react-native-svg';

export type Bases = readonly [first: boolean, second: boolean, third: boolean];

interface BasesDiamondProps {
  bases: Bases;
  fill: string;
  emptyFill: string;
}

/** First base on the right, second on top, third on the left. */
const BASES = ['M17 5l4 4l-4 4l-4-4z', 'M11 0l4 4l-4 4l-4-4z', 'M5 5l4 4l-4 4l-4-4z'];

/** The bases of a baseball game on home, live and sport pages. */
export const BasesDiamond = ({ bases, fill, emptyFill }: BasesDiamondProps) => (
  <Svg width={22} height={14} viewBox="0 0 22 14">
    {BASES.map((shape, base) => (
      <Path key={shape} d={shape} fill={bases[base] ? fill : emptyFill} />
    ))}
  </Svg>
);

/** Up while the visitors bat, down in the second half of the inning. */
export const HalfInningArrow = ({ half, fill }: { half: string; fill: string }) => (
  <Svg width={8} height={6} viewBox="0 0 8 6">
    <Path d={half === 'TOP' ? 'M4 0l4 6H0z' : 'M4 6L0 0h8z'} fill={fill} />
  </Svg>
);
