import type { Analytics } from '#/analytics/analyticsTypes';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { EventCategories } from '#/analytics/catalogue/vocabulary';

/** The list of a competition's events opens or closes. */
export function toggleMenuLogger(analytics: Pick<Analytics, 'log'>, isOpen: boolean) {
  analytics.log(isOpen ? EventNames.EVENT_HEADER_OPENED : EventNames.EVENT_HEADER_CLOSED, {
    eventCategory: EventCategories.NAVIGATION,
    eventLabel: 'event_navigation',
    module: 'header',
    destinationScreenName: '',
  });
}
