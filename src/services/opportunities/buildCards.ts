import type { Analytics } from '#/analytics/analyticsTypes';
import type { EventNames } from '#/analytics/catalogue/eventNames';
import { LogLevel } from '#/config/monitoring/logLevel';

/** A row of the event catalogue, which lies in a room above. */
const { BETTING_OPPORTUNITY_TRANSFORM_ERROR } = {
  BETTING_OPPORTUNITY_TRANSFORM_ERROR: 'Betting Opportunity Transform Error',
} as const satisfies Partial<typeof EventNames>;

export type DeveloperLog = Pick<Analytics, 'logDev'>;

/** In the words of the developers' log: "new" are the popular bets of pages, "legacy" those of hub, game and betslip. */
export type OpportunityModule = 'new' | 'legacy';

/** A card that can't be built is left out and reported; the others come through. */
export function buildCards<Item, Card>(
  items: readonly Item[],
  build: (item: Item) => Card | undefined,
  { logDev }: DeveloperLog,
  bettingOpportunityModule: OpportunityModule,
): Card[] {
  return items.flatMap((item) => {
    try {
      return build(item) ?? [];
    } catch (error) {
      const describe = () => ({ metric: 'betting_opportunity', error, bettingOpportunityModule });
      logDev(BETTING_OPPORTUNITY_TRANSFORM_ERROR, describe, LogLevel.ERROR);
      return [];
    }
  });
}
