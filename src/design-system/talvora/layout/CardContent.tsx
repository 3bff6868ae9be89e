import { Box, type BoxProps } from './Box';

/** The content area of a `Card`. */
export function CardContent(props: BoxProps) {
  return <Box padding="space4" {...props} />;
}
