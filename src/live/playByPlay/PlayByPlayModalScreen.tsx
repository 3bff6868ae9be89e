/*
 * Works out which game is meant and shows its play-by-play in a modal, or a not-found page without
 * an id. The id as React key gives another game fresh open sections.
 */
import { PageNotFound } from '#/navigation/emptyStates/PageNotFound';
import { useModalEventId } from '../screen/useModalEventId';
import { LiveModalScreen } from '../screen/LiveModalScreen';
import { PlayByPlayContent } from './PlayByPlayContent';

/** A game's play-by-play on its own. */
export default function PlayByPlayModalScreen(props: { eventId?: number | string }) {
  const eventId = useModalEventId(props.eventId);
  return (
    <LiveModalScreen title={QVLocalisedString('playByPlay.modal.title')}>
      {eventId ? <PlayByPlayContent key={eventId} eventId={eventId} /> : <PageNotFound />}
    </LiveModalScreen>
  );
}
