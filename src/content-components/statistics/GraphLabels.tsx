import { Flex } from '#/design-system/talvora';
import type { GraphItem } from './graphItem';

/** What each bar stands for, below it. */
export const GraphLabels = ({ graphItems = [] }: { graphItems?: readonly GraphItem[] }) => (
  <Flex>
    {graphItems.map(({ graphLabel, uniqueId }, index) => (
      <Flex
        key={uniqueId}
        direction="column"
        flex={1}
        align="center"
        overflow="hidden"
        testID={`graphLabelsItem_${index}`}
      >
        {graphLabel}
      </Flex>
    ))}
  </Flex>
);
