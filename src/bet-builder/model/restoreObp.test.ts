import { expect, test } from 'vitest';
import { rootReducer } from '#/app/store/rootReducer';
import { createTestFlags } from '#/config/flags/testFlags';
import type { QuoteAnswer } from '#/services/betBuilder/choiceDocuments';
import { oddsOf } from '#/testing/marketRecords';
import { obpActions } from './obpSlice';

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
  const decide = (choiceId: string, text: string) => ({
    betKey: { id: 'OBP_SINGLE', storeKey: 'global', choiceId },
    amount: { field: 'WAGER', text },
  });
  const decisions = { global: [decide('a', '7'), { ...decide('b', '8'), legs: ['b'], missing: [], isOnAll: true }] };
  const later = rootReducer({ obp: { ...stored, entryValues: {}, decisions } } as never, { type: 'start' });
  expect(later.obp.entryValues.global).toMatchObject({ a: { WAGER: { decimal: 7 } }, b: { WAGER: { decimal: 8 } } });
  expect(later.obp.decisions.global?.map(({ isBeside }) => isBeside)).toEqual([true, false]);
  // Nobody knows whether the last news of the choices' states was followed.
  expect(obp.experiencesV2[1]?.logicalClock).toEqual({ price: 4 });
});

test('what was typed for a parlay in an earlier version is not for a shorter one', () => {
  createTestFlags();
  const legs = ['a', 'b', 'c'];
  const listBets = (choiceIds: string[]): QuoteAnswer['betCombinations'] => [
    ...choiceIds.map((choiceId) => ({
      betType: 'SINGLE' as const,
      choiceCombinations: [{ choiceId }],
      winAvgOdds: oddsOf(100),
    })),
    { choiceCombinations: [], winAvgOdds: oddsOf(300) },
  ];
  const [a, b, c, parlay] = listBets(legs).map((bet) => ({ ...bet, isSGM: false }));
  const entry = { WAGER: { formattedValue: '10', decimal: 10, updatedBy: 'USER' } };
  const stored = {
    storeKey: 'global',
    selectedChoices: { global: legs },
    betCombinations: { global: { a, b, c, parlay } },
    entryValues: { global: { parlay: entry } },
  };
  let state = rootReducer({ obp: stored } as never, { type: 'start' });
  const wagers = [['a', 'b'], legs].map((choiceIds) => {
    const quote = { betCombinations: listBets(choiceIds), choiceFailures: [] };
    state = rootReducer(state, obpActions.receiveCombinationQuote(quote));
    return state.obp.entryValues.global?.parlay;
  });
  expect(wagers).toMatchObject([undefined, entry]);
});
