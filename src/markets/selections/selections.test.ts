/*
 * Runs the betslip thunks against a real store from the stream bench and checks what a user would
 * notice: the selections, the newest dialog, the error callback and the logged events. Each test
 * calls open for a store of its own, filled with the same five markets, and then acts through
 * press for whole requests or tap for single toggles. The steps within a test build on one
 * another, so their order matters: a later expectation counts the calls and events of the earlier
 * steps too.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { SET_USER_SELECTIONS_LIMIT } from '#/store/session/sessionActions';
import { receiveMarkets, ReceiveMarketSource } from '#/store/content/contentActions';
import { createStreamBench } from '#/testing/streamBench';
import { type AddToBetslipRequest, addToBetslipThunk } from './addToBetslipThunk';
import { makeCheckedSelection, preCheckSelectionCanBeMade } from './makeCheckedSelection';

afterEach(() => void vi.useRealTimers());

/** Markets 1 to 5, each with runner 7; market 4 is suspended, and of market 5 only the price is known. */
function open(limit = 25) {
  // Stands in for analytics, so that events can read back the logged calls in order.
  const log = vi.fn();
  const { store, dependencies } = createStreamBench({ analytics: { log, getCurrentScreenParams: () => undefined } });
  const markets = [1, 2, 3, 4, 5].map((id) => [
    id,
    {
      marketId: String(id),
      eventId: id,
      marketName: 'Moneyline',
      runners: [
        {
          selectionId: 7,
          runnerName: `Bears ${id}`,
          runnerStatus: id === 4 ? 'SUSPENDED' : 'ACTIVE',
          winRunnerOdds: { decimalDisplayOdds: { decimalOdds: 2 } },
        },
      ],
    },
  ]);
  // The fixtures carry just the fields that these tests need, hence the casts to never below.
  const answerOf = (entries: typeof markets) => ({ markets: Object.fromEntries(entries), marketsIdsToRemove: [] });
  // Leaves out market 5, which arrives in the next dispatch alone. That is why the last test finds
  // a price for it but no names.
  store.dispatch(receiveMarkets(answerOf(markets.slice(0, 4)) as never, false, ReceiveMarketSource.MarketFetcher));
  store.dispatch(receiveMarkets(answerOf(markets) as never, true, ReceiveMarketSource.SMP));
  store.dispatch({ type: SET_USER_SELECTIONS_LIMIT, payload: limit });
  const onError = vi.fn();
  return {
    onError,
    // Payloads are logged as functions of the dependencies, so they are worked out here, when
    // events is called. A call logged without a payload yields undefined.
    events: () => log.mock.calls.map(([name, payload]) => [name, payload?.(dependencies) ?? payload]),
    names: () => Object.values(store.getState().betslip.selections).map(({ id }) => id),
    // Nothing closes dialogs between the steps, so the last in the queue is the one that the
    // latest refusal raised.
    dialog: () => store.getState().alert.dialogQueue.at(-1)?.id,
    press: (selectionType: AddToBetslipRequest['selectionType'], ...marketIds: number[]) =>
      store.dispatch(
        addToBetslipThunk({
          selectionType,
          selections: marketIds.map((id) => ({ marketId: String(id), selectionId: 7 })),
          onError,
        }),
      ),
    // Both steps take the same request, so a test can swap in the check that comes before the
    // toggle.
    tap: (marketId: number, step = makeCheckedSelection) =>
      store.dispatch(step({ runner: { marketId: String(marketId), selectionId: 7 }, onToggleBlocked: onError })),
  };
}

test('prices go on the betslip all or none, up to its limit', () => {
  const { press, names, dialog, events, onError } = open(2);
  // Market 4 is suspended, so market 1 is held back with it.
  press('ADD_MULTIPLE_SELECTIONS', 1, 4);
  expect([names(), dialog()]).toEqual([[], 'BET_PLACEMENT_SELECTIONS_ERROR_DIALOG_ID']);
  press('ADD_SINGLE_SELECTION', 1);
  // One selection is on and two more would make three, over the limit of 2. Neither is added.
  press('ADD_MULTIPLE_SELECTIONS', 2, 3);
  expect([names(), dialog()]).toEqual([['1-7'], 'BET_PLACEMENT_SELECTIONS_LIMIT_DIALOG_ID']);
  expect(onError).toHaveBeenCalledTimes(2);
  // Fits the limit of 2 because market 1 is on already and the repeated 2 counts once. The same
  // request again changes nothing and reports no error.
  press('ADD_MULTIPLE_SELECTIONS', 1, 2, 2);
  press('ADD_MULTIPLE_SELECTIONS', 1, 2);
  expect(names()).toEqual(['1-7', '2-7']);
  expect(onError).toHaveBeenCalledTimes(2);
  const refusals = events().filter(([name]) => name === 'Add To Betslip Blocked');
  // One reason for each refusal, in order: the suspended runner first, the full betslip second.
  expect(refusals.map(([, { eventLabel }]) => eventLabel)).toEqual(['runner_not_found', 'max_selections_reached']);
});

test('what is on the betslip comes off whatever its price does; what isn’t changes nothing', () => {
  const { press, names, events, onError } = open();
  press('ADD_MULTIPLE_SELECTIONS', 1, 2, 3);
  // REMOVE_SELECTION takes off the first of its list alone, so market 2 stays. The repeat on the
  // next line must not put market 1 back, as a bare toggle would.
  press('REMOVE_SELECTION', 1, 2);
  press('REMOVE_SELECTION', 1);
  expect(names()).toEqual(['2-7', '3-7']);
  // Market 1 is off already and 3 is named twice, so just one selection goes.
  press('REMOVE_MULTIPLE_SELECTIONS', 1, 3, 3);
  expect(names()).toEqual(['2-7']);
  expect(onError).not.toHaveBeenCalled();
  // One event for market 1 and one for market 3: removals that change nothing are not logged.
  expect(events().filter(([name]) => name === 'Removed Selection')).toHaveLength(2);
});

test('a tap on a link’s selection toggles it after the same checks, and says what it did', () => {
  const { tap, names, dialog, events, onError } = open(1);
  // The check passes but adds nothing. It logs nothing either, since the list of events at the end
  // must match in length.
  tap(1, preCheckSelectionCanBeMade);
  expect(names()).toEqual([]);
  tap(1);
  tap(2);
  expect([names(), dialog()]).toEqual([['1-7'], 'BET_PLACEMENT_SELECTIONS_LIMIT_DIALOG_ID']);
  // The betslip is full at its limit of 1, yet the tap goes through because it takes a selection
  // off. That makes room, so the refusal of market 4 comes from its price and not from the limit.
  tap(1);
  tap(4);
  expect([names(), dialog()]).toEqual([[], 'BET_PLACEMENT_SELECTIONS_ERROR_DIALOG_ID']);
  expect(onError).toHaveBeenCalledTimes(2);
  expect(events()).toMatchObject([
    ['Add To Betslip', { selectionName: 'Bears 1', odds: 2, module: 'coupon' }],
    ['Add To Betslip Blocked', { eventLabel: 'max_selections_reached' }],
    ['Removed Selection', { module: 'coupon' }],
    ['Add To Betslip Blocked', { eventLabel: 'runner_not_found' }],
  ]);
});

test('a tap on a market that the app doesn’t hold is reported without its price', () => {
  const { tap, events } = open();
  // Market 5 has an active price, so the tap passes the checks and is logged, with blanks where
  // its details would stand.
  tap(5);
  const unknown = { sport: '', competition: '', inPlay: false, eventName: '', eventId: 0, selectionName: '' };
  expect(events()).toEqual([
    [
      'Add To Betslip',
      { ...unknown, marketName: '', marketId: '5', selectionId: 7, eventCategory: 'coupon', module: 'coupon' },
    ],
  ]);
});
