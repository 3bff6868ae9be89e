import type { BetKey } from '#/store/maths/betInput';
import type { RootState } from '#/store/storeTypes';
import { BetNowSource } from '../betNowSource';
import { getAdditionalFundsRequiredFromBetKey, getTotalWagerAmountFromBetKey } from './betKeySelectors';
import * as main from './mainSelectors';
import * as roundRobin from './roundRobinSelectors';
import * as teaser from './teaserSelectors';

type AmountSelector = (state: RootState) => number;

interface Amount {
  main: AmountSelector;
  roundRobin: AmountSelector;
  teaser: AmountSelector;
  ofBet: (betKey: BetKey) => AmountSelector;
}

/** By where the bets are placed from. Anything unknown is the betslip's main view. */
const chooseBySource =
  (amount: Amount) =>
  (source: BetNowSource, betKey?: BetKey): AmountSelector => {
    if (source === BetNowSource.ROUND_ROBIN) return amount.roundRobin;
    if (source === BetNowSource.TEASER) return amount.teaser;
    return source === BetNowSource.FAST_BET && betKey ? amount.ofBet(betKey) : amount.main;
  };

export const getAdditionalFundsRequiredSelector = chooseBySource({
  main: main.getAdditionalFundsRequired,
  roundRobin: roundRobin.getAdditionalFundsRequired,
  teaser: teaser.getAdditionalFundsRequired,
  ofBet: getAdditionalFundsRequiredFromBetKey,
});
export const getTotalWagerAmountSelector = chooseBySource({
  main: main.getTotalWagerAmount,
  roundRobin: roundRobin.getTotalWagerAmount,
  teaser: teaser.getTotalWagerAmount,
  ofBet: getTotalWagerAmountFromBetKey,
});
