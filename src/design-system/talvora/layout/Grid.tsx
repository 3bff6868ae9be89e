/*
 * Splits its children into rows and gives each place in a row an equal share of the width. The
 * same gap separates rows and columns.
 */
import { Children } from 'react';
import { Box, type BoxProps } from './Box';
import { Flex } from './Flex';

interface GridProps extends BoxProps {
  columns: number;
}

/** Its items in rows of equal columns; the last row keeps the column width. */
export function Grid({ columns, gap, children, ...props }: GridProps) {
  // `toArray` drops null, undefined and booleans, so a child left out by a condition leaves no
  // hole.
  const items = Children.toArray(children);
  // `columns` must be a whole number of at least 1. Seven items in 3 columns start rows at 0, 3
  // and 6; the last row holds item 6 and two empty boxes that keep its width.
  const rowStarts = Array.from({ length: Math.ceil(items.length / columns) }, (_, row) => row * columns);
  const places = Array.from({ length: columns }, (_, place) => place);
  return (
    <Box gap={gap} {...props}>
      {rowStarts.map((start) => (
        <Flex key={start} gap={gap}>
          {places.map((place) => (
            <Box key={place} flex={1} minWidth={0}>
              {items[start + place]}
            </Box>
          ))}
        </Flex>
      ))}
    </Box>
  );
}
