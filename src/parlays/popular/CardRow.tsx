import type { ReactNode } from 'react';
import { useCardWidthInRow } from '#/design-system/sportsbook/display/useCardWidthInRow';
import { List } from '#/design-system/sportsbook/lists/List';
import { Box } from '#/design-system/talvora';
import type { BettingOpportunity } from '#/services/opportunities/popularCards';
import { PARLAY_CARD_WIDTH } from './parlayCardSize';

/** `space2` */
const SPACE_BETWEEN_CARDS = 8;

export interface CardRowProps {
  cards: readonly BettingOpportunity[];
  draw(card: BettingOpportunity, index: number, isAlone: boolean): ReactNode;
}

/** Cards side by side, drawn as they come near the visible ones; a single one takes the whole width. */
export function CardRow({ cards, draw }: CardRowProps) {
  const cardWidth = useCardWidthInRow(PARLAY_CARD_WIDTH);
  if (cards.length === 1) return <Box px="space4">{cards.map((card, index) => draw(card, index, true))}</Box>;
  return (
    <List
      horizontal
      items={cards}
      keyExtractor={({ bettingOpportunityId }) => bettingOpportunityId}
      nativeInitialNumToRender={2}
      windowSize={3}
      fixedHeight={cardWidth + SPACE_BETWEEN_CARDS}
      stretchItems
      showsHorizontalScrollIndicator={false}
      itemRenderer={(card, index) => (
        <Box ml={index === 0 ? 'space4' : 'space2'} mr={index === cards.length - 1 ? 'space4' : 'space0'}>
          {draw(card, index, false)}
        </Box>
      )}
    />
  );
}
