/*
 * Builds the corner ornaments of reward cards as SVG components. `ornament` wraps a function that
 * draws shapes from two colours, and gives the component its defaults for colours and size; a
 * caller may override them one by one. The shapes are laid out on a fixed 96 by 36 grid, and many
 * reach past it on purpose, to be cut off at the edge.
 */
import type { ComponentType, ReactNode } from 'react';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { corePalette as core } from '#/config/theme/tokens/corePalette';

export interface RewardDrawingProps {
  primary?: string;
  secondary?: string;
  height?: number;
  width?: number;
}
type RewardDrawing = ComponentType<RewardDrawingProps>;

/**
 * The grid of the coordinates below as well as the default size. Another size scales the shapes in
 * proportion: at 192 by 72 they double, while at 192 by 36 they keep their scale and sit in the
 * middle.
 */
const WIDTH = 96;
const HEIGHT = 36;

/** An ornament for a corner of a reward: shapes that lean to the right, cut off by its edges. */
const ornament = (
  draw: (primary: string, secondary: string) => ReactNode,
  own: readonly [primary: string, secondary: string] = [core.coreYellowL4, core.coreYellowL3],
): RewardDrawing =>
  function Ornament({ primary = own[0], secondary = own[1], height = HEIGHT, width = WIDTH }) {
    return (
      <Svg viewBox={`0 0 ${WIDTH} ${HEIGHT}`} width={width} height={height} fill="none" aria-hidden>
        {draw(primary, secondary)}
      </Svg>
    );
  };

const coin = (x: number, y: number, radius: number, color: string) => (
  <Circle cx={x} cy={y} r={radius} stroke={color} strokeWidth={radius / 3} />
);

export const BonusBet = ornament((primary, secondary) => (
  <>
    {coin(30, 32, 12, primary)}
    {coin(56, 14, 14, secondary)}
    {coin(88, 28, 16, primary)}
  </>
));

/**
 * Later shapes cover earlier ones where they overlap, so the order of the paths matters.
 */
export const ProfitBoost = ornament((primary, secondary) => (
  <>
    <Path d="M18 36L36 14l18 22H44l-8-10l-8 10z" fill={primary} />
    <Path d="M40 30L62 2l22 28H72L62 17L52 30z" fill={secondary} />
    <Path d="M70 40L92 10l22 30z" fill={primary} />
  </>
));

/**
 * The bars are 19 apart (14 wide and a gap of 5), and their y and height add up to 38, so they
 * share a base just below the grid.
 */
export const BoostBuilder = ornament((primary, secondary) => (
  <>
    <Rect x={22} y={26} width={14} height={12} rx={2} fill={primary} />
    <Rect x={41} y={17} width={14} height={21} rx={2} fill={secondary} />
    <Rect x={60} y={8} width={14} height={30} rx={2} fill={primary} />
    <Rect x={79} y={-4} width={14} height={42} rx={2} fill={secondary} />
  </>
));

/**
 * Starts at the top middle, which is the origin: it spans -16 to 16 across and 0 to 35 down.
 */
const shield = 'M0 0l16 5v10c0 10-6 16-16 20c-10-4-16-10-16-20V5z';

/**
 * Scaling applies before the move, so the first shield spans 14 to 42 down (35 × 0.8 = 28) and
 * loses its tip at 36.
 */
export const NoSweat = ornament((primary, secondary) => (
  <>
    <G transform="translate(34 14) scale(0.8)">
      <Path d={shield} fill={primary} />
    </G>
    <G transform="translate(72 -4) scale(1.2)">
      <Path d={shield} fill={secondary} />
    </G>
  </>
));

/**
 * The arcs stay open lines because the `Svg` sets `fill="none"`; the arrowhead asks for its own
 * fill.
 */
export const BetBack = ornament((primary, secondary) => (
  <>
    <Path d="M20 30a18 18 0 0 1 32-8" stroke={primary} strokeWidth={6} />
    <Path d="M56 10v16H40z" fill={primary} />
    <Path d="M58 34a22 22 0 0 1 38-18" stroke={secondary} strokeWidth={7} />
  </>
));

export const EarlyWin = ornament((primary, secondary) => (
  <>
    <Path d="M26 38V12h3v3h18l-5 6l5 6H29v11z" fill={primary} />
    <Path d="M60 40V2h4v4h28l-7 9l7 9H64v16z" fill={secondary} />
  </>
));

/**
 * The outer cards turn about their own centres: 24 + 22 / 2 = 35 and 10 + 32 / 2 = 26. If a card
 * moves, its `rotate` must move with it.
 */
export const Casino = ornament(
  (primary, secondary) => (
    <>
      <Rect x={24} y={10} width={22} height={32} rx={3} fill={primary} transform="rotate(-12 35 26)" />
      <Rect x={48} y={4} width={24} height={36} rx={3} fill={secondary} />
      <Rect x={76} y={8} width={24} height={36} rx={3} fill={primary} transform="rotate(12 88 26)" />
    </>
  ),
  [core.coreWhiteTint020, core.coreWhiteTint030],
);

export const Racing = ornament(
  (primary, secondary) => (
    <>
      <Path d="M24 24a14 14 0 1 1 24 0" stroke={primary} strokeWidth={6} strokeLinecap="round" />
      <Path d="M60 32a20 20 0 1 1 34 0" stroke={secondary} strokeWidth={8} strokeLinecap="round" />
    </>
  ),
  [core.coreWhiteTint020, core.coreWhiteTint030],
);
