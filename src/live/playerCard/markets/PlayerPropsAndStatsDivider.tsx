import { Box } from '#/design-system/talvora';

/** Keeps its room where no line shows. */
export const PlayerPropsAndStatsDivider = ({ showBorder = true }: { showBorder?: boolean }) => (
  <Box height={1} bg={showBorder ? 'borderDefault' : 'transparent'} />
);
