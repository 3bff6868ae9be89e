import type { CopyKey } from '#/config/copy/QVLocalisedString';
import { type AppliedReward, betWonViaEarlyWinToken } from '#/services/documents/appliedReward';
import { MyBetResult } from '#/services/documents/myBetVocabulary';
import { BetGroup } from '../../model/myBetsVocabulary';

const byResult: Readonly<Record<string, CopyKey>> = {
  [MyBetResult.WON]: 'myBets.betDetails.returns.won',
  [MyBetResult.LOST]: 'myBets.betDetails.returns.lost',
  [MyBetResult.VOID]: 'myBets.betDetails.returns.void',
  [MyBetResult.CASHED_OUT]: 'myBets.betDetails.returns.cashout',
  [MyBetResult.VOID_WITH_TOKEN]: 'myBets.betDetails.returns.voidWithToken',
};

/** What the amount of a bet's last line is. */
export function getReturnsCopy(
  isSettled: boolean,
  betGroup: BetGroup,
  result: string | undefined,
  appliedReward: AppliedReward | undefined,
): CopyKey {
  if (!isSettled) {
    return betGroup === BetGroup.ROUND_ROBIN
      ? 'myBets.betDetails.returns.roundRobinActive'
      : 'myBets.betDetails.returns.defaultActive';
  }
  if (betWonViaEarlyWinToken(appliedReward, result)) return 'myBets.betDetails.returns.earlyWin';
  return byResult[result ?? ''] ?? 'myBets.betDetails.returns.defaultSettled';
}
