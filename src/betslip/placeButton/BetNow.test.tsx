import '#/shell/testAndroidShell';
import { useState } from 'react';
import { flushSync } from 'react-dom';
import { View } from 'react-native';
import { expect, onTestFinished, test, vi } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { DOUBLE_PRESS_IN_MS } from '#/design-system/layers/doublePress';
import { SecondPressGuard } from '#/design-system/layers/SecondPressGuard';
import { BottomSheetModal } from '#/design-system/sheets/modal/BottomSheetModal';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { gatherPushes } from '#/markets/prices/pushedPrices';
import { RunnerStatus } from '#/services/documents/betting';
import { type MarketsAnswer, receiveMarkets, ReceiveMarketSource } from '#/store/content/contentActions';
import { BetStateId } from '#/store/maths/betInput';
import type { AppStore, RootState } from '#/store/storeTypes';
import { holdPresses } from '#/testing/holdPresses';
import { renderInApp } from '#/testing/renderInApp';
import { useFastBetStateKey } from '../fastBet/useFastBetStateKey';
import { BetNowSource } from '../model/betNowSource';
import { betslipActions, INITIAL_BETSLIP_STATE } from '../model/betslipSlice';
import type { PlacingBetStatus } from '../model/betslipTypes';
import { placeBet } from '../model/placeBetMessage';
import { createReceiptScreen } from '../model/receipts/createReceiptScreen';
import {
  getBetsHaveChangesToAccept,
  getRunnersFromSingles,
  getWageredBetCount,
} from '../model/selectors/mainSelectors';
import { BetNow, type PlaceBetButton } from './BetNow';
import { PlaceBetButtonState } from './placeBetButtonState';

const getButton = (): PlaceBetButton => ({
  placeBetState: PlaceBetButtonState.INSUFFICIENT_FUNDS,
  title: 'Deposit to place bet',
  isDisabled: false,
  showProgress: false,
});

const priceAt = (
  decimalOdds: number,
  handicap = 0,
  marketId = '1.1',
  runnerStatus: RunnerStatus = RunnerStatus.ACTIVE,
): MarketsAnswer => {
  const winRunnerOdds = { trueOdds: { decimalOdds: { decimalOdds } } };
  const runners = [{ selectionId: 1, handicap, runnerStatus, winRunnerOdds }];
  return { markets: { [marketId]: { marketId, marketStatus: 'OPEN', runners } }, marketsIdsToRemove: [] };
};
const receive = (store: AppStore, answer: MarketsAnswer) =>
  store.dispatch(receiveMarkets(answer, true, ReceiveMarketSource.SMP));
const keyOf = (marketId: string) => ({ id: BetStateId.SINGLE, marketSelectionId: `${marketId}-1` }) as const;

function betFiveDollars(store: AppStore, marketId = '1.1') {
  receive(store, priceAt(2, 0, marketId));
  store.dispatch(betslipActions.addToBetslip({ newSelections: [{ marketId, selectionId: 1 }] }));
  const amount = { inputField: 'WAGER', text: '5', decimalOdds: 2 } as const;
  store.dispatch(betslipActions.changeBetFieldByUser({ betKey: keyOf(marketId), ...amount }));
}

test('a deposit button counts as seen only while nothing lies over it', async () => {
  const receiptScreen = createReceiptScreen([], [], undefined);
  const placingBetStatus: PlacingBetStatus = { type: 'Success', receiptScreen, placedSelections: [] };
  const { store, log } = await renderInApp(
    <>
      <BetNow source={BetNowSource.FAST_BET} getButton={getButton} />
      <BetNow source={BetNowSource.MAIN_BETSLIP} getButton={getButton} />
    </>,
    {
      state: { betslip: { ...INITIAL_BETSLIP_STATE, betslipMode: 'STRAIGHTS', placingBetStatus } },
      dependencies: { featureFlags: createTestFlags(), config: {} },
    },
  );
  const getModules = () => log.mock.calls.map(([, { module }]) => module);
  expect(getModules()).toEqual([]);
  store.dispatch(betslipActions.resetPlacingBetStatus());
  await expect.poll(getModules).toEqual(['betslip']);
  store.dispatch(betslipActions.updateMode('CLOSED'));
  await expect.poll(getModules).toEqual(['betslip', 'fast_betslip']);
});

function ButtonUnderSheet() {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <SecondPressGuard>
      <View style={{ position: 'absolute', bottom: 0, left: 0, right: 0 }}>
        <BetNow source={BetNowSource.FAST_BET} getButton={getButton} />
        <BottomSheetModal isVisible={isOpen} fullWidth>
          <Button text="Add reward" onInteraction={() => setIsOpen(false)} />
        </BottomSheetModal>
      </View>
    </SecondPressGuard>
  );
}

test('who presses twice to close a sheet places no bet with the button below', async () => {
  const wait = holdPresses();
  const { screen, store } = await renderInApp(<ButtonUnderSheet />, {
    dependencies: { featureFlags: createTestFlags(), config: {} },
  });
  const dispatch = vi.spyOn(store, 'dispatch');
  const message = placeBet(BetNowSource.FAST_BET);
  await screen.getByRole('button', { name: 'Add reward' }).click();
  const button = screen.getByRole('button', { name: 'Deposit to place bet' });
  await button.click();
  expect(dispatch).not.toHaveBeenCalledWith(message);
  wait(DOUBLE_PRESS_IN_MS);
  await button.click();
  expect(dispatch).toHaveBeenCalledWith(message);
});

/** Long enough for whoever looks at the button. */
const readOffer = () => new Promise((resolve) => setTimeout(resolve, 500));

function FastBet() {
  const betKey = useFastBetStateKey();
  return <BetNow source={BetNowSource.FAST_BET} betKey={betKey} getButton={getButton} />;
}

test('a press that was meant for another bet than is there by now places none', async () => {
  const { screen, store } = await renderInApp(<FastBet />, {
    dependencies: { featureFlags: createTestFlags(), config: {} },
  });
  betFiveDollars(store, '1.1');
  betFiveDollars(store, '1.2');
  const press = () => (screen.getByRole('button', { name: 'Deposit to place bet' }).element() as HTMLElement).click();
  await readOffer();
  // Its market closes, and the other selection stands there.
  flushSync(() => {
    receive(store, { markets: {}, marketsIdsToRemove: ['1.1'] });
    store.dispatch(betslipActions.clearExpiredSelections({ selectionIds: ['1.1-1'] }));
  });
  const dispatch = vi.spyOn(store, 'dispatch');
  press();
  expect(dispatch).not.toHaveBeenCalled();
  await expect.poll(() => (press(), dispatch.mock.calls.length)).toBeGreaterThan(0);
});

let clientX = 0;
/** A finger's, where nobody has pressed just before. */
function createPress() {
  clientX += 100;
  const place = { clientX };
  return (target: Element) => target.dispatchEvent(new MouseEvent('click', { bubbles: true, detail: 1, ...place }));
}

test.each([false, true])(
  'lower odds and other lines that come with a press are read first, and only lines by who accepts any odds (%s)',
  async (acceptLowerOdds) => {
    const getPlaceButton = (state: RootState): PlaceBetButton => ({
      placeBetState: PlaceBetButtonState.PLACE_BET,
      title: 'Place $5 bet',
      isDisabled: getWageredBetCount(state) === 0,
      showProgress: false,
    });
    const { screen, store } = await renderInApp(
      <SecondPressGuard>
        <BetNow source={BetNowSource.MAIN_BETSLIP} getButton={getPlaceButton} />
      </SecondPressGuard>,
      {
        state: { betslip: { ...INITIAL_BETSLIP_STATE, acceptLowerOdds } },
        dependencies: { featureFlags: createTestFlags(), config: {} },
      },
    );
    const pushes = gatherPushes((answer) => receive(store, answer));
    onTestFinished(pushes.end);
    const dispatch = vi.spyOn(store, 'dispatch');
    const { type } = placeBet(BetNowSource.MAIN_BETSLIP);
    function isPlacedBy(press: ReturnType<typeof createPress>) {
      dispatch.mockClear();
      press(screen.getByRole('button').element());
      return dispatch.mock.calls.some(([action]) => action.type === type);
    }
    betFiveDollars(store);
    await expect.element(screen.getByRole('button')).toBeEnabled();
    expect(isPlacedBy(createPress())).toBe(true);
    pushes.add(priceAt(2.1));
    expect(isPlacedBy(createPress())).toBe(true);

    pushes.add(priceAt(1.9));
    const press = createPress();
    expect(isPlacedBy(press)).toBe(acceptLowerOdds);
    // Who presses on and on is heard once the new odds are read.
    await expect.poll(() => isPlacedBy(acceptLowerOdds ? createPress() : press)).toBe(true);

    // While a selection is suspended, its odds aren't there to be read.
    store.dispatch(betslipActions.acceptMovements({ runners: getRunnersFromSingles(store.getState()) }));
    const suspendAt = (odds: number) => receive(store, priceAt(odds, 0, '1.1', RunnerStatus.SUSPENDED));
    suspendAt(1.9);
    receive(store, priceAt(1.9));
    expect(isPlacedBy(createPress())).toBe(true);
    suspendAt(1.8);
    await readOffer();
    flushSync(() => receive(store, priceAt(1.8)));
    expect(isPlacedBy(createPress())).toBe(acceptLowerOdds);

    pushes.add(priceAt(1.8, 1));
    expect(isPlacedBy(createPress())).toBe(false);
  },
);

test('a press that was meant for one bet places no other whose selection has just opened again', async () => {
  const { screen, store } = await renderInApp(<BetNow source={BetNowSource.MAIN_BETSLIP} getButton={getButton} />, {
    dependencies: { featureFlags: createTestFlags(), config: {} },
  });
  const press = () => (screen.getByRole('button', { name: 'Deposit to place bet' }).element() as HTMLElement).click();
  betFiveDollars(store, '1.1');
  betFiveDollars(store, '1.2');
  receive(store, priceAt(2, 0, '1.2', RunnerStatus.SUSPENDED));
  await readOffer();
  flushSync(() => receive(store, priceAt(2, 0, '1.2')));
  const dispatch = vi.spyOn(store, 'dispatch');
  press();
  expect(dispatch).not.toHaveBeenCalled();
  await expect.poll(() => (press(), dispatch.mock.calls.length)).toBeGreaterThan(0);
});

test('who goes to add funds has accepted what they have read, and nothing that comes with the press', async () => {
  const { screen, store } = await renderInApp(<BetNow source={BetNowSource.MAIN_BETSLIP} getButton={getButton} />, {
    dependencies: { featureFlags: createTestFlags(), config: {} },
  });
  const pushes = gatherPushes((answer) => receive(store, answer));
  onTestFinished(pushes.end);
  const press = () => (screen.getByRole('button', { name: 'Deposit to place bet' }).element() as HTMLElement).click();
  const hasChanges = () => getBetsHaveChangesToAccept(store.getState());
  betFiveDollars(store);
  receive(store, priceAt(1.9));
  expect(hasChanges()).toBe(true);
  await expect.poll(() => (press(), hasChanges())).toBe(false);
  pushes.add(priceAt(1.8, 1));
  press();
  expect(hasChanges()).toBe(true);
});
