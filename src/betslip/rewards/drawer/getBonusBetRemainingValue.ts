import { Decimal } from 'decimal.js';
import { totalWagerFormatter } from '#/store/maths/money';

/** What a bonus bet has left when it has paid for the wager; the empty text when nothing is left. */
export const getBonusBetRemainingValue = (balance: number, wager: number | undefined): string =>
  wager && wager < balance ? `$${totalWagerFormatter(new Decimal(balance).minus(wager).toNumber())}` : '';
