import type { ReactNode } from 'react';
import { ScrollList } from '#/content-components/scrollList/ScrollList';
import { Box } from '#/design-system/talvora';
import type { BettingOpportunity } from '#/services/opportunities/popularCards';

interface CardRowProps {
  cards: readonly BettingOpportunity[];
  draw(card: BettingOpportunity, index: number, isAlone: boolean): ReactNode;
}

/** Cards side by side; a single one takes the whole width. */
export function CardRow({ cards, draw }: CardRowProps) {
  if (cards.length === 1) return <Box px="space4">{cards.map((card, index) => draw(card, index, true))}</Box>;
  return (
    <ScrollList
      data={cards}
      dataRenderer={(card, index) => (
        <Box
          key={card.bettingOpportunityId}
          ml={index === 0 ? 'space4' : 'space2'}
          mr={index === cards.length - 1 ? 'space4' : 'space0'}
        >
          {draw(card, index, false)}
        </Box>
      )}
    />
  );
}
