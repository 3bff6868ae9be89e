/*
 * Turns the link details of a reward into a route, and tells whether a page should hide such a
 * link. `resolveLinkProps` picks a URL creator by the link's type and answers with `NULL_ROUTE`
 * when there is nowhere to go, so callers get a route object in either case.
 */
import { type RouteName, RouteNames } from '#/config/routes/routeNames';
import { customPageURLCreator, getCustomPageURLParams } from '#/navigation/urls/customPageLinks';
import { NULL_ROUTE, type RouteLink } from '#/navigation/urls/routeLink';
import { _competitionURLNameCreator, _eventURLNamesCreator, eventTypeURLCreator } from '#/navigation/urls/urlCreators';
import type { EventTypes } from '#/store/static/eventTypes';
import type { RewardLinkDetails } from '../model/rewardKinds';
import { RewardLinkDetailsTypes as Types } from '../model/rewardVocabulary';

/** A page that shows the same or less than the link's has no use for it. */
const hiddenLinks: Readonly<Partial<Record<RouteName, readonly string[]>>> = {
  [RouteNames.SPORT]: [Types.EventType],
  [RouteNames.COMPETITION]: [Types.EventType, Types.Competition],
  [RouteNames.CUSTOM_CMS_PAGE]: [Types.EventType, Types.Competition],
  [RouteNames.EVENT]: [Types.EventType, Types.Competition, Types.Event],
};

/**
 * A route that isn't in the table hides nothing, and links to My Bets or to a cross-sell aren't
 * listed for any route.
 */
export const checkRewardDeeplinkIsHidden = (routeName: RouteName, linkType: string) =>
  hiddenLinks[routeName]?.includes(linkType) ?? false;

/** The page that a reward is meant for. */
export function resolveLinkProps(eventTypes: EventTypes, link: RewardLinkDetails | undefined): RouteLink {
  // Without a link, `type` is undefined too, and the switch ends at its default.
  const {
    type,
    eventTypeId = 0,
    eventId = 0,
    eventName = '',
    competitionName = '',
    marketLevel,
    xSellType,
  } = link ?? {};
  switch (type) {
    case Types.Competition: {
      // A competition with a custom page of its own leads there, ahead of the usual competition
      // page.
      const page = getCustomPageURLParams(competitionName);
      return page ? customPageURLCreator(page) : _competitionURLNameCreator(competitionName, eventTypes, eventTypeId);
    }
    case Types.Event:
      return _eventURLNamesCreator(eventTypes, eventId, eventTypeId, eventName, competitionName, marketLevel);
    case Types.EventType:
      // An id of 0 stands for a missing one, by the default above.
      return eventTypeId ? eventTypeURLCreator(eventTypes, eventTypeId) : NULL_ROUTE;
    case Types.MyBets:
      return { ...NULL_ROUTE, route: RouteNames.MY_BETS };
    case Types.XSell:
      // Racing has to be named; another value, or none, leads to the casino.
      return { ...NULL_ROUTE, route: xSellType === 'USER_RACING_BONUS' ? RouteNames.RACING : RouteNames.CASINO };
    default:
      return NULL_ROUTE;
  }
}
