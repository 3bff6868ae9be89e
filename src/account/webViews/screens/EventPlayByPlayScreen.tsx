import { createFeatureSlot } from '#/navigation/frame/createFeatureSlot';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { eventIdFromEventNameURLPart } from '#/navigation/urls/eventIdFromEventNameURLPart';

/** The live statistics hand their play-by-play screen in. Without an id it takes its route's own. */
export const [PlayByPlayModalScreen, providePlayByPlayModalScreen] = createFeatureSlot<{ eventId?: number }>();

/** Opens an event's play-by-play from the event's address. */
export default function EventPlayByPlayScreen() {
  const { eventName } = useScreenRouteParams<{ eventName?: string }>();
  return <PlayByPlayModalScreen eventId={eventIdFromEventNameURLPart(eventName)} />;
}
