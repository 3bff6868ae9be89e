/*
 * Builds a two-choice bet builder bet, applies at most one reward to it, places it, and compares
 * four accounts of the money: the betslip selectors, the receipt, the listed bet and the wallet.
 * Cases share one bench and one store, so buildBet clears the earlier choices and each case logs
 * in as a new customer. The bet key from buildBet links the steps, since rewards, wager and entry
 * values are looked up by it. The order matters: quote, wager, reward, then reading the promised
 * amounts, and only then placement.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { geolocationActions } from '#/account/model/geolocationSlice';
import { OBP_SOURCE } from '#/analytics/bets';
import { BetId, type ObpBetKey } from '#/bet-builder/model/bets/betIds';
import { obpActions } from '#/bet-builder/model/obpSlice';
import { parseReceiptScreen } from '#/bet-builder/model/receipts/parseReceiptScreen';
import { getChoices, getEntryValueFromBetKey, getWageredBets } from '#/bet-builder/model/selectors/betslipSelectors';
import { getBonusBetsAmountUsed, getRewards } from '#/bet-builder/model/selectors/rewardSelectors';
import { calculateFeesForInsufficientFunds } from '#/bet-builder/placement/betNow/betNowRules';
import { getBetNowProps } from '#/bet-builder/placement/betNow/getBetNowProps';
import { chapiEvents, getBetDefinitionDetails } from '#/bet-builder/placement/choiceBetDefinitions';
import { findInListedBets } from '#/bet-builder/placement/findInListedBets';
import { getCombinationQuote } from '#/bet-builder/quotes/getCombinationQuote';
import { Product } from '#/config/environment/product';
import { accountApiMethods } from '#/services/account/accountApiMethods';
import { chapiMethods } from '#/services/betBuilder/chapiMethods';
import { qibMethods, qpbMethods } from '#/services/betBuilder/choiceMethods';
import { MY_BETS_PARAMS } from '#/services/documents/myBets';
import { contentMethods } from '#/services/content/contentMethods';
import { BetInputField } from '#/store/maths/betInput';
import { dollarFormatter } from '#/store/maths/money';
import { type ServiceBench, startServiceBench } from './serviceBench.ts';

// What a reward makes of the bet builder's bet, from its quote to the balance, where each bet costs a fee.

let bench: ServiceBench;
let customers = 0;
beforeAll(async () => {
  bench = await startServiceBench({ ZEP_USE_CHAPI: true, SPRAVEN_PROFIT_BOOST_SGP_2_112: true }, 'IL');
});
afterAll(() => bench.close());
beforeEach(async () => {
  // The counter gives each case its own e-mail address, so that a balance, reward or listed bet of
  // one case is not met under the login of the next.
  customers += 1;
  await bench.logIn(`builder${customers}@example.com`);
  bench.store.dispatch(geolocationActions.locationPassed({ product: Product.SB, jwt: 'here' }));
});

const storeKey = 'global';

/** Who wins a game and how many points are scored, as one quoted bet. */
async function buildBet(): Promise<ObpBetKey> {
  const { dispatch, getState } = bench.store;
  const content = chapiMethods(bench.api);
  const { firstEvent = '' } = await content.getEventSwitcherData().promise;
  const { experience, choices, logicalClock } = await content.getInitialExperience({ eventId: firstEvent }).promise;
  if (!experience) throw new Error('No game has a bet builder.');
  const cards = Object.values(experience.content?.cards ?? {});
  // Takes the first choice of the first leg on each card and keeps two. Cards without legs or
  // choices add nothing, so the order of the cards decides which bet is built.
  const choiceIds = cards.flatMap(({ legs }) => legs?.[0]?.choiceId ?? []).slice(0, 2);
  dispatch(obpActions.setStoreKey({ experienceKey: '', isGlobalBetslipEnabled: true }));
  // The store outlives a single case. Old choices go first, then the experience with its choices
  // comes in, because the selections below name a choice by its id alone.
  dispatch(obpActions.clearSelectedChoices());
  dispatch(obpActions.setInitialChapiExperience({ experience, choices, logicalClock }));
  for (const choiceId of choiceIds) dispatch(obpActions.selectChoiceByUser({ choiceId, storeKey }));
  // The return value is not used: the quote gets dispatch and getState, and the test reads rewards
  // and odds from the store. Without the await they would be read too early.
  await getCombinationQuote({
    getCombinationQuote: qibMethods(bench.api).getCombinationQuoteForChoices,
    dispatch,
    getState,
    options: {
      choiceParams: choiceIds.map((choiceId) => ({ choiceId })),
      requiresQIBPricePolicy: false,
      isProfitBoostsEnabled: true,
    },
  });
  return { id: BetId.OBP_SAME_GAME, storeKey, eventId: firstEvent };
}

async function getBalance() {
  const { wallets } = await accountApiMethods(bench.api).getWallets.fetch().promise;
  return wallets.coreAccountWallets.SPORTSBOOK_PLAYABLE?.balance ?? 0;
}

// The charge is wager plus fee minus bonus used. 20 + 0.50 gives 20.50, boosted or not, while
// 14.35 + 0.50 - 10 gives 4.85. With no wager text, the amount is whatever the betslip holds once
// the reward is applied.
test.each([
  { name: 'no reward', reward: undefined, wager: '20', charge: 20.5 },
  { name: 'a boost', reward: 'PROFIT_BOOST', wager: '20', charge: 20.5 },
  { name: 'a bonus bet that pays for a part', reward: 'BONUS_BET', wager: '14.35', charge: 4.85 },
  { name: 'a bonus bet that pays for all, without a fee', reward: 'BONUS_BET', wager: undefined, charge: 0 },
])('$name: betslip, receipt, list of bets and balance agree to the cent', async ({ reward, wager, charge }) => {
  const { dispatch, getState } = bench.store;
  const betKey = await buildBet();
  if (wager) dispatch(obpActions.changeBetFieldByUser({ betKey, inputField: BetInputField.WAGER, text: wager }));
  // With no reward wanted, nothing should be found and both sides of the check are undefined. With
  // a named reward, a missing offer fails here and not later as a wrong amount.
  const chosen = getRewards(getState(), betKey)?.find(({ type }) => type === reward);
  expect(chosen?.type).toBe(reward);
  if (chosen) dispatch(obpActions.applyReward({ betKey, id: chosen.id }));

  const bets = getWageredBets(getState());
  // Read after applyReward, so that wager and winnings include what the reward changes.
  const { WAGER, TO_WIN } = getEntryValueFromBetKey(getState(), betKey) ?? {};
  // The fee calculation also gets the applied rewards, as the case paid wholly by a bonus bet has
  // to come out at 0.
  const fees = calculateFeesForInsufficientFunds(bets, getState().obp.rewards[storeKey]);
  expect((WAGER?.decimal ?? 0) + fees - getBonusBetsAmountUsed(getState(), bets)).toBeCloseTo(charge, 6);
  const toWin = dollarFormatter(TO_WIN?.decimal ?? 0);
  expect(getBetNowProps(getState(), OBP_SOURCE.BETSLIP).subTitle).toContain(toWin);

  // Fetched just before placement, so the difference below covers this one bet.
  const balance = await getBalance();
  const { betDefinitions } = getBetDefinitionDetails(getState(), bets, chapiEvents);
  const { respCode, result = [] } = await qpbMethods(bench.api).placeObpBet({
    customerRef: crypto.randomUUID(),
    acceptLowerOdds: false,
    useAvailableBonus: false,
    betDefinitions,
  }).promise;
  expect(respCode).toBe('SUCCESS');
  const receipt = parseReceiptScreen(result, 'IL');
  expect(receipt).toMatchObject({ totalWager: dollarFormatter(WAGER?.decimal ?? 0), potentialWinnings: toWin });
  expect(balance - (await getBalance())).toBeCloseTo(charge, 6);

  // Should the answer get lost, the list of bets makes the same receipt.
  const newestFirst = { sortDirection: MY_BETS_PARAMS.DESC, sortParameter: MY_BETS_PARAMS.PLACEMENT_DATE };
  const { getMyBets } = contentMethods(bench.api);
  const { bets: listed } = await getMyBets.fetch('key', false, 1, 1, undefined, [], newestFirst).promise;
  const found = findInListedBets(betDefinitions, Object.values(getChoices(getState())), listed);
  // Needed because the receipt below falls back to an empty result when no bet is found.
  expect(found).toBeDefined();
  // Its selections can't be reused, and say so in their ids.
  const fromList = JSON.stringify(parseReceiptScreen(found?.result ?? [], 'IL')).replaceAll('listed-', '');
  // The trip through JSON drops undefined fields, so the listed bet may know less than the
  // receipt, but what it does know must match.
  expect(receipt).toMatchObject(JSON.parse(fromList));
});
