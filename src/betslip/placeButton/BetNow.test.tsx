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

test('a deposit button under the receipt of a bet counts as seen only once the receipt has gone', async () => {
  const placingBetStatus = { type: 'Success', receiptScreen: createReceiptScreen([], [], undefined) } as const;
  const { store, log } = await renderInApp(<BetNow source={BetNowSource.MAIN_BETSLIP} getButton={getButton} />, {
    state: { betslip: { ...INITIAL_BETSLIP_STATE, placingBetStatus } },
    dependencies: { featureFlags: createTestFlags(), config: {} },
  });
  expect(log).not.toHaveBeenCalled();
  store.dispatch(betslipActions.resetPlacingBetStatus());
  await expect.poll(() => log.mock.calls.map(([name]) => name)).toEqual(['Betslip Deposit Button Viewed']);
});
