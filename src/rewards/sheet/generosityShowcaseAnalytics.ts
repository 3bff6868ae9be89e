import { EventCategories } from '#/analytics';
import type { EventName } from '#/analytics/catalogue/eventNames';
import type { Analytics } from '#/analytics/analyticsTypes';

interface RewardsShown {
  event: EventName;
  module: string;
  rewardsCount: number;
  competition?: string;
}

/** The customer has opened or closed what shows their rewards. */
export const generosityShowcaseAnalytics = (
  { log }: Pick<Analytics, 'log'>,
  { event, competition, ...shown }: RewardsShown,
) => log(event, { ...shown, competition: competition ?? null, eventCategory: EventCategories.SPORTSBOOK });
