import { createRandom } from '../model/random.ts';
import type { SportEvent, World } from '../worldTypes.ts';
import type { BetLeg, Cents, Customer } from './bookTypes.ts';
import { type Bookmaker, largestStakePerLine } from './bookmaker.ts';

const MINUTE_IN_MS = 60_000;
const MOST_LEGS = 6;
/** Some customers combine the favourites of whole evenings: so many legs has one open and one settled bet of each so many. */
const LONG_BETS = [
  { of: 40, legs: 25 },
  { of: 10, legs: 10 },
];
const STAKE: Cents = 100;

const isTooLong = (legs: readonly BetLeg[]) =>
  largestStakePerLine(
    legs.map(({ decimalOdds }) => decimalOdds),
    legs.length,
  ) < STAKE;

/** Gives the customer so many bets more, as if placed in the last hours: half of them are settled, half open. */
export function giveEarlierBets(world: World, bookmaker: Bookmaker, customer: Customer, count: number) {
  const random = createRandom(customer.customerId + bookmaker.betsOf(customer).length);
  const events = [...world.events.values()].filter(({ isCancelled }) => !isCancelled);
  const halves = [true, false].map((isOver) => events.filter(({ phase }) => (phase === 'finished') === isOver));
  const now = world.clock.now();
  for (let bet = 0; bet < count; bet += 1) {
    const half = halves[bet % 2] ?? [];
    const chosen = new Set<SportEvent>();
    const long = LONG_BETS.find(({ of }) => bet % of < 2);
    for (let leg = long?.legs ?? random.whole(1, MOST_LEGS); leg > 0; leg -= 1) {
      const event = half[random.whole(0, half.length - 1)];
      if (event) chosen.add(event);
    }
    const legs = [...chosen].flatMap((event): BetLeg[] => {
      // The main line comes first.
      const market = world.markets.get(event.marketIds[0] ?? '');
      const [favourite] = market?.runners.toSorted((one, other) => one.decimalOdds - other.decimalOdds) ?? [];
      const runner = long ? favourite : market?.runners[random.whole(0, market.runners.length - 1)];
      if (!market || !runner) return [];
      const { selectionId, handicap, decimalOdds } = runner;
      const part = { marketId: market.marketId, selectionId, handicap, decimalOdds, market, parent: event };
      return [{ parts: [part], decimalOdds }];
    });
    // Nobody has sold a bet that could win more than the book pays.
    while (isTooLong(legs)) legs.pop();
    bookmaker.takeOver(customer, legs, STAKE, now - (count - bet) * MINUTE_IN_MS);
  }
}
