import { Decimal } from 'decimal.js';
import { formattedStringRoundingUp } from '#/store/maths/money';

/** "15", "14.50": what a bonus bet has left when it has paid for the wager; the empty text when nothing is left. */
export function getBonusBetRemainingValue(balance: number, wager: number | undefined): string {
  if (!wager || wager >= balance) return '';
  const remainder = new Decimal(balance).minus(wager).toNumber();
  return Number.isInteger(remainder) ? String(remainder) : formattedStringRoundingUp(remainder);
}
