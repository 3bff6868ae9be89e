import { dollarFormatter } from '#/store/maths/money';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';

/** From this amount on a narrow place has no room for cents. */
const WHOLE_DOLLARS_FROM = 10_000;

export function formatBalanceIntoDollarFormat(balance = 0, compact = false): string {
  // No more than there is.
  return compact && balance >= WHOLE_DOLLARS_FROM ? dollarFormatter(Math.floor(balance), 0) : dollarFormatter(balance);
}

export function useGetDollarWalletBalance(selector: (state: RootState) => number | undefined, compact = false): string {
  return formatBalanceIntoDollarFormat(useStateSelector(selector), compact);
}
