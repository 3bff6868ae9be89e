import { configureStore } from '@reduxjs/toolkit';
import { expect, test } from 'vitest';
import { rootReducer } from '#/app/store/rootReducer';
import { createTestFlags } from '#/config/flags/testFlags';
import type { QuoteAnswer } from '#/services/betBuilder/choiceDocuments';
import { BetId } from '../model/bets/betIds';
import { obpActions } from '../model/obpSlice';
import { getWageredBets } from '../model/selectors/betslipSelectors';
import { activeEvents, chapiEvents, getBetDefinitionDetails, onlyEvent } from './choiceBetDefinitions';
import { getWagersKey } from './wantedChoiceBets';

const storeKey = 'global';
const odds = { trueOdds: { decimalOdds: { decimalOdds: 2 }, fractionalOdds: { numerator: 1, denominator: 1 } } };
const boost = { edge: 'PRICE_BOOST', tokenId: '77#1', generosity: 30 };
const terms = { winAvgOdds: odds, betFee: { value: 0.5 }, applicableWallets: [9], edgeOffers: [boost] };
const quote: QuoteAnswer = {
  betCombinations: [
    { ...terms, betType: 'DOUBLE', betReference: 'both', choiceCombinations: [] },
    ...['a', 'b'].map((choiceId) => ({
      ...terms,
      betType: 'SINGLE' as const,
      betReference: choiceId,
      choiceCombinations: [{ choiceId }],
    })),
  ],
  choiceFailures: [],
  wallets: [{ walletId: 9, type: 'BONUS_CASH', redeemable: false, amount: 10 }],
};
const parlay = { id: BetId.OBP_PARLAY, storeKey };
const single = { id: BetId.OBP_SINGLE, storeKey, choiceId: 'b' };

/** Two choices of two games, which make a parlay. */
function createStore() {
  createTestFlags({ ZEP_USE_CHAPI: true });
  const store = configureStore({
    reducer: rootReducer,
    middleware: (getDefault) => getDefault({ serializableCheck: false, immutableCheck: false }),
  });
  store.dispatch(obpActions.setStoreKey({ experienceKey: '1-Kelvora', isGlobalBetslipEnabled: true }));
  for (const [eventId, choiceId] of [
    ['1', 'a'],
    ['2', 'b'],
  ] as const) {
    const choices = { [choiceId]: { id: choiceId, sportexEventId: eventId } };
    const experience = { eventId, rampEventId: `r${eventId}` };
    store.dispatch(obpActions.setInitialChapiExperience({ experience, choices, logicalClock: { price: 7 } }));
    store.dispatch(obpActions.selectChoiceByUser({ choiceId, storeKey }));
  }
  store.dispatch(obpActions.receiveCombinationQuote(quote));
  store.dispatch(obpActions.receiveRewards(quote));
  const wager = (betKey: typeof parlay | typeof single, text: string) =>
    store.dispatch(obpActions.changeBetFieldByUser({ betKey, inputField: 'WAGER', text }));
  const define = (source = chapiEvents) =>
    getBetDefinitionDetails(store.getState(), getWageredBets(store.getState()), source);
  return { store, wager, define };
}

test('each bet names its choices: a parlay those of all singles', () => {
  const { wager, define } = createStore();
  wager(parlay, '5');
  wager(single, '3');
  const { betDefinitions, betNoToBetStateKey } = define();
  expect(betDefinitions).toMatchObject([
    {
      betNo: 0,
      betReference: 'both',
      stakePerLine: 5,
      betFee: 0.5,
      wallets: [],
      choices: [
        { choiceId: 'a', legGroup: '1', eventId: 'r1', hwm: 7, winExpectedOdds: odds.trueOdds },
        { choiceId: 'b', legGroup: '1', eventId: 'r2' },
      ],
    },
    { betNo: 1, betReference: 'b', stakePerLine: 3, choices: [{ choiceId: 'b', legGroup: '2' }] },
  ]);
  expect(betNoToBetStateKey).toEqual({ 0: parlay, 1: single });
});

test('a bet that was sent is known again when its legs are selected in another order', () => {
  const { store, wager } = createStore();
  const getKey = () => getWagersKey(store.getState(), getWageredBets(store.getState()));
  wager(parlay, '5');
  const sent = getKey();
  store.dispatch(obpActions.clearSelectedChoices());
  for (const choiceId of ['b', 'a']) store.dispatch(obpActions.selectChoiceByUser({ choiceId, storeKey }));
  const [both, ...singles] = quote.betCombinations;
  store.dispatch(
    obpActions.receiveCombinationQuote({ ...quote, betCombinations: [...singles.reverse(), ...(both ? [both] : [])] }),
  );
  wager(parlay, '5');
  expect(getKey()).toBe(sent);
  wager(parlay, '6');
  expect(getKey()).not.toBe(sent);
});

test.each([
  ['25', 10, 0.5],
  ['8', 8, undefined],
])('of a wager of %s a bonus bet pays %s; the fee: %s', (text, amount, betFee) => {
  const { store, wager, define } = createStore();
  wager(parlay, text);
  store.dispatch(obpActions.applyReward({ betKey: parlay, id: '9' }));
  const wallet = { type: 'BONUS_CASH', walletId: 9, amount, nonRedeemableAmount: amount };
  const [bet] = define().betDefinitions;
  expect([bet?.wallets, bet?.betFee]).toEqual([[wallet], betFee]);
});

test.each([
  ['77', [boost]],
  ['78', undefined],
])('a boost by the name of %s goes with every leg', (id, edgeContexts) => {
  const { store, wager, define } = createStore();
  wager(parlay, '5');
  store.dispatch(obpActions.applyReward({ betKey: parlay, id }));
  const [bet] = define().betDefinitions;
  expect(bet?.choices.map((leg) => leg.edgeContexts)).toEqual([edgeContexts, edgeContexts]);
});

test('where the app lays the cards out itself, it knows the games from elsewhere', () => {
  const { wager, define } = createStore();
  wager(single, '5');
  expect(define(onlyEvent('r5')).betDefinitions[0]?.choices).toMatchObject([
    { eventId: 'r5', hwm: undefined, legGroup: '1' },
  ]);
  // The service refuses a game that nobody knows.
  const [leg] = define(activeEvents).betDefinitions[0]?.choices ?? [];
  expect([leg?.eventId, leg?.legGroup]).toEqual(['error with event', undefined]);
});
