import { setTimeout as wait } from 'node:timers/promises';
import type { Bet, Cents, Customer } from '../../world/book/bookTypes.ts';
import { isEvent } from '../../world/parents.ts';
import { bookmakerOf, type ServiceCall, worldState } from '../service.ts';

/** How long a quote can be taken, in world time. */
const QUOTE_LIFE_IN_MS = 30_000;
const LIVE_DELAY_IN_SECONDS = 3;

const eventsOf = ({ legs }: Bet) => legs.flatMap(({ parts }) => parts.map(({ parent }) => parent)).filter(isEvent);

/** A bet on a whole season has none. */
export const hasEvents = (bet: Bet) => eventsOf(bet).length > 0;

/** Bet-back tokens are for bets whose events have begun. */
export const isUnderWay = (bet: Bet) => eventsOf(bet).some(({ phase }) => phase !== 'upcoming');

/** A bet on a live game waits before it is taken back: nobody is to profit from what they see first. */
export const betDelayOf = (bet: Bet) =>
  eventsOf(bet).some(({ phase }) => phase === 'live') ? LIVE_DELAY_IN_SECONDS : 0;

/** Comes with each quote and goes back with the cash out, which is good for this amount and for a while only. */
export const createCashOutToken = ({ betId }: Bet, quote: Cents, now: number) => [betId, quote, now].join('-');

function isTokenGood(token: string | undefined, { betId }: Bet, quote: Cents, now: number): boolean {
  const [ofBet, ofQuote, since] = (token ?? '').split('-').map(Number);
  return ofBet === betId && ofQuote === quote && since !== undefined && now - since <= QUOTE_LIFE_IN_MS;
}

const waitingBets = worldState(() => new Set<Bet>());

/** Whether a cash out of the bet is on its way. */
export const isWaiting = ({ world }: Pick<ServiceCall, 'world'>, bet: Bet) => waitingBets(world).has(bet);

interface CashOut {
  quote: Cents;
  betDelay?: number;
  cashOutToken?: string;
}

/** Gives the status that the client is told. A second request for a bet that waits changes nothing. */
export async function cashOut({ world }: ServiceCall, customer: Customer, bet: Bet, wanted: CashOut): Promise<string> {
  const waiting = waitingBets(world);
  if (waiting.has(bet) || bet.state === 'cashedOut') return 'DUPLICATE_CASHOUT';
  if (bet.state !== 'open') return 'BET_CLOSED';
  if (!isTokenGood(wanted.cashOutToken, bet, wanted.quote, world.clock.now())) return 'INVALID_QUOTE';
  const betDelay = betDelayOf(bet);
  if (wanted.betDelay !== betDelay) return 'INVALID_BET_DELAY';

  waiting.add(bet);
  await wait(betDelay * 1000);
  waiting.delete(bet);
  const bookmaker = bookmakerOf(world);
  const offer = bookmaker.quoteCashOut(customer, bet.betId);
  if (offer === 'SUSPENDED') return 'MARKET_SUSPENDED';
  if (offer === 'QUOTE_TOO_LOW') return 'QUOTE_UNAVAILABLE';
  if (typeof offer === 'string') return offer;
  return bookmaker.cashOut(customer, bet.betId, wanted.quote) === undefined ? 'INVALID_QUOTE' : 'SUCCESS';
}
