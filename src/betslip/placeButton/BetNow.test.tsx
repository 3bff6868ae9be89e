import '#/shell/testAndroidShell';
import { useState } from 'react';
import { View } from 'react-native';
import { expect, onTestFinished, test, vi } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { DOUBLE_PRESS_IN_MS } from '#/design-system/layers/doublePress';
import { SecondPressGuard } from '#/design-system/layers/SecondPressGuard';
import { BottomSheetModal } from '#/design-system/sheets/modal/BottomSheetModal';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { gatherPushes } from '#/markets/prices/pushedPrices';
import { type MarketsAnswer, receiveMarkets, ReceiveMarketSource } from '#/store/content/contentActions';
import { BetStateId } from '#/store/maths/betInput';
import type { RootState } from '#/store/storeTypes';
import { holdPresses } from '#/testing/holdPresses';
import { renderInApp } from '#/testing/renderInApp';
import { BetNowSource } from '../model/betNowSource';
import { betslipActions, INITIAL_BETSLIP_STATE } from '../model/betslipSlice';
import type { PlacingBetStatus } from '../model/betslipTypes';
import { placeBet } from '../model/placeBetMessage';
import { createReceiptScreen } from '../model/receipts/createReceiptScreen';
import { getBetsHaveChangesToAccept } from '../model/selectors/mainSelectors';
import { BetNow, type PlaceBetButton } from './BetNow';
import { PlaceBetButtonState } from './placeBetButtonState';

const openButton = { isDisabled: false, showProgress: false, totalToWin: 8.4 };
const getButton = (): PlaceBetButton => ({
  ...openButton,
  placeBetState: PlaceBetButtonState.INSUFFICIENT_FUNDS,
  title: 'Deposit to place bet',
});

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

const singles = [1, 2].map((selectionId) => ({ marketId: '7.1', selectionId }));

function ChangingBet() {
  const [index, setIndex] = useState(1);
  const betKey = { id: BetStateId.SINGLE, marketSelectionId: `7.1-${index}` } as const;
  return (
    <>
      <Button text="Other bet" onInteraction={() => setIndex(2)} />
      <BetNow source={BetNowSource.FAST_BET} betKey={betKey} getButton={getButton} />
    </>
  );
}

test('a press that began on another bet than is there by now places none', async () => {
  const { screen, store } = await renderInApp(<ChangingBet />, {
    dependencies: { featureFlags: createTestFlags(), config: {} },
  });
  store.dispatch(betslipActions.addToBetslip({ newSelections: singles }));
  const dispatch = vi.spyOn(store, 'dispatch');
  const button = screen.getByRole('button', { name: 'Deposit to place bet' });
  const pressed = button.element() as HTMLElement;
  await screen.getByRole('button', { name: 'Other bet' }).click();
  pressed.click();
  expect(dispatch).not.toHaveBeenCalled();
  await button.click();
  expect(dispatch).toHaveBeenCalled();
});

/** A finger's, where nobody has pressed just before. */
function createPress() {
  const place = { clientX: performance.now() };
  return (target: Element) => target.dispatchEvent(new MouseEvent('click', { bubbles: true, detail: 1, ...place }));
}

test.each([
  ['BETS_HAVE_CHANGES_TO_ACCEPT', false],
  // The selections of the last bet, which are there to be bet on again.
  ['PLACE_BET', false],
  ['BETS_HAVE_CHANGES_TO_ACCEPT', true],
] as const)(
  'a bet (%s) that wins less with the press is read anew, unless all odds are accepted (%s)',
  async (kind, all) => {
    const getMovingButton = ({ betslip }: RootState): PlaceBetButton => ({
      ...openButton,
      placeBetState: PlaceBetButtonState[kind],
      title: 'Place',
      ...(betslip.checkingOdds && { subTitle: 'To win: $8.06', totalToWin: 8.06 }),
    });
    const { screen, store } = await renderInApp(
      <SecondPressGuard>
        <BetNow source={BetNowSource.MAIN_BETSLIP} getButton={getMovingButton} />
      </SecondPressGuard>,
      {
        state: { betslip: { ...INITIAL_BETSLIP_STATE, acceptLowerOdds: all } },
        dependencies: { featureFlags: createTestFlags(), config: {} },
      },
    );
    const dispatch = vi.spyOn(store, 'dispatch');
    const message = placeBet(BetNowSource.MAIN_BETSLIP);
    const pushes = gatherPushes(() => store.dispatch(betslipActions.forceCheckOddsStraights()));
    onTestFinished(pushes.end);
    const button = screen.getByRole('button', { name: /^Place/ });
    await expect.element(button).toBeVisible();
    pushes.add({ markets: {}, marketsIdsToRemove: [] });
    const press = createPress();
    const isPlaced = () => dispatch.mock.calls.some(([action]) => action.type === message.type);
    function isPlacedByPress() {
      if (!isPlaced()) press(button.element());
      return isPlaced();
    }
    expect(isPlacedByPress()).toBe(all);
    // Who presses on and on is heard once the new sum is read.
    await expect.element(screen.getByRole('button', { name: /8\.06/ })).toBeVisible();
    expect(isPlacedByPress()).toBe(all);
    await expect.poll(isPlacedByPress).toBe(true);
  },
);

test('a line that has just moved is read before it is bet on, also where odds were to be accepted already', async () => {
  const getAcceptButton = (): PlaceBetButton => ({
    ...openButton,
    placeBetState: PlaceBetButtonState.BETS_HAVE_CHANGES_TO_ACCEPT,
    title: 'Accept and place',
  });
  const { screen, store } = await renderInApp(
    <BetNow source={BetNowSource.MAIN_BETSLIP} getButton={getAcceptButton} />,
    { dependencies: { featureFlags: createTestFlags(), config: {} } },
  );
  const moveLine = (marketId: string, handicap: number) => {
    const winRunnerOdds = { trueOdds: { decimalOdds: { decimalOdds: 2 } } };
    const priced = { selectionId: 1, handicap, runnerStatus: 'ACTIVE' as const, winRunnerOdds };
    const markets = { [marketId]: { marketId, marketStatus: 'OPEN' as const, runners: [priced] } };
    store.dispatch(receiveMarkets({ markets, marketsIdsToRemove: [] }, true, ReceiveMarketSource.SMP));
  };
  const marketIds = ['1.1', '1.2'];
  for (const marketId of marketIds) moveLine(marketId, 44);
  const newSelections = marketIds.map((marketId) => ({ marketId, selectionId: 1 }));
  store.dispatch(betslipActions.addToBetslip({ newSelections }));
  const betKey = { id: BetStateId.SINGLE, marketSelectionId: '1.1-1' } as const;
  store.dispatch(betslipActions.changeBetFieldByUser({ betKey, inputField: 'WAGER', text: '5', decimalOdds: 2 }));
  const dispatch = vi.spyOn(store, 'dispatch');
  const message = placeBet(BetNowSource.MAIN_BETSLIP);
  const button = screen.getByRole('button', { name: 'Accept and place' });
  await expect.element(button).toBeVisible();
  // Nobody bets on the other one.
  moveLine('1.2', 45);
  (button.element() as HTMLElement).click();
  expect(dispatch).toHaveBeenCalledWith(message);
  dispatch.mockClear();
  moveLine('1.1', 45);
  (button.element() as HTMLElement).click();
  expect(dispatch).not.toHaveBeenCalledWith(message);
  await expect
    .poll(() => {
      (button.element() as HTMLElement).click();
      return dispatch.mock.calls.some(([action]) => action.type === message.type);
    })
    .toBe(true);
});

test('who goes to add funds has accepted the odds on show, and none that come with the press', async () => {
  const { screen, store } = await renderInApp(<BetNow source={BetNowSource.MAIN_BETSLIP} getButton={getButton} />, {
    dependencies: { featureFlags: createTestFlags(), config: {} },
  });
  const priceAt = (decimalOdds: number, handicap = 0): MarketsAnswer => {
    const winRunnerOdds = { trueOdds: { decimalOdds: { decimalOdds } } };
    const runners = [{ selectionId: 1, handicap, runnerStatus: 'ACTIVE' as const, winRunnerOdds }];
    return { markets: { '1.1': { marketId: '1.1', marketStatus: 'OPEN', runners } }, marketsIdsToRemove: [] };
  };
  const receive = (answer: MarketsAnswer) => store.dispatch(receiveMarkets(answer, true, ReceiveMarketSource.SMP));
  const pushes = gatherPushes(receive);
  onTestFinished(pushes.end);
  const press = () => (screen.getByRole('button', { name: 'Deposit to place bet' }).element() as HTMLElement).click();
  const hasChanges = () => getBetsHaveChangesToAccept(store.getState());

  receive(priceAt(2));
  store.dispatch(betslipActions.addToBetslip({ newSelections: [{ marketId: '1.1', selectionId: 1 }] }));
  receive(priceAt(1.9));
  expect(hasChanges()).toBe(true);
  press();
  expect(hasChanges()).toBe(false);
  pushes.add(priceAt(1.8));
  press();
  expect(hasChanges()).toBe(true);
  // Nor another line that nobody can have read yet.
  const betKey = { id: BetStateId.SINGLE, marketSelectionId: '1.1-1' } as const;
  store.dispatch(betslipActions.changeBetFieldByUser({ betKey, inputField: 'WAGER', text: '5', decimalOdds: 1.8 }));
  receive(priceAt(1.8, 1));
  press();
  expect(hasChanges()).toBe(true);
  await expect.poll(() => (press(), hasChanges())).toBe(false);
});
