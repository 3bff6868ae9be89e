import { getSelectedBetBoostedReward } from '#/rewards/model/selectedReward';
import { RunnerStatus } from '#/services/documents/betting';
import { getTrueDecimalOddsOf } from '#/services/documents/odds';
import { type BetKey, BetInputField } from '#/store/maths/betInput';
import { OddsChange } from '#/store/prices/movement';
import { getRunnerInfos } from '#/store/prices/runnerSelectors';
import type { RootState } from '#/store/storeTypes';
import { listLegs } from '../model/decisions/decisions';
import { getValue, listBetKeys, resolveEntry } from '../model/entries/betEntries';
import { getTrueDecimalOdds } from '../model/selectors/betLookup';
import type { Offer } from './useReadOffer';

/** All on the betslip, or that of a fast bet. */
export function listOfferedBets(state: RootState, onlyKey: BetKey | undefined): Offer['bets'] {
  const infos = getRunnerInfos(state);
  const bets: Record<string, Offer['bets'][string]> = {};
  for (const betKey of onlyKey ? [onlyKey] : listBetKeys(state.betslip)) {
    const bet = resolveEntry(state.betslip, betKey);
    if (!bet) continue;
    const legs = listLegs(bet).sort();
    const stopped = legs.filter((id) => infos[id]?.runnerStatus !== RunnerStatus.ACTIVE);
    const isStopped = stopped.length > 0;
    bets[[...Object.values(betKey), ...legs].join()] = {
      isWanted: !isStopped && getValue(BetInputField.WAGER, bet) !== undefined,
      isStopped,
      // They aren't on show: what has fallen meanwhile is read once the selection is open again.
      odds: stopped.some((id) => infos[id]?.oddsChange === OddsChange.DECREASE)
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
