/*
 * Opens the quick bets of one game in a live modal with the scoreboard above them, or says that
 * the page wasn't found if no event id can be had.
 */
import { LiveModalScreen } from '#/live/screen/LiveModalScreen';
import { PageNotFound } from '#/navigation/emptyStates/PageNotFound';
import { useModalEventId } from '#/live/screen/useModalEventId';
import { QuickBetsContent } from './QuickBetsContent';

/** The quick bets of a game on their own. */
export default function QuickBetsModalScreen(props: { eventId?: number | string }) {
  const eventId = useModalEventId(props.eventId);
  // The key makes another game start afresh, without the tab, filter and opened cards of the one
  // before.
  return (
    <LiveModalScreen title={QVLocalisedString('quickbets.modal.title')}>
      {eventId ? <QuickBetsContent key={eventId} eventId={eventId} showScoreboard /> : <PageNotFound />}
    </LiveModalScreen>
  );
}
