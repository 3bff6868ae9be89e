import type { ReactElement } from 'react';
import { List } from '#/design-system/sportsbook/lists/List';
import type { BettingOpportunity } from '#/services/opportunities/popularCards';
import { heightOfCardRow } from './cardHeights';
import { PopularCard } from './PopularCard';

interface PopularCardListProps {
  cards: readonly BettingOpportunity[];
  footerComponent: ReactElement;
}

/** Cards below each other. Their heights are known, so the end of the list is where it will be from the start. */
export function PopularCardList({ cards, footerComponent }: PopularCardListProps) {
  const placeOf = (index: number) => ({ isFirstItem: index === 0, isLastItem: index === cards.length - 1 });
  const heights = cards.map((card, index) =>
    heightOfCardRow(card, { ...placeOf(index), isHorizontallyDisplayed: false, isUnderItsEvent: false }),
  );
  return (
    <List
      items={cards}
      keyExtractor={({ bettingOpportunityId }) => bettingOpportunityId}
      getItemLayout={(_cards, index) => ({
        index,
        length: heights[index] ?? 0,
        offset: heights.slice(0, index).reduce((sum, height) => sum + height, 0),
      })}
      itemRenderer={(card, index) => <PopularCard card={card} position={index + 1} {...placeOf(index)} />}
      footerComponent={footerComponent}
      nativeInitialNumToRender={3}
      windowSize={5}
      fill
    />
  );
}
