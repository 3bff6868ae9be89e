/*
 * Supplies the shared parts of the illustrations: tones taken from the theme, a wrapper that hands
 * them to a draw function, and pieces drawn from them. The tones are worked out again at each
 * render, so the pictures follow a change of theme. Pieces take `tones` as a prop and don't read
 * the theme themselves.
 */
import type { ReactNode } from 'react';
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import type { SportsbookTheme } from '#/config/theme/sportsbook/sportsbookTheme';
import { picture } from './iconDrawing';

/** The few tones that all pictures share: a quiet ground, paper, lines, the brand's colour and one that stands out. */
export const tonesOf = ({ backgroundColors, borderColors }: SportsbookTheme) => ({
  ground: backgroundColors.skeletonContent,
  paper: backgroundColors.content,
  line: borderColors.default,
  brand: backgroundColors.primary,
  accent: backgroundColors.oddsBoost,
});
export type Tones = ReturnType<typeof tonesOf>;

/**
 * Passes on only the tones, so a caller's `fill` or `variant` has no effect on these pictures.
 */
export const illustration = (field: readonly [number, number], draw: (tones: Tones) => ReactNode) =>
  picture(field, (theme) => draw(tonesOf(theme)));

/**
 * Spread it before a `strokeWidth` of one's own, since the later prop wins.
 */
export const stroke = { strokeWidth: 3, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

interface SlipProps {
  tones: Tones;
  /** Lines of text on the slip. */
  rows?: number;
}

/** A betslip, 64 wide and 84 high, torn off at its foot. */
export function Slip({ tones, rows = 3 }: SlipProps) {
  // Rows are 15 apart. The third ends at y = 64; a fourth would reach 79, where the notches of the
  // torn foot begin.
  return (
    <>
      <Path
        d="M4 0h56a4 4 0 0 1 4 4v80l-8-5l-8 5l-8-5l-8 5l-8-5l-8 5l-8-5l-8 5V4a4 4 0 0 1 4-4z"
        fill={tones.paper}
        stroke={tones.line}
        strokeWidth={2}
      />
      <Rect x={10} y={10} width={26} height={6} rx={3} fill={tones.brand} />
      {Array.from({ length: rows }, (_, row) => (
        <G key={row} transform={`translate(0 ${row * 15})`}>
          <Rect x={10} y={27} width={28} height={5} rx={2.5} fill={tones.ground} />
          <Rect x={43} y={25} width={12} height={9} rx={3} fill={tones.ground} />
        </G>
      ))}
    </>
  );
}

/**
 * `x` and `y` are the centre; a width of 120 gives a height of 15.
 */
export const Ground = ({ x, y, width, tones }: { x: number; y: number; width: number; tones: Tones }) => (
  <Ellipse cx={x} cy={y} rx={width / 2} ry={width / 16} fill={tones.ground} />
);

/**
 * `sign` is a path around the origin and has to stay within the radius of 14.
 */
export const Badge = ({ x, y, sign, tones }: { x: number; y: number; sign: string; tones: Tones }) => (
  <G transform={`translate(${x} ${y})`}>
    <Circle r={14} fill={tones.accent} stroke={tones.paper} strokeWidth={3} />
    <Path d={sign} stroke="#10191B" {...stroke} />
  </G>
);

export const plus = 'M0-5.5V5.5M-5.5 0h11';
export const tick = 'M-5.5 0l4 4l7-7.5';
export const cross = 'M-4.5-4.5l9 9M4.5-4.5l-9 9';
