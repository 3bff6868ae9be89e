import { getSelectedBetBoostedReward } from '#/rewards/model/selectedReward';
import { RunnerStatus } from '#/services/documents/betting';
import { getTrueDecimalOddsOf } from '#/services/documents/odds';
import { type BetKey, BetInputField } from '#/store/maths/betInput';
import { OddsChange } from '#/store/prices/movement';
import type { RunnerInfo } from '#/store/prices/runnerInfo';
import { getRunnerInfos } from '#/store/prices/runnerSelectors';
import type { RootState } from '#/store/storeTypes';
import { listLegs } from '../model/decisions/decisions';
import { getValue, listBetKeys, resolveEntry } from '../model/entries/betEntries';
import { getTrueDecimalOdds } from '../model/selectors/betLookup';
import type { Offer } from './useReadOffer';

/** A selection that nobody can bet on doesn't show its odds: what has fallen meanwhile is read once it is open again. */
const hasUnreadOdds = ({ runnerStatus, oddsChange }: RunnerInfo) =>
  runnerStatus !== RunnerStatus.ACTIVE && oddsChange === OddsChange.DECREASE;

/** All on the betslip, or that of a fast bet. */
export function listOfferedBets(state: RootState, onlyKey: BetKey | undefined): Offer['bets'] {
  const infos = getRunnerInfos(state);
  const bets: Record<string, Offer['bets'][string]> = {};
  for (const betKey of onlyKey ? [onlyKey] : listBetKeys(state.betslip)) {
    const bet = resolveEntry(state.betslip, betKey);
    if (!bet) continue;
    const legs = listLegs(bet).sort();
    bets[[...Object.values(betKey), ...legs].join()] = {
      isWanted: getValue(BetInputField.WAGER, bet) !== undefined,
      odds: legs.some((id) => hasUnreadOdds(infos[id] ?? {}))
        ? Infinity
        : (getTrueDecimalOddsOf(getSelectedBetBoostedReward(bet)?.odds) ?? getTrueDecimalOdds(state, betKey)),
      lines: legs.map((id) => infos[id]?.handicap).join(),
      isRewardLost: bet.rewardData.isRewardLost,
    };
  }
  return bets;
}

export const nameSelected = ({ betslip }: RootState) =>
  betslip.haveSelectionsGone
    ? undefined
    : Object.values(betslip.selections)
        .map(({ id, includeInRoundRobin, includeInTeaser }) => [id, includeInRoundRobin, includeInTeaser])
        .join();
