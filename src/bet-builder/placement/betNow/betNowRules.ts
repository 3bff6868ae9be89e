import { Decimal } from 'decimal.js';
import { isLocalStorageAvailable } from '#/config/storage/isLocalStorageAvailable';
import { isPaidByBonusBet } from '#/rewards/model/selectedReward';
import { getRewardBaseId } from '#/services/documents/rewardMarkers';
import { errorReporting } from '#/shell/vendors/errorReporting';
import type { BetCombination } from '../../model/bets/betIds';
import type { ObpEntryValue } from '../../model/decisions/entryValue';
import type { OfferedRewards } from '../../model/betRewards/rewardReducers';

export interface BetOnButton {
  bet: Pick<BetCombination, 'betFee' | 'appliedRewardId'>;
  entryValue?: ObpEntryValue;
}

const wagerOf = ({ entryValue }: BetOnButton) => entryValue?.WAGER.decimal ?? 0;

export const hasWagerErrors = (entryValue: ObpEntryValue | undefined): boolean =>
  Boolean(entryValue?.WAGER.error ?? entryValue?.TO_WIN.error);

/** No fee falls due then. */
export function isOBPBetFullyCoveredByBonusBet(
  { appliedRewardId }: BetOnButton['bet'],
  wager: number,
  rewards: OfferedRewards | undefined,
): boolean {
  const bonusBet = rewards?.bonusBet[appliedRewardId ?? ''];
  return bonusBet !== undefined && isPaidByBonusBet(wager, bonusBet.amount ?? 0);
}

/** In dollars, on top of the wagers. */
export const calculateFeesForInsufficientFunds = (
  bets: readonly BetOnButton[],
  rewards: OfferedRewards | undefined,
): number =>
  bets
    .filter((entry) => wagerOf(entry) > 0 && !isOBPBetFullyCoveredByBonusBet(entry.bet, wagerOf(entry), rewards))
    .reduce((total, { bet }) => total.plus(bet.betFee?.value ?? 0), new Decimal(0))
    .toNumber();

export const getIsProfitBoosted = (bets: readonly BetOnButton[], rewards: OfferedRewards | undefined): boolean =>
  bets.some(
    ({ bet: { appliedRewardId } }) =>
      appliedRewardId !== undefined &&
      Object.keys(rewards?.profitBoost ?? {}).some((tokenId) => getRewardBaseId(tokenId) === appliedRewardId),
  );

export interface BetNowSituation {
  isLoggedIn: boolean;
  shouldDownloadGeoComply: boolean;
  isGeoComplyLocationVerified: boolean;
  /** The bets were quoted for what is selected now. */
  allBetsHaveRef: boolean;
  wageredBetCount: number;
  hasWagerErrorsInBets: boolean;
  /** In dollars. */
  totalToWin: number;
  winHigherThanTotalCharge: boolean;
}

/** A press leads to the log-in, to the location check, or to the bets. */
export function getBetNowDisabledState(situation: BetNowSituation): boolean {
  if (!isLocalStorageAvailable(errorReporting.captureMessage)) return true;
  if (!situation.isLoggedIn) return false;
  if (!situation.isGeoComplyLocationVerified) return !situation.shouldDownloadGeoComply;
  const canBePlaced =
    situation.allBetsHaveRef &&
    situation.wageredBetCount > 0 &&
    situation.totalToWin > 0 &&
    !situation.hasWagerErrorsInBets &&
    situation.winHigherThanTotalCharge;
  return !canBePlaced;
}
