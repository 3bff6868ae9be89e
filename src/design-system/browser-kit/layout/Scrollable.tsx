import { useRef } from 'react';
import { Box, type BoxProps } from './Box';
import { Flex, type FlexProps } from './Flex';
import { scrollEdgeMask } from './scrollEdgeMask';
import { useScrollEdges } from './useScrollEdges';

interface ScrollableProps extends Omit<FlexProps, 'ref'> {
  /** Between items. */
  spacing?: FlexProps['gap'];
}

/** A row that scrolls sideways and fades out where it goes on. */
export function Scrollable({ spacing, css, ...props }: ScrollableProps) {
  const row = useRef<HTMLElement>(null);
  const mask = scrollEdgeMask(useScrollEdges(row));
  return (
    <Flex ref={row} gap={spacing} overflow="auto hidden" css={[{ scrollbarWidth: 'none' }, mask, css]} {...props} />
  );
}

Scrollable.Item = function ScrollableItem(props: BoxProps) {
  return <Box flexShrink={0} {...props} />;
};
