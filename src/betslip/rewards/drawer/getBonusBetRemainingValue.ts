import { Decimal } from 'decimal.js';

/** In dollars: what a bonus bet has left when it has paid for the wager. */
export const getBonusBetRemainingValue = (balance: number, wager: number | undefined) =>
  wager ? Math.max(0, new Decimal(balance).minus(wager).toNumber()) : 0;
