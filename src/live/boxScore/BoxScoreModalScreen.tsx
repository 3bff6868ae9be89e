import { PageNotFound } from '#/navigation/emptyStates/PageNotFound';
import { useModalEventId } from '../screen/useModalEventId';
import { LiveModalScreen } from '../screen/LiveModalScreen';
import { BoxScore } from './BoxScore';

/** A game's box score on its own. */
export default function BoxScoreModalScreen(props: { eventId?: number | string }) {
  const eventId = useModalEventId(props.eventId);
  return (
    <LiveModalScreen title={QVLocalisedString('boxScore.modal.title')}>
      {eventId ? <BoxScore key={eventId} eventId={eventId} /> : <PageNotFound />}
    </LiveModalScreen>
  );
}
