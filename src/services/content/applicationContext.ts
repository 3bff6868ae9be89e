import type { ApplicationContext as NavigationData, StaticState } from '#/store/static/staticSlice';

/** What the whole app navigates by: sports, popular links, regions. Every entry comes only when asked for. */
export interface ApplicationContext extends NavigationData {
  eventTypes: NonNullable<NavigationData['eventTypes']>;
  states?: StaticState['states'];
}
