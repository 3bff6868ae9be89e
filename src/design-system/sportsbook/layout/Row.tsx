import { Box, type BoxProps } from './Box';

export type RowProps = Omit<BoxProps, 'direction'>;

/** Children side by side. */
export function Row(props: RowProps) {
  return <Box {...props} direction="row" />;
}
