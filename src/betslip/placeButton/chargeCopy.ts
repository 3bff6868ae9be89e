import { dollarFormatter } from '#/store/maths/money';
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
}

/** What several bets cost the customer in all, where the button doesn't say it. One bet has its charge beside its wager. */
export function getChargeCopy(facts: ChargeFacts): string | undefined {
  const { placeBetState, wageredBetCount, totalWager, fees, usedBonusBetAmount } = facts;
  const areWagersNamed = namesWagers[placeBetState];
  if (wageredBetCount < 2 || areWagersNamed === undefined) return undefined;
  if (areWagersNamed && fees === 0 && usedBonusBetAmount === 0) return undefined;
  const amounts = { charge: dollarFormatter(totalWager + fees - usedBonusBetAmount), fees: dollarFormatter(fees) };
  return QVLocalisedString(fees > 0 ? 'betNow.charge.withFees' : 'betNow.charge.plain', amounts);
}
