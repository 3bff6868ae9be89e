import { readId } from '#/config/text/readId';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { eventIdFromEventNameURLPart } from '#/navigation/urls/eventIdFromEventNameURLPart';

/** The game that a screen over the page is about: its address has the id, or the name that games have in addresses. */
export function useModalEventId(givenId: number | string | undefined) {
  const { eventId, eventName } = useScreenRouteParams<{ eventId?: number | string; eventName?: string }>();
  return readId(givenId) ?? eventIdFromEventNameURLPart(eventName) ?? readId(eventId);
}
