import type { ReactNode } from 'react';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';

/** A card that fills a screen. The bet at the foot of the screen keeps clear of it by itself. */
export const CardScrollableContainer = ({
  hasPaddingTop,
  children,
}: {
  hasPaddingTop?: boolean;
  children: ReactNode;
}) => (
  <ScrollView>
    <Column paddingTop={hasPaddingTop ? 'screenEdge' : 0} marginBottom="small">
      {children}
    </Column>
  </ScrollView>
);
