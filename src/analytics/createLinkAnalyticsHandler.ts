import type { Analytics } from './analyticsTypes';
import { EventNames } from './catalogue/eventNames';
import { EventCategories } from './catalogue/vocabulary';

/** What a link or button calls on a press, to log where it leads. */
export const createLinkAnalyticsHandler =
  (analytics: Pick<Analytics, 'log'>, { route }: { route: string }) =>
  (destinationScreenName: string) =>
    analytics.log(EventNames.NAVIGATION_LINK_CLICKED, {
      eventCategory: EventCategories.NAVIGATION,
      eventLabel: route,
      destinationScreenName,
    });
