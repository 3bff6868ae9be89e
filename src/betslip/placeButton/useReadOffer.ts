import { useEffect, useRef } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { noteIdlePress } from '#/design-system/layers/doublePress';
import type { RootState } from '#/store/storeTypes';
import { getAcceptLowerOdds } from '../model/selectors/betslipSelectors';
import { PlaceBetButtonState } from './placeBetButtonState';

/** What stands beside the amount of a bet. The amount is the customer's own: it is no news to them. */
export interface OfferedBet {
  /** It has an amount, and can be bet on. */
  isWanted: boolean;
  /** The button goes without it, whatever its amount. */
  isStopped?: boolean;
  /** Decimal, with a boost. Infinite while they aren't there to be read. */
  odds: number | undefined;
  /** Of its selections. */
  lines?: string;
  isRewardLost: boolean | undefined;
}

/** What a press on the place-bet button does, and what it may buy. */
export interface Offer {
  placeBetState: PlaceBetButtonState;
  isDisabled: boolean;
  /** What the customer has selected, and ticked. Absent once some of it has gone by itself. */
  selected?: string;
  /** All, whatever their amount, named by their legs: customers read them while they write it. */
  bets: Readonly<Record<string, OfferedBet>>;
}

/** A finger that sets out, comes down and is lifted again means what stood there so long ago. */
const REACTION_IN_MS = 300;
/** A new line fades in where the former has faded out. */
const READING_IN_MS = 400;

/** The same odds differ by a hair when reckoned otherwise, as those of a round robin are until its next price. */
const hasFallen = (was = 0, odds = Infinity) => odds < was * (1 - 1e-9);

const { TRY_AGAIN, INSUFFICIENT_FUNDS } = PlaceBetButtonState;
const leadsAway = ({ placeBetState }: Offer) => placeBetState < TRY_AGAIN || placeBetState === INSUFFICIENT_FUNDS;

/** With the time since it went, in ms. */
type PastOffer = Offer & { age: number };

/** Whether the customer can have read by now what a press buys. */
export function isRead(now: Offer, past: readonly PastOffer[], acceptsAnyOdds: boolean): boolean {
  // Who logs in buys nothing yet.
  if (now.isDisabled || now.placeBetState < TRY_AGAIN) return !now.isDisabled;
  const wanted = Object.entries(now.bets).filter(([, { isWanted }]) => isWanted);
  // Who has just selected or removed something expects another bet.
  const isOwnChange = now.selected !== undefined && past.some(({ selected }) => selected !== now.selected);
  return past.every((former) => {
    const isFresh = former.age < REACTION_IN_MS;
    // Nobody means what a disabled button says.
    const wasMeant = isFresh && !former.isDisabled;
    if (wasMeant && leadsAway(former) && !leadsAway(now)) return false;
    // Who bought the rest would lose the bet that has just stopped or gone by itself, with its amount.
    const hasGone = (name: string) => (now.bets[name] ? now.bets[name].isStopped : !isOwnChange);
    if (wasMeant && Object.entries(former.bets).some(([name, bet]) => bet.isWanted && hasGone(name))) return false;
    return wanted.every(([name, { odds, lines, isRewardLost }]) => {
      const { [name]: was } = former.bets;
      if (wasMeant && !isOwnChange && (!was || was.isStopped)) return false;
      if (!was) return true;
      const isWorse = (isRewardLost && !was.isRewardLost) || (!acceptsAnyOdds && hasFallen(was.odds, odds));
      return was.lines === lines && !(isFresh && isWorse);
    });
  });
}

/** Asked by a press before it does anything. One that comes too early does nothing, and the customer is heard again. */
export function useReadOffer(getOffer: (state: RootState) => Offer) {
  const { store } = useDependencies();
  /** The button may be about another bet by now. */
  const drawn = useRef(getOffer);
  useEffect(() => void (drawn.current = getOffer));
  const past = useRef<readonly { state: RootState; getOffer: typeof getOffer; wentAt: number }[]>([]);
  useEffect(() => {
    let state = store.getState();
    return store.subscribe(() => {
      const former = { state, getOffer: drawn.current, wentAt: Infinity };
      past.current = [...past.current.filter(({ wentAt }) => performance.now() - wentAt < READING_IN_MS), former];
      state = store.getState();
      // It stays on the screen until the next one has been drawn.
      setTimeout(() => (former.wentAt = performance.now()));
    });
  }, [store]);

  return function isOfferRead(): boolean {
    const state = store.getState();
    const at = performance.now();
    const offers = past.current
      .map((former) => ({ ...former, age: at - former.wentAt }))
      .filter(({ age }) => age < READING_IN_MS)
      .map((former) => ({ ...former.getOffer(former.state), age: former.age }));
    if (isRead(getOffer(state), offers, getAcceptLowerOdds(state))) return true;
    // Who presses on and on would else never be heard: each press would be the second one of the last.
    setTimeout(noteIdlePress, READING_IN_MS);
    return false;
  };
}
