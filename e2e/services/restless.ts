import { expect } from 'vitest';
import type { Dependencies } from '#/app/dependencies';
import { createAppStore } from '#/app/store/createAppStore';
import { StorageKey } from '#/config/storage/storageKeys';
import { createTestStorage } from '#/config/storage/testStorage';
import { calculateToWinFrom } from '#/store/maths/toWin';
import { setPersistedState } from '#/store/preload/persistedState';
import { setShouldUseBonusFunds } from '#/store/session/sessionActions';
import { shouldUseBonusFunds } from '#/store/session/sessionSelectors';
import type { AppStore } from '#/store/storeTypes';
import { customerBookOf } from '../../backend/services/service.ts';
import type { Gift } from '../../backend/world/book/bookTypes.ts';
import { giveReward } from '../../backend/world/book/customerBook.ts';
import { COMPETITIONS } from '../../backend/world/data/competitions.ts';
import { createRandom } from '../../backend/world/model/random.ts';
import { createWorld } from '../../backend/world/world.ts';

// Customers who never rest, on the app's store and at the bookmaker's prices. Whatever they do, and whatever happens to
// them, a betslip says what they would swear by. The same seed makes the same customers: a failure lists their steps.

const STEPS = 25;

export const world = createWorld({
  seed: 1,
  startAt: Date.UTC(2026, 8, 13, 17),
  competitions: COMPETITIONS.slice(0, 3),
});
const gifts: Gift[] = [
  { kind: 'BONUS_BET', amount: 2_000 },
  { kind: 'PROFIT_BOOST', percent: 50 },
  { kind: 'EARLY_WIN', lead: 7 },
  { kind: 'NO_SWEAT', amount: 500 },
  { kind: 'BOOST_BUILDER' },
];
const amounts = ['5', '12.5', '0.05', '33.33', '900', '15000', ''];

function meetCustomer(seed: number) {
  const random = createRandom(seed);
  const session = customerBookOf(world).logIn(`restless${seed}@example.com`, 'password');
  for (const gift of random.shuffle(gifts).slice(2)) giveReward(session.customer, gift, world.clock.now());
  const pick = <Item>(items: readonly Item[]): Item | undefined => items[random.whole(0, items.length - 1)];
  return { ...session, random, pick, pickAmount: () => pick(amounts) ?? '' };
}
export type RestlessCustomer = ReturnType<typeof meetCustomer>;

/** The app on a customer's phone. `prepare` does what its pages do when they open. */
export function openApp(prepare: (store: AppStore) => void = () => {}) {
  const storage = createTestStorage();
  function start(): AppStore {
    const store = createAppStore({ storage } as unknown as Dependencies, 'NJ', 'US', {}, null);
    prepare(store);
    return store;
  }
  function switchBonusFunds(isOn: boolean) {
    storage.setItem(StorageKey.SHOULD_USE_BONUS_FUNDS, String(isOn));
    app.store.dispatch(setShouldUseBonusFunds(isOn));
  }
  const app = {
    store: start(),
    interludes: {
      restart() {
        setPersistedState(storage, app.store.getState());
        app.store = start();
      },
      bonusFunds() {
        const isOn = shouldUseBonusFunds(app.store.getState());
        switchBonusFunds(!isOn);
        return () => switchBonusFunds(isOn);
      },
    },
  };
  return app;
}

/** A bet as a betslip offers it. Amounts are in dollars. */
export interface OfferedBet {
  name: string;
  /** It is one of the smaller bets beside that on all selections. */
  isBeside?: boolean;
  /** Ids of the selections that the customer has for it, and of those that it was priced with. */
  selected: readonly string[];
  legs: readonly string[];
  wager: number;
  isFilledByReward: boolean;
  toWin?: number;
  error?: string;
  /** Those that its winnings are shown at; none where it has no price. */
  odds?: number;
  numLines: number;
  /** Those that hold, whoever sets them. */
  limits: { minStake: number; maxStake: number; maxPayout: number };
  reward?: { id: string; numberOfTokens: number; boostedOdds?: number; bonus?: number; leg?: object };
}

/** Each gives back what it was about. */
type Decisions = Readonly<Record<string, () => unknown>>;

export interface RestlessBetslip {
  listBets(): OfferedBet[];
  /** Has the bookmaker offer all bets anew. */
  price(): void;
  choose: Decisions;
  /** These write an amount, or try one beside a reward. */
  write: Decisions;
  /** What passes. Each gives back how it ends, if it doesn't by itself. */
  interludes: Readonly<Record<'suspension' | (string & {}), () => (() => void) | void>>;
}

function live(customer: RestlessCustomer, betslip: RestlessBetslip) {
  const { random, pick } = customer;
  const steps: string[] = [];
  const say = (bet?: OfferedBet) => [bet?.name, 'after', ...steps].join('\n');
  /** With a wager that the customer has written, as they saw the bet. */
  let written: OfferedBet[] = [];

  const readBets = () => new Map(betslip.listBets().map((bet) => [bet.name, bet]));
  /** One bet at most has another wager now. */
  function noteWager(before: ReadonlyMap<string, OfferedBet>) {
    const [bet, ...others] = betslip.listBets().filter(({ name, wager }) => before.get(name)?.wager !== wager);
    expect(others, say()).toEqual([]);
    if (!bet || bet.isFilledByReward) return;
    written = [...written.filter(({ name, legs }) => name !== bet.name || legs.join() !== bet.legs.join()), bet];
  }
  /** The customer may have added and removed legs since. Nobody else may. */
  function isWritten(bet: OfferedBet): boolean {
    const isLeg = (id: string) => bet.legs.includes(id);
    return written.some(
      (seen) =>
        seen.name === bet.name &&
        seen.wager === bet.wager &&
        seen.legs.every((id) => isLeg(id) || !bet.selected.includes(id)) &&
        !seen.selected.some((id) => isLeg(id) && !seen.legs.includes(id)) &&
        (seen.isBeside || !bet.isBeside),
    );
  }

  function expectTruth() {
    const uses = new Map<string, number>();
    for (const bet of betslip.listBets()) {
      const { wager, odds, numLines, limits, reward } = bet;
      if (reward) {
        uses.set(reward.id, (uses.get(reward.id) ?? 0) + 1);
        expect(uses.get(reward.id), say(bet)).toBeLessThanOrEqual(reward.numberOfTokens);
      }
      if (wager === 0) continue;
      // Nothing costs money but what the customer has written into this very bet, or a bonus bet pays for.
      if (bet.isFilledByReward) expect(wager, say(bet)).toBe(reward?.bonus);
      else expect(isWritten(bet), `${wager} on ${say(bet)}`).toBe(true);
      // Two selections of one game make no teaser: it has no price.
      if (odds === undefined) continue;
      expect(bet.toWin, say(bet)).toBe(calculateToWinFrom(wager, odds, numLines));
      const win = calculateToWinFrom(wager, reward?.boostedOdds ?? odds, numLines);
      // Exactly the limits of now hold.
      const isGood = wager >= limits.minStake && wager <= limits.maxStake && win >= 0.01 && win <= limits.maxPayout;
      expect(bet.error === undefined, `${bet.error} for ${wager} on ${say(bet)}`).toBe(isGood);
    }
  }

  const interludes = {
    ...betslip.interludes,
    usedReward() {
      const reward = pick(customer.customer.rewards);
      if (!reward) return undefined;
      reward.isUsed = true;
      betslip.price();
      return () => void (reward.isUsed = false);
    },
  };

  /** Some decide while a selection is suspended. */
  function decide() {
    const before = readBets();
    const end = random.chance(0.3) ? betslip.interludes.suspension() : undefined;
    if (end) steps.push('  suspended:');
    const asTheyDecide = readBets();
    const [name = '', decision] = pick(Object.entries({ ...betslip.choose, ...betslip.write })) ?? [];
    steps.push(`${name} ${String(decision?.())}`);
    if (name in betslip.write) noteWager(asTheyDecide);
    end?.();
    betslip.price();
    expectTruth();
    // Nobody gets a reward but the bet that it was put on.
    const gifted = betslip.listBets().filter((bet) => bet.reward && before.get(bet.name)?.reward?.id !== bet.reward.id);
    if (name !== 'remove') expect(gifted.length, say()).toBeLessThanOrEqual(name === 'keepReward' ? 1 : 0);
  }
  /** Several things happen, one after the other; when all are over, the bets stand as before. */
  function endure() {
    const before = readBets();
    const ends = Array.from({ length: random.whole(1, 4) }, () => {
      const [name = '', begin] = pick(Object.entries(interludes)) ?? [];
      steps.push(`  ${name}`);
      const former = readBets();
      const end = begin?.();
      // What the device remembers stands there at once.
      if (name === 'restart') expect(readBets(), say()).toEqual(former);
      expectTruth();
      return end;
    });
    for (const end of ends.toReversed()) end?.();
    betslip.price();
    expect(readBets(), say()).toEqual(before);
  }

  for (let step = 0; step < STEPS; step++) {
    decide();
    endure();
  }
}

export function letCustomersLive(count: number, openBetslip: (customer: RestlessCustomer) => RestlessBetslip) {
  for (let seed = 1; seed <= count; seed++) {
    const customer = meetCustomer(seed);
    live(customer, openBetslip(customer));
  }
}
