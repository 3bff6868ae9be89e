import { PageNotFound } from '#/navigation/emptyStates/PageNotFound';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { LiveModalScreen } from '../screen/LiveModalScreen';
import { PlayByPlayContent } from './PlayByPlayContent';

/** A game's play-by-play on its own. */
export default function PlayByPlayModalScreen(props: { eventId?: number | string }) {
  const params = useScreenRouteParams<{ eventId?: number | string }>();
  const eventId = props.eventId ?? params.eventId;
  return (
    <LiveModalScreen title={QVLocalisedString('playByPlay.modal.title')}>
      {eventId ? <PlayByPlayContent key={eventId} eventId={eventId} /> : <PageNotFound />}
    </LiveModalScreen>
  );
}
