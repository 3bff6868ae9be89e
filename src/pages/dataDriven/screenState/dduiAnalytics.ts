/*
 * Writes the screen parameters that belong to a tab or pill event and then logs that event. A tab
 * view also gets the properties of the open event page, worked out from the route's parameters and
 * the cached content at the time the analytics callback runs. The remaining exports build payload
 * pieces for callers, who hand them to the handler together with their services.
 */
import { EventNames, ModuleNames } from '#/analytics';
import type { EventParameters } from '#/analytics/analyticsTypes';
import type { EventName } from '#/analytics/catalogue/eventNames';
import { getGlobalRouterState } from '#/navigation/model/globalRouterState';
import type { RootState } from '#/store/storeTypes';
import type { ScreenActionServices, TabMetadata } from './screenStateTypes';

type ScreenParams = Partial<Record<(typeof screenParams)[number], unknown>>;
/**
 * The tab view writes these four, so a new tab also clears the pill of the old one; a pill press
 * writes just the two in pillParams and leaves the tab's values alone.
 */
const screenParams = ['tabActive', 'couponPillActive', 'tabPosition', 'couponPillPosition'] as const;
const pillParams = ['couponPillActive', 'couponPillPosition'] as const;

interface PageEvent extends ScreenActionServices {
  eventName: EventName;
  payload: EventParameters;
  /** What later events of the screen carry; a missing one is cleared. */
  logScreenParamKeys?: ScreenParams;
}

const textParam = (value: unknown) => (typeof value === 'string' ? value : '');

/** The event whose page is open: by the content that the app holds, else by the page's address. */
export function getEventPageAnalyticsProperties({ events, competitions, markets }: RootState['cache']['cmsContent']) {
  // Without a router state or parameters both parts become empty text, and the result is just
  // inPlay false.
  const params = getGlobalRouterState()?.route.params ?? {};
  const eventPart = textParam(params.eventName);
  const competitionPart = textParam(params.competitionName);
  const nameEnd = eventPart.lastIndexOf('-');
  // The id is what follows the last hyphen: "a-@-b-123" gives 123. No hyphen, or no number after
  // it, gives 0, which counts as no event.
  const eventId = nameEnd < 0 ? 0 : Number.parseInt(eventPart.slice(nameEnd + 1), 10) || 0;
  if (eventId === 0) return { inPlay: false };

  const event = events[eventId];
  // For an event that isn't cached the address supplies the name: "a-@-b-123" becomes "a vs b".
  const eventName = event?.name ?? eventPart.slice(0, nameEnd).replaceAll('-', ' ').replaceAll('@', 'vs');
  const cachedCompetition = event?.competitionId ? competitions[event.competitionId]?.name : undefined;
  const competition = cachedCompetition ?? competitionPart.replaceAll('-', ' ');
  const market = Object.values(markets).find((candidate) => candidate?.eventId === eventId);
  return {
    eventId: String(eventId),
    ...(eventName && { eventName }),
    ...(competition && { competition }),
    inPlay: market?.inPlay ?? false,
  };
}

/** The one way in which the changes of a page report. */
export function dduiAnalyticsHandler({
  eventName,
  payload,
  logScreenParamKeys = {},
  analytics,
  logScreenParam,
}: PageEvent) {
  const isTabView = eventName === EventNames.PAGE_TAB_VIEWED;
  const written = isTabView ? screenParams : eventName === EventNames.MARKET_FILTER_APPLIED ? pillParams : [];
  for (const name of written) logScreenParam(name, logScreenParamKeys[name]);
  if (!isTabView) return analytics.log(eventName, { ...payload });
  // Event properties are spread last, so they win over payload entries of the same name.
  return analytics.log(eventName, ({ store }) => ({
    ...payload,
    ...getEventPageAnalyticsProperties(store.getState().cache.cmsContent),
  }));
}

/**
 * A missing position stays undefined; Number(undefined) would be NaN.
 */
export const positionOf = (metadata: TabMetadata | undefined) =>
  metadata?.position === undefined ? undefined : Number(metadata.position);

export const generatePageTabViewedAnalytics = (
  label: string | undefined,
  metadata: TabMetadata | undefined,
  position: number | undefined,
) => ({
  eventName: EventNames.PAGE_TAB_VIEWED,
  payload: {
    tab: label,
    module: 'page_tabs',
    ...(metadata?.position !== undefined && { position: Number(metadata.position) }),
    ...(metadata?.isPersonalized !== undefined && { isPersonalized: metadata.isPersonalized }),
  },
  logScreenParamKeys: { tabPosition: position },
});

export const PASS_THE_LEG_MODULE = { module: ModuleNames.PASS_THE_LEG };
