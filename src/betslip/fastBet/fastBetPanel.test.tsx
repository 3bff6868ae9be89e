import { expect, onTestFinished, test } from 'vitest';
import { page } from 'vitest/browser';
import { createTestFlags } from '#/config/flags/testFlags';
import { renderInApp } from '#/testing/renderInApp';
import { receiveMarkets } from '#/store/content/contentActions';
import type { BetKey } from '#/store/maths/betInput';
import { betslipActions, INITIAL_BETSLIP_STATE } from '../model/betslipSlice';
import type { SameGameParlay } from '../model/betslipTypes';
import { combinationOf, documentOf } from '../model/document/testDocument';
import { getBetFromBetKey } from '../model/selectors/betLookup';
import { multipleOf, singleOf } from '../model/selectors/testBetslipState';
import { clearFastBetSlip } from './clearFastBetSlip';
import { FastBetBody } from './FastBetBody';
import { QuickActionContainer } from './QuickActionContainer';

const runner = { marketId: '42.1', selectionId: 7 };
const odds = { trueOdds: { decimalOdds: { decimalOdds: 3 } }, americanDisplayOdds: { americanOddsInt: 200 } };

async function open() {
  const app = await renderInApp(<QuickActionContainer />, { dependencies: { featureFlags: createTestFlags() } });
  const setRunner = (runnerStatus: string) => {
    const runners = [{ selectionId: 7, runnerStatus, winRunnerOdds: odds }];
    const markets = { '42.1': { marketId: '42.1', eventId: 42, marketStatus: 'OPEN', runners } };
    app.store.dispatch(receiveMarkets({ markets, marketsIdsToRemove: [] } as never, false, 'SMP' as never));
  };
  setRunner('ACTIVE');
  app.store.dispatch(betslipActions.addToBetslip({ newSelections: [{ ...runner, runnerName: 'Lions' }] }));
  return { ...app, setRunner, field: app.screen.getByRole('textbox', { name: 'Wager' }) };
}

test('a selection opens the panel; folded, it stays so until the betslip has been emptied', async () => {
  const { screen, store, field } = await open();
  await expect.element(screen.getByText('$10 wins $20.00')).toBeVisible();
  await field.fill('5');
  await expect.element(screen.getByText('$5 wins $10.00')).toBeVisible();
  await screen.getByRole('button', { name: 'Hide bet details' }).click();
  await expect.element(field).not.toBeInTheDocument();
  await screen.getByRole('button', { name: 'Show bet details' }).click();
  await expect.element(field).toHaveValue('5');

  await screen.getByRole('button', { name: 'Hide bet details' }).click();
  await store.dispatch(clearFastBetSlip());
  await expect.element(screen.getByText('Betslip')).not.toBeInTheDocument();
  store.dispatch(betslipActions.addToBetslip({ newSelections: [runner] }));
  await expect.element(field).toBeVisible();
});

test('what is typed for a selection stays with it when another bet takes its place in the panel', async () => {
  const { store, field } = await open();
  await field.fill('5');
  const other = { marketId: '42.2', selectionId: 8 };
  store.dispatch(betslipActions.addToBetslip({ newSelections: [other] }));
  const runners = [runner, other];
  store.dispatch(betslipActions.implyBetsDataReceived(documentOf(runners, { parlay: combinationOf(runners, 6) })));
  await expect.element(field).toHaveValue('');
  const getWager = (betKey: BetKey) => getBetFromBetKey(betKey)(store.getState())?.entryValue.WAGER;
  const single = { id: 'SingleBetKeyId', marketSelectionId: '42.1-7' } as const;
  await expect.poll(() => getWager(single)).toMatchObject({ decimal: 5, isFocused: false });
  expect(getWager({ id: 'ParlayBetKeyId' })?.decimal).toBeUndefined();
});

test('on a turned phone the panel leaves the page in view until its bet is asked for', async () => {
  await page.viewport(844, 390);
  onTestFinished(() => page.viewport(390, 844));
  const { screen, field } = await open();
  await expect.element(screen.getByText('$10 wins $20.00')).toBeVisible();
  expect(field.query()).toBeNull();
  await screen.getByRole('button', { name: 'Show bet details' }).click();
  await expect.element(field).toBeVisible();
});

test('a suspended selection is explained, with the way to it, and reported once however often it is priced', async () => {
  const { screen, store, log, setRunner, field } = await open();
  setRunner('SUSPENDED');
  await expect.element(field).toBeDisabled();
  store.dispatch(betslipActions.implyBetsDataRequested());
  await expect.element(screen.getByText('View selections')).not.toBeInTheDocument();
  store.dispatch(betslipActions.implyBetsDataError());
  await expect.element(screen.getByText('View selections')).toBeVisible();
  expect(log.mock.calls.map(([name]) => name)).toEqual(['Betslip Error']);
  await screen.getByText('View selections').click();
  expect(store.getState().betslip.betslipMode).toBe('STRAIGHTS');
});

test.each<[string, BetKey]>([
  ['Same Game Parlay', { id: 'SameGameKeyId', eventId: 42 }],
  ['Lions', { id: 'SingleBetKeyId', marketSelectionId: '42.1-7' }],
])('%s is marked like on the betslip, and stays in view while it is priced anew', async (name, betKey) => {
  const betWithOdds = multipleOf(['42.1-7', '42.2-8'], { hasCashout: true });
  const ofGame: SameGameParlay = { type: 'BETTABLE', eventId: 42, expanded: false, runnerConflicts: [], betWithOdds };
  const betslip = {
    ...INITIAL_BETSLIP_STATE,
    selections: { '42.1-7': singleOf('42.1-7', { name: 'Lions', hasCashout: true }) },
    sameGameParlay: { 42: ofGame },
    requestingBetslipBets: true,
  };
  const { screen } = await renderInApp(<FastBetBody betKey={betKey} isStopped={false} />, {
    state: { betslip },
    dependencies: { featureFlags: createTestFlags() },
  });
  await expect.element(screen.getByText(name)).toBeVisible();
  await expect.element(screen.getByRole('img', { name: 'Cash out available' })).toBeVisible();
});
