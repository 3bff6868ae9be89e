import { createAsyncThunk } from '@reduxjs/toolkit';
import { selectUserSportsbookBonusBalance } from '#/account/model/walletSelectors';
import { onBetPlacementSucceeded } from '#/analytics/bets';
import type { Dependencies } from '#/app/dependencies';
import type { BetWallet } from '#/services/betting/betDefinitions';
import type { PlaceBetResult } from '#/services/betting/placeBetDocument';
import { shouldUseBonusFunds } from '#/store/session/sessionSelectors';
import type { RootState } from '#/store/storeTypes';
import { getAcceptLowerOdds } from '../model/selectors/betslipSelectors';
import { getBonusFundsWallet } from '../model/receipts/bonusFunds';
import { getUsedBonusBetBalance } from '../model/receipts/rewardsUsed';
import { getStandardBetPlacementSuccessSelections } from './selectionDetails';

/** How much of a bet was paid with bonus funds. */
export function getBonusFundsUtilizationForPlaceBetResponse(wallets: BetWallet[] = []) {
  if (!getBonusFundsWallet({ wallets })) return 'none';
  return wallets.length > 1 ? 'partial' : 'full';
}

/** The placed bets, as they came back from the placement service. */
export const toBetPlacementSuccessThunkPayload = (results: readonly PlaceBetResult[]) =>
  results.map(
    ({ betId, betReceiptId, numLines, rewardUsed, runners = [], totalPotentialWin, totalStake, wallets }) => ({
      numLines,
      betPotentialReturn: totalPotentialWin,
      betId: betId === undefined ? undefined : String(betId),
      betReceiptId,
      betStake: totalStake,
      bonusBetStake: getUsedBonusBetBalance(rewardUsed),
      bonusFundsUtilization: getBonusFundsUtilizationForPlaceBetResponse(wallets),
      rewardTypeUsed: rewardUsed?.type === 'BONUS_FUNDS' ? undefined : rewardUsed?.type,
      selections: runners.map(({ runner: { marketId, selectionId } }) => ({ marketId, selectionId })),
    }),
  );

interface PlacementSuccess {
  bets: ReturnType<typeof toBetPlacementSuccessThunkPayload>;
  betPlacedModule?: string;
  transactionLocation?: string;
  pageLastLevelPath?: string;
  customerRef?: string;
  partnerName?: string;
}

export const logBetPlacementSuccessThunk = createAsyncThunk<
  void,
  PlacementSuccess,
  { state: RootState; extra: Dependencies }
>('standard/analytics/logBetPlacementSuccessThunk', ({ bets, ...placement }, { getState, extra: { analytics } }) => {
  const state = getState();
  const events = onBetPlacementSucceeded({
    type: 'STANDARD_BET_PLACED_SUCCESS',
    payload: {
      ...placement,
      bonusFundsToggle: shouldUseBonusFunds(state),
      hasBonusFunds: (selectUserSportsbookBonusBalance(state) ?? 0) > 0,
      oddsChangeToggle: getAcceptLowerOdds(state),
      bets: bets.map((bet) => ({
        ...bet,
        selections: getStandardBetPlacementSuccessSelections(state, bet.selections),
      })),
    },
  });
  for (const { eventName, payload } of events) analytics.log(eventName, payload);
});
