import { roomForText } from '#/config/theme/textScale';
import { useCardWidthInRow } from '#/design-system/sportsbook/display/useCardWidthInRow';
import { Box } from '#/design-system/sportsbook/layout/Box';
import type { BettingOpportunity } from '#/services/opportunities/popularCards';
import { PARLAY_CARD_WIDTH } from '../popular/parlayCardSize';
import { PopularCard } from './PopularCard';

/** On the home page, whatever kind of cards it has: what follows keeps its place when others come. */
const ROW_HEIGHT = roomForText(420);

interface CardInRowProps {
  card: BettingOpportunity;
  position: number;
  isAlone: boolean;
  isUnderItsEvent?: boolean;
}

function CardInRow({ card, position, isAlone, isUnderItsEvent }: CardInRowProps) {
  const width = useCardWidthInRow(PARLAY_CARD_WIDTH);
  return (
    <Box grow width={isAlone ? undefined : width} minHeight={isUnderItsEvent ? undefined : ROW_HEIGHT}>
      <PopularCard card={card} position={position} isHorizontallyDisplayed isUnderItsEvent={isUnderItsEvent} />
    </Box>
  );
}

type DrawCard = (card: BettingOpportunity, index: number, isAlone: boolean) => React.JSX.Element;

export const drawCardInRow: DrawCard = (card, index, isAlone) => (
  <CardInRow key={card.bettingOpportunityId} card={card} position={index + 1} isAlone={isAlone} />
);

/** For a row of cards on one game, whose teams stand above the row. */
export const drawCardUnderEvent: DrawCard = (card, index, isAlone) => (
  <CardInRow key={card.bettingOpportunityId} card={card} position={index + 1} isAlone={isAlone} isUnderItsEvent />
);
