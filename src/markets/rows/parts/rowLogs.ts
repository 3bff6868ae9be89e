import { EventCategories, EventNames, ModuleNames } from '#/analytics';
import type { Analytics } from '#/analytics/analyticsTypes';
import { getCompetitionName, getSportName } from '#/store/content/contentNames';

type Logger = Pick<Analytics, 'log'>;
const COUPON = 'coupon';

/** A link of a market has been followed. */
export const marketLayoutsAnalyticsHandler =
  ({ log }: Logger) =>
  (
    destinationScreenName: string,
    eventId: number | undefined,
    inPlay: boolean | undefined,
    eventLabel = 'event',
    module: string = ModuleNames.COUPON,
    eventCategory: string = EventCategories.COUPON,
  ) =>
    log(EventNames.NAVIGATED_TO, ({ store }) => {
      const state = store.getState();
      const event = state.cache.cmsContent.events[eventId ?? ''];
      const competition = getCompetitionName(state, event?.competitionId);
      const names = competition && { sport: getSportName(state, event?.eventTypeId) ?? '', competition };
      return { destinationScreenName, eventLabel, module, inPlay, eventCategory, ...names };
    });

export const expanderLogger =
  ({ log }: Logger) =>
  (wasExpanded: boolean, details: { eventId?: number; inPlay?: boolean; competition: string; sport: string }) =>
    log(wasExpanded ? EventNames.CLOSED_STATS_OVERLAY : EventNames.OPENED_STATS_OVERLAY, {
      eventCategory: COUPON,
      module: COUPON,
      ...details,
    });

export const couponHeaderAnalyticsHandler =
  ({ log }: Logger) =>
  (wasExpanded: boolean, eventLabel: string, module: string = COUPON) =>
    log(wasExpanded ? EventNames.CLOSED_COUPON : EventNames.OPENED_COUPON, {
      eventCategory: COUPON,
      eventLabel,
      module,
    });

export const marketToggleAllAnalyticsHandler =
  ({ log }: Logger) =>
  (isShowingAll: boolean, eventLabel: string, module: string = ModuleNames.COUPON) =>
    log(isShowingAll ? EventNames.CLOSED_SHOW_ALL : EventNames.OPENED_SHOW_ALL, {
      eventCategory: COUPON,
      eventLabel,
      module,
    });
