import { expect, test } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { BetType } from '#/services/documents/betting';
import type { ImplyBetsAnswer, WalletOnWire } from '#/services/documents/implyBets';
import { singleOf, stateOf } from '../selectors/testBetslipState';
import { getBetslipCurrentBetTypeFromPayload } from './betslipDocument';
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

test('same game parlays that together are too long a shot for one bet stand beside each other', () => {
  createTestFlags();
  const parlayOn = (marketId: string) => ({
    isSGM: true,
    legCombinations: [{ runners: [1, 2].map((selectionId) => ({ marketId, selectionId })) }],
  });
  const typeOf = (betCombinations: ImplyBetsAnswer['betCombinations']) =>
    getBetslipCurrentBetTypeFromPayload(getBetslipDocument({}, { data: { betCombinations } }, stateOf({})));
  expect(typeOf([parlayOn('A')])).toBe('SGP');
  expect(typeOf([parlayOn('A'), parlayOn('B')])).toBe('SGP_PLUS');
  // What they can be bet on in parts is no bet on all of them.
  const roundRobin = { betType: BetType.DOUBLE, numLines: 3, features: ['SGM_MULTIPLES'] };
  expect(typeOf([parlayOn('A'), roundRobin])).toBe('SGP');
});
