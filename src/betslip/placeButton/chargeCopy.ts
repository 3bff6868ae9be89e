import { selectCashBalance, selectCashBalanceWithBonusCash } from '#/config/session/sessionSelectors';
import { dollarFormatter } from '#/store/maths/money';
import { shouldUseBonusFunds } from '#/store/session/sessionSelectors';
import type { RootState } from '#/store/storeTypes';
import { calculateMissingFunds } from '../model/selectors/betslipTotals';
import { PlaceBetButtonState } from './placeBetButtonState';

/** Whether the button names the wagers, in the states in which a press pays. */
const namesWagers: Partial<Record<PlaceBetButtonState, boolean>> = {
  [PlaceBetButtonState.PLACE_BET]: true,
  [PlaceBetButtonState.TRY_AGAIN]: true,
  [PlaceBetButtonState.ACCEPT_AND_TRY_AGAIN]: false,
  [PlaceBetButtonState.BETS_HAVE_CHANGES_TO_ACCEPT]: false,
  [PlaceBetButtonState.INSUFFICIENT_FUNDS]: false,
};

interface ChargeFacts {
  placeBetState: PlaceBetButtonState;
  wageredBetCount: number;
  /** All amounts in dollars. */
  totalWager: number;
  fees: number;
  usedBonusBetAmount: number;
  /** Another reward than a bonus bet: bonus funds would take its place. */
  hasToken: boolean;
}

function isOnlyBonusMoneyMissing(state: RootState, { totalWager, fees, usedBonusBetAmount }: ChargeFacts): boolean {
  const balances = {
    cashBalance: selectCashBalance(state),
    cashBalanceWithBonusCash: selectCashBalanceWithBonusCash(state),
  };
  const getMissing = (isUsingBonusFunds: boolean) =>
    calculateMissingFunds(totalWager + fees, {
      ...balances,
      usedBonusBetAmount,
      shouldUseBonusFunds: isUsingBonusFunds,
    });
  return getMissing(shouldUseBonusFunds(state)) > 0 && getMissing(true) === 0;
}

/**
 * What several bets cost the customer in all, where the button doesn't say it. One bet has its charge beside its wager.
 * Who is asked for a deposit hears that their bonus funds would do.
 */
export function getChargeCopy(state: RootState, facts: ChargeFacts): string | undefined {
  const { placeBetState, wageredBetCount, totalWager, fees, usedBonusBetAmount } = facts;
  if (
    placeBetState === PlaceBetButtonState.INSUFFICIENT_FUNDS &&
    !facts.hasToken &&
    isOnlyBonusMoneyMissing(state, facts)
  ) {
    return QVLocalisedString('betNow.charge.bonusFundsSuffice');
  }
  const areWagersNamed = namesWagers[placeBetState];
  if (wageredBetCount < 2 || areWagersNamed === undefined) return undefined;
  if (areWagersNamed && fees === 0 && usedBonusBetAmount === 0) return undefined;
  const amounts = { charge: dollarFormatter(totalWager + fees - usedBonusBetAmount), fees: dollarFormatter(fees) };
  return QVLocalisedString(fees > 0 ? 'betNow.charge.withFees' : 'betNow.charge.plain', amounts);
}
