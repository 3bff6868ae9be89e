import type { SCOPE, WalletOnWire } from '#/services/documents/implyBets';
import type { ById, CachedMarket } from '#/store/content/contentRecords';
import type { BetslipSingle } from '../bets/singles';
import type { TeaserData } from '../bets/teaserGroups';
import { type BetLeg, CurrentBetType, type ImpliedBet } from '../betslipTypes';

/** A pricing answer as the betslip's sections take it. */
export interface BetslipDocument {
  /** What else the selections could be bet as. */
  alternativeScopes: readonly SCOPE[];
  singles: BetslipSingle[];
  roundRobins: ImpliedBet[];
  parlay?: ImpliedBet;
  sameGameParlay: {
    betCombinations: ImpliedBet[];
    /** Runners that can't be combined, by the group that pricing put them in. */
    nonCombinableGroups: Record<string, BetLeg[]>;
  };
  sameGameMultiples: {
    sameGameParlays: number;
    selections: number;
    betCombination?: ImpliedBet;
    hasErrorPreventingSGPMultiple: boolean;
  };
  /** By group id. */
  teasers: Record<number, TeaserData>;
  selections: { requested: BetLeg[]; all: BetLeg[] };
  markets: ById<CachedMarket>;
  /** By wallet id. */
  wallets: Record<string, WalletOnWire>;
}

/** The widest bet that the selections make: that is what the closed betslip shows. */
export function getBetslipCurrentBetTypeFromPayload({
  sameGameMultiples,
  sameGameParlay,
  parlay,
}: Pick<BetslipDocument, 'sameGameMultiples' | 'sameGameParlay' | 'parlay'>): CurrentBetType {
  if (sameGameMultiples.betCombination || sameGameMultiples.hasErrorPreventingSGPMultiple) {
    return CurrentBetType.SGP_PLUS;
  }
  const { betCombinations, nonCombinableGroups } = sameGameParlay;
  if (betCombinations.length > 0 || Object.keys(nonCombinableGroups).length > 0) return CurrentBetType.SGP;
  return parlay ? CurrentBetType.PARLAY : CurrentBetType.STRAIGHT;
}
