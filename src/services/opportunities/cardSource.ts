import { isOverUnder } from '#/config/text/handicaps';
import type { ById, ContentRunner } from '#/store/content/contentRecords';
import type { InfluencerCard, Opportunity, OpportunityAttachments, OpportunitySelection } from './opportunityDocuments';
import {
  BETTING_OPPORTUNITIES_BASE_WAGER,
  DEFAULT_NUMBER_OF_LINES_TO_CALCULATE_TO_WIN,
  IS_POPULAR_LIMIT,
} from './vocabulary';

/** A card whose records are incomplete is not shown at all, so a missing one throws. */
function find<Item>(records: ById<Item> | undefined, kind: string, id: number | string | undefined): Item {
  const item = records?.[String(id)];
  if (!item) throw new Error(`The answer lacks the ${kind} ${id}.`);
  return item;
}

export type CardSource = ReturnType<typeof createCardSource>;

/** The records that an answer's cards are built from. */
export function createCardSource(attachments: OpportunityAttachments, influencers?: ById<InfluencerCard>) {
  const marketOf = ({ marketId }: Pick<OpportunitySelection, 'marketId'>) =>
    find(attachments.markets, 'market', marketId);
  return {
    marketOf,
    eventOf: ({ eventId }: { eventId?: number }) => find(attachments.events, 'event', eventId),
    competitionOf: ({ competitionId }: { competitionId?: number }) =>
      find(attachments.competitions, 'competition', competitionId),
    influencerOf: ({ influencerId }: Opportunity) => (influencerId ? influencers?.[influencerId] : undefined),
    /** Nothing once the market no longer has the selection. */
    findRunner(selection: OpportunitySelection) {
      const market = marketOf(selection);
      const runner = market.runners?.find(({ selectionId }) => selectionId === selection.selectionId);
      return runner && { market, runner };
    },
    /** All selections are of one event: the first one's market tells its level and time. */
    levelAndTimeOf({ selections: [first] }: { selections: readonly OpportunitySelection[] }) {
      const { marketLevels, marketTime } = marketOf(first ?? { marketId: '' });
      return { marketLevel: marketLevels?.[0], eventTime: marketTime };
    },
  };
}

/** What all cards have. */
export const toCardBase = ({ bettingOpportunityId, totalBets, isManuallyCreated }: Opportunity) => ({
  bettingOpportunityId,
  isPopular: (totalBets ?? 0) > IS_POPULAR_LIMIT,
  placedCount: totalBets,
  isManuallyCreated,
});

/**
 * The profit of the example stake. Doubles make 1.2349999 of 1.235: without that noise it rounds to the cent that the
 * betslip promises.
 */
export function toWinOf({ trueOdds }: Pick<Opportunity, 'trueOdds'>): number {
  const stake = BETTING_OPPORTUNITIES_BASE_WAGER * DEFAULT_NUMBER_OF_LINES_TO_CALCULATE_TO_WIN;
  return Number((stake * trueOdds - stake).toFixed(6));
}

/** A runner without a present price keeps its last one. */
export const pricesOf = ({ winRunnerOdds, previousWinRunnerOdds: [last] = [] }: ContentRunner) => ({
  decimalOdds: winRunnerOdds?.decimalDisplayOdds?.decimalOdds ?? last?.decimalDisplayOdds?.decimalOdds,
  americanOdds: winRunnerOdds?.americanDisplayOdds?.americanOddsInt ?? last?.americanDisplayOdds?.americanOddsInt,
});

export const lineOf = (runner: ContentRunner) => ({ handicap: runner.handicap, isOverUnder: isOverUnder(runner) });
