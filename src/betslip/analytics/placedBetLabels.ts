import type { PlaceBetResult } from '#/services/betting/placeBetDocument';
import { BetModifier, KRTWalletType } from '#/services/documents/betting';
import { selectRewardTypes } from '#/rewards/model/betRewardSelectors';
import type { RootState } from '#/store/storeTypes';
import { getBonusFundsWallet } from '../model/receipts/bonusFunds';

type PlacedBet = Pick<PlaceBetResult, 'betModifiers' | 'legs' | 'numLines' | 'wallets'>;
interface PlacedBetInState {
  placeBetResult: PlacedBet;
  state: RootState;
}

const hasModifier = ({ betModifiers }: PlacedBet, modifier: BetModifier) => betModifiers?.includes(modifier) === true;

export function getBetTypeFromResult(result: PlacedBet): string {
  if (hasModifier(result, BetModifier.TEASER)) return 'teaser';
  if (result.legs?.length === 1) return 'single';
  if (result.numLines !== 1) return 'round_robin';
  if (hasModifier(result, BetModifier.SGM)) return 'single game parlay';
  return hasModifier(result, BetModifier.SGM_MULTI) ? 'sgp parlay plus' : 'normal parlay';
}

/** Whether the customer had a bonus bet, and how much of this bet it paid. */
export function getBonusBetState({ placeBetResult: { wallets = [] }, state }: PlacedBetInState): string {
  const isAvailable = Object.values(state.betslip.wallets).some((wallet) => !wallet?.redeemable);
  if (!isAvailable) return 'free_bet_not_available';
  if (!wallets.some(({ nonRedeemableAmount }) => nonRedeemableAmount)) return 'free_bet_available_not_applied';
  const hasOtherMoney =
    wallets.some(({ type }) => type === KRTWalletType.DEPOSITS) || getBonusFundsWallet({ wallets }) !== undefined;
  return hasOtherMoney ? 'free_bet_available_applied_partial' : 'free_bet_available_applied_full';
}

export function getProfitBoostState({ placeBetResult, state }: PlacedBetInState): string {
  if (!selectRewardTypes(state).PROFIT_BOOST?.numberOfRewardTokens) return 'profit_boost_not_available';
  return hasModifier(placeBetResult, BetModifier.PRICE_BOOST) ? 'profit_boost_applied' : 'profit_boost_not_applied';
}
