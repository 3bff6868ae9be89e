/*
 * Chooses the heading of a ready-made bet. A same game parlay shown away from its event gets a
 * header that opens the game. Other cards get a row with the tags of their type, the number of
 * legs, the save button and, except for SGP_PLUS, the partner's image. A same game parlay under
 * its own event takes this second form as well, with its team colours.
 */
import { SGPMultiTag } from '#/betslip/betCell/SGPMultiTag';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { SGPTag } from '#/markets/rows/footers/SGPTag';
import type { BettingOpportunity } from '#/services/opportunities/popularCards';
import { type LegLink, mapMarketsAndSelections } from '../popular/popularCardParts';
import { SaveCardButton } from '../popular/SaveCardButton';
import { HEADER_HEIGHT } from './cardHeights';
import { PartnerImage } from './PartnerImage';
import { SameGameHeader, TeamColours } from './SameGameHeader';

/**
 * The literal keys let the compiler check titles[card.type]: a new card type without a heading
 * here is a type error.
 */
const titles = {
  PARLAY: 'bettingOpportunity.parlay.heading',
  SGP: 'bettingOpportunity.sgp.heading',
  SGP_PLUS: 'bettingOpportunity.sgp_plus.heading',
} as const;

interface CardHeaderProps {
  card: BettingOpportunity;
  isUnderItsEvent: boolean;
  /**
   * The fixed second argument tells where the press came from; links in the legs pass "leg"
   * instead.
   */
  openEvent(link: LegLink, linkText: 'card_header'): void;
}

/** The game of a same game parlay, or how many legs a bet has. */
export function CardHeader({ card, isUnderItsEvent, openEvent }: CardHeaderProps) {
  // An SGP under its event falls through, so the row below still has to test for that type.
  if (card.type === 'SGP' && !isUnderItsEvent) {
    const { eventId, marketLevel } = card;
    return (
      <SameGameHeader card={card} onEventLinkInteraction={() => openEvent({ eventId, marketLevel }, 'card_header')} />
    );
  }
  return (
    <Row height={HEADER_HEIGHT} alignChildren="center" gap="smaller" paddingX="siblingSpace">
      {card.type === 'SGP' && <TeamColours card={card} />}
      {card.type === 'SGP' && <SGPTag isBet />}
      {card.type === 'SGP_PLUS' && <SGPMultiTag />}
      <Text shrink numberOfLines={2} fontSize="subheading" fontVariation="bold" color="cardTitleDarkBackground">
        {QVLocalisedString(titles[card.type], { legCount: mapMarketsAndSelections(card).length })}
      </Text>
      <SaveCardButton card={card} />
      {card.type !== 'SGP_PLUS' && (
        <Row marginLeft="auto" alignSelf="stretch" alignChildren="end">
          <PartnerImage influencerCard={card.influencerCard} />
        </Row>
      )}
    </Row>
  );
}
