import { configureStore } from '@reduxjs/toolkit';
import { expect, test, vi } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import { rootReducer } from '#/app/store/rootReducer';
import { createTestFlags } from '#/config/flags/testFlags';
import type { QuoteAnswer } from '#/services/betBuilder/choiceDocuments';
import { BetInputField } from '#/store/maths/betInput';
import { BetId, type ObpBetKey } from '../model/bets/betIds';
import { listBets } from '../model/bets/byBet';
import { obpActions } from '../model/obpSlice';
import {
  getEntryValueFromBetKey,
  getIsRequestingBets,
  getIsSelectionQuoted,
  getMainBetCombination,
} from '../model/selectors/betslipSelectors';
import { getIsAnySelectionInError } from '../model/selectors/mainBetSelectors';
import { getCombinationQuoteThunk } from './getCombinationQuote';

const storeKey = 'global';
const wallets = [{ walletId: 71, type: 'BONUS_CASH', redeemable: false, amount: 25 }];
const odds = { trueOdds: { decimalOdds: { decimalOdds: 2 } } };
const boost = { edge: 'PRICE_BOOST', tokenId: '77#1', generosity: 30 };
const answerFor = (choiceIds: readonly string[], hasRewards = true): QuoteAnswer => ({
  betCombinations: choiceIds.map((choiceId) => ({
    betType: 'SINGLE',
    choiceCombinations: [{ choiceId }],
    winAvgOdds: odds,
    applicableWallets: [71],
    edgeOffers: hasRewards ? [boost] : [],
  })),
  choiceFailures: [],
  wallets: hasRewards ? wallets : [],
});

/** Each quote is answered when the test says so. */
function openBetslip() {
  vi.stubGlobal('QVFeatureFlags', createTestFlags({ ZEP_USE_CHAPI: true }));
  const asked: { ids: string[]; answer(answer?: QuoteAnswer): void; fail(): void }[] = [];
  const getCombinationQuoteForChoices = ({ choices }: { choices: { choiceId: string }[] }) => {
    let resolve!: (answer: QuoteAnswer) => void;
    let reject!: (error: Error) => void;
    const promise = new Promise<QuoteAnswer>((...settle) => ([resolve, reject] = settle));
    const ids = choices.map(({ choiceId }) => choiceId);
    asked.push({ ids, answer: (answer = answerFor(ids)) => resolve(answer), fail: () => reject(new Error('no')) });
    return { promise, cancelToken: { cancel: () => undefined } };
  };
  const extraArgument = {
    featureFlags: { get: () => true },
    methods: { QIB: { getCombinationQuoteForChoices } },
  };
  const store = configureStore({
    reducer: rootReducer,
    middleware: (getDefault) =>
      getDefault({ thunk: { extraArgument }, serializableCheck: false, immutableCheck: false }),
  });
  const dispatch = store.dispatch as (action: unknown) => unknown;
  const choices = Object.fromEntries(['a', 'b', 'c'].map((id) => [id, { id, sportexEventId: '1', status: 'ACTIVE' }]));
  dispatch(obpActions.setStoreKey({ experienceKey: '1-Kelvora', isGlobalBetslipEnabled: true }));
  dispatch(obpActions.setInitialChapiExperience({ experience: { eventId: '1', rampEventId: 'r1' }, choices }));
  const select = (choiceId: string) => {
    dispatch(obpActions.selectChoiceByUser({ choiceId, storeKey }));
    return dispatch(getCombinationQuoteThunk());
  };
  const getBets = () => Object.keys(store.getState().obp.betCombinations[storeKey] ?? {});
  return { store, dispatch, asked, select, getBets };
}

test('what is sold is what is selected: late answers for another selection change nothing', async () => {
  const { store, dispatch, asked, select, getBets } = openBetslip();
  const [first, second, third] = ['a', 'b', 'c'].map(select);
  expect(asked.map(({ ids }) => ids.length)).toEqual([1, 2, 3]);
  expect(getIsRequestingBets(store.getState())).toBe(true);

  asked[2]?.answer();
  await third;
  expect(getBets()).toEqual(['a', 'b', 'c']);
  expect(getIsSelectionQuoted(store.getState())).toBe(true);
  asked[0]?.answer();
  asked[1]?.fail();
  await Promise.all([first, second]);
  expect(getBets()).toEqual(['a', 'b', 'c']);
  expect(store.getState().obp.betslip.hasQuoteFailed).toBe(false);

  const fourth = dispatch(getCombinationQuoteThunk());
  dispatch(obpActions.clearSelectedChoices());
  asked[3]?.answer();
  await fourth;
  expect(getBets()).toEqual([]);
  expect(getIsRequestingBets(store.getState())).toBe(false);
});

test.each([
  ['its card', obpActions.removeChoiceByUser],
  ['the betslip', obpActions.clearSelectedChoice],
] as const)('a refused choice that is taken off on %s, and chosen again, has no bets yet', async (_place, remove) => {
  const { store, dispatch, asked, select } = openBetslip();
  const quotes = ['a', 'b', 'c'].map(select);
  const choiceFailures = [{ failedChoice: 'c', failureCode: 'CHOICE_SUSPENDED' as const }];
  asked[2]?.answer({ ...answerFor(['a', 'b']), choiceFailures });
  await quotes[2];
  expect(getIsSelectionQuoted(store.getState())).toBe(true);
  dispatch(remove({ choiceId: 'c', storeKey }));
  void select('c');
  expect(getIsSelectionQuoted(store.getState())).toBe(false);
});

test('however fast a live game has news, its last price stays on show', async () => {
  const { store, dispatch, asked, select } = openBetslip();
  const quotes = ['a', 'b'].map(select);
  asked[1]?.answer();
  await quotes[1];
  for (let news = 2; news < 6; news += 1) {
    void dispatch(getCombinationQuoteThunk());
    expect(getIsRequestingBets(store.getState())).toBe(false);
    // The answer to the news before.
    if (news > 2) asked[news - 1]?.answer();
    await quotes[1];
  }
  await vi.waitFor(() => expect(getIsRequestingBets(store.getState())).toBe(false));
  void select('c');
  expect(getIsRequestingBets(store.getState())).toBe(true);
});

test('a selection whose game is no longer known is not dropped in silence', async () => {
  const { store, dispatch, asked, select } = openBetslip();
  const choice = { id: 'lost', sportexEventId: '2', status: 'ACTIVE' };
  const experience = { eventId: '1', rampEventId: 'r1' };
  dispatch(obpActions.setInitialChapiExperience({ experience, choices: { lost: choice } }));
  dispatch(obpActions.selectChoiceByUser({ choiceId: 'lost', storeKey }));
  const quote = select('a');
  asked[0]?.answer();
  await quote;
  expect(asked[0]?.ids).toEqual(['a']);
  expect(getIsAnySelectionInError(store.getState())).toBe(true);
});

test('a quote from before a log-in or a log-out says nothing of the rewards of whoever is there now', async () => {
  const { store, dispatch, asked, select } = openBetslip();
  const logIn = () => {
    dispatch(accountActions.setUserDetails({ userId: 'ann' }));
    dispatch(accountActions.setSessionDetails({ created: null }));
  };
  const quoteDuring = async (change = () => {}) => {
    const quote = dispatch(getCombinationQuoteThunk());
    change();
    asked.at(-1)?.answer();
    await quote;
    return store.getState().obp.rewards[storeKey]?.isForNobody;
  };
  void select('a');
  expect(await quoteDuring(logIn)).toBe(true);
  expect(await quoteDuring()).toBe(false);
  expect(await quoteDuring(() => dispatch(accountActions.logout()))).toBe(true);
  expect(store.getState().obp.rewards[storeKey]).toEqual({ bonusBet: {}, profitBoost: {}, isForNobody: true });
});

test.each([
  { reward: 'bonus bet', id: '71', typed: undefined },
  { reward: 'bonus bet', id: '71', typed: 10 },
  { reward: 'boost', id: '77', typed: 10 },
])('a $reward that is gone leaves its bet with what was typed: $typed', async ({ id, typed }) => {
  const { store, dispatch, asked, select } = openBetslip();
  const quote = select('a');
  asked[0]?.answer();
  await quote;
  const betKey: ObpBetKey = { id: BetId.OBP_SINGLE, storeKey, choiceId: 'a' };
  if (typed) {
    const change = { betKey, inputField: BetInputField.WAGER, text: String(typed) };
    dispatch(obpActions.changeBetFieldByUser(change));
  }
  dispatch(obpActions.applyReward({ betKey, id }));

  const getAppliedId = () => getMainBetCombination(store.getState())?.appliedRewardId;
  const quoteAgain = async (hasRewards: boolean) => {
    const next = dispatch(getCombinationQuoteThunk());
    asked.at(-1)?.answer(answerFor(['a'], hasRewards));
    await next;
  };
  await quoteAgain(true);
  expect(getAppliedId()).toBe(id);
  await quoteAgain(false);
  expect(getAppliedId()).toBeUndefined();
  expect(getEntryValueFromBetKey(store.getState(), betKey)?.WAGER.decimal).toBe(typed);
});

test.each([
  ['is used up in part', (quote: QuoteAnswer) => ({ ...quote, wallets: [{ ...wallets[0], amount: 15 }] }), 15],
  [
    'is left for other bets only',
    ({ betCombinations: [bet, ...others], ...quote }: QuoteAnswer) => ({
      ...quote,
      betCombinations: [{ ...bet, applicableWallets: [] }, ...others],
    }),
    undefined,
  ],
])('a bonus bet that %s never costs the customer’s own money', async (_name, change, wager) => {
  const { store, dispatch, asked, select } = openBetslip();
  const quotes = ['a', 'b'].map(select);
  asked[1]?.answer();
  asked[0]?.answer();
  await Promise.all(quotes);
  const betKey: ObpBetKey = { id: BetId.OBP_SINGLE, storeKey, choiceId: 'a' };
  dispatch(obpActions.applyReward({ betKey, id: '71' }));
  const next = dispatch(getCombinationQuoteThunk());
  asked[2]?.answer(change(answerFor(['a', 'b'])) as QuoteAnswer);
  await next;
  expect(getEntryValueFromBetKey(store.getState(), betKey)?.WAGER.decimal).toBe(wager);
});

test('of two bets with a boost each, one keeps it when one token is left', async () => {
  const { store, dispatch, asked, select } = openBetslip();
  const answerWith = (...tokenIds: string[]) => {
    const { betCombinations, ...quote } = answerFor(['a', 'b']);
    const edgeOffers = tokenIds.map((tokenId) => ({ ...boost, tokenId }));
    return { ...quote, betCombinations: betCombinations.map((bet) => ({ ...bet, edgeOffers })) };
  };
  const quotes = ['a', 'b'].map(select);
  asked[1]?.answer(answerWith('77#1', '77#2'));
  asked[0]?.answer();
  await Promise.all(quotes);
  for (const choiceId of ['a', 'b']) {
    const betKey: ObpBetKey = { id: BetId.OBP_SINGLE, storeKey, choiceId };
    dispatch(obpActions.changeBetFieldByUser({ betKey, inputField: BetInputField.WAGER, text: '5' }));
    dispatch(obpActions.applyReward({ betKey, id: '77' }));
  }
  const getRewardIds = () => listBets(store.getState().obp.betCombinations[storeKey]).map((bet) => bet.appliedRewardId);
  expect(getRewardIds()).toEqual(['77', '77']);
  const next = dispatch(getCombinationQuoteThunk());
  asked[2]?.answer(answerWith('77#2'));
  await next;
  expect(getRewardIds()).toEqual(['77', undefined]);
});
