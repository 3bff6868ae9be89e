/*
 * Runs the betslip's clean-up and mode streams against a store and checks what they do to its
 * state or which effects they emit. The clean-up streams are run side by side, so that each
 * assertion shows which event removes which selection. The mode tests move pages by hand or from
 * the emitted effects, and collect those effects in arrays. The order of dispatches and page
 * changes in each test matters, since each step starts from the state that the one before has
 * left.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { RouteNames } from '#/config/routes/routeNames';
import { updateBetslipRoute } from '#/navigation/model/globalRouterState';
import { goTo } from '#/testing/goTo';
import { receiveMarkets, ReceiveMarketSource } from '#/store/content/contentActions';
import { tap } from 'rxjs';
import { createStreamBench } from '#/testing/streamBench';
import { betslipActions } from '../model/betslipSlice';
import { BetslipMode } from '../model/betslipTypes';
import { getBetslipDocument } from '../model/document/getBetslipDocument';
import { betslipModeListener$ } from './betslipModeListener';
import { clearClosedSelections$, clearExpiredSelections$ } from '../deletion/selectionCleanUp';

afterEach(() => void vi.useRealTimers());

test('the betslip loses closed selections when an odds check ends, and unknown ones when prices change', () => {
  const { store, run, addToBetslip } = createStreamBench();
  // Each pair is a market and the status of its one runner. The selection id is 7 throughout, so
  // market 3 appears on the betslip as '3-7'.
  const receiveRunners = (...statuses: [string, string][]) => {
    const markets = statuses.map(([marketId, runnerStatus]) => [
      marketId,
      { marketId, marketStatus: 'OPEN', runners: [{ marketId, selectionId: 7, runnerStatus, winRunnerOdds: {} }] },
    ]);
    const answer = { markets: Object.fromEntries(markets), marketsIdsToRemove: [] };
    store.dispatch(receiveMarkets(answer as never, true, ReceiveMarketSource.SMP));
  };
  const selectionIds = () => Object.keys(store.getState().betslip.selections);

  run(clearClosedSelections$(store));
  run(clearExpiredSelections$(store));
  // Market 4 is left out on purpose: it is the selection that nothing is known of.
  receiveRunners(['1', 'ACTIVE'], ['2', 'SUSPENDED'], ['3', 'ACTIVE']);
  addToBetslip('1', '2', '3', '4');
  expect(selectionIds()).toHaveLength(4);

  // New prices drop '4-7', whose market never came. '3-7' is closed by now but stays, as no odds
  // check has ended yet.
  receiveRunners(['3', 'REMOVED']);
  expect(selectionIds()).toEqual(['1-7', '2-7', '3-7']);

  // The check has to begin and get its answer before '3-7' goes. The suspended '2-7' outlasts both
  // steps.
  store.dispatch(betslipActions.forceCheckOddsStraights());
  store.dispatch(betslipActions.implyBetsDataReceived(getBetslipDocument({}, {}, store.getState())));
  expect(selectionIds()).toEqual(['1-7', '2-7']);
});

test('the betslip opens its page, follows the page, and stays as it is under a page that opens over it', () => {
  const { store, run } = createStreamBench();
  const effects: unknown[] = [];
  goTo(RouteNames.HOME);
  run(
    betslipModeListener$(store).pipe(
      tap((effect) => {
        // Effects are noted before the page moves, because goTo can set off further effects at
        // once and they would otherwise come first in the list.
        effects.push(effect.type === 'NAVIGATE' ? effect.payload : effect.type);
        if (effect.type === 'NAVIGATE') goTo(effect.payload.routeName);
      }),
    ),
  );
  const mode = () => store.getState().betslip.betslipMode;

  store.dispatch(betslipActions.updateMode(BetslipMode.STRAIGHTS));
  expect(effects).toEqual([{ routeName: RouteNames.BETSLIP }, 'ANALYTICS']);
  // The betslip's own page already matches the mode, and the other two are among the pages that
  // keep it, so none of the three emits anything.
  for (const page of [RouteNames.BETSLIP, RouteNames.LOGIN, RouteNames.DEPOSIT]) goTo(page);
  expect(mode()).toBe(BetslipMode.STRAIGHTS);
  goTo(RouteNames.ROUND_ROBIN);
  expect(mode()).toBe(BetslipMode.ROUND_ROBIN);
  goTo(RouteNames.HOME);
  expect(mode()).toBe(BetslipMode.CLOSED);
  // Round robin gives a dispatch and then the navigation that follows the new mode, but no
  // analytics, as the betslip was open already. Home closes it: a dispatch and the closing event,
  // with no navigation because the closed mode has no route.
  expect(effects.slice(2)).toEqual(['DISPATCH', { routeName: RouteNames.ROUND_ROBIN }, 'DISPATCH', 'ANALYTICS']);
});

test('beside the page a view of round robins that is left with one selection makes way for the betslip', () => {
  const { store, run, addToBetslip } = createStreamBench();
  const routes: string[] = [];
  // Navigations are only noted here, not carried out, so the test sets the betslip's route itself.
  run(
    betslipModeListener$(store).pipe(
      tap((effect) => effect.type === 'NAVIGATE' && routes.push(effect.payload.routeName)),
    ),
  );
  const leaveOne = () => store.dispatch(betslipActions.removeSelection({ marketSelectionId: '2-7' }));
  addToBetslip('1', '2');
  updateBetslipRoute(RouteNames.ROUND_ROBIN);
  // The view's own: its mode follows it.
  expect(routes.splice(0)).toEqual([RouteNames.ROUND_ROBIN]);
  // Going from two selections to one is what triggers this. splice(0) empties the list, so each
  // check sees only what is new.
  leaveOne();
  expect(routes.splice(0)).toEqual([RouteNames.BETSLIP]);

  // A receipt covers the view, and goes with the next selection.
  addToBetslip('2');
  // The receipt's route belongs to no view of several, so losing a selection under it moves
  // nothing.
  updateBetslipRoute(RouteNames.BET_PLACEMENT);
  leaveOne();
  expect(routes.splice(0)).toEqual([]);
  // Back on the round robins with one selection, the listener leaves them at once. The mode was
  // kept under the receipt, so no navigation to the round robins comes before it.
  updateBetslipRoute(RouteNames.ROUND_ROBIN);
  expect(routes).toEqual([RouteNames.BETSLIP]);
  // The route lives in the navigation module and not in this test's store, so it would carry over
  // to later tests.
  updateBetslipRoute(undefined);
});
