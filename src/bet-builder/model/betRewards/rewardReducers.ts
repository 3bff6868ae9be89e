import type { PayloadAction } from '@reduxjs/toolkit';
import { isBonusBet } from '#/betslip/model/betRewards/walletsMapper';
import { Edge } from '#/rewards/model/edges';
import type { RewardType } from '#/rewards/model/rewardKinds';
import { getRewardBaseId, hasRewardPrefix } from '#/services/documents/rewardMarkers';
import type { QuoteAnswer } from '#/services/betBuilder/choiceDocuments';
import type { WalletId, WalletOnWire } from '#/services/documents/implyBets';
import type { ObpBetKey } from '../bets/betIds';
import { getOfBet } from '../bets/byBet';
import { type BetDecision, decideReward, withoutReward } from '../decisions/betDecision';
import { decide, findDecision } from '../decisions/decisions';
import type { ObpState } from '../obpState';

/** The other kinds are for the betslip only. */
export type BuilderRewardType = Exclude<
  RewardType,
  'LIVE_PROFIT_BOOST' | 'EARLY_WIN' | 'NO_SWEAT' | 'BET_BACK' | 'SWEEPSTAKE' | 'ADAPTIVE'
>;

/** A reward that the bets of a betslip can have. */
export interface OfferedReward {
  id: string;
  /** Of a bonus bet, as the service writes it and takes it back. */
  walletId?: WalletId;
  type: BuilderRewardType;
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
  /** Quoted while nobody was logged in: what the customer has chosen is there again with the first quote after a log-in. */
  isForNobody?: boolean;
}

/** Bonus cash can be taken out; a bonus bet can't. */
export const getWalletType = (wallet: WalletOnWire) => (isBonusBet(wallet) ? 'BONUS_BET' : 'BONUS_CASH');

function getOfferedRewards({ betCombinations, wallets = [] }: QuoteAnswer): OfferedRewards {
  const applicableIds = betCombinations.flatMap(({ applicableWallets = [] }) => applicableWallets.map(String));
  const bonusBets = wallets.filter(
    (wallet) => getWalletType(wallet) === 'BONUS_BET' && applicableIds.includes(String(wallet.walletId)),
  );
  // Other tokens, such as an early win, are for the betslip only.
  const boosts = betCombinations.flatMap(({ edgeOffers = [] }) =>
    edgeOffers.filter(({ generosity, description }) => generosity && !hasRewardPrefix(description, 'UNSUPPORTED')),
  );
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
          type: edge === Edge.BOOST_BUILDER ? 'BOOST_BUILDER' : 'PROFIT_BOOST',
          edge,
        },
      ]),
    ),
  };
}

interface RewardChoice {
  betKey: ObpBetKey;
  id: string;
}

/** Of a boost there may be several tokens, each for a bet of its own; a bonus bet pays for one. */
const countTokens = (offered: OfferedRewards | undefined, id: string) =>
  Object.keys(offered?.profitBoost ?? {}).filter((tokenId) => getRewardBaseId(tokenId) === id).length || 1;

/**
 * The last token leaves a bet that isn't on offer at the moment: it must not return to it. One that comes back with an
 * amount says so.
 */
function freeReward(state: ObpState, { betKey, id }: RewardChoice) {
  const { storeKey } = betKey;
  const own = findDecision(state, betKey);
  const others = (state.decisions[storeKey] ?? []).filter((decision) => decision !== own && decision.rewardId === id);
  if (others.length < countTokens(state.rewards[storeKey], id)) return;
  for (const other of others) {
    const { appliedRewardId } = getOfBet(state.betCombinations[storeKey], other.betKey) ?? {};
    if (appliedRewardId !== id || findDecision(state, other.betKey) !== other) {
      other.rewardId = other.amount?.text ? 'taken' : undefined;
    }
  }
}

export const rewardReducers = {
  receiveRewards(state: ObpState, { payload }: PayloadAction<QuoteAnswer & { isForNobody?: boolean }>) {
    const { isForNobody } = payload;
    if (state.storeKey) state.rewards[state.storeKey] = { ...getOfferedRewards(payload), isForNobody };
  },
  applyReward(state: ObpState, { payload }: PayloadAction<RewardChoice>) {
    freeReward(state, payload);
    decide(state, payload.betKey, (decision) => decideReward(decision, payload.id));
  },
  removeReward(state: ObpState, { payload: { betKey } }: PayloadAction<{ betKey: ObpBetKey }>) {
    if (findDecision(state, betKey).rewardId) decide(state, betKey, withoutReward);
  },
  /** The customer keeps what they have tried: a reward with the amount beside it. */
  keepTrial(state: ObpState, { payload }: PayloadAction<RewardChoice & Pick<BetDecision, 'amount'>>) {
    const { betKey, id, amount } = payload;
    freeReward(state, payload);
    decide(state, betKey, () => ({ amount, rewardId: id }));
  },
};
