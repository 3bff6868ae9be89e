import { Box, type BoxProps } from './Box';

/** A plain container, also the empty one of a layout that has nothing to show. */
export function View(props: BoxProps) {
  return <Box {...props} />;
}
