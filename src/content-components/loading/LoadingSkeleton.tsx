/*
 * Draws one empty Box: the caller gives its size and margins, and a colour key picks its
 * background from LOADING_SKELETON_COLOR_MAP.
 */
import { Box } from '#/design-system/talvora';
import type { BoxProps } from '#/design-system/talvora/layout/Box';
import { COLORS } from '../theme/tokens';

export const LOADING_SKELETON_COLOR_MAP = {
  default: COLORS.contentLoadingDefault,
  /** On dark grounds. */
  inverse: COLORS.contentLoadingInverse,
} as const;

interface LoadingSkeletonProps extends Pick<BoxProps, 'width' | 'height' | 'marginTop' | 'marginBottom' | 'testID'> {
  radius?: BoxProps['borderRadius'];
  /**
   * The keys of the map are the allowed colours, so an entry added there can be used here at once.
   */
  color?: keyof typeof LOADING_SKELETON_COLOR_MAP;
}

/** Stands in for a piece of content while it loads. */
export const LoadingSkeleton = ({
  height = 16,
  radius = 'borderRadiusDefault',
  color = 'default',
  ...box
}: LoadingSkeletonProps) => (
  <Box {...box} height={height} borderRadius={radius} backgroundColor={LOADING_SKELETON_COLOR_MAP[color]} />
);
