import type { FastifyInstance } from 'fastify';
import * as v from 'valibot';
import { readInput, Refusal } from '../refusal.ts';
import { noteReferral } from '../services/offers/referrals.ts';
import { bookmakerOf, customerBookOf } from '../services/service.ts';
import { AccountError, charge, type CustomerSession, playableBalance } from '../world/book/customerBook.ts';
import type { WorldRunner } from '../worldRunner.ts';

const dollars = v.pipe(v.number(), v.minValue(0.01), v.maxValue(1_000_000));
const toCents = (amount: number) => Math.round(amount * 100);

const loginSchema = v.strictObject({
  email: v.string(),
  password: v.string(),
  /** Who has brought them, if the account is a new one. */
  referral: v.optional(v.string()),
});
const sessionSchema = v.strictObject({ token: v.string() });
const movementSchema = v.strictObject({
  token: v.string(),
  deposit: v.optional(dollars),
  withdraw: v.optional(dollars),
});

const roundSchema = v.strictObject({ token: v.string(), paid: dollars, returned: v.pipe(v.number(), v.minValue(0)) });

const limitSchema = v.strictObject({ token: v.string(), limit: v.optional(dollars) });

/** What the shell's own account and wallet pages ask: the app itself never sees these calls. */
export function addAccountPages(app: FastifyInstance, runner: WorldRunner) {
  const findSession = (token: string): CustomerSession => {
    const session = customerBookOf(runner.world).findSession(token);
    if (!session) throw new Refusal(404, 'The session has ended.');
    return session;
  };

  app.post('/stand-in/login', ({ body, headers }, reply) => {
    const [, earlierReferral] = /(?:^|; )referral=(\d+)/.exec(headers.cookie ?? '') ?? [];
    const { email, password, referral = earlierReferral } = readInput(loginSchema, body);
    const { world } = runner;
    const isNew = !customerBookOf(world).isKnown(email);
    try {
      const session = customerBookOf(world).logIn(email, password);
      if (isNew) noteReferral(world, session.customer, referral);
      if (isNew && referral) reply.header('set-cookie', 'referral=; max-age=0; path=/');
      return describe(session);
    } catch (error) {
      throw error instanceof AccountError ? new Refusal(400, error.message) : error;
    }
  });

  app.post('/stand-in/logout', ({ body }) => {
    customerBookOf(runner.world).endSession(readInput(sessionSchema, body).token);
    return {};
  });

  /** The shell asks whenever the customer does something: the session goes on. */
  app.get('/stand-in/session', ({ query }) => {
    const session = findSession(readInput(sessionSchema, query).token);
    customerBookOf(runner.world).extendSession(session);
    return describe(session);
  });

  /** Moves money, if any, and tells the balance in dollars. */
  app.post('/stand-in/wallet', ({ body }) => {
    const { token, deposit = 0, withdraw = 0 } = readInput(movementSchema, body);
    const { wallets } = findSession(token).customer;
    if (!charge(wallets, toCents(withdraw))) throw new Refusal(400, 'Your balance is lower than this amount.');
    wallets.deposit += toCents(deposit);
    return { balance: playableBalance(wallets) / 100 };
  });

  /** Of a casino game. */
  app.post('/stand-in/round', ({ body }) => {
    const { token, paid, returned } = readInput(roundSchema, body);
    const failure = bookmakerOf(runner.world).playRound(findSession(token).customer, toCents(paid), toCents(returned));
    if (failure === 'LIMIT') throw new Refusal(403, 'This goes beyond the limit that you have set.');
    if (failure) throw new Refusal(400, 'Your balance is lower than this amount.');
    return {};
  });

  /** What the customer wants to stake within a day at most; without one, there is no such limit. */
  app.post('/stand-in/limit', ({ body }) => {
    const { token, limit } = readInput(limitSchema, body);
    findSession(token).customer.dailyLimit = limit && toCents(limit);
    return {};
  });
}

function describe({ token, sessionId, createdAt, expiresAt, customer }: CustomerSession) {
  const { customerId, email, isVip = false } = customer;
  const [username = ''] = email.split('@');
  const user = { userId: String(customerId), email, username, firstName: username, vipStatus: { sb: isVip } };
  return { token, sessionId, createdAt, expiresAt, user };
}
