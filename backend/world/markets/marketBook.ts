import {
  balancedLine,
  claimAt,
  type Forecast,
  isDecided,
  measure,
  probabilityOf,
  resultOf,
  type Tail,
} from '../model/claims.ts';
import { offeredOdds, roundOdds } from '../odds.ts';
import type { Claim, Market, MarketStatus, Quantity, Runner, SportEvent } from '../worldTypes.ts';

const KEPT_PRICES = 5;
/** A line moves once its runners are this far from even. */
const TOLERATED_IMBALANCE = 0.1;
/** It doesn't jump to and fro between two lines that are about as uneven. */
const WORTHWHILE_GAIN = 0.03;
/** By so much prices rise when others have bet. */
const STIR = 1.02;

/** Prices, suspends and settles an event's markets. Each function returns the markets that it changed. */
export function refreshMarkets(event: SportEvent, markets: readonly Market[], forecast: Forecast): Market[] {
  const tails = new Map<Quantity, Tail>();
  const tailOf = (quantity: Quantity) => {
    const known = tails.get(quantity) ?? forecast(quantity);
    tails.set(quantity, known);
    return known;
  };
  return markets.filter((market) => {
    if (market.status === 'CLOSED') return false;
    if (event.phase === 'finished' || market.runners.every((runner) => isRunnerSettled(event, market, runner))) {
      return closeMarket(event, market);
    }
    if (event.phase === 'live' && !market.inPlay) return setStatus(market, 'SUSPENDED');
    const hasReopened = setStatus(market, 'OPEN');
    const hasSettled = settleDecidedRunners(event, market);
    const hasMoved = moveLine(market, tailOf);
    return priceRunners(market, tailOf) || hasMoved || hasSettled || hasReopened;
  });
}

export function suspendMarkets(markets: readonly Market[]): Market[] {
  return markets.filter((market) => market.status === 'OPEN' && setStatus(market, 'SUSPENDED'));
}

export function setStatus(market: Market, status: MarketStatus): boolean {
  if (market.status === status) return false;
  market.status = status;
  for (const runner of market.runners) {
    if (!runner.result) runner.status = status === 'OPEN' ? 'ACTIVE' : 'SUSPENDED';
  }
  return true;
}

function closeMarket(event: SportEvent, market: Market): true {
  market.status = 'CLOSED';
  for (const runner of market.runners) {
    runner.status = 'REMOVED';
    if (runner.claim) runner.result = resultNow(event, runner.claim);
  }
  return true;
}

/** What the claim comes to with the present score. */
export function resultNow(event: SportEvent, claim: Claim) {
  return event.isCancelled ? 'PUSH' : resultOf(claim, measure(event.score, claim.quantity, event));
}

/** Whether the part of the event that the claim is about is over. */
export function isPlayed({ phase, score }: SportEvent, quantity: Quantity): boolean {
  if (phase === 'finished') return true;
  if (!('periods' in quantity) || !quantity.periods) return false;
  const last = quantity.periods[1];
  return score.currentPeriod > last || (score.currentPeriod === last && score.isBreak);
}

/** A moving line stays open when it is passed: it moves on. */
function isRunnerSettled(event: SportEvent, { lineStep }: Market, { claim, result }: Runner): boolean {
  if (!claim || result) return true;
  if (isPlayed(event, claim.quantity)) return true;
  return !lineStep && isDecided(claim, measure(event.score, claim.quantity, event));
}

function settleDecidedRunners(event: SportEvent, market: Market): boolean {
  if (event.phase !== 'live' || market.winners === 'one') return false;
  const decided = market.runners.filter((runner) => !runner.result && isRunnerSettled(event, market, runner));
  for (const runner of decided) {
    runner.status = 'REMOVED';
    if (runner.claim) runner.result = resultNow(event, runner.claim);
  }
  return decided.length > 0;
}

function moveLine({ lineStep, runners }: Market, tailOf: Forecast): boolean {
  const first = runners[0];
  if (!lineStep || !first?.claim) return false;
  const tail = tailOf(first.claim.quantity);
  const imbalance = Math.abs(probabilityOf(first.claim, tail) - 0.5);
  if (imbalance < TOLERATED_IMBALANCE) return false;

  const line = balancedLine(tail, lineStep);
  const gain = imbalance - Math.abs(probabilityOf({ ...first.claim, above: line }, tail) - 0.5);
  const isDecidedNow = imbalance === 0.5;
  if (first.claim.above === line || (gain < WORTHWHILE_GAIN && !isDecidedNow)) return false;
  for (const runner of runners) {
    const handicap = runner.side === 'home' ? -line : line;
    runner.claim = claimAt(runner, handicap);
    runner.handicap = handicap;
  }
  return true;
}

function priceRunners(market: Market, tailOf: Forecast): boolean {
  let hasChanged = false;
  for (const runner of market.runners) {
    if (!runner.claim || runner.result) continue;
    hasChanged = setPrice(market, runner, probabilityOf(runner.claim, tailOf(runner.claim.quantity))) || hasChanged;
  }
  return hasChanged;
}

export function setPrice(market: Market, runner: Runner, probability: number): boolean {
  if (probability === runner.probability && runner.decimalOdds > 0) return false;
  const odds = offeredOdds(probability, market);
  runner.probability = probability;
  if (odds === runner.decimalOdds) return false;
  offer(runner, odds);
  return true;
}

function offer(runner: Runner, odds: number) {
  // The first price has no predecessor.
  if (runner.decimalOdds > 0) {
    runner.previousDecimalOdds.unshift(runner.decimalOdds);
    if (runner.previousDecimalOdds.length > KEPT_PRICES) runner.previousDecimalOdds.pop();
  }
  runner.decimalOdds = odds;
}

/** Moves the prices of all open markets, up and back in turn: nothing has happened in the game. */
export function stirPrices(markets: readonly Market[]): Market[] {
  const open = markets.filter(({ status }) => status === 'OPEN');
  for (const market of open) {
    for (const runner of market.runners) {
      if (runner.status !== 'ACTIVE') continue;
      const due = offeredOdds(runner.probability, market);
      offer(runner, runner.decimalOdds === due ? roundOdds(due * STIR) : due);
    }
  }
  return open;
}
