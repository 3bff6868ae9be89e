import type { ReactNode } from 'react';
import { Box } from '#/design-system/sportsbook/layout/Box';

/** Sets apart what a bet has to say of its dead heat. What can be pressed there has room above and below of its own. */
export const DeadHeatInline = ({ children }: { children: ReactNode }) => (
  <Box width="100%" paddingX={24} borderRadius={6} backgroundColor="deadHeat">
    {children}
  </Box>
);
