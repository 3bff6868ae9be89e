import type { FastifyInstance } from 'fastify';
import * as v from 'valibot';
import { readInput } from '../refusal.ts';
import { BACKEND_ROLES } from '../roles.ts';
import { experimentsOf, STANDING_EXPERIMENTS } from '../services/operations/experiments.ts';
import { maintenanceOf } from '../services/operations/maintenance.ts';
import type { ServiceSurroundings } from '../transport/serviceRoutes.ts';
import { bookmakerOf, customerBookOf } from '../services/service.ts';
import { REWARD_KINDS } from '../world/book/bookTypes.ts';
import { giveEarlierBets } from '../world/book/earlierBets.ts';
import { giveReward } from '../world/book/customerBook.ts';
import { type Fault, faultSchema } from './faultBook.ts';
import { RecentList } from './recentList.ts';

const longestAdvance = 30 * 24 * 3_600_000;

const clockSchema = v.strictObject({
  advanceMs: v.pipe(v.number(), v.integer(), v.minValue(0), v.maxValue(longestAdvance)),
});
const pricesSchema = v.strictObject({
  /** Of each live game, beside those that come with its plays. */
  movesPerSecond: v.pipe(v.number(), v.minValue(0), v.maxValue(10)),
});
const resetSchema = v.strictObject({ seed: v.pipe(v.number(), v.integer()) });
const maintenanceSchema = v.strictObject({
  maintenanceMode: v.boolean(),
  casinoEnabled: v.optional(v.boolean()),
  title: v.optional(v.string()),
  description: v.optional(v.string()),
});
/** A switch, or what the experiment's variant brings; by name, in any case. */
const experimentsSchema = v.record(v.string(), v.union([v.boolean(), v.looseObject({})]));
const requestsSchema = v.strictObject({ role: v.optional(v.picklist(BACKEND_ROLES)) });

const giftSchema = v.strictObject({
  kind: v.picklist(REWARD_KINDS),
  /** In dollars. */
  amount: v.optional(v.pipe(v.number(), v.minValue(1))),
  percent: v.optional(v.pipe(v.number(), v.minValue(1), v.maxValue(100))),
  lead: v.optional(v.pipe(v.number(), v.minValue(1))),
  /** Until it ends; without it a week. */
  hours: v.optional(v.pipe(v.number(), v.minValue(0))),
});

const betsSchema = v.strictObject({ count: v.pipe(v.number(), v.integer(), v.minValue(1), v.maxValue(10_000)) });

/** The addresses by which tests and engineers steer the back-end and look into it. */
export function addControls(
  app: FastifyInstance,
  { runner, faults, requests }: ServiceSurroundings,
  onFault: (fault: Fault) => void,
) {
  const events = new RecentList<unknown>();
  const tellTime = () => ({ seed: runner.world.seed, now: new Date(runner.world.clock.now()).toISOString() });

  app.post('/stand-in/clock', ({ body }) => {
    runner.world.advance(readInput(clockSchema, body).advanceMs);
    return tellTime();
  });

  app.post('/stand-in/prices', ({ body }) => {
    const { movesPerSecond } = readInput(pricesSchema, body);
    runner.stirPrices(movesPerSecond);
    return { movesPerSecond };
  });

  app.post('/stand-in/reset', ({ body }) => {
    runner.reset(readInput(resetSchema, body).seed);
    events.clear();
    return tellTime();
  });

  app.post('/stand-in/maintenance', ({ body }) =>
    Object.assign(maintenanceOf(runner.world), readInput(maintenanceSchema, body)),
  );

  app.post('/stand-in/experiments', ({ body }) => {
    const payloads = Object.entries(readInput(experimentsSchema, body));
    const experiments = Object.fromEntries(payloads.map(([name, payload]) => [name.toLowerCase(), { payload }]));
    experimentsOf(runner.world).current = { ...STANDING_EXPERIMENTS, ...experiments };
    return experiments;
  });

  /** Every customer gets it. */
  app.post('/stand-in/rewards', ({ body }) => {
    const { amount, hours, ...gift } = readInput(giftSchema, body);
    const now = runner.world.clock.now();
    const customers = customerBookOf(runner.world).all();
    for (const customer of customers) {
      const expiresAt = hours === undefined ? undefined : now + hours * 3_600_000;
      giveReward(customer, { ...gift, amount: amount && Math.round(amount * 100) }, now, expiresAt);
    }
    return { customers: customers.length };
  });

  /** So many more for every customer, as if they had placed them in the last hours. */
  app.post('/stand-in/bets', ({ body }) => {
    const { count } = readInput(betsSchema, body);
    const customers = customerBookOf(runner.world).all();
    for (const customer of customers) giveEarlierBets(runner.world, bookmakerOf(runner.world), customer, count);
    return { customers: customers.length };
  });

  app.post('/stand-in/faults', ({ body }) => {
    const fault = readInput(faultSchema, body);
    faults.add(fault);
    onFault(fault);
    return fault;
  });
  app.delete('/stand-in/faults', () => {
    faults.clear();
    return {};
  });

  app.get('/stand-in/requests', ({ query }) => {
    const { role } = readInput(requestsSchema, query);
    return requests.all().filter((request) => !role || request.role === role);
  });

  // Of the phone's shell and of the web site, which doesn't know that its server is a stand-in.
  for (const path of ['/stand-in/events', '/reports']) {
    app.post(path, ({ body }) => {
      events.add(...readInput(v.array(v.unknown()), body));
      return {};
    });
  }
  app.get('/stand-in/events', () => events.all());
}
