import { useEffect, useRef } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { noteIdlePress } from '#/design-system/layers/doublePress';
import { getTrueOddsOnShow, type RunnerInfo, type RunnerInfos } from '#/store/prices/runnerInfo';
import type { RootState } from '#/store/storeTypes';
import { getAcceptLowerOdds } from '../model/selectors/betslipSelectors';
import { PlaceBetButtonState } from './placeBetButtonState';

/** What a press on the place-bet button does, and what it buys. */
export interface Offer {
  placeBetState: PlaceBetButtonState;
  isDisabled: boolean;
  /** It doesn't say what it does at the moment. */
  showProgress?: boolean;
  /** The same for the same bets with the same wagers, lines and rewards. */
  terms: string;
  /** In dollars. */
  totalToWin: number;
  /** The customer's own: nobody else changes them. */
  decisions: unknown;
  /** What it buys, by runner key, and the prices of all selections: they are read whatever the amount. */
  runners?: readonly string[];
  infos?: RunnerInfos;
}

/** A finger that is on its way still means what stood there so long ago. */
const REACTION_IN_MS = 250;
/** A new line fades in where the former has faded out. */
const READING_IN_MS = 400;

/** In these a press buys the bets. That odds are to be accepted is no news where the bets win no less. */
const buyingStates: readonly PlaceBetButtonState[] = [
  PlaceBetButtonState.PLACE_BET,
  PlaceBetButtonState.BETS_HAVE_CHANGES_TO_ACCEPT,
  PlaceBetButtonState.TRY_AGAIN,
  PlaceBetButtonState.ACCEPT_AND_TRY_AGAIN,
];
const isBuying = ({ placeBetState }: Offer) => buyingStates.includes(placeBetState);

const getOdds = (info: RunnerInfo) => getTrueOddsOnShow(info)?.decimalOdds?.decimalOdds ?? 0;

/** With the time since it went, in ms. */
type PastOffer = Offer & { age: number };

/** Whether the customer can have read what a press does by now. The past offers are in order. */
export function isRead(now: Offer, past: readonly PastOffer[], acceptsAnyOdds: boolean): boolean {
  const pressed = past.find(({ age }) => age < REACTION_IN_MS) ?? now;
  const isSameAction = pressed.placeBetState === now.placeBetState || (isBuying(pressed) && isBuying(now));
  // Nobody means what a disabled button says.
  if (now.isDisabled || pressed.showProgress || !(isSameAction || pressed.isDisabled)) return false;
  const needsOdds = isBuying(now) && !acceptsAnyOdds;
  const wonMore = ({ age, totalToWin }: PastOffer) => age < REACTION_IN_MS && totalToWin > now.totalToWin;
  const hasMoved = ({ age, infos }: PastOffer) =>
    now.runners?.some((key) => {
      const [former, info] = [infos?.[key], now.infos?.[key]];
      if (!former || !info) return false;
      return (
        former.handicap !== info.handicap || (needsOdds && age < REACTION_IN_MS && getOdds(former) > getOdds(info))
      );
    });
  // Customers know what they have just done: new to them is what has moved since, or while they wrote the amount.
  return past.every((former) =>
    former.decisions === now.decisions
      ? former.terms === now.terms && !(needsOdds && wonMore(former))
      : !hasMoved(former),
  );
}

/** Asked by a press before it does anything. One that comes too early does nothing, and the customer is heard again. */
export function useReadOffer(getOffer: (state: RootState) => Offer) {
  const { store } = useDependencies();
  const past = useRef<readonly { state: RootState; wentAt: number }[]>([]);
  useEffect(() => {
    let state = store.getState();
    return store.subscribe(() => {
      const former = { state, wentAt: Infinity };
      past.current = [...past.current.filter(({ wentAt }) => performance.now() - wentAt < READING_IN_MS), former];
      state = store.getState();
      // It stays on the screen until the next one has been drawn.
      setTimeout(() => (former.wentAt = performance.now()));
    });
  }, [store]);

  return function isOfferRead(): boolean {
    const state = store.getState();
    const at = performance.now();
    const offers = past.current.map((former) => ({ ...getOffer(former.state), age: at - former.wentAt }));
    const lately = offers.filter(({ age }) => age < READING_IN_MS);
    if (isRead(getOffer(state), lately, getAcceptLowerOdds(state))) return true;
    // Who presses on and on would else never be heard: each press would be the second one of the last.
    setTimeout(noteIdlePress, READING_IN_MS);
    return false;
  };
}
