import { randomUUID } from 'node:crypto';
import type { WorldClock } from '../worldTypes.ts';
import type { Cents, Customer, Gift, Reward, Wallets } from './bookTypes.ts';

export interface CustomerSession {
  token: string;
  sessionId: string;
  /** World time. */
  createdAt: number;
  expiresAt: number;
  customer: Customer;
}

const firstDeposit: Cents = 97_500;
const firstBonusFunds: Cents = 2_500;
const shortestPassword = 8;
const day = 24 * 3_600_000;
const week = 7 * day;
const firstRewards: readonly Gift[] = [
  { kind: 'BONUS_BET', amount: 1_000 },
  { kind: 'PROFIT_BOOST', percent: 30 },
  { kind: 'NO_SWEAT', amount: 2_000 },
  { kind: 'BET_BACK', amount: 500 },
];

export class AccountError extends Error {}

/** Who may bet, and with what. Any e-mail address opens an account at its first log-in. */
export class CustomerBook {
  private readonly customers = new Map<string, Customer>();
  private readonly sessions = new Map<string, CustomerSession>();

  constructor(
    private readonly clock: WorldClock,
    private readonly onOpened: (customer: Customer) => void = () => undefined,
  ) {}

  isKnown(email: string): boolean {
    return this.customers.has(email.toLowerCase());
  }

  logIn(email: string, password: string): CustomerSession {
    if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email)) throw new AccountError('Enter a valid email address.');
    if (password.length < shortestPassword) {
      throw new AccountError(`Your password needs at least ${shortestPassword} characters.`);
    }
    const key = email.toLowerCase();
    const customer = this.customers.get(key) ?? this.open(key);
    const createdAt = this.clock.now();
    for (const { token, expiresAt } of this.sessions.values()) if (expiresAt <= createdAt) this.endSession(token);
    const session = { token: randomUUID(), sessionId: randomUUID(), createdAt, expiresAt: createdAt + day, customer };
    this.sessions.set(session.token, session);
    return session;
  }

  findSession(token: string | undefined): CustomerSession | undefined {
    const session = token === undefined ? undefined : this.sessions.get(token);
    return session && session.expiresAt > this.clock.now() ? session : undefined;
  }

  /** A session ends after a day without its customer. */
  extendSession(session: CustomerSession) {
    session.expiresAt = this.clock.now() + day;
  }

  endSession(token: string) {
    this.sessions.delete(token);
  }

  endAllSessions() {
    this.sessions.clear();
  }

  all(): Customer[] {
    return [...this.customers.values()];
  }

  private open(email: string): Customer {
    const customerId = 1000 + this.customers.size;
    const customer: Customer = {
      customerId,
      email,
      wallets: { deposit: firstDeposit, winnings: 0, bonus: firstBonusFunds },
      rewards: [],
      rounds: [],
    };
    for (const gift of firstRewards) giveReward(customer, gift, this.clock.now());
    this.customers.set(email, customer);
    this.onOpened(customer);
    return customer;
  }
}

/** The betslip offers it from now on. */
export function giveReward({ customerId, rewards }: Customer, gift: Gift, now: number, expiresAt = now + week): Reward {
  const reward = { ...gift, rewardId: customerId * 100 + rewards.length + 1, expiresAt, isUsed: false };
  rewards.push(reward);
  return reward;
}

/** All that can be bet with, bonus funds included. */
export const playableBalance = ({ deposit, winnings, bonus }: Wallets): Cents => deposit + winnings + bonus;

/**
 * Takes the stake from bonus funds, if the customer wants them used, then from the deposit, then from winnings, and
 * tells what each has paid. Nothing is taken when there is not enough.
 */
export function charge(wallets: Wallets, amount: Cents, usesBonus = false): Wallets | undefined {
  const bonus = usesBonus ? Math.min(amount, wallets.bonus) : 0;
  const deposit = Math.min(amount - bonus, wallets.deposit);
  const winnings = amount - bonus - deposit;
  if (winnings > wallets.winnings) return undefined;
  wallets.bonus -= bonus;
  wallets.deposit -= deposit;
  wallets.winnings -= winnings;
  return { deposit, winnings, bonus };
}
