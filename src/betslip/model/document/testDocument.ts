// For tests.
import type { BetLeg, ImpliedBet } from '../betslipTypes';
import type { BetslipDocument } from './betslipDocument';

/** What pricing says of all these selections together. */
export const combinationOf = (
  runners: readonly BetLeg[],
  decimalOdds: number,
  details: Partial<ImpliedBet> = {},
): ImpliedBet => ({
  betType: 'TREBLE',
  numLines: 1,
  legCombinations: runners.map((runner) => ({ runners: [runner] })),
  winAvgOdds: { trueOdds: { decimalOdds: { decimalOdds } } },
  betMaxPayout: 10_000,
  rewardData: { rewards: {} },
  ...details,
});

export const documentOf = (runners: BetLeg[], details: Partial<BetslipDocument> = {}): BetslipDocument => ({
  alternativeScopes: [],
  singles: [],
  roundRobins: [],
  sameGameParlay: { betCombinations: [], nonCombinableGroups: {} },
  sameGameMultiples: { sameGameParlays: 0, selections: 0, hasErrorPreventingSGPMultiple: false },
  teasers: {},
  selections: { requested: runners, all: runners },
  markets: Object.fromEntries(runners.map(({ marketId }) => [marketId, { marketId, inPlay: false }])),
  wallets: {},
  ...details,
});
