import { expect, test } from 'vitest';
import { rootReducer } from '#/app/store/rootReducer';
import { createTestFlags } from '#/config/flags/testFlags';
import { oddsOf } from '#/testing/marketRecords';

test('what earlier versions have stored opens as the customer left it', () => {
  createTestFlags();
  const bet = (choiceId: string, appliedRewardId?: string) => ({
    betType: 'SINGLE',
    isSGM: false,
    choiceCombinations: [{ choiceId }],
    winAvgOdds: oddsOf(100),
    applicableWallets: ['w1'],
    appliedRewardId,
  });
  const wager = (text: string, updatedBy: string) => ({
    WAGER: { formattedValue: text, decimal: Number(text), updatedBy },
    TO_WIN: { formattedValue: text, decimal: Number(text), updatedBy: 'SIBLING_INPUT' },
  });
  const bonusBet = { id: 'w1', type: 'BONUS_BET', amount: 15 };
  const stored = {
    storeKey: 'global',
    betCombinations: { global: { a: bet('a'), b: bet('b', 'w1') } },
    entryValues: { global: { a: wager('10', 'USER'), b: wager('25', 'REWARD') } },
    rewards: { global: { bonusBet: { w1: bonusBet }, profitBoost: {} } },
    experiencesV2: { 1: { logicalClock: { price: 4, status: 5 }, kelvora: {} } },
  };
  const { obp } = rootReducer({ obp: stored } as never, { type: 'start' });
  expect(obp.entryValues.global).toMatchObject({ a: { WAGER: { decimal: 10 } }, b: { WAGER: { decimal: 15 } } });
  expect(obp.betCombinations.global).toMatchObject({ b: { appliedRewardId: 'w1' } });
  // Later ones stored decisions, and amounts no more.
  const decisions = {
    global: [
      { betKey: { id: 'OBP_SINGLE', storeKey: 'global', choiceId: 'a' }, amount: { field: 'WAGER', text: '7' } },
    ],
  };
  const later = rootReducer({ obp: { ...stored, entryValues: {}, decisions } } as never, { type: 'start' });
  expect(later.obp.entryValues.global).toMatchObject({ a: { WAGER: { decimal: 7 } } });
  // Nobody knows whether the last news of the choices' states was followed.
  expect(obp.experiencesV2[1]?.logicalClock).toEqual({ price: 4 });
});
