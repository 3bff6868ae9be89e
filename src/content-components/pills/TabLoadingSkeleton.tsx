/*
 * Holds the place of a tab with the same height and background, so the row keeps its height when
 * tabs arrive.
 */
import { Flex } from '#/design-system/talvora';
import { LoadingSkeleton } from '../loading/LoadingSkeleton';
import { getTabTokens } from './getTabTokens';

export const TabLoadingSkeleton = () => (
  <Flex width={104} height={48} flexShrink={0} align="center" justify="center" bg={getTabTokens().background}>
    <LoadingSkeleton width={88} height={16} radius="borderRadiusCircle" />
  </Flex>
);
