/*
 * Turns a bet's event into the props of a link, or into an empty object that leads nowhere. The
 * tab and the region flag come from context and the event on screen from the route; isLinkAllowed
 * weighs them together with the bet's result. Every hook runs before that decision, so their order
 * is the same whichever way it goes.
 */
import { use } from 'react';
import { eventIdFromEventNameURLPart } from '#/navigation/urls/eventIdFromEventNameURLPart';
import { useNavigationLogger } from '#/navigation/router/useNavigationLogger';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useEventURLNamesCreator } from '#/navigation/urls/urlCreatorHooks';
import { isLinkAllowed } from '../../model/myBetsVocabulary';
import { IsOtherStateContext, SelectedTabContext } from '../myBetsContexts';

interface BackedEvent {
  eventId?: number;
  eventTypeId?: number | string;
  eventName?: string;
  competitionName?: string | null;
  marketLevel?: string;
  result?: string;
}

/** Leads from a bet to its event; without a route where there is nothing to lead to. */
export function useEventLink(event: BackedEvent) {
  const { eventId = 0, eventTypeId = 0, eventName = '', competitionName, marketLevel, result } = event;
  const tab = use(SelectedTabContext);
  const isOtherState = use(IsOtherStateContext);
  const { eventName: shownEvent } = useScreenRouteParams();
  // Undefined when the route names no event; the check below then gets the bet's own id in both
  // places.
  const shownEventId = typeof shownEvent === 'string' ? eventIdFromEventNameURLPart(shownEvent) : undefined;
  const link = useEventURLNamesCreator(eventId, eventTypeId, eventName, competitionName ?? '', marketLevel);
  const logNavigation = useNavigationLogger('my_bets');
  // An id of 0 stands for a missing one and never gets a link, whatever the tab.
  const isAllowed =
    eventId !== 0 && isLinkAllowed(tab, result, isOtherState, tab === null, shownEventId ?? eventId, eventId);
  return isAllowed ? { ...link, analyticsHandler: logNavigation } : {};
}
