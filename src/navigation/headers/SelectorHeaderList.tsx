import type { ReactElement } from 'react';
import type { LinkDetails } from '#/store/static/linkTypes';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';

interface SelectorHeaderListProps {
  linksToDisplay: readonly LinkDetails[];
  itemRenderer: (link: LinkDetails, index: number) => ReactElement;
}

export function SelectorHeaderList({ linksToDisplay, itemRenderer }: SelectorHeaderListProps) {
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false}>
      {linksToDisplay.map(itemRenderer)}
    </ScrollView>
  );
}
