import type { Bet } from '../../world/book/bookTypes.ts';
import { isEvent } from '../../world/parents.ts';

/** How long a cash out waits before it is taken. */
export const BET_DELAY_IN_SECONDS = 0;

/** Comes with each quote and goes back with the cash out. */
export const cashOutTokenOf = ({ receiptId }: Bet) => `cash-out ${receiptId}`;

/** Bet-back tokens are for bets whose events have begun. */
export const isUnderWay = ({ legs }: Bet) =>
  legs.flatMap(({ parts }) => parts).some(({ parent }) => isEvent(parent) && parent.phase !== 'upcoming');
