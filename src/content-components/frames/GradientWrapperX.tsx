import type { ReactNode } from 'react';
import type { SportsbookTheme } from '#/config/theme/sportsbook/sportsbookTheme';
import { Box } from '#/design-system/sportsbook/layout/Box';
import type { Point } from '#/design-system/sportsbook/layout/gradientLine';
import { LinearGradient } from '#/design-system/sportsbook/layout/LinearGradient';

/** What must stay above the fading edges lies one higher. */
export const GRADIENT_WRAPPER_Z_INDEX = 20;

interface GradientWrapperXProps {
  children?: ReactNode;
  gradientColors: keyof SportsbookTheme['gradients'];
  gradientEdgeWidth?: number;
  disableLeft?: boolean;
  disableRight?: boolean;
  // The line that the colours follow, from the content to the border.
  leftGradientStart?: Point;
  leftGradientEnd?: Point;
  rightGradientStart?: Point;
  rightGradientEnd?: Point;
  leftGradientLeftShift?: number;
}

const middleLeft: Point = { x: 0, y: 0.5 };
const middleRight: Point = { x: 1, y: 0.5 };

/** Lets a row that scrolls sideways fade out at its ends. Touches reach the row below. */
export function GradientWrapperX({
  children,
  gradientColors,
  gradientEdgeWidth = 44,
  disableLeft = false,
  disableRight = false,
  leftGradientStart = middleRight,
  leftGradientEnd = middleLeft,
  rightGradientStart = middleLeft,
  rightGradientEnd = middleRight,
  leftGradientLeftShift = 0,
}: GradientWrapperXProps) {
  const edge = (side: { left: number } | { right: number }, start: Point, end: Point) => (
    <Box
      absolute
      top={0}
      width={gradientEdgeWidth}
      height="100%"
      zIndex={GRADIENT_WRAPPER_Z_INDEX}
      interactionEnabled={false}
      {...side}
    >
      <LinearGradient fill colors={gradientColors} start={start} end={end} />
    </Box>
  );
  return (
    <>
      {!disableLeft && edge({ left: leftGradientLeftShift }, leftGradientStart, leftGradientEnd)}
      {children}
      {!disableRight && edge({ right: 0 }, rightGradientStart, rightGradientEnd)}
    </>
  );
}
