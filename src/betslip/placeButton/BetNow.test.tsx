import { expect, test, vi } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { renderInApp } from '#/testing/renderInApp';
import { BetNowSource } from '../model/betNowSource';
import { betslipActions, INITIAL_BETSLIP_STATE } from '../model/betslipSlice';
import { createReceiptScreen } from '../model/receipts/createReceiptScreen';
import { BetNow, type PlaceBetButton } from './BetNow';
import { PlaceBetButtonState } from './placeBetButtonState';

vi.mock('#/config/platform/platformChecks', async (original) => ({ ...(await original<object>()), isNative: true }));

const getButton = (): PlaceBetButton => ({
  placeBetState: PlaceBetButtonState.INSUFFICIENT_FUNDS,
  title: 'Deposit to place bet',
  isDisabled: false,
  showProgress: false,
});

test('a deposit button counts as seen only while nothing lies over it', async () => {
  const placingBetStatus = { type: 'Success', receiptScreen: createReceiptScreen([], [], undefined) } as const;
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
