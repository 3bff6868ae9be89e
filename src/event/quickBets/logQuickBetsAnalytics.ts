import { EventCategories, EventLabel, type EventNames, ModuleNames } from '#/analytics';
import type { Analytics } from '#/analytics/analyticsTypes';

type QuickBetsEventName = (typeof EventNames)[Extract<keyof typeof EventNames, `QUICK_BETS_${string}`>];

export interface QuickBetsView {
  eventId: number;
  competition: string | undefined;
  /** The selected tab. */
  pillText: string | undefined;
}

interface QuickBetsDetails {
  /** The tab's place among those of the document. */
  tabIndex?: number;
  filter?: { name: string; value: string };
}

export function logQuickBetsAnalytics(
  analytics: Analytics,
  eventName: QuickBetsEventName,
  view: QuickBetsView,
  { tabIndex = 0, filter }: QuickBetsDetails = {},
) {
  analytics.log(eventName, () => ({
    eventCategory: EventCategories.SPORTSBOOK,
    eventLabel: EventLabel.QUICK_BETS,
    module: ModuleNames.QUICK_BETS,
    eventName,
    ...view,
    tabIndex,
    ...(filter?.name && filter.value && { filterName: filter.name, filterValue: filter.value }),
  }));
}
