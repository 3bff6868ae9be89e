import { Box, type BoxProps } from './Box';

/** A surface that stands out from the page. */
export function Card(props: BoxProps) {
  return (
    <Box
      backgroundColor="backgroundSurface"
      borderRadius="borderRadius030"
      borderWidth="borderWidth010"
      borderColor="borderSubtle"
      {...props}
    />
  );
}
