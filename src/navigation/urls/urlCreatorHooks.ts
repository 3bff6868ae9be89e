import { dequal } from 'dequal';
import { AVB_EVENT } from '#/services/documents/content';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import type { RouteLink } from './routeLink';
import { _eventURLNamesCreator, competitionURLCreator, eventTypeURLCreator, eventURLCreator } from './urlCreators';

type Id = number | string;

/** A link is made anew from the store at each look; its caller draws again only when it leads elsewhere. */
const useRouteLink = (create: (state: RootState) => RouteLink) => useStateSelector(create, dequal);

export const useEventTypeURLCreator = (eventTypeId: Id | undefined) =>
  useRouteLink((state) => eventTypeURLCreator(state.static.eventTypes, eventTypeId));

export const useCompetitionURLCreator = (competitionId: Id | undefined) =>
  useRouteLink((state) => competitionURLCreator(state, competitionId));

/** The event's own page, unless another market level says otherwise. */
export const useEventURLCreator = (eventId: Id | undefined, marketLevel: string = AVB_EVENT) =>
  useRouteLink((state) => eventURLCreator(state, state.static.eventTypes, eventId ?? '', marketLevel));

export const useEventURLNamesCreator = (
  eventId: Id,
  eventTypeId: Id,
  eventName: string,
  competitionName: string,
  marketLevel: string = AVB_EVENT,
) =>
  useRouteLink((state) =>
    _eventURLNamesCreator(state.static.eventTypes, eventId, eventTypeId, eventName, competitionName, marketLevel),
  );

/** The sport whose page an address names. */
export const useGetEventFromEventTypeUrl = (eventTypeName: string) =>
  useStateSelector((state) => {
    const sport = state.static.eventTypes[eventTypeName];
    return sport?.slug === eventTypeName ? sport : undefined;
  });
