import { v5 as idFromName } from 'uuid';
import { getUserId } from '#/config/session/sessionSelectors';
import type { BetDefinition } from '#/services/betting/betDefinitions';
import type { RootState } from '#/store/storeTypes';
import { isPlacementInDoubt } from '../model/selectors/betslipSelectors';
import { nameBet } from './keepSeenBets';

interface Attempt {
  bets: string;
  customerRef: string;
  endedAt: number;
}
interface Store {
  getState(): RootState;
}

/** Whoever presses again later has had the time to look whether the bets are there, and wants them once more. */
const TIME_TO_TRY_AGAIN_IN_MS = 60_000;

const attemptsInDoubt = new WeakMap<Store, Attempt>();

const nameBets = (store: Store, bets: readonly BetDefinition[]) =>
  [getUserId(store.getState()), ...bets.map((bet) => `${nameBet(bet)}:${bet.stakePerLine}`)].join('|');

const REFERENCE_NAMESPACE = '0c6d1f5e-8a43-4b7e-9d52-7e1b3fa8c264';

/**
 * Phones give scripts no sound randomness, and their plain random numbers are too few to tell all customers apart. A
 * reference is no secret, it only has to be the placement's own: so customer and moment name it, too.
 */
const createReference = (store: Store) =>
  idFromName([getUserId(store.getState()), Date.now(), Math.random()].join(), REFERENCE_NAMESPACE);

/**
 * The service places a reference once. Bets that are tried again because no answer came keep theirs: should the first
 * try have arrived, the second brings its receipt, not the same bets for another stake.
 */
export function chooseCustomerRef(store: Store, betDefinitions: readonly BetDefinition[]): string {
  const last = attemptsInDoubt.get(store);
  const isSecondTry =
    last?.bets === nameBets(store, betDefinitions) && Date.now() - last.endedAt < TIME_TO_TRY_AGAIN_IN_MS;
  return isSecondTry ? last.customerRef : createReference(store);
}

export function rememberAttempt(store: Store, betDefinitions: readonly BetDefinition[], customerRef: string) {
  if (!isPlacementInDoubt(store.getState())) return void attemptsInDoubt.delete(store);
  attemptsInDoubt.set(store, { bets: nameBets(store, betDefinitions), customerRef, endedAt: Date.now() });
}
