import type { BetKey } from '#/store/maths/betInput';
import type { RootState } from '#/store/storeTypes';
import { BetNowSource } from '../betNowSource';
import { getAdditionalFundsRequiredFromBetKey, getTotalWagerAmountFromBetKey } from './betKeySelectors';
import * as main from './mainSelectors';
import * as roundRobin from './roundRobinSelectors';
import * as teaser from './teaserSelectors';

type AmountSelector = (state: RootState) => number;

interface BySource<Value> {
  main: Value;
  roundRobin: Value;
  teaser: Value;
  ofBet: (betKey: BetKey) => Value;
}

/** By where the bets are placed from. Anything unknown is the betslip's main view. */
export const chooseBySource =
  <Value>(choices: BySource<Value>) =>
  (source: BetNowSource, betKey?: BetKey): Value => {
    if (source === BetNowSource.ROUND_ROBIN) return choices.roundRobin;
    if (source === BetNowSource.TEASER) return choices.teaser;
    return source === BetNowSource.FAST_BET && betKey ? choices.ofBet(betKey) : choices.main;
  };

export const getAdditionalFundsRequiredSelector = chooseBySource<AmountSelector>({
  main: main.getAdditionalFundsRequired,
  roundRobin: roundRobin.getAdditionalFundsRequired,
  teaser: teaser.getAdditionalFundsRequired,
  ofBet: getAdditionalFundsRequiredFromBetKey,
});
export const getTotalWagerAmountSelector = chooseBySource<AmountSelector>({
  main: main.getTotalWagerAmount,
  roundRobin: roundRobin.getTotalWagerAmount,
  teaser: teaser.getTotalWagerAmount,
  ofBet: getTotalWagerAmountFromBetKey,
});
