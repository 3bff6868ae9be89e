import { BetType } from '#/services/documents/betting';
import type { OddsRecord } from '#/services/documents/odds';
import type { CombinationMap } from './byBet';

/** A single at the last known price of its choice: it stands in until the pricing service has answered. */
export function getOptimisticCombination(choiceId: string, price: OddsRecord): CombinationMap {
  return {
    [choiceId]: {
      choiceCombinations: [{ choiceId }],
      availableEdges: [],
      edgeOffers: [],
      features: [],
      betType: BetType.SINGLE,
      isSGM: false,
      numLines: 1,
      winAvgOdds: price,
    },
  };
}
