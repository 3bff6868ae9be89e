import { Box, type BoxProps } from './Box';

/** One cell of a `Grid`. */
export function GridItem(props: BoxProps) {
  return <Box flexGrow={1} {...props} />;
}
