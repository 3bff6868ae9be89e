import { EventCategories, EventNames } from '#/analytics';
import type { Analytics } from '#/analytics/analyticsTypes';

/** What a link of the account popup logs on a press. */
export const createHeaderLinkClickLogger =
  (analytics: Pick<Analytics, 'log'>, { route }: { route: string }) =>
  (destinationScreenName: string) =>
    analytics.log(EventNames.NAVIGATION_LINK_CLICKED, () => ({
      eventCategory: EventCategories.NAVIGATION,
      eventLabel: route,
      destinationScreenName,
      module: 'header',
    }));
