/*
 * Runs the main betslip screen in a real browser against a store with a parlay on three games.
 * Each test opens its own screen, acts through roles, texts, pointer events or dispatched actions,
 * and then checks the page, the store, the router's spy or the log. They cover removal by button
 * and swipe, folding, stopped and expired selections, the keyboard, and the rounding of winnings.
 */
import { TextInput } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { createTestFlags } from '#/config/flags/testFlags';
import { BetStateId } from '#/store/maths/betInput';
import type { RunnerInfo } from '#/store/prices/runnerInfo';
import type { RootState } from '#/store/storeTypes';
import { renderInApp } from '#/testing/renderInApp';
import { playKeyboard } from '#/testing/playKeyboard';
import { betslipActions, INITIAL_BETSLIP_STATE } from '../model/betslipSlice';
import { multipleOf, openRunner, singleOf } from '../model/selectors/testBetslipState';
import MainBetslipScreen from './MainBetslipScreen';

const names = { 'a-1': 'Badgers', 'b-1': 'Otters', 'c-1': 'Larks' };
/**
 * The order of the keys is the order in which the tests expect the selections.
 */
const ids = Object.keys(names);

/** A parlay on three games. */
async function open(runners: Record<string, Partial<RunnerInfo>> = {}) {
  const price = { americanDisplayOdds: { americanOddsInt: 150 } };
  // The test's own fields come last, so they win over the open runner and its price, which shows
  // as +150.
  const runnerInfos = Object.fromEntries(ids.map((id) => [id, { ...openRunner, ...price, ...runners[id] }]));
  const leaveBetslip = vi.fn();
  const { store, log } = await renderInApp(<MainBetslipScreen />, {
    dependencies: {
      featureFlags: createTestFlags({ ZEP_ENABLE_OPTIMISTIC_DELETION: true }),
      router: { leaveBetslip, router: { getState: () => undefined }, idForCurrentRoute: () => undefined },
    },
    state: {
      cache: { runnerInfos } as RootState['cache'],
      betslip: {
        ...INITIAL_BETSLIP_STATE,
        selections: Object.fromEntries(Object.entries(names).map(([id, name]) => [id, singleOf(id, { name })])),
        selectionCount: ids.length,
        currentBetType: 'PARLAY',
        parlay: { betWithOdds: multipleOf(ids, {}, 8) },
      },
    },
  });
  // getSelections reads the store at each call, so it can be asked again after an action or
  // polled.
  return { store, log, leaveBetslip, getSelections: () => Object.keys(store.getState().betslip.selections) };
}
beforeEach(() => page.viewport(390, 844));

/**
 * The name is the button's accessibility label, so a change to that copy breaks the tests that
 * remove by button.
 */
const removal = (name: string) => page.getByRole('button', { name: `Remove ${name}` });

test('a removed selection is gone at once and for good, also when no new price comes; with the last the betslip closes', async () => {
  const { store, leaveBetslip, getSelections } = await open();
  await removal('Otters').click();
  expect(getSelections()).toEqual(['a-1', 'c-1']);
  // A price is asked for and fails to come. The removal must not be undone by that.
  store.dispatch(betslipActions.implyBetsDataRequested());
  store.dispatch(betslipActions.implyBetsDataError());
  await expect.element(removal('Larks')).toBeVisible();
  expect(removal('Otters').elements()).toEqual([]);
  await removal('Larks').click();
  // One selection is still left here, so the betslip has to stay open.
  expect(leaveBetslip).not.toHaveBeenCalled();
  await removal('Badgers').click();
  // [[]] stands for a single call without arguments.
  expect([getSelections(), leaveBetslip.mock.calls]).toEqual([[], [[]]]);
});

test('a section unfolds by its title as by its arrow, folds no wager away, and the button tells of it', async () => {
  const { store } = await open({ 'a-1': { trueOdds: { decimalOdds: { decimalOdds: 2.5 } } } });
  const isExpanded = () => store.getState().betslip.betslipExpanders.straightsExpanded;
  // force skips the browser library's checks on whether the element can be clicked.
  await page.getByRole('heading', { name: 'Straight bets' }).click({ force: true });
  expect(isExpanded()).toBe(true);
  // A locator looks its element up at each use, so this one serves again after the button has gone
  // and come back.
  const fold = page.getByRole('button', { name: 'Hide straight bets' });
  await fold.click();
  expect(isExpanded()).toBe(false);

  const betKey = { id: BetStateId.SINGLE, marketSelectionId: 'a-1' };
  store.dispatch(betslipActions.toggleExpander('straightsExpanded'));
  await expect.element(fold).toBeVisible();
  // With a wager of 5 in the section the button to fold it has to go, and the sum of $5.00 has to
  // show.
  store.dispatch(betslipActions.changeBetFieldByUser({ betKey, inputField: 'WAGER', text: '5', decimalOdds: 2 }));
  await expect.element(fold).not.toBeInTheDocument();
  await expect.element(page.getByText('In the list above: $5.00')).toBeVisible();
});

/** The finger goes to the left, in steps, and lets go. */
function swipe(target: Element, distance: number) {
  // The touch starts 10 pixels inside the right edge, at half the height, and moves left from
  // there.
  const { left, width, top, height } = target.getBoundingClientRect();
  const send = (type: string, moved: number) =>
    target.dispatchEvent(
      new PointerEvent(type, {
        bubbles: true,
        pointerId: 1,
        pointerType: 'touch',
        isPrimary: true,
        button: type === 'pointermove' ? -1 : 0,
        buttons: type === 'pointerup' ? 0 : 1,
        clientX: left + width - 10 - moved,
        clientY: top + height / 2,
      }),
    );
  send('pointerdown', 0);
  // Steps of 10 pixels: a distance of 70 sends seven moves, one of 300 sends thirty.
  for (let moved = 10; moved <= distance; moved += 10) send('pointermove', moved);
  send('pointerup', distance);
}

test('a long swipe removes the selection under the finger; a short one only offers to', async () => {
  const { getSelections } = await open();
  const rowOf = (name: string) => page.getByText(name).first().element();
  await expect.element(page.getByText('Larks').first()).toBeVisible();
  // A browser scrolls the list only where a row leaves it the fingers that go up and down.
  const row = page.getByTestId('betslipListCellAnimatedDeletionWrapper').first();
  await expect.element(row).toHaveStyle({ touchAction: 'pan-y' });
  // 70 pixels uncover the Delete button, and all three selections have to be there still.
  swipe(rowOf('Larks'), 70);
  await expect.element(page.getByRole('button', { name: 'Delete', exact: true })).toBeVisible();
  expect(getSelections()).toEqual(ids);
  swipe(rowOf('Badgers'), 300);
  // Polled, as the removal need not be done when the last pointer event has been sent.
  await expect.poll(getSelections).toEqual(['b-1', 'c-1']);
});

test('a selection that has stopped stands apart, and says so in place of its price', async () => {
  await open({ 'c-1': { runnerStatus: 'SUSPENDED' } });
  await expect.element(page.getByText('These selections aren’t available right now')).toBeVisible();
  await expect.element(page.getByText('Suspended')).toBeVisible();
  // Three runners have the price +150, and the suspended one shows "Suspended" instead, which
  // leaves two.
  expect(page.getByText('+150').elements()).toHaveLength(2);
  expect(page.getByRole('heading', { name: 'Parlay with 2 selections' }).elements()).toHaveLength(1);
});

test('selections that can’t be bet on any more don’t go without a word, which stands until the customer goes on', async () => {
  const { store } = await open();
  const gone = page.getByText('The availability of your selections has changed.');
  const drop = (...selectionIds: string[]) => store.dispatch(betslipActions.clearExpiredSelections({ selectionIds }));
  // Waiting for a row first gives the check below its meaning: on a page not yet drawn the notice
  // would be missing anyway.
  await expect.element(page.getByText('Badgers').first()).toBeVisible();
  expect(gone.query()).toBeNull();
  drop('a-1');
  await expect.element(gone).toBeVisible();
  // A removal by the customer counts as going on, so the notice leaves.
  store.dispatch(betslipActions.removeSelection({ marketSelectionId: 'b-1' }));
  await expect.element(gone).not.toBeInTheDocument();
  // The last selection expires: the betslip is empty, and the notice has to stand there all the
  // same.
  drop('c-1');
  await expect.element(page.getByText('Betslip empty')).toBeVisible();
  await expect.element(gone).toBeVisible();
});

test('the bets on all selections make room for the keyboard, and count as seen once', async () => {
  const openKeyboard = playKeyboard();
  // The browser's library lacks it.
  Object.assign(TextInput.State, { currentlyFocusedInput: () => null });
  const { log } = await open();
  const parlay = page.getByRole('textbox', { name: /parlay, wager/i });
  await expect.element(parlay).toBeVisible();
  await openKeyboard(200);
  // The parlay's input leaves the page while the keyboard is open and returns when it closes.
  await expect.element(parlay).not.toBeInTheDocument();
  await openKeyboard(0);
  await expect.element(parlay).toBeVisible();
  // Though the input went and came back, the view may be in the log only once.
  expect(log.mock.calls.filter(([name]) => name === 'Betslip Module Viewed')).toHaveLength(1);
});

test('the winnings that were asked for become those that the button promises once they are written', async () => {
  await open();
  const toWin = page.getByRole('textbox', { name: '3 leg parlay, To win' });
  await toWin.fill('20');
  // The parlay is priced at 8, so each dollar wins 7: 20 / 7 is 2.857, which rounds to a wager of
  // 2.86.
  await expect.element(page.getByRole('textbox', { name: '3 leg parlay, Wager' })).toHaveValue('2.86');
  // While the field is being written in, it keeps what was typed.
  await expect.element(toWin).toHaveValue('20');
  await userEvent.tab();
  // Leaving the field puts in what the rounded wager really wins: 2.86 × 7 = 20.02.
  await expect.element(toWin).toHaveValue('20.02');
});
