import { Box } from '../../sportsbook/layout/Box';
import type { BoxStyleProps } from '../../sportsbook/styles/styleProps';

/** Holds the place of a text, or of what else is on its way. */
export const SkeletonBar = ({ height = 12, ...size }: Pick<BoxStyleProps, 'width' | 'height' | 'fill'>) => (
  <Box {...size} height={height} borderRadius={2} backgroundColor="skeletonContent" />
);
