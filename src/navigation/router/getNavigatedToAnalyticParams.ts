import { EventCategories } from '#/analytics/catalogue/vocabulary';

interface Navigation {
  destinationScreenName: string;
  eventLabel: string;
  /** The place of the control that was pressed. */
  module: string;
}

/** What a navigation control logs with `NAVIGATED_TO`. */
export const getNavigatedToAnalyticParams = ({ destinationScreenName, eventLabel, module }: Navigation) => ({
  destinationScreenName,
  eventCategory: EventCategories.NAVIGATION,
  eventLabel,
  module,
});
