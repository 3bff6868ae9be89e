import { combinedProbability, resultAt } from '../selections.ts';
import type { RunnerResult, World } from '../worldTypes.ts';
import type { Bet, BetLeg, BetState, Cents, Customer, Reward } from './bookTypes.ts';
import { charge, giveReward, playableBalance } from './customerBook.ts';
import { hasFallen, OddsMaker, type RefusedPart, type RequestedPart } from './oddsMaker.ts';
import {
  combinations,
  lineReturn,
  paidByBonusBet,
  settledOdds,
  sumOfLines,
  totalReturn,
  wonShareOf,
} from './payout.ts';
import { boostOf, fitsBet, hasWonEarly, listEarlyWinParts, returnsLostStake, worthFor } from './rewardRules.ts';

/** "OTHER": the bet was good, but another of the same request was not. */
export type BetFailure = 'STAKE' | 'LIMIT' | 'FUNDS' | 'REWARD' | 'SELECTIONS' | 'OTHER';

export interface BetRequest {
  legs: RequestedPart[][];
  foldSize: number;
  stakePerLine: Cents;
  /** The price of the whole bet that the customer saw, without a boost. */
  decimalOdds?: number;
  rewardId?: number;
  /** Of the selection that an early win is for. */
  earlyWinMarketId?: string;
  acceptsLowerOdds?: boolean;
  usesBonusFunds?: boolean;
  fee?: Cents;
  region?: string;
}

/** Why a bet can't be bought back now. */
type CashOutObstacle = 'BET_CLOSED' | 'NOT_ELIGIBLE' | 'SUSPENDED' | 'QUOTE_TOO_LOW';

export type Placement =
  | { isPlaced: true; bet: Bet; potentialReturn: Cents }
  | { isPlaced: false; failure: BetFailure; refusedParts: RefusedPart[] };

const DAY_IN_MS = 24 * 3_600_000;
const largestStake: Cents = 1_000_000;
export const LARGEST_PAYOUT: Cents = 25_000_000;
const cashOutMargin = 0.05;
/** A quote holds when the bet has lost no more than this of its worth: live games never stand still. */
const largestFall = 0.05;

/** How much each line can take. */
export function largestStakePerLine(legOdds: readonly number[], foldSize: number): Cents {
  const lineCount = combinations(legOdds, foldSize).length;
  return Math.floor(Math.min(largestStake / lineCount, LARGEST_PAYOUT / sumOfLines(legOdds, foldSize)));
}

/** What a bet is about; the rest follows from its placement. */
type BetTerms = Omit<Bet, 'betId' | 'receiptId' | 'customerId' | 'placedAt' | 'state' | 'returned' | 'results'>;

interface Prospect {
  odds: number;
  chance: number;
}

/** Takes, settles and buys back bets. */
export class Bookmaker extends OddsMaker {
  private readonly bets = new Map<number, Bet>();
  private readonly customers = new Map<number, Customer>();

  constructor(world: World) {
    super(world);
    world.onMarketsChanged(() => this.settleBets());
  }

  /** One placement request: all its bets are taken or none. */
  placeAll(customer: Customer, requests: readonly BetRequest[]): Placement[] {
    const wallets = { ...customer.wallets };
    const attempts = requests.map((request) => this.place(customer, request));
    const isTaken = attempts.every((attempt) => attempt.isPlaced);
    const placements = isTaken ? attempts : attempts.map((attempt) => this.takeBack(customer, attempt));
    if (!isTaken) Object.assign(customer.wallets, wallets);
    for (const placement of placements) if (placement.isPlaced) this.keepRestOfBonusBet(customer, placement.bet);
    return placements;
  }

  /** What a bonus bet hasn't paid for waits for another bet, no longer than before. */
  private keepRestOfBonusBet(customer: Customer, bet: Bet) {
    const reward = this.rewardOf(customer, bet.rewardId);
    if (reward?.kind !== 'BONUS_BET') return;
    const amount = (reward.amount ?? 0) - paidByBonusBet(stakeOf(bet), reward);
    if (amount > 0) giveReward(customer, { kind: 'BONUS_BET', amount }, this.world.clock.now(), reward.expiresAt);
  }

  private takeBack(customer: Customer, placement: Placement): Placement {
    if (!placement.isPlaced) return placement;
    const { betId, rewardId } = placement.bet;
    const reward = this.rewardOf(customer, rewardId);
    if (reward) reward.isUsed = false;
    this.bets.delete(betId);
    return { isPlaced: false, failure: 'OTHER', refusedParts: [] };
  }

  betsOf(customer: Customer): Bet[] {
    return [...this.bets.values()].filter((bet) => bet.customerId === customer.customerId).reverse();
  }

  /** What the bet is worth now, in cents. */
  quoteCashOut(customer: Customer, betId: number): Cents | CashOutObstacle {
    const bet = this.bets.get(betId);
    if (!bet || bet.customerId !== customer.customerId || bet.state !== 'open') return 'BET_CLOSED';
    const reward = this.rewardOf(customer, bet.rewardId);
    // It may be paid before its game is over.
    if (reward?.kind === 'EARLY_WIN') return 'NOT_ELIGIBLE';
    // A boost is for bets that run to their end: with it, a bet could be sold for more than it has just cost. So is the
    // refund of a lost stake, which is no part of what a line returns.
    const kept = boostOf(reward) > 0 ? undefined : reward;
    const prospects = bet.legs.map((leg) => this.findProspect(leg));
    if (prospects.includes(undefined)) return 'SUSPENDED';
    const worth = combinations(prospects as Prospect[], bet.foldSize)
      .map((line) => {
        const odds = line.map((leg) => leg.odds);
        const chance = line.reduce((product, leg) => product * leg.chance, 1);
        return chance * lineReturn(bet.stakePerLine, odds, kept, wonShareOf(bet.legs));
      })
      .reduce((sum, line) => sum + line, 0);
    const offer = Math.floor(worth * (1 - cashOutMargin));
    return offer > 0 ? offer : 'QUOTE_TOO_LOW';
  }

  /** Pays what the customer has accepted, unless the bet has become worth clearly less. */
  cashOut(customer: Customer, betId: number, accepted: Cents): Cents | undefined {
    const offer = this.quoteCashOut(customer, betId);
    const bet = this.bets.get(betId);
    if (!bet || typeof offer === 'string' || offer < accepted * (1 - largestFall)) return undefined;
    this.close(bet, customer, 'cashedOut', accepted);
    return accepted;
  }

  /** Ends an open bet for a bet-back token: what was staked returns as a bonus bet, up to the token's value. */
  voidWithToken(customer: Customer, betId: number, rewardId: number): Cents | undefined {
    const bet = this.bets.get(betId);
    const token = this.rewardOf(customer, rewardId);
    if (!bet || token?.kind !== 'BET_BACK') return undefined;
    if (!this.canTakeToken(customer, bet) || !this.isValid(token)) return undefined;
    const payout = Math.min(stakeOf(bet), token.amount ?? 0);
    token.isUsed = true;
    bet.rewardId = rewardId;
    this.giveBonusBet(customer, payout);
    this.close(bet, customer, 'voidedWithToken', 0);
    return payout;
  }

  /** A bet with a reward of its own takes no token. */
  canTakeToken(customer: Customer, bet: Bet): boolean {
    return bet.customerId === customer.customerId && bet.state === 'open' && bet.rewardId === undefined;
  }

  isValid(reward: Reward): boolean {
    return !reward.isUsed && reward.expiresAt > this.world.clock.now();
  }

  private place(customer: Customer, request: BetRequest): Placement {
    const { legs, foldSize, stakePerLine, rewardId } = request;
    const refuse = (failure: BetFailure, refusedParts: RefusedPart[] = []): Placement => ({
      isPlaced: false,
      failure,
      refusedParts,
    });
    const lineCount = foldSize >= 1 && foldSize <= legs.length ? combinations(legs, foldSize).length : 0;
    const stake = stakePerLine * lineCount;
    if (!Number.isInteger(stakePerLine) || stake <= 0) return refuse('STAKE');

    const refused = legs.flat().flatMap((part) => this.refusePart(part, request.acceptsLowerOdds === true));
    const priced = legs.map((leg) => this.priceLeg(leg));
    if (refused.length > 0 || priced.includes(undefined)) return refuse('SELECTIONS', refused);
    const takenLegs = priced as BetLeg[];

    const reward = this.rewardOf(customer, rewardId);
    if (rewardId !== undefined && !(lineCount === 1 && reward && this.isValid(reward) && fitsBet(reward, takenLegs))) {
      return refuse('REWARD');
    }
    const { earlyWinMarketId } = request;
    const isForKnownLeg = listEarlyWinParts(takenLegs).some(({ marketId }) => marketId === earlyWinMarketId);
    if (reward?.kind === 'EARLY_WIN' && !isForKnownLeg) return refuse('REWARD');
    if (reward) Object.assign(reward, worthFor(reward, takenLegs));
    const odds = takenLegs.map((leg) => leg.decimalOdds);
    const decimalOdds = lineCount === 1 ? odds.reduce((product, factor) => product * factor, 1) : undefined;
    // The selections of a bet may be of a newer price than the bet itself.
    const [part] = legs.flat();
    if (part && !request.acceptsLowerOdds && hasFallen(request.decimalOdds, decimalOdds)) {
      return refuse('SELECTIONS', [{ marketId: part.marketId, selectionId: part.selectionId, reason: 'PRICE' }]);
    }
    if (stakePerLine > largestStakePerLine(odds, foldSize)) return refuse('STAKE');
    const ownStake = stake - paidByBonusBet(stake, reward);
    if (this.isBeyondLimit(customer, ownStake)) return refuse('LIMIT');
    const fee = ownStake > 0 ? (request.fee ?? 0) : 0;
    // Of the rewards, only bonus bets go with bonus funds: these pay what the bonus bet leaves of the charge.
    const usesBonusFunds = request.usesBonusFunds && (reward === undefined || reward.kind === 'BONUS_BET');
    const payment = charge(customer.wallets, ownStake, usesBonusFunds);
    if (!payment || !charge(customer.wallets, fee, usesBonusFunds)) return refuse('FUNDS');
    if (reward) reward.isUsed = true;

    const bet = this.open(customer, {
      legs: takenLegs,
      foldSize,
      stakePerLine,
      decimalOdds,
      rewardId,
      earlyWinMarketId,
      fee,
      region: request.region,
      payment,
      teaserPoints: legs[0]?.[0]?.teaserPoints,
    });
    return { isPlaced: true, bet, potentialReturn: totalReturn(stakePerLine, odds, foldSize, reward) };
  }

  /** What the customer has paid for bets and casino games in the last days, and got back. */
  spendOf(customer: Customer, days: number): { paid: Cents; returned: Cents } {
    const since = this.world.clock.now() - days * DAY_IN_MS;
    const bets = this.betsOf(customer).filter(({ placedAt }) => placedAt > since);
    const rounds = customer.rounds.filter(({ playedAt }) => playedAt > since);
    const payments = [...bets.map((bet) => ({ paid: paidFor(bet), returned: bet.returned })), ...rounds];
    return {
      paid: payments.reduce((total, { paid }) => total + paid, 0),
      returned: payments.reduce((total, { returned }) => total + returned, 0),
    };
  }

  private isBeyondLimit(customer: Customer, stake: Cents): boolean {
    return this.spendOf(customer, 1).paid + stake > (customer.dailyLimit ?? Infinity);
  }

  /** Of a casino game. */
  playRound(customer: Customer, paid: Cents, returned: Cents): BetFailure | undefined {
    if (this.isBeyondLimit(customer, paid)) return 'LIMIT';
    if (!charge(customer.wallets, paid)) return 'FUNDS';
    customer.wallets.winnings += returned;
    customer.rounds.push({ playedAt: this.world.clock.now(), paid, returned });
    return undefined;
  }

  /** Enters a bet that was taken and paid for before. */
  takeOver(customer: Customer, legs: BetLeg[], stake: Cents, placedAt: number) {
    const decimalOdds = legs.reduce((product, leg) => product * leg.decimalOdds, 1);
    const payment = { deposit: stake, winnings: 0, bonus: 0 };
    this.open(customer, { legs, foldSize: legs.length, stakePerLine: stake, decimalOdds, fee: 0, payment }, placedAt);
  }

  private open(customer: Customer, terms: BetTerms, placedAt = this.world.clock.now()): Bet {
    const betId = 50_001 + this.bets.size;
    const bet: Bet = {
      ...terms,
      betId,
      receiptId: `O/${String(customer.customerId).padStart(7, '0')}/${String(betId).padStart(7, '0')}`,
      customerId: customer.customerId,
      placedAt,
      state: 'open',
      returned: 0,
      results: terms.legs.map(() => undefined),
    };
    this.bets.set(betId, bet);
    this.customers.set(customer.customerId, customer);
    return bet;
  }

  rewardOf(customer: Customer, rewardId: number | undefined): Reward | undefined {
    return customer.rewards.find((reward) => reward.rewardId === rewardId);
  }

  private resultsOf(leg: BetLeg): (RunnerResult | undefined)[] {
    for (const part of leg.parts) {
      part.result ??= resultAt(this.world, part);
      part.wonShare ??= part.market.runners.find(({ selectionId }) => selectionId === part.selectionId)?.wonShare;
    }
    return leg.parts.map((part) => part.result);
  }

  /** What a leg pays if what is open of it wins; nothing while that can't be bet on. */
  private findProspect(leg: BetLeg): Prospect | undefined {
    const results = this.resultsOf(leg);
    if (results.includes('LOSER')) return { odds: 0, chance: 1 };
    const open = leg.parts.filter((_part, index) => results[index] === undefined);
    const isOnOffer = open.every((part) => this.world.markets.get(part.marketId)?.status === 'OPEN');
    if (!isOnOffer) return undefined;
    const settled = results.map((result) => result ?? 'WINNER');
    return {
      odds: settledOdds(leg, settled),
      chance: open.length > 0 ? combinedProbability(this.world, open) : 1,
    };
  }

  private settleBets() {
    for (const bet of this.bets.values()) {
      if (bet.state === 'open') this.settle(bet);
      // How its games end, customers also read on a bet that was closed before.
      else if (bet.legs.some(isPartlyOpen)) bet.results = bet.legs.map((leg) => toResult(this.resultsOf(leg)));
    }
  }

  private settle(bet: Bet) {
    const customer = this.customers.get(bet.customerId);
    const reward = customer && this.rewardOf(customer, bet.rewardId);
    const early =
      reward &&
      bet.legs
        .flatMap(({ parts }) => parts)
        .find((part) => part.marketId === bet.earlyWinMarketId && hasWonEarly(part, reward));
    if (early && !early.result) {
      early.result = 'WINNER';
      bet.isEarlyWin = true;
    }
    const results = bet.legs.map((leg) => this.resultsOf(leg));
    const legOdds = bet.legs.map((leg, index) => {
      const ofLeg = results[index] ?? [];
      if (ofLeg.includes('LOSER')) return 0;
      return ofLeg.includes(undefined) ? undefined : settledOdds(leg, ofLeg as RunnerResult[]);
    });
    bet.results = results.map(toResult);
    const lines = combinations(legOdds, bet.foldSize);
    const isDecided = lines.every((line) => line.includes(0) || !line.includes(undefined));
    if (!isDecided || !customer) return;

    const odds = legOdds.map((value) => value ?? 0);
    const isVoid = bet.results.every((result) => result === 'PUSH');
    const returned = totalReturn(bet.stakePerLine, odds, bet.foldSize, reward, wonShareOf(bet.legs));
    if (isVoid) {
      if (reward) reward.isUsed = false;
      customer.wallets.deposit += bet.fee;
    }
    if (returned === 0 && reward && returnsLostStake(reward)) {
      this.giveBonusBet(customer, Math.min(stakeOf(bet), reward.amount ?? 0));
    }
    this.close(bet, customer, 'settled', returned);
  }

  private giveBonusBet(customer: Customer, amount: Cents) {
    giveReward(customer, { kind: 'BONUS_BET', amount }, this.world.clock.now());
  }

  private close(bet: Bet, customer: Customer, state: Exclude<BetState, 'open'>, returned: Cents) {
    bet.state = state;
    bet.returned = returned;
    bet.settledAt = this.world.clock.now();
    customer.wallets.winnings += returned;
  }
}

/** What the customer staked of their own, bonus funds included. */
const paidFor = ({ payment }: Bet): Cents => playableBalance(payment);

export const stakeOf = ({ legs, foldSize, stakePerLine }: Bet): Cents =>
  stakePerLine * combinations(legs, foldSize).length;

/** A same game parlay is lost with its first lost selection: the others are decided later. */
const isPartlyOpen = ({ parts }: BetLeg) => parts.some(({ result }) => result === undefined);

function toResult(ofParts: readonly (RunnerResult | undefined)[]): RunnerResult | undefined {
  if (ofParts.includes('LOSER')) return 'LOSER';
  if (ofParts.includes(undefined)) return undefined;
  return ofParts.includes('WINNER') ? 'WINNER' : 'PUSH';
}
