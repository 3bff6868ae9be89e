import type { Offer } from '#/betslip/placeButton/useReadOffer';
import type { RootState } from '#/store/storeTypes';
import { getTermsOf } from '../../model/bets/betTerms';
import { listBets } from '../../model/bets/byBet';
import { listLegs } from '../../model/decisions/decisions';
import { getCombinationMap } from '../../model/selectors/betslipSelectors';
import { getBetsOfButton } from './getBetsOfButton';

/** A choice on another line is another choice. */
export function listOfferedBets(state: RootState, source: string): Offer['bets'] {
  const combinations = getCombinationMap(state);
  const wanted = getBetsOfButton(state, source).map(({ bet }) => bet);
  return Object.fromEntries(
    listBets(combinations).map((bet) => {
      const { boostedOdds, decimalOdds } = getTermsOf(bet);
      const offered = {
        isWanted: wanted.includes(bet),
        odds: boostedOdds ?? decimalOdds,
        isRewardLost: bet.isRewardLost,
      };
      return [[...listLegs(bet, combinations)].sort().join(), offered];
    }),
  );
}
