import type { PayloadAction } from '@reduxjs/toolkit';
import { isBonusBet } from '#/betslip/model/betRewards/walletsMapper';
import type { QuoteAnswer } from '#/services/betBuilder/choiceDocuments';
import type { WalletId, WalletOnWire } from '#/services/documents/implyBets';
import { getBetStateKeyFromBetCombinationImpl, type ObpBetKey } from '../bets/betIds';
import { getOfBet, listBets, withValueOfBet } from '../bets/byBet';
import { findAppliedOffer, requoteEntryValue } from '../entries/entryValue';
import type { ObpState } from '../obpState';

/** A reward that the bets of a betslip can have. */
export interface OfferedReward {
  id: string;
  /** Of a bonus bet, as the service writes it and takes it back. */
  walletId?: WalletId;
  type: 'BONUS_BET' | 'PROFIT_BOOST';
  /** In dollars, of a boost in percent. */
  amount?: number;
  label?: string;
  expirationDate?: string;
  /** Of a boost. */
  edge?: string;
}

export interface OfferedRewards {
  /** By wallet id. */
  bonusBet: Record<string, OfferedReward>;
  /** By token id. */
  profitBoost: Record<string, OfferedReward>;
}

/** Bonus cash can be taken out; a bonus bet can't. */
export const getWalletType = (wallet: WalletOnWire) => (isBonusBet(wallet) ? 'BONUS_BET' : 'BONUS_CASH');

function getOfferedRewards({ betCombinations, wallets = [] }: QuoteAnswer): OfferedRewards {
  const applicableIds = betCombinations.flatMap(({ applicableWallets = [] }) => applicableWallets.map(String));
  const bonusBets = wallets.filter(
    (wallet) => getWalletType(wallet) === 'BONUS_BET' && applicableIds.includes(String(wallet.walletId)),
  );
  // Other tokens, such as an early win, are for the betslip only.
  const boosts = betCombinations.flatMap(({ edgeOffers = [] }) => edgeOffers.filter(({ generosity }) => generosity));
  return {
    bonusBet: Object.fromEntries(
      bonusBets.map(({ walletId, amount, label, expirationDate }) => [
        walletId,
        { id: String(walletId), walletId, amount, label, expirationDate, type: 'BONUS_BET' },
      ]),
    ),
    profitBoost: Object.fromEntries(
      boosts.map(({ tokenId, generosity, description, expirationDate, edge }) => [
        String(tokenId),
        {
          id: String(tokenId),
          amount: generosity,
          label: description,
          expirationDate,
          type: 'PROFIT_BOOST',
          edge,
        },
      ]),
    ),
  };
}

function setAppliedReward(state: ObpState, betKey: ObpBetKey, appliedRewardId: string | undefined) {
  const combinations = state.betCombinations[betKey.storeKey];
  const bet = getOfBet(combinations, betKey);
  if (bet) state.betCombinations[betKey.storeKey] = withValueOfBet(combinations, betKey, { ...bet, appliedRewardId });
}

/** Bonus funds go with bonus bets only: boosts leave the bets that they are on. */
export function dropBoosts(state: ObpState) {
  for (const [storeKey, combinations] of Object.entries(state.betCombinations)) {
    for (const bet of listBets(combinations)) {
      const betKey = findAppliedOffer(bet) && getBetStateKeyFromBetCombinationImpl(storeKey, bet, state);
      if (!betKey) continue;
      setAppliedReward(state, betKey, undefined);
      const entry = getOfBet(state.entryValues[storeKey], betKey);
      const unboosted = entry && requoteEntryValue(entry, { ...bet, appliedRewardId: undefined });
      state.entryValues[storeKey] = withValueOfBet(state.entryValues[storeKey], betKey, unboosted);
    }
  }
}

export const rewardReducers = {
  receiveRewards(state: ObpState, { payload }: PayloadAction<QuoteAnswer>) {
    if (state.storeKey) state.rewards[state.storeKey] = getOfferedRewards(payload);
  },
  applyReward(state: ObpState, { payload }: PayloadAction<{ betKey: ObpBetKey; id: string }>) {
    setAppliedReward(state, payload.betKey, payload.id);
  },
  removeReward(state: ObpState, { payload }: PayloadAction<{ betKey: ObpBetKey }>) {
    setAppliedReward(state, payload.betKey, undefined);
  },
};
