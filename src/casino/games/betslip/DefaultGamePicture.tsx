import type { ReactNode } from 'react';
import Svg, { Circle, G, Path, Rect, Text as SvgText } from 'react-native-svg';

const GOLD = '#f2c14e';
const INK = '#16202a';
const RED = '#b3261e';

const heart = 'M0 9C-14-1-8-11 0-5C8-11 14-1 0 9z';
const diamond = 'M0-10L8 0L0 10L-8 0z';

const Card = ({ x, turn, suit, color }: { x: number; turn: number; suit: string; color: string }) => (
  <G transform={`translate(${x} 44) rotate(${turn})`}>
    <Rect x={-17} y={-25} width={34} height={50} rx={5} fill="#fff" stroke="#0003" />
    <Path d={suit} fill={color} />
  </G>
);

const wheel = (
  <>
    <Circle cx={90} cy={44} r={32} fill={GOLD} />
    <Circle cx={90} cy={44} r={27} fill={INK} />
    <Path d="M90 18V70M64 44H116M72 26L108 62M72 62L108 26" stroke={RED} strokeWidth={8} />
    <Circle cx={90} cy={44} r={12} fill={GOLD} />
  </>
);

const hoop = (
  <>
    <Rect x={58} y={10} width={64} height={40} rx={4} fill="#fff" />
    <Rect x={76} y={24} width={28} height={18} fill="none" stroke={RED} strokeWidth={3} />
    <Path d="M72 48H108L102 74H78zM78 48L84 74M90 48V74M102 48L96 74" fill="none" stroke="#fff" strokeWidth={2} />
    <Path d="M70 47H110" stroke={RED} strokeWidth={4} />
    <Circle cx={126} cy={22} r={12} fill="#e8772e" />
    <Path d="M114 22H138M126 10V34" stroke={INK} strokeWidth={1.5} />
  </>
);

interface Drawing {
  color: string;
  content: ReactNode;
}

const drawings = {
  'american-roulette-ant': { color: '#8a1c1c', content: wheel },
  'blackjack-aig': {
    color: '#1f5fa8',
    content: (
      <>
        <Card x={78} turn={-12} suit={diamond} color={RED} />
        <Card x={103} turn={10} suit={diamond} color={INK} />
      </>
    ),
  },
  'blackjack-vantro': {
    color: '#1b7f4b',
    content: (
      <>
        <Card x={78} turn={-12} suit={heart} color={RED} />
        <Card x={103} turn={10} suit={diamond} color={INK} />
      </>
    ),
  },
  'pop-a-shot': { color: '#5b3a9e', content: hoop },
} satisfies Record<string, Drawing>;
export type DefaultGameImage = keyof typeof drawings;

/** Fills its place, whatever its shape. */
export function DefaultGamePicture({ image, name }: { image: DefaultGameImage; name: string }) {
  const { color, content } = drawings[image];
  return (
    <Svg width="100%" height="100%" viewBox="0 0 180 113" preserveAspectRatio="xMidYMid slice" aria-hidden>
      <Rect width={180} height={113} fill={color} />
      <Rect y={80} width={180} height={33} fill="#0006" />
      {content}
      <SvgText x={90} y={101} fill="#fff" fontSize={15} fontWeight="700" textAnchor="middle">
        {name}
      </SvgText>
    </Svg>
  );
}
