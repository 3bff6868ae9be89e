import { useRef } from 'react';
import { Box, type BoxProps } from './Box';
import { Flex, type FlexProps } from './Flex';
import { type ScrollEdges, useScrollEdges } from './useScrollEdges';

const OPAQUE = 'rgba(0,0,0,1)';

/** The style that fades a row out at the edges beyond which it goes on. */
function scrollEdgeMask({ atStart, atEnd }: ScrollEdges, fadeWidth = 32) {
  if (atStart && atEnd) return undefined;
  return {
    maskPosition: '0 0',
    maskSize: '100% 100%',
    maskRepeat: 'no-repeat',
    maskImage: imageOf({ atStart, atEnd }, `${fadeWidth}px`),
  };
}

function imageOf({ atStart, atEnd }: ScrollEdges, width: string) {
  if (atStart) return `linear-gradient(to left, transparent, ${OPAQUE} ${width})`;
  if (atEnd) return `linear-gradient(to right, transparent, ${OPAQUE} ${width})`;
  const middle = `${OPAQUE} ${width}, ${OPAQUE} calc(100% - ${width})`;
  return `linear-gradient(to right, transparent 0%, ${middle}, transparent 100%)`;
}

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
