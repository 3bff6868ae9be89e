import type { ReactNode } from 'react';
import { Box } from '#/design-system/talvora';
import { LEG_ICON_SIZE } from './LegIcon';
import { SolidVerticalLine } from './SolidVerticalLine';

const Line = ({ show }: { show: boolean }) => (
  <Box flex={1} alignItems="center">
    {show && <SolidVerticalLine height="100%" />}
  </Box>
);

interface ConnectedIconProps {
  isFirst: boolean;
  isLast: boolean;
  children: ReactNode;
}

/** An icon on the line that joins the rows of a list; the line is open at both ends of the list. */
export const ConnectedIcon = ({ isFirst, isLast, children }: ConnectedIconProps) => (
  <Box width={LEG_ICON_SIZE} flexShrink={0} alignSelf="stretch" alignItems="center">
    <Line show={!isFirst} />
    {children}
    <Line show={!isLast} />
  </Box>
);
