/*
 * Draws signs that need several theme colours or a wide format, which `drawing` with its single
 * ink can't give. They build their own `Svg` and read the theme directly, so they don't take the
 * colour of surrounding text. The caller's props are spread after the default size, so a given
 * width or height wins while the view box keeps the proportions.
 */
import Svg, { Ellipse, Path, Rect } from 'react-native-svg';
import { useTheme } from '../TalvoraProvider';
import type { DrawingProps } from './drawing';

const SGP_LETTERS =
  'M11.8 7.3c-.5-.9-1.3-1.3-2.4-1.3c-1.4 0-2.4 .7-2.4 1.9c0 2.7 5 1.4 5 4.2c0 1.2-1.1 1.9-2.6 1.9c-1.2 0-2.2-.5-2.7-1.4M21.5 7.5A4 4 0 1 0 21.7 12.5V10.5H19M26 14V6h3a2.5 2.5 0 0 1 0 5H26';

interface SgpLogoProps extends DrawingProps {
  isPlus: boolean;
}

/**
 * A given `color` fills the plate behind the letters; the letters themselves keep `contentOnDark`.
 */
function SgpLogo({ isPlus, color, ...props }: SgpLogoProps) {
  const { colors } = useTheme();
  // The 8 extra units make room for the plus, which spans x 35 to 40.
  const width = isPlus ? 44 : 36;
  return (
    <Svg width={width} height={20} viewBox={`0 0 ${width} 20`} fill="none" {...props}>
      <Rect width={width} height={20} rx={4} fill={color ?? colors.backgroundBrand} />
      <Path
        d={isPlus ? `${SGP_LETTERS}M35 10h5M37.5 7.5v5` : SGP_LETTERS}
        stroke={colors.contentOnDark}
        strokeWidth={1.8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

/** The sign of a parlay within one game. */
export const SportsbookSGP = (props: DrawingProps) => <SgpLogo {...props} isPlus={false} />;

/** The sign of a parlay of several such parlays. */
export const SportsbookSGPPlus = (props: DrawingProps) => <SgpLogo {...props} isPlus />;

/**
 * Listed from the bottom up, 12 apart, because later coins are painted over earlier ones. Position
 * serves as key, so no two may be equal.
 */
const coins = [
  { x: 44, y: 84 },
  { x: 44, y: 72 },
  { x: 44, y: 60 },
  { x: 80, y: 84 },
  { x: 80, y: 72 },
];

/** Two stacks of coins. */
export function SportsbookBonusFunds({ color: _color, ...props }: DrawingProps) {
  // The caller's `color` is dropped above, so the coins keep their theme colours. The two lids
  // below sit 8 above the top coin's y, 60 - 8 = 52 and 72 - 8 = 64, and must move with `coins`.
  const { colors } = useTheme();
  return (
    <Svg width={115} height={102} viewBox="0 0 115 102" fill="none" {...props}>
      <Ellipse cx={57.5} cy={90} rx={50} ry={9} fill={colors.backgroundLayer} />
      {coins.map(({ x, y }) => (
        <Path
          key={`${x}-${y}`}
          d={`M${x - 20} ${y - 8}v8a20 8 0 0 0 40 0v-8a20 8 0 0 0-40 0z`}
          fill={colors.coreYellow}
          stroke={colors.coreYellowD2}
          strokeWidth={2}
        />
      ))}
      <Ellipse cx={44} cy={52} rx={20} ry={8} fill={colors.coreYellowL3} stroke={colors.coreYellowD2} strokeWidth={2} />
      <Ellipse cx={80} cy={64} rx={20} ry={8} fill={colors.coreYellowL3} stroke={colors.coreYellowD2} strokeWidth={2} />
      <Path
        d="M84 14l3 9l9 3l-9 3l-3 9l-3-9l-9-3l9-3zM26 18l2 6l6 2l-6 2l-2 6l-2-6l-6-2l6-2z"
        fill={colors.brandPrimaryDefault}
      />
    </Svg>
  );
}
