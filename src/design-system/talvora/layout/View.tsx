import { Box, type BoxProps } from './Box';

/** A plain container. */
export function View(props: BoxProps) {
  return <Box {...props} />;
}
