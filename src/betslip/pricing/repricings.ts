import {
  combineLatestWith,
  distinctUntilChanged,
  EMPTY,
  filter,
  map,
  merge,
  type Observable,
  of,
  scan,
  skip,
  switchMap,
  take,
  takeUntil,
  timer,
} from 'rxjs';
import { getLoginStatus, getNetworkStatus } from '#/config/session/sessionSelectors';
import { ConnectionStatus } from '#/navigation/model/appStateSlice';
import { rewardChanges$ } from '#/rewards/model/rewardChanges';
import { getSessionServerTimeOffset } from '#/store/session/sessionSelectors';
import type { AppStore, RootState } from '#/store/storeTypes';
import { betslipActions } from '../model/betslipSlice';
import { listBets } from '../model/entries/betEntries';
import { getIsCheckingOddsStatus, hasUnpricedSelections } from '../model/selectors/betslipSelectors';

const FIRST_PAUSE_IN_MS = 1_000;
const LONGEST_PAUSE_IN_MS = 30_000;
/** A timer set for later goes off at once. */
const LONGEST_TIMER_IN_MS = 2 ** 31 - 1;

const { forceCheckOddsStraights, placeBetError, retainSelections } = betslipActions;
const { implyBetsDataRequested, implyBetsDataReceived, implyBetsDataError } = betslipActions;

export type PricingStep = 'requested' | 'received' | 'failed';

/** How the betslip's pricing goes, whichever view asks. */
export const betslipPricingSteps$ = ({ observe }: Pick<AppStore, 'observe'>): Observable<PricingStep> =>
  merge(
    observe(implyBetsDataRequested.type).pipe(map(() => 'requested' as const)),
    observe(implyBetsDataReceived.type).pipe(map(() => 'received' as const)),
    observe(implyBetsDataError.type).pipe(map(() => 'failed' as const)),
  );

/** When the first of the rewards on offer ends. */
function findRewardEnd(betslip: RootState['betslip']): number {
  const rewards = listBets(betslip).flatMap(({ rewardData }) => Object.values(rewardData.rewards));
  const ends = rewards.map(({ expiry = '' }) => Date.parse(expiry));
  return Math.min(...ends.filter((end) => !Number.isNaN(end)));
}

/** A second later, so that the service agrees. */
function waitForEnd(end: number): Observable<unknown> {
  const pause = Math.max(end - Date.now(), 0) + 1_000;
  return pause > LONGEST_TIMER_IN_MS ? EMPTY : timer(pause);
}

/** Each reason for new prices that isn't a change of the betslip itself. */
export function repricings$(
  { observe }: Pick<AppStore, 'observe'>,
  steps$: Observable<PricingStep>,
): Observable<unknown> {
  const actions = [forceCheckOddsStraights, placeBetError, retainSelections];
  // Boosts and bonus bets belong to the customer, and come with the prices. A login resumed at start has them checked.
  const logins$ = observe(getLoginStatus).pipe(
    filter((status) => status === 'LOGGED_IN' || status === 'LOGGED_OUT'),
    distinctUntilChanged(),
    skip(1),
  );
  const requests$ = steps$.pipe(filter((step) => step === 'requested'));
  const networkReturns$ = observe(getNetworkStatus).pipe(
    distinctUntilChanged(),
    skip(1),
    filter((status) => status === ConnectionStatus.ONLINE),
    map(() => 'networkIsBack' as const),
  );
  const failuresInARow$ = merge(steps$, networkReturns$).pipe(
    filter((step) => step !== 'requested'),
    scan((count, step) => {
      if (step === 'failed') return count + 1;
      // What failed without a network says nothing of the service.
      return step === 'networkIsBack' ? Math.min(count, 1) : 0;
    }, 0),
  );
  // Somebody else's request takes the place of the one that is waiting.
  const retries$ = failuresInARow$.pipe(switchMap((count) => retryAfter(count).pipe(takeUntil(requests$))));
  const rewardEnds$ = observe(({ betslip }: RootState) => betslip).pipe(
    distinctUntilChanged(),
    map(findRewardEnd),
    distinctUntilChanged(),
    // The service's clock ends them.
    combineLatestWith(observe(getSessionServerTimeOffset).pipe(distinctUntilChanged())),
    switchMap(([end, serverTimeOffset = 0]) => waitForEnd(end - serverTimeOffset)),
  );
  // As the app started, it may have asked for one, or the customer have pressed a price, when nobody listened yet.
  const earlierWish$ = observe(
    (state: RootState) => getIsCheckingOddsStatus(state) || hasUnpricedSelections(state),
  ).pipe(take(1), filter(Boolean));
  return merge(
    ...actions.map(({ type }) => observe(type)),
    earlierWish$,
    logins$,
    retries$,
    rewardEnds$,
    rewardChanges$({ observe }),
  );
}

/** The first failure may be a chance one; a service that is down gets ever longer pauses. */
function retryAfter(failuresInARow: number): Observable<unknown> {
  if (failuresInARow === 0) return EMPTY;
  if (failuresInARow === 1) return of(undefined);
  return timer(Math.min(FIRST_PAUSE_IN_MS * 2 ** (failuresInARow - 2), LONGEST_PAUSE_IN_MS));
}
