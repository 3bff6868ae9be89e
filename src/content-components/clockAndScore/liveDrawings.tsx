import Svg, { Path, Rect } from 'react-native-svg';

export type Bases = readonly [first: boolean, second: boolean, third: boolean];

interface BasesDiamondProps {
  bases: Bases;
  fill: string;
  emptyFill: string;
}

/** First base on the right, second on top, third on the left. */
const BASES = ['M17 5l4 4l-4 4l-4-4z', 'M11 0l4 4l-4 4l-4-4z', 'M5 5l4 4l-4 4l-4-4z'];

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

/** "RZ" in a frame. */
export const RedZoneTag = ({ color }: { color: string }) => (
  <Svg width={22} height={16} viewBox="0 0 22 16" fill="none">
    <Rect x={0.75} y={0.75} width={20.5} height={14.5} rx={3} stroke={color} strokeWidth={1.5} />
    <Path
      d="M5 12V4h2.8a2.2 2.2 0 0 1 0 4.4H5M7.8 8.4L10 12M12.5 4H17l-4.5 8H17"
      stroke={color}
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
