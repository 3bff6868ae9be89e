/*
 * Draws two bars, one half as long as the other, in place of a title bar.
 */
import { Box } from '#/design-system/talvora';
import { LoadingSkeleton } from '../loading/LoadingSkeleton';

/**
 * Without `as const` the token names would widen to plain strings.
 */
const line = { marginTop: 'space1', marginBottom: 'space1', radius: 'borderRadiusCircle' } as const;

export const MarketLayoutTitleBarLoadingSkeleton = () => (
  <Box width="90%">
    <LoadingSkeleton width={160} {...line} />
    <LoadingSkeleton width={80} {...line} />
  </Box>
);
