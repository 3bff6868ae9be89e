import { expect, test } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import type { ImplyBetsAnswer, WalletOnWire } from '#/services/documents/implyBets';
import { singleOf, stateOf } from '../selectors/testBetslipState';
import { getBetslipDocument } from './getBetslipDocument';

test('a bet keeps its bonus bet while another selection is suspended, though the answer lists no wallets', () => {
  createTestFlags();
  const wallet: WalletOnWire = { walletId: '3', type: 'BONUS_CASH', redeemable: false, amount: 25 };
  const state = stateOf({ singles: [singleOf('A-1'), singleOf('B-1')], wallets: { 3: wallet } });
  const data: ImplyBetsAnswer = {
    betCombinations: [
      {
        betType: 'SINGLE',
        legCombinations: [{ runners: [{ marketId: 'A', selectionId: 1 }] }],
        applicableWallets: ['3'],
      },
    ],
    betFailures: [{ failureCode: 'MARKET_SUSPENDED', failedRunner: { marketId: 'B', selectionId: 1 } }],
  };
  const { singles, wallets } = getBetslipDocument({}, { data }, state);
  expect(singles[0]).toMatchObject({ bet: { rewardData: { bonusBets: ['3'] } } });
  expect(wallets).toEqual({ 3: wallet });
});
