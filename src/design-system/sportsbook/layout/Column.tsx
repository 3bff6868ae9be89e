import { Box, type BoxProps } from './Box';

export type ColumnProps = Omit<BoxProps, 'direction'>;

/** Children one below the other. */
export function Column(props: ColumnProps) {
  return <Box {...props} direction="column" />;
}
