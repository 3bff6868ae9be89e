import { Box, type BoxProps } from '../layout/Box';

/** Submits a drawn control's value with its form; nobody can see, reach or hear it. */
export function HiddenInput(props: BoxProps) {
  return (
    <Box
      as="input"
      aria-hidden
      readOnly
      tabIndex={-1}
      position="absolute"
      width={1}
      height={1}
      m={0}
      opacity={0}
      css={{ pointerEvents: 'none' }}
      {...props}
    />
  );
}
