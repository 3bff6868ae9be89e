import { Flex } from '#/design-system/talvora';
import { PillLoadingSkeleton } from './PillLoadingSkeleton';

/** As many pills as a bar is likely to have; those that the screen has no room for are cut off. */
export const PillBarLoadingSkeleton = ({ pillCount = 6 }: { pillCount?: number }) => (
  <Flex width="100%" bg="backgroundSurface" p="space2" gap="space2" overflow="hidden">
    {Array.from({ length: pillCount }, (_, pill) => (
      <PillLoadingSkeleton key={pill} />
    ))}
  </Flex>
);
