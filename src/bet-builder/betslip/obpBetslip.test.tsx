/*
 * Draws the whole betslip screen in a browser page, with the quote call mocked, and checks what
 * the customer sees as selections are removed, prices move and amounts are typed. The tests build
 * their quotes from `singles`, `bet` and `answer` and hand them to `open`, which fills the store
 * before the page is read. The first quote goes straight into the store; a later one comes through
 * the promise of the mocked call, or by a dispatch from the test itself.
 */
import { drawnBy } from '#/testing/drawnBy';
import { TextInput } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { createTestFlags } from '#/config/flags/testFlags';
import { ChoiceFailureCode, type QuoteAnswer } from '#/services/betBuilder/choiceDocuments';
import { oddsOf } from '#/testing/marketRecords';
import { playKeyboard } from '#/testing/playKeyboard';
import { renderInApp } from '#/testing/renderInApp';
import { obpActions } from '../model/obpSlice';
import { BetPrice } from './legs/BetPrice';
import { OBPBetslipSelection } from './legs/OBPBetslipSelection';
import OBPBetslipScreen from './OBPBetslipScreen';

beforeEach(() => page.viewport(390, 844));

const storeKey = 'global';
const games = { 1: 'Foxes @ Otters', 2: 'Larks @ Owls' };
const choices = Object.fromEntries(
  (
    [
      ['win', '1', 'Foxes win'],
      ['over', '1', 'Over 44'],
      ['under', '1', 'Under 44'],
      ['larks', '2', 'Larks win'],
    ] as const
  ).map(([id, sportexEventId, description]) => [id, { id, sportexEventId, description, status: 'ACTIVE' }]),
);

type Bet = QuoteAnswer['betCombinations'][number];
/**
 * `more` is spread last, so it can add a bet type or features and would win over the fields before
 * it. In `bet(300, [])` the list of choices is empty and the bet carries just its odds.
 */
const bet = (americanOdds: number, choiceIds: string[], more: Partial<Bet> = {}): Bet => ({
  choiceCombinations: choiceIds.map((choiceId) => ({ choiceId })),
  winAvgOdds: oddsOf(americanOdds),
  ...more,
});
/**
 * One bet for each choice, all at +100: `singles('win', 'larks')` gives two bets of one choice
 * each.
 */
const singles = (...choiceIds: string[]) => choiceIds.map((id) => bet(100, [id], { betType: 'SINGLE' }));
/**
 * Failures are written as a record from choice to code and become the list of pairs that an answer
 * holds. Left out, they give an empty list.
 */
const answer = (betCombinations: Bet[], failures: Record<string, ChoiceFailureCode> = {}): QuoteAnswer => ({
  betCombinations,
  choiceFailures: Object.entries(failures).map(([failedChoice, failureCode]) => ({ failedChoice, failureCode })),
});

/** The betslip holds the choices with the first answer; the second one comes when the test says so. */
async function open(choiceIds: string[], first: QuoteAnswer, second?: QuoteAnswer, news = {}) {
  // A placeholder: the promise below runs its function at once, so the real one is in place before
  // `open` returns it.
  let answerNext = () => {};
  // The promise stays pending until the test calls `answerNext`, so the page can be looked at
  // while a quote is still awaited. Without a second answer the call does nothing, and the promise
  // never resolves.
  const promise = new Promise<QuoteAnswer>((resolve) => (answerNext = () => second && resolve(second)));
  const cancelToken = { cancel: vi.fn() };
  // However often it is asked, it hands out the same promise. The calls it records are what
  // `getAsked` and `usesPricePolicy` read.
  const ask = vi.fn((_request: { choices: { choiceId: string }[] }, _usesPricePolicy?: boolean) => ({
    promise,
    cancelToken,
  }));
  const getEventsStatusDelta = () => ({ promise: Promise.resolve(news), cancelToken });
  const app = await renderInApp(<OBPBetslipScreen />, {
    dependencies: {
      featureFlags: createTestFlags({ ZEP_USE_CHAPI: true }),
      methods: { QIB: { getCombinationQuoteForChoices: ask }, CHAPI: { getEventsStatusDelta } },
    },
  });
  const { dispatch } = app.store;
  dispatch(obpActions.setStoreKey({ experienceKey: '1-Kelvora', isGlobalBetslipEnabled: true }));
  // Both games are given all four choices, whichever of them the test then selects; each choice
  // names its own game.
  for (const [eventId, eventName] of Object.entries(games)) {
    dispatch(obpActions.setInitialChapiExperience({ experience: { eventId, eventName }, choices }));
  }
  for (const choiceId of choiceIds) dispatch(obpActions.selectChoiceByUser({ choiceId, storeKey }));
  dispatch(obpActions.receiveCombinationQuote(first));
  dispatch(obpActions.setQuotedSelection({ storeKey, choiceIds }));
  // Undefined until a quote has been asked for, so a test can poll it from the start.
  const getAsked = () => ask.mock.lastCall?.[0].choices.map(({ choiceId }) => choiceId);
  const usesPricePolicy = () => ask.mock.lastCall?.[1];
  return { ...app, getAsked, usesPricePolicy, answerNext };
}

/**
 * Only the exact text counts, so a price inside a longer text is left out. It gives 0 where a
 * locator would have nothing to find.
 */
const countOf = (text: string) => page.getByText(text, { exact: true }).elements().length;

test('a leg that is removed is gone before the rest has been quoted, and its price with it', async () => {
  const ids = ['win', 'over', 'larks'];
  const { getAsked, answerNext } = await open(
    ids,
    answer([...singles(...ids), bet(250, ['win', 'over']), bet(600, ids, { features: ['SGM_MULTIPLES'] })]),
    answer([...singles('win', 'larks'), bet(300, [])]),
  );
  await expect.element(page.getByRole('heading', { name: /3.leg Same Game Parlay\+/ })).toBeVisible();
  await expect.element(page.getByText('+600')).toBeVisible();

  // The same leg can stand in more than one section, each with a button of this name, so the first
  // is taken.
  await page.getByRole('button', { name: 'Remove Over 44' }).first().click();
  await expect.poll(() => countOf('Over 44')).toBe(0);
  // The second answer is still held back here: the leg and the old +600 have to go on the strength
  // of the removal alone.
  expect(getAsked()).toEqual(['win', 'larks']);
  await expect.poll(() => countOf('+600')).toBe(0);
  // Only now does the quote for the two that are left arrive, with +300 as the price of both
  // together.
  answerNext();
  await expect.element(page.getByRole('heading', { name: /2.leg parlay/ })).toBeVisible();
  await expect.element(page.getByText('+300')).toBeVisible();
});

test('selections that exclude each other, or that nobody can bet on, say so and can be removed', async () => {
  const { getAsked } = await open(
    ['over', 'under', 'larks'],
    answer(singles('over', 'under'), {
      over: ChoiceFailureCode.INVALID_COMBINABLE_CHOICE,
      under: ChoiceFailureCode.INVALID_COMBINABLE_CHOICE,
      larks: ChoiceFailureCode.CHOICE_SUSPENDED,
    }),
  );
  await expect.element(page.getByText(/can’t be combined. Remove some/)).toBeVisible();
  await expect.element(page.getByText('Suspended')).toBeVisible();
  // Each alone can be had, at the price beside it.
  expect(page.getByRole('textbox', { name: /Wager/ }).elements()).toHaveLength(2);
  // Just `over` and `under` have a single bet in the answer, so there are two prices and, above,
  // two wager fields. The suspended one has neither.
  expect(countOf('+100')).toBe(2);
  // With its bets folded away, what needs the customer stays in sight.
  await page.getByRole('button', { name: /Hide straight/ }).click();
  expect(page.getByRole('textbox', { name: /Wager/ }).elements()).toHaveLength(0);
  // The straight bets are folded by now, so this button belongs to the notice about what is
  // suspended.
  await page.getByRole('button', { name: 'Remove Larks win' }).click();
  await expect.poll(getAsked).toEqual(['over', 'under']);
});

test('a quote that moves the prices draws no selection anew', async () => {
  const ids = ['win', 'over', 'larks'];
  // Every call builds all the bets anew, though only the odds on all three differ. A row that
  // depended on the identity of a bet would therefore be drawn again, and the test would notice.
  const quoteAt = (odds: number) =>
    answer([...singles(...ids), bet(250, ['win', 'over']), bet(odds, ids, { features: ['SGM_MULTIPLES'] })]);
  const { store } = await open(ids, quoteAt(600));
  await expect.element(page.getByText('+600')).toBeVisible();
  const drawn = await drawnBy(async () => {
    store.dispatch(obpActions.receiveCombinationQuote(quoteAt(620)));
    await expect.element(page.getByText('+620')).toBeVisible();
  });
  // Shows that the recording caught the change of price; without this, an empty record would
  // satisfy the next line.
  expect(drawn).toContain(BetPrice.name);
  expect(drawn).not.toContain(OBPBetslipSelection.name);
  await expect.element(page.getByText(/^Odds have changed/)).toBeVisible();
});

test('wager and winnings follow each other above the keyboard, and the button promises what the bet then wins', async () => {
  const openKeyboard = playKeyboard();
  // The browser's library lacks it.
  Object.assign(TextInput.State, { currentlyFocusedInput: () => null });
  await open(['win', 'larks'], answer([...singles('win', 'larks'), bet(300, [])]));
  const wager = page.getByRole('textbox', { name: '2 leg parlay, Wager' });
  const toWin = page.getByRole('textbox', { name: '2 leg parlay, To win' });
  await wager.fill('10');
  await openKeyboard(300);
  // At +300 a bet wins three times its wager: 10 gives 30.00.
  await expect.element(toWin).toHaveValue('30.00');
  await toWin.click();
  await expect.element(toWin).toHaveFocus();
  await toWin.fill('20');
  // Backwards, 20 / 3 is 6.666…, rounded to the cent as 6.67. The field being typed in keeps the
  // plain 20.
  await expect.element(wager).toHaveValue('6.67');
  await expect.element(toWin).toHaveValue('20');
  await userEvent.tab();
  // Once the field is left it shows what the rounded wager really wins: 6.67 × 3 = 20.01.
  await expect.element(toWin).toHaveValue('20.01');
});

test('while prices move, those asked for with a wager go with it', async () => {
  const news = { 1: { logicalClock: { price: 2 } } };
  const { usesPricePolicy } = await open(
    ['win', 'larks'],
    answer([...singles('win', 'larks'), bet(300, [])]),
    undefined,
    news,
  );
  const wager = page.getByRole('textbox', { name: '2 leg parlay, Wager' });
  // First a wager and then none, so the second argument of the quote call has to turn true and
  // then false again. It is polled because the next request needn't follow the typing at once.
  for (const amount of ['10', '']) {
    await wager.fill(amount);
    await expect.poll(usesPricePolicy).toBe(amount !== '');
  }
});
