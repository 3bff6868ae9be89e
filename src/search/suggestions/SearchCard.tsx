import type { ReactNode } from 'react';
import { useSmallOrNativeDisplayOnly } from '#/design-system/sportsbook/display/displaySize';
import { Column } from '#/design-system/sportsbook/layout/Column';

/** Terms to choose from. In a wide window the cards have no gap above them. */
export const SearchCard = ({ children }: { children: ReactNode }) => (
  <Column
    marginTop={useSmallOrNativeDisplayOnly() ? 'small' : 0}
    backgroundColor="content"
    shadow={{ orientation: 'down', blur: 4 }}
  >
    {children}
  </Column>
);
