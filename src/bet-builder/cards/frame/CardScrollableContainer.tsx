import type { ReactNode } from 'react';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { useStateSelector } from '#/store/useStateSelector';
import { getBetPlacementCompHeight } from '../../model/selectors/placementHeight';

const getFastBetHeight = getBetPlacementCompHeight('FAST_BET');

/** A card that fills a sheet. Its end can be scrolled out from behind the bet at the foot of the screen. */
export function CardScrollableContainer({ hasPaddingTop, children }: { hasPaddingTop?: boolean; children: ReactNode }) {
  const height = useStateSelector(getFastBetHeight);
  return (
    <ScrollView>
      <Column paddingTop={hasPaddingTop ? 'screenEdge' : 0} marginBottom="small" paddingBottom={height}>
        {children}
      </Column>
    </ScrollView>
  );
}
