/*
 * Draws the legs of a bet as rows joined by a line of status icons, in one of three shapes that
 * CardLegs picks by card type. A PARLAY leg has its own price and event link, an SGP leg just its
 * details, and an SGP_PLUS group a row for the game with its legs beneath. Each row goes through
 * Line, which has to know whether it is the first or last so that the joining line begins and ends
 * there. CardLegs works out that place, and LegGroupLines refines it for the rows of a group.
 */
import type { ReactNode } from 'react';
import { PopularBetStatus, ResultIconSize } from '#/content-components/pulse/PopularBetStatus';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { SGPTag } from '#/markets/rows/footers/SGPTag';
import type { BettingOpportunity } from '#/services/opportunities/popularCards';
import { getRunnerId } from '#/store/core/getRunnerId';
import { getRunnerDisplayOdds } from '#/store/maths/displayOdds';
import { getIsOffSale } from '#/store/prices/runnerSelectors';
import { getCurrentDisplayOddsType } from '#/store/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import type { LegLink } from '../popular/popularCardParts';
import {
  EVENT_NAME_HEIGHT,
  MARKET_DETAILS_HEIGHT,
  MAX_SELECTIONS_ON_HORIZONTAL_VIEW,
  PARLAY_SELECTION_HEIGHT,
  SGP_SELECTION_HEIGHT,
} from './cardHeights';
import { LegDetails, MarketSelectionDetails } from './MarketSelectionDetails';
import { PopularEventLink } from './PopularEventLink';

/**
 * Takes one member out of the union by its type field, so the leg types below follow the service's
 * types without being written out again.
 */
type CardOf<Type extends BettingOpportunity['type']> = Extract<BettingOpportunity, { type: Type }>;
type ParlayLeg = CardOf<'PARLAY'>['selections'][number];
/**
 * Either a same game group with selections of its own or a single leg; LegGroupLines tells them
 * apart.
 */
type LegGroup = CardOf<'SGP_PLUS'>['selections'][number];
type OpenEvent = (link: LegLink, linkText: 'leg') => void;

interface LineProps {
  height: number;
  isFirst: boolean;
  isLast: boolean;
  iconSize?: ResultIconSize;
  children: ReactNode;
}

/**
 * The icon column is as wide as the large icon even for a small one, so icons of both sizes sit on
 * one axis and the contents start level. It stretches to the full height of the row, which lets
 * the line run on into the next.
 */
const Line = ({ height, isFirst, isLast, iconSize, children }: LineProps) => (
  <Row height={height} alignChildren="center" gap="siblingSpace">
    <Row width={ResultIconSize.LARGE} alignSelf="stretch" contentPosition="center">
      <PopularBetStatus isFirstLeg={isFirst} isLastLeg={isLast} iconSize={iconSize} />
    </Row>
    {children}
  </Row>
);

interface DisplayOddsProps {
  americanOdds?: number;
  decimalOdds?: number;
  /** Without all of them there is no bet at this price. */
  legs: Parameters<typeof getIsOffSale>[0];
}

/** Nothing where one of the two notations is missing. */
function DisplayOdds({ americanOdds, decimalOdds, legs }: DisplayOddsProps) {
  const displayOddsType = useStateSelector(getCurrentDisplayOddsType);
  // Both selectors run ahead of the check for missing odds, because hooks can't follow an early
  // return.
  const isOffSale = useStateSelector(getIsOffSale(legs));
  // Missing odds and legs off sale look different: the first leave the place empty, the second
  // show "--" where the price would be.
  if (americanOdds === undefined || decimalOdds === undefined) return null;
  return (
    <Text fontSize="subheading" fontVariation="bold">
      {isOffSale ? '--' : getRunnerDisplayOdds(displayOddsType, decimalOdds, americanOdds)}
    </Text>
  );
}

/**
 * Copies just these two fields, so the rest of a leg or group doesn't travel with the link.
 */
const linkOf = ({ eventId, marketLevel }: LegLink) => ({ eventId, marketLevel });

interface ParlayLegLineProps {
  leg: ParlayLeg;
  isFirst: boolean;
  isLast: boolean;
  openEvent: OpenEvent;
}

/**
 * The rest, isFirst and isLast, goes on to Line as it is. The leg is passed as its own list of
 * legs, so its price depends on that one leg being on sale. In the link's name || passes over
 * empty strings too, where ?? would stop at them.
 */
const ParlayLegLine = ({ leg, openEvent, ...place }: ParlayLegLineProps) => (
  <Line height={PARLAY_SELECTION_HEIGHT} {...place}>
    <Column fill>
      <MarketSelectionDetails {...leg} isSelectionEditable={false} lines={2} />
    </Column>
    <Column maxWidth="45%" alignChildren="end">
      <DisplayOdds {...leg} legs={[leg]} />
      <PopularEventLink
        name={leg.abbreviatedEventNameShort || leg.displayEventName || ''}
        isUnderPrice
        onInteraction={() => openEvent(linkOf(leg), 'leg')}
      />
    </Column>
  </Line>
);

interface LegGroupLinesProps {
  group: LegGroup;
  /**
   * This and isLast give the group's place in the card, not a row's place in the group.
   */
  isFirst: boolean;
  isLast: boolean;
  openEvent: OpenEvent;
}

/** One game of a parlay on several, over its legs. */
function LegGroupLines({ group, isFirst, isLast, openEvent }: LegGroupLinesProps) {
  // Having selections is what marks a same game group. One with three legs gives a game row with
  // the tag and the common price, then three leg rows without prices; a single leg gives a plain
  // game row and one leg row with the price beside it.
  const isSameGame = 'selections' in group;
  // Wrapping a single leg lets one loop draw both kinds. The game row is not marked last, as its
  // legs follow; a leg row is last only when its group is too. With two groups of three legs, that
  // is index 2 of the second group.
  const legs = isSameGame ? group.selections : [group];
  return (
    <>
      <Line height={EVENT_NAME_HEIGHT} isFirst={isFirst} isLast={false} iconSize={ResultIconSize.SMALL}>
        <Row fill alignChildren="center">
          {isSameGame && <SGPTag isBet marginRight="smaller" />}
          <PopularEventLink
            name={group.abbreviatedEventNameLong || group.eventName || ''}
            onInteraction={() => openEvent(linkOf(group), 'leg')}
          />
        </Row>
        {isSameGame && <DisplayOdds {...group} legs={legs} />}
      </Line>
      {legs.map((leg, index) => (
        <Line
          key={getRunnerId(leg)}
          height={MARKET_DETAILS_HEIGHT}
          isFirst={false}
          isLast={isLast && index === legs.length - 1}
        >
          <Column fill>
            <MarketSelectionDetails {...leg} isSelectionEditable={false} />
          </Column>
          {!isSameGame && <DisplayOdds {...group} legs={legs} />}
        </Line>
      ))}
    </>
  );
}

interface CardLegsProps {
  card: BettingOpportunity;
  /** In a row of cards there is room for the first ones. */
  isShortened: boolean;
  openEvent: OpenEvent;
}

/** The legs of a card, joined by a line. */
export function CardLegs({ card, isShortened, openEvent }: CardLegsProps) {
  // Counts within the list it is given, so a shortened card has to pass the cut list: with 6 legs
  // cut to 4, index 3 is the last and the line ends there. Measured against all 6, no visible row
  // would end it.
  const placeIn = (legs: readonly unknown[], index: number) => ({
    isFirst: index === 0,
    isLast: index === legs.length - 1,
  });
  // With undefined as its end, slice keeps all legs, so the same call serves full and shortened
  // cards.
  const shown = isShortened ? MAX_SELECTIONS_ON_HORIZONTAL_VIEW : undefined;
  // Groups are all drawn, on a shortened card too. Their key is their index, which suits a list
  // whose order stays the same while it is shown.
  if (card.type === 'SGP_PLUS') {
    return card.selections.map((group, index) => (
      <LegGroupLines key={index} group={group} openEvent={openEvent} {...placeIn(card.selections, index)} />
    ));
  }
  if (card.type === 'PARLAY') {
    const legs = card.selections.slice(0, shown);
    return legs.map((leg, index) => (
      <ParlayLegLine key={getRunnerId(leg)} leg={leg} openEvent={openEvent} {...placeIn(legs, index)} />
    ));
  }
  // Only SGP is left here, which the compiler knows from the two returns above. Its rows carry
  // neither an event link nor odds of their own.
  const legs = card.selections.slice(0, shown);
  return legs.map((leg, index) => (
    <Line key={getRunnerId(leg)} height={SGP_SELECTION_HEIGHT} {...placeIn(legs, index)}>
      <Column fill>
        <LegDetails leg={leg} />
      </Column>
    </Line>
  ));
}
