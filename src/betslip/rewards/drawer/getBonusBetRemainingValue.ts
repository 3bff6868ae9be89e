import { Decimal } from 'decimal.js';
import { formattedStringRoundingUp } from '#/store/maths/money';

/** "$15", "$14.50" */
const writeShortly = (amount: number) => `$${Number.isInteger(amount) ? amount : formattedStringRoundingUp(amount)}`;

/** What a bonus bet has left when it has paid for the wager; the empty text when nothing is left. */
export const getBonusBetRemainingValue = (balance: number, wager: number | undefined, write = writeShortly): string =>
  wager && wager < balance ? write(new Decimal(balance).minus(wager).toNumber()) : '';
