import { expect, onTestFinished, test, vi } from 'vitest';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { transformData } from '#/services/betting/sibMethods';
import { BetStateId } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { marketOf, oddsOf, openMarkets } from '#/testing/marketRecords';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { getOpenedLeg } from '../model/editedBet';
import { type EditedBet, parlayHubActions } from '../model/parlayHubSlice';
import EditableBOOverviewNativeModal from './EditableBOOverviewNativeModal';
import EditableBOSelectionSwapNativeModal from './EditableBOSelectionSwapNativeModal';

const bears = { selectionId: 1, runnerName: 'Bears' };
const wolves = { selectionId: 2, runnerName: 'Wolves', winRunnerOdds: oddsOf(-110) };
const owls = { selectionId: 3, runnerName: 'Owls', winRunnerOdds: oddsOf(300) };
// The id of the bears, in another market.
const foxes = { selectionId: 1, runnerName: 'Foxes' };
const bet: EditedBet = {
  offered: [
    { marketId: '1.1', selectionId: 1 },
    { marketId: '1.2', selectionId: 1 },
  ],
  kind: 'PARLAY',
  selections: [
    { marketId: '1.1', selectionId: 1, selectionName: 'Bears', isSelectionEditable: true },
    { marketId: '1.2', selectionId: 1, selectionName: 'Foxes' },
  ],
};
type Legs = readonly { marketId: string; selectionId: number }[];

/** Foxes pay +200, all others +150. Owls and foxes can't win together. */
function priceLegs(legs: Legs) {
  const isPossible = !legs.some(({ selectionId }) => selectionId === owls.selectionId);
  const answer = {
    winRunnerOdds: legs.map((runner) => ({ runner, odds: oddsOf(runner.marketId === '1.2' ? 200 : 150) })),
    betCombinations: isPossible ? [{ winAvgOdds: oddsOf(650) } as never] : [],
  };
  return { promise: Promise.resolve(transformData(answer)), cancelToken: { cancel: () => undefined } };
}

/** The screen that lies on top. */
function Editor() {
  const isLegOpen = useStateSelector((state) => getOpenedLeg(state).marketId !== undefined);
  return isLegOpen ? <EditableBOSelectionSwapNativeModal /> : <EditableBOOverviewNativeModal />;
}

async function startEditing() {
  const fetch = vi.fn(priceLegs);
  const navigation = { navigate: vi.fn(), getState: () => undefined, subscribe: () => () => undefined };
  const app = await renderInApp(
    <OnlyScreen>
      <Editor />
    </OnlyScreen>,
    {
      dependencies: {
        featureFlags: createTestFlags(),
        analytics: { log: vi.fn(), getCurrentScreenParams: () => undefined },
        router: { router: navigation, goBackWithinSite: vi.fn(), idForCurrentRoute: () => '' },
        methods: { [HostType.SIB]: { getImplyBetsDataForEditedBettingOpportunity: { fetch } } },
      },
    },
  );
  openMarkets(app.store, marketOf('1.1', bears, wolves, owls), marketOf('1.2', foxes));
  app.store.dispatch(parlayHubActions.setIsEditableModalOpen(bet));
  return { ...app, fetch };
}

test('a leg is swapped, the others stay, and the new bet takes the place of the old one on the betslip', async () => {
  const { screen, store, fetch } = await startEditing();
  await expect.element(screen.getByText('$10 wager wins $65.00')).toBeVisible();
  await expect.element(screen.getByText('+200')).toBeVisible();
  expect(screen.getByRole('link').all()).toHaveLength(1);
  await screen.getByRole('button', { name: /Add to betslip/ }).click();
  expect(Object.keys(store.getState().betslip.selections)).toEqual(['1.1-1', '1.2-1']);

  store.dispatch(parlayHubActions.setIsEditableModalOpen(bet));
  await screen.getByRole('link', { name: /Selection 1 of 2, Bears/ }).click();
  await screen.getByRole('button', { name: '-110' }).click();
  await screen.getByText('Update my selections').click();
  await expect.element(screen.getByText('Wolves')).toBeVisible();
  expect(fetch.mock.lastCall?.[0]).toEqual([
    { marketId: '1.1', selectionId: 2 },
    { marketId: '1.2', selectionId: 1 },
  ]);
  await screen.getByRole('button', { name: /Add to betslip/ }).click();
  const getOnBetslip = () => Object.keys(store.getState().betslip.selections).toSorted();
  expect(getOnBetslip()).toEqual(['1.1-2', '1.2-1']);

  // The card is as it was: who changes it once more doesn't want the wolves, too.
  store.dispatch(parlayHubActions.setIsEditableModalOpen(bet));
  await screen.getByRole('button', { name: /Add to betslip/ }).click();
  expect(getOnBetslip()).toEqual(['1.1-1', '1.2-1']);

  // Bears that they had pressed before go, too, also with a wager of their own: the parlay would be on them as well.
  const betKey = { id: BetStateId.SINGLE, marketSelectionId: '1.1-1' };
  store.dispatch(betslipActions.clearBetslip());
  store.dispatch(betslipActions.addToBetslip({ newSelections: [{ marketId: '1.1', selectionId: 1 }] }));
  store.dispatch(betslipActions.changeBetFieldByUser({ betKey, inputField: 'WAGER', text: '20', decimalOdds: 2.5 }));
  store.dispatch(parlayHubActions.setIsEditableModalOpen(bet));
  store.dispatch(parlayHubActions.openSelectionForEditing({ marketId: '1.1', selectionId: 1 }));
  store.dispatch(parlayHubActions.swapSelection({ selectionId: 2 }));
  await screen.getByRole('button', { name: /Add to betslip/ }).click();
  expect(getOnBetslip()).toEqual(['1.1-2', '1.2-1']);
});

test('a runner that can’t be combined with the other legs says so, and can’t be taken', async () => {
  const { screen } = await startEditing();
  await screen.getByRole('link', { name: /Bears/ }).click();
  await screen.getByRole('button', { name: '+300' }).click();
  await expect.element(screen.getByRole('alert')).toHaveTextContent('can’t be combined');
  await expect.element(screen.getByRole('button', { name: 'Update my selections' })).toBeDisabled();
});

test('the prices of all legs are kept current while one of them is swapped', async () => {
  const { screen, store } = await startEditing();
  await screen.getByRole('link', { name: /Bears/ }).click();
  await expect.element(screen.getByText('Update my selections')).toBeVisible();
  const watched = Object.values(store.getState().interestedPollingData.markets);
  expect(watched).toEqual([['1.1', '1.2']]);
});

test('a bet that had no price has one again once the market is open', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  const { screen, fetch } = await startEditing();
  await expect.element(screen.getByText('$10 wager wins $65.00')).toBeVisible();
  const noPrice = {
    promise: Promise.resolve(transformData({ betCombinations: [] })),
    cancelToken: { cancel: vi.fn() },
  };
  fetch.mockReturnValue(noPrice);
  await vi.advanceTimersByTimeAsync(5000);
  const add = screen.getByRole('button', { name: /Add to betslip/i });
  await expect.element(add).toBeDisabled();
  fetch.mockImplementation(priceLegs);
  await vi.advanceTimersByTimeAsync(5000);
  await expect.element(add).toBeEnabled();
});
