import { placeFor } from '#/config/dependencies/placeFor';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { eventIdFromEventNameURLPart } from '#/navigation/urls/eventIdFromEventNameURLPart';

/** Of the live statistics. Without an id it takes its route's own. */
const PlayByPlayModalScreen = placeFor('PlayByPlayModalScreen');

/** Opens an event's play-by-play from the event's address. */
export default function EventPlayByPlayScreen() {
  const { eventName } = useScreenRouteParams<{ eventName?: string }>();
  return <PlayByPlayModalScreen eventId={eventIdFromEventNameURLPart(eventName)} />;
}
