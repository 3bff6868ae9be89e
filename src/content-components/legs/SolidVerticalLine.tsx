import { Box } from '#/design-system/talvora';
import type { BoxProps } from '#/design-system/talvora/layout/Box';

/** Lies in the flow unless it is given a place. */
export const SolidVerticalLine = ({ top, left, height }: Pick<BoxProps, 'top' | 'left' | 'height'>) => (
  <Box
    position={top || left ? 'absolute' : undefined}
    top={top}
    left={left}
    height={height}
    borderStyle="solid"
    borderLeftWidth="borderWidthDefault"
    borderColor="borderDefault"
    testID="solidVerticalLine"
  />
);
