/*
 * Draws one leg as a card: runner, market and game on the left, the button with its price on the
 * right. A leg carries only ids, so names come from the store. The game's name is split into its
 * two sides where it has a known separator, and shown whole otherwise. The widths are fixed, so
 * long texts are cut rather than stretching the card.
 */
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { Selection } from '#/markets/selections/cell/Selection';
import { getEventName } from '#/store/content/contentNames';
import { useStateSelector } from '#/store/useStateSelector';
import { useGetSelectionDetails } from '../deletion/useGetSelectionDetails';
import { getEventNameForTrendingLegs } from './getEventNameForTrendingLegs';
import type { BetslipBetLeg } from './trendingLegsSelectors';

/**
 * Fits beside the price: the card is 300 wide and the price column takes 72, which leaves the rest
 * for padding, gap and texts.
 */
const EVENT_NAME_CONTAINER_WIDTH = 180;

/** The sides of a game on a line each. */
function TrendingLegsEventName({ eventName }: { eventName: string }) {
  // No team names are passed, so the sides are cut from the event name itself and keep its order.
  const { firstTeamName, separator, secondTeamName } = getEventNameForTrendingLegs(eventName);
  // 'Grand Prix' has no separator and comes back without sides. An event whose name isn't known
  // yet arrives here as empty text and takes this way too.
  if (!firstTeamName || !separator || !secondTeamName) {
    return (
      <Text width={EVENT_NAME_CONTAINER_WIDTH} fontSize="smallcopy" color="link" numberOfLines={2}>
        {eventName}
      </Text>
    );
  }
  // 'Otters @ Foxes' becomes 'Otters @' over 'Foxes'. Only the first name may shrink, so a long
  // one is shortened while the separator stays readable. The separator loses its own spaces, and
  // the non-breaking space after the name replaces the one in front.
  return (
    <Column width={EVENT_NAME_CONTAINER_WIDTH}>
      <Row>
        <Text shrink fontSize="smallcopy" color="link" numberOfLines={1}>
          {`${firstTeamName}\u00A0`}
        </Text>
        <Text fontSize="smallcopy" color="link">
          {separator.trim()}
        </Text>
      </Row>
      <Text fontSize="smallcopy" color="link" numberOfLines={1}>
        {secondTeamName}
      </Text>
    </Column>
  );
}

const TRENDING_LEGS_CARD_WIDTH = 300;
/**
 * Must stay below the height of the box in BetslipTrendingLegs, which also has padding at the
 * bottom.
 */
const TRENDING_LEGS_CARD_HEIGHT = 118;

/** A selection that others have in their parlay, with the price that adds it to this one. */
export function TrendingLegCard({ eventId, marketId, selectionId }: BetslipBetLeg) {
  const { runnerName, marketName } = useGetSelectionDetails({ marketId, selectionId });
  const eventName = useStateSelector((state) => getEventName(state, eventId));
  // The text column fills what the price column leaves, so prices line up from card to card.
  return (
    <Row
      width={TRENDING_LEGS_CARD_WIDTH}
      height={TRENDING_LEGS_CARD_HEIGHT}
      alignChildren="center"
      gap="siblingSpace"
      padding="small"
      borderRadius="default"
      borderWidth={1}
      borderColor="subtle"
      backgroundColor="content"
    >
      <Column fill gap="smallest">
        <Text fontVariation="bold" numberOfLines={2}>
          {runnerName}
        </Text>
        <Text fontSize="smallcopy" numberOfLines={1}>
          {marketName}
        </Text>
        <TrendingLegsEventName eventName={eventName ?? ''} />
      </Column>
      <Column width={72}>
        <Selection marketId={marketId} selectionId={selectionId} module="betslip_trending_legs" height={44} />
      </Column>
    </Row>
  );
}
