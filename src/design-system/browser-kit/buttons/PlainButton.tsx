/*
 * Wraps Box in resets that the caller's props, spread last, can override one by one.
 */
import { Box, type BoxProps } from '../layout/Box';

/** A button without the browser's own look. */
export function PlainButton({ as = 'button', css, ...props }: BoxProps) {
  // `type` is set because a button within a form otherwise submits it.
  return (
    <Box
      as={as}
      type={as === 'button' ? 'button' : undefined}
      m={0}
      p={0}
      border={0}
      bg="transparent"
      color="inherit"
      textAlign="inherit"
      cursor="pointer"
      css={[{ appearance: 'none', font: 'inherit', textDecoration: 'none' }, css]}
      {...props}
    />
  );
}
