/*
 * Turns sports, competitions and events into route links, each level built on the one above. A
 * competition link takes over the sport's parameters, and an event link takes over the
 * competition's, so a null route at one level passes down to the next. The creators that take the
 * store's state look records up in the CMS cache and hand them to the name-based ones. Event links
 * made from the store are memoized on the records they came from.
 */
import { weakMapMemoize } from '@reduxjs/toolkit';
import { RouteNames } from '#/config/routes/routeNames';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { formatStringToSafePathComponent } from '#/config/text/safePathComponent';
import { AVB_EVENT, OUTRIGHT_EVENT } from '#/services/documents/content';
import type { CompetitionRecord, EventRecord } from '#/store/content/contentRecords';
import type { EventTypes } from '#/store/static/eventTypes';
import type { RootState } from '#/store/storeTypes';
import { NextScreenTitleKey, NULL_ROUTE, type RouteLink } from './routeLink';

type Id = number | string;

/** Their events are one field of runners: the competition's page shows it whole. */
const sportsWithoutEventPages: readonly number[] = [EventTypeId.GOLF, EventTypeId.MOTOR_SPORT, EventTypeId.CYCLING];

/**
 * The homepage id is tested first, after `Number`, so '-1' and -1 both lead home without a lookup
 * in the table. An undefined id becomes NaN there and ends at the null route.
 */
export function eventTypeURLCreator(eventTypes: EventTypes, eventTypeId: Id | undefined): RouteLink {
  if (Number(eventTypeId) === EventTypeId.HOMEPAGE) {
    return { route: RouteNames.HOME, title: 'Homepage', parameters: { eventTypeName: 'homepage' } };
  }
  const sport = eventTypeId === undefined ? undefined : eventTypes[eventTypeId];
  if (!sport?.mappedName) return NULL_ROUTE;
  return { route: RouteNames.SPORT, title: sport.mappedName, parameters: { eventTypeName: sport.slug } };
}

/**
 * Needs a sport that has a page and a title that still holds something once formatted for a path.
 * The formatted text goes into the address, while the title itself is kept for display.
 * `sportCreator` lets a caller put another sport link beneath the competition.
 */
export function _competitionURLNameCreator(
  title: string | undefined,
  eventTypes: EventTypes,
  eventTypeId: Id | undefined,
  sportCreator = eventTypeURLCreator,
): RouteLink {
  const sport = sportCreator(eventTypes, eventTypeId);
  const competitionName = formatStringToSafePathComponent(title ?? '');
  if (!sport.route || !title || !competitionName) return NULL_ROUTE;
  return {
    route: RouteNames.COMPETITION,
    title,
    parameters: { ...sport.parameters, competitionName, [NextScreenTitleKey]: title },
  };
}

/**
 * Chooses between the event's page and its competition's. The event's id and name only matter for
 * the first; the second reuses the title and parameters of `competitionLink`.
 */
export function _eventURLNamesBaseCreator(
  eventId: Id,
  eventTypeId: Id,
  eventName: string,
  competitionTitle: string,
  competitionLink: RouteLink,
  marketLevel?: string,
): RouteLink {
  if (!competitionLink.route) return NULL_ROUTE;
  const hasNoPage = sportsWithoutEventPages.includes(Number(eventTypeId));
  // An undefined market level also lands here, since it isn't AVB_EVENT. OUTRIGHT_EVENT adds the
  // futures tab, except for sports without event pages: golf gets the plain competition page at
  // any level.
  if (marketLevel !== AVB_EVENT || hasNoPage) {
    const isFuture = marketLevel === OUTRIGHT_EVENT && !hasNoPage;
    return {
      route: RouteNames.COMPETITION,
      title: competitionLink.title,
      parameters: { ...competitionLink.parameters, eventName: '', ...(isFuture && { tab: 'futures' }) },
    };
  }
  // The id closes the path component, so two events of the same name keep different addresses:
  // 'Home Team v Away Team' with id 123 gives 'home-team-v-away-team-123'.
  return {
    route: RouteNames.EVENT,
    title: eventName,
    parameters: {
      ...competitionLink.parameters,
      eventName: `${formatStringToSafePathComponent(eventName)}-${eventId}`,
      [NextScreenTitleKey]: competitionTitle,
    },
  };
}

/** For callers that hold the names but no cached content. */
export function _eventURLNamesCreator(
  eventTypes: EventTypes,
  eventId: Id,
  eventTypeId: Id,
  eventName: string,
  competitionName: string,
  marketLevel?: string,
): RouteLink {
  const competitionLink = _competitionURLNameCreator(competitionName, eventTypes, eventTypeId);
  return _eventURLNamesBaseCreator(eventId, eventTypeId, eventName, competitionName, competitionLink, marketLevel);
}

/**
 * When no competition is found, its name is undefined and the result is the null route.
 */
export function competitionURLCreator(state: RootState, competitionId: Id | undefined): RouteLink {
  const competition = state.cache.cmsContent.competitions[competitionId ?? ''];
  return _competitionURLNameCreator(competition?.name, state.static.eventTypes, competition?.eventTypeId);
}

/** Each row of a page looks at every change of the store where it leads: it finds what it has made the last time. */
const toEventLink = weakMapMemoize(
  (
    eventTypes: EventTypes,
    event: EventRecord | undefined,
    competition: CompetitionRecord | undefined,
    eventId: Id,
    marketLevel?: string,
  ): RouteLink => {
    const { competitionId, name = '' } = event ?? {};
    // A list of a competition's games doesn't repeat the sport for each.
    const eventTypeId = event?.eventTypeId ?? competition?.eventTypeId;
    // An event that isn't cached has no `competitionId`, so it stops here too.
    if (!competitionId || !eventTypeId || eventTypeId === EventTypeId.HOMEPAGE) return NULL_ROUTE;
    // The address is built with the competition's sport, while the event's own sport, where it has
    // one, decides whether there is an event page.
    const competitionLink = _competitionURLNameCreator(competition?.name, eventTypes, competition?.eventTypeId);
    return _eventURLNamesBaseCreator(eventId, eventTypeId, name, competition?.name ?? '', competitionLink, marketLevel);
  },
);

/**
 * Only the two records and the sport table go on to `toEventLink`, not the state. A change
 * elsewhere in the store leaves those references alone, so the same link object comes back;
 * passing the state would make a new one after each change.
 */
export function eventURLCreator(
  { cache: { cmsContent } }: RootState,
  eventTypes: EventTypes,
  eventId: Id,
  marketLevel?: string,
): RouteLink {
  const event = cmsContent.events[eventId];
  const competition = cmsContent.competitions[event?.competitionId ?? ''];
  return toEventLink(eventTypes, event, competition, eventId, marketLevel);
}
