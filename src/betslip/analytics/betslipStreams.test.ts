/*
 * Drives the analytics streams with betslip actions and checks the events that come out. For the
 * placement streams a whole app store is built, and carryOut brings their effects to a fake
 * analytics object that writes to a shared list. Tests dispatch first, then look at payloads in
 * that list, and last call the helper that empties it. The wager stream is tested alone at the
 * end, with a handmade state and a single action.
 */
import { of } from 'rxjs';
import { beforeEach, expect, test, vi } from 'vitest';
import type { Dependencies } from '#/app/dependencies';
import { createTestStorage } from '#/config/storage/testStorage';
import { RouteNames } from '#/config/routes/routeNames';
import { goTo } from '#/testing/goTo';
import { hapticFeedback } from '#/shell/device/haptics';
import { createAppStore } from '#/app/store/createAppStore';
import { carryOut } from '#/store/effects/carryOut';
import { BetStateId } from '#/store/maths/betInput';
import { betslipActions } from '../model/betslipSlice';
import { ToggleSelectionIntention } from '../model/betslipTypes';
import { makeBetPlacementAnalytics$ } from './betPlacementAnalytics';
import { betslipAnalytics$ } from './betslipAnalytics';

vi.mock('#/shell/device/haptics', () => ({ hapticFeedback: vi.fn() }));

let storage: Dependencies['storage'];
let store: Dependencies['store'];
let isNewBetAnalyticsOn: boolean;
let logged: [event: string, properties: Record<string, unknown>][];
/**
 * Taking the names also empties the list, so payloads have to be checked before this is called,
 * and a second call sees just what was logged since.
 */
const events = () => logged.splice(0).map(([event]) => event);

/**
 * Builds a new store and subscribes to it, but keeps the storage. Calling it again within a test
 * therefore acts as a restart of the app on the same device.
 */
function start() {
  logged = [];
  const dependencies = { storage } as unknown as Dependencies;
  store = createAppStore(dependencies, 'NJ', 'US', {}, null);
  // The store needs the dependencies to be created and the payloads need the store, so it is put
  // in afterwards.
  dependencies.store = store;
  dependencies.analytics = {
    // Payload functions are resolved at once, so that the list holds the properties as they were
    // at the moment of logging.
    log: (event: string, payload: (container: Dependencies) => Record<string, unknown>) =>
      logged.push([event, typeof payload === 'function' ? payload(dependencies) : payload]),
  } as never;
  // The flag is passed as a function that reads the variable, so a test can switch it after the
  // streams have started.
  makeBetPlacementAnalytics$(store, storage, () => isNewBetAnalyticsOn).subscribe((effect) =>
    carryOut(effect, dependencies),
  );
}

beforeEach(() => {
  vi.mocked(hapticFeedback).mockClear();
  storage = createTestStorage();
  goTo(RouteNames.HOME, {}, { path: `/${RouteNames.HOME}` });
  // Set before the start and off by default: bets, selections and reuses are then reported by the
  // streams.
  isNewBetAnalyticsOn = false;
  start();
});

const runners = [1, 2, 3].map((selectionId) => ({ runner: { marketId: '1.1', selectionId } }));
const leg = { leg: {} };
/**
 * The totals are chosen for easy sums: together with the parlay below, the stakes make 15 and the
 * returns 90.
 */
const single = { legs: [leg], runners: runners.slice(0, 1), numLines: 1, totalStake: 10, totalPotentialWin: 30 };
const parlay = { legs: [leg, leg, leg], runners, numLines: 1, totalStake: 5, totalPotentialWin: 60 };
const succeed = (...results: object[]) =>
  store.dispatch(
    betslipActions.placeBetSuccess({
      doc: { success: true, respCode: 'SUCCESS', results } as never,
      module: 'betslip',
      additionalAnalytics: { customerRef: 'ref' },
    }),
  );

test('an attempt and each failure are reported with what was being placed', () => {
  // The second bet has legs but no winExpectedOdds. Its legs are the ones expected in the leg
  // generator event.
  const placement = {
    betDefinitions: [
      { betNo: 1, winExpectedOdds: { trueOdds: {} } },
      { betNo: 2, legs: [{ legType: 'SIMPLE_SELECTION' as const }] },
    ],
    module: 'betslip',
    additionalAnalytics: { isDepositReload: false },
  };
  store.dispatch(betslipActions.placeBet(placement));
  // Two failures follow one attempt, to show that failures aren't merged.
  for (const code of ['FIRST', 'SECOND']) store.dispatch(betslipActions.placeBetError({ ...placement, code }));

  const shared = { eventCategory: 'bet', betCount: 2, module: 'betslip', isDepositReload: false };
  // The leg generator event stands between the attempt and the first failure, and comes once
  // although there are two failures.
  expect(logged).toMatchObject([
    ['Placed Attempt', shared],
    ['Place Bet Leg Generator Error', { legs: [{ legType: 'SIMPLE_SELECTION' }] }],
    ['Placed Failed', { ...shared, eventLabel: 'FIRST' }],
    ['Placed Failed', { ...shared, eventLabel: 'SECOND' }],
  ]);
});

test('a placement is reported as a whole, by bet and by selection; firsts once for each device', () => {
  // The order of the results matters below: the three legs of the parlay are reported first, so
  // the last event belongs to the single.
  succeed(parlay, single);
  expect(hapticFeedback).toHaveBeenCalledExactlyOnceWith('notificationSuccess');
  // The odds of the whole are the total return over the total stake: 90 / 15 = 6.
  expect(logged[0]?.[1]).toMatchObject({ numberOfBets: 2, totalBetAmount: 15, totalPotentialReturn: 90, totalOdds: 6 });
  expect(logged.at(-1)?.[1]).toMatchObject({ isMultiBet: true, marketId: '1.1', selectionId: 1, betType: 'single' });
  // Three legs of the parlay and one of the single make four.
  const selections = ['Selection Success', 'Selection Success', 'Selection Success', 'Selection Success'];
  expect(events()).toEqual([
    'Placed Success',
    'First Placed Success',
    'Bet Success',
    'Bet Success',
    'First Bet Success',
    ...selections,
  ]);

  // The storage still knows that the firsts were reported, so neither comes again although the
  // store is new.
  start();
  succeed(parlay);
  // One result makes isMultiBet false, even with three legs.
  expect(logged.at(-1)?.[1]).toMatchObject({ isMultiBet: false, customerRef: 'ref' });
  expect(events()).toEqual(['Placed Success', 'Bet Success', ...selections.slice(1)]);
});

test('once the new analytics are on, the streams leave bets and selections to the placement', () => {
  // The streams are already running here, so this also shows that the flag is asked at each event
  // and not once at the start.
  isNewBetAnalyticsOn = true;
  succeed(single);
  store.dispatch(betslipActions.addToBetslip({ newSelections: [{ marketId: '1.1', selectionId: 1 }] }));
  store.dispatch(betslipActions.retainSelections());
  // The first-bet event stays, since its stream takes the unfiltered successes. Bet Success,
  // Selection Success and the reuse event are held back by the flag.
  expect(events()).toEqual(['Placed Success', 'First Placed Success', 'First Bet Success']);
});

test('reused selections count as added ones', () => {
  const newSelections = [1, 2].map((selectionId) => ({ marketId: '1.1', selectionId }));
  // Adding alone logs nothing through these streams; the events below come from the two calls of
  // retainSelections.
  store.dispatch(betslipActions.addToBetslip({ newSelections }));
  store.dispatch(betslipActions.retainSelections());
  goTo(RouteNames.EVENT, { eventName: 'home-v-away-7' }, { path: `/${RouteNames.EVENT}` });
  store.dispatch(betslipActions.retainSelections());

  const reused = { eventLabel: 're-used_selections', eventCategory: 'bet', deepLinkInfo: '', module: 'betslip' };
  // Expected of the two events logged on the event page. The two from the home page aren't checked
  // for lacking hasBetsTab, as toMatchObject lets further properties pass.
  const onEventPage = { ...reused, hasBetsTab: false };
  // Two selections retained twice give four events. The payloads are compared before events()
  // empties the list.
  expect(logged.map(([, properties]) => properties)).toEqual([reused, reused, onEventPage, onEventPage]);
  expect(new Set(events())).toEqual(new Set(['Add To Betslip']));
});

test('only what is taken off on the betslip or in the explore view is reported as removed', () => {
  const toggle = (intention: ToggleSelectionIntention, location: string) =>
    store.dispatch(
      betslipActions.toggleSelection({
        runner: { marketId: '1.1', selectionId: 1 },
        interaction: { type: 'swipe', location },
        intention,
      }),
    );
  const { TOGGLE_ON, TOGGLE_OFF } = ToggleSelectionIntention;
  // Putting a selection on isn't reported even on the betslip, and taking it off on the coupon
  // isn't either, so both the intention and the place have to fit.
  toggle(TOGGLE_ON, 'betslip');
  toggle(TOGGLE_OFF, 'coupon');
  expect(logged).toEqual([]);
  // Selected again, so that the next toggle has something to take off. The place where it was
  // added doesn't matter: it comes from the coupon and its removal on the betslip is still
  // reported.
  toggle(TOGGLE_ON, 'coupon');
  toggle(TOGGLE_OFF, 'betslip');
  // The label is the type of the interaction, not its location.
  expect(logged).toMatchObject([['Removed Selection', { eventLabel: 'swipe', eventCategory: 'bet' }]]);
});

test.each([
  ['MAX', ['wager_amount_stake_too_large']],
  ['MIN', ['wager_amount_stake_too_small']],
  ['INVALID', []],
  [undefined, []],
])('a typed wager with the error %s is reported as %j', (errorType, labels) => {
  const betKey = { id: BetStateId.PARLAY };
  const action = betslipActions.changeBetFieldByUser({ betKey, inputField: 'WAGER', text: '5', decimalOdds: 2 });
  // The error is undefined just where errorType is, which makes the last row a wager without any
  // error. In the other rows it is defined, though empty, and has to count as an error.
  const bet = { entryValue: { WAGER: { errorType, error: errorType && '' } } };
  // Holds no more than the path by which the wager of the parlay key is found.
  const getState = () => ({ betslip: { parlay: { betWithOdds: { bet } } } }) as never;
  const effects: unknown[] = [];
  // The observable made by of emits during subscribe, so the effects are complete on the next line
  // without waiting.
  betslipAnalytics$({ observe: () => of(action) as never, getState }).subscribe((effect) => effects.push(effect));
  // A row without labels expects no effect at all, not one with an empty label.
  expect(effects).toEqual(
    labels.map((eventLabel) => ({
      type: 'ANALYTICS',
      payload: { event: 'Field Error', payload: { eventCategory: 'bet', eventLabel, module: 'betslip' } },
    })),
  );
});
