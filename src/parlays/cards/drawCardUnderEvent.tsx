import { Box } from '#/design-system/sportsbook/layout/Box';
import type { BettingOpportunity } from '#/services/opportunities/popularCards';
import { useParlayCardWidth } from '../popular/useParlayCardWidth';
import { PopularCard } from './PopularCard';

interface CardInRowProps {
  card: BettingOpportunity;
  position: number;
  isAlone: boolean;
}

function CardInRow({ card, position, isAlone }: CardInRowProps) {
  const width = useParlayCardWidth();
  return (
    <Box grow width={isAlone ? undefined : width}>
      <PopularCard card={card} position={position} isHorizontallyDisplayed isUnderItsEvent />
    </Box>
  );
}

/** For a row of cards on one game, whose teams stand above the row. */
export const drawCardUnderEvent = (card: BettingOpportunity, index: number, isAlone: boolean) => (
  <CardInRow key={card.bettingOpportunityId} card={card} position={index + 1} isAlone={isAlone} />
);
