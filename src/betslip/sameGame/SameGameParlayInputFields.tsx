/*
 * Renders the wager inputs for one same game parlay, found by its event id, and names the bet by a
 * title and the event's name from the cache.
 */
import { Column } from '#/design-system/sportsbook/layout/Column';
import { BetStateId } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { BetInputs } from '../wager/BetInputs';

/** What one same game parlay costs and pays beside the bet on several games. */
export function SameGameParlayInputFields({ eventId }: { eventId: number | string }) {
  // An event that isn't in the cache gives '', which keeps "undefined" out of betName.
  const eventName = useStateSelector(({ cache }) => cache.cmsContent.events[eventId]?.name ?? '');
  const title = QVLocalisedString('betSlipContainer.parlayCell.sgpTitle');
  return (
    <Column backgroundColor="plain" paddingX="screenEdge" paddingBottom="base">
      <BetInputs betKey={{ id: BetStateId.SAME_GAME, eventId }} betName={`${title} ${eventName}`} />
    </Column>
  );
}
