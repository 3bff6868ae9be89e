import { type RefObject, useEffect, useRef, useState } from 'react';
import { Box, type BoxProps } from './Box';
import { Flex, type FlexProps } from './Flex';

interface ScrollEdges {
  atStart: boolean;
  atEnd: boolean;
}

interface MeasuringOptions {
  /** How far from an edge still counts as there, in pixels: zoomed pages stop between two. */
  tolerance?: number;
}

/** Whether a sideways scrolling element is at its start and at its end. The reference is read once. */
function useScrollEdges(reference: RefObject<HTMLElement | null>, { tolerance = 1 }: MeasuringOptions = {}) {
  const [edges, setEdges] = useState<ScrollEdges>({ atStart: true, atEnd: false });

  useEffect(() => {
    const element = reference.current;
    if (!element) return undefined;
    function update() {
      if (!element) return;
      const { scrollLeft, scrollWidth, clientWidth } = element;
      const atStart = scrollLeft <= tolerance;
      const atEnd = scrollLeft + clientWidth >= scrollWidth - tolerance;
      setEdges((known) => (known.atStart === atStart && known.atEnd === atEnd ? known : { atStart, atEnd }));
    }
    update();
    element.addEventListener('scroll', update, { passive: true });
    return () => element.removeEventListener('scroll', update);
  }, [reference, tolerance]);
  return edges;
}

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
