/*
 * Runs the reward components in a browser against a real store. Each test calls open, which
 * renders the rows, selects two choices and feeds in a quote with a same game parlay and a single.
 * It then presses what is on screen or dispatches actions, and checks either the screen or getBet,
 * which gives the applied reward, the wager and the winnings. Most sums rest on the parlay paying
 * 2 per dollar, or 3 with the boost.
 */
import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { accountActions } from '#/account/model/accountSlice';
import { walletActions } from '#/account/model/walletsSlice';
import { createTestFlags } from '#/config/flags/testFlags';
import type { QuoteAnswer } from '#/services/betBuilder/choiceDocuments';
import { BetInputField } from '#/store/maths/betInput';
import { setShouldUseBonusFunds } from '#/store/session/sessionActions';
import { useStateSelector } from '#/store/useStateSelector';
import { oddsOf } from '#/testing/marketRecords';
import { renderInApp } from '#/testing/renderInApp';
import { BonusFunds } from '../betslip/BonusFunds';
import { BetId, type ObpBetKey } from '../model/bets/betIds';
import { obpActions } from '../model/obpSlice';
import { getEntryValueFromBetKey } from '../model/selectors/betslipSelectors';
import { getBetStateKeyForMainBet } from '../model/selectors/mainBetSelectors';
import { getBetCombinationFromBetKey } from '../model/selectors/rewardSelectors';
import { OBPRewardsContextProvider } from './OBPRewardsContext';
import { Rewards } from './Rewards';

const storeKey = 'global';
/**
 * Both keys have to match what open sets up: the event of the choices here, and the one choice of
 * the single below.
 */
const sameGame: ObpBetKey = { id: BetId.OBP_SAME_GAME, storeKey, eventId: '1' };
const single: ObpBetKey = { id: BetId.OBP_SINGLE, storeKey, choiceId: 'win' };

/**
 * The walletId is what applicableWallets refers to, and it comes back as the reward id "71", a
 * string.
 */
const bonusBet = { walletId: 71, type: 'BONUS_CASH', redeemable: false, amount: 25, label: 'Any sport' };
/**
 * A boost of 50% takes the parlay from +200 to +300, so a wager of 10 wins 30 instead of 20.
 */
const boost = { edge: 'PRICE_BOOST', tokenId: '77#1', generosity: 50, edgePrice: oddsOf(300) };
const withRewards = { applicableWallets: [71], edgeOffers: [boost] };

type Offers = Pick<QuoteAnswer['betCombinations'][number], 'applicableWallets' | 'edgeOffers'>;

/** A same game parlay at +200 and one of its legs at +100; without offers of its own, it takes the same rewards. */
async function open(offers: Offers, offersOfSingle = offers, rows = <Rewards betKey={sameGame} />) {
  createTestFlags({ SPRAVEN_PROFIT_BOOST_SGP_2_112: true });
  // The spread of more comes last, so the single's own offers replace the shared ones key by key.
  // A key that they leave out keeps the shared value; to take wallets away from the single, a test
  // has to pass an empty list.
  const bet = (choiceIds: string[], americanOdds: number, more: object) => ({
    choiceCombinations: choiceIds.map((choiceId) => ({ choiceId })),
    winAvgOdds: oddsOf(americanOdds),
    ...offers,
    ...more,
  });
  // The parlay has to stay first: tests take it by position, or cut it off with slice(1).
  const quote: QuoteAnswer = {
    betCombinations: [
      bet(['win', 'over'], 200, { features: ['SGM'] }),
      bet(['win'], 100, { betType: 'SINGLE', ...offersOfSingle }),
    ],
    choiceFailures: [],
    wallets: [bonusBet],
  };
  // The choice "corners" is known but neither selected nor quoted here; the test with three legs
  // adds it later.
  const choices = Object.fromEntries(
    ['win', 'over', 'corners'].map((id) => [id, { id, sportexEventId: '1', description: id }]),
  );
  // The rows are rendered before there is a bet, which Rewards answers with null until the quote
  // is in.
  const app = await renderInApp(rows);
  const { dispatch, getState } = app.store;
  dispatch(obpActions.setStoreKey({ experienceKey: '1-Kelvora', isGlobalBetslipEnabled: true }));
  dispatch(
    obpActions.setInitialChapiExperience({ experience: { eventId: '1', eventName: 'Foxes @ Otters' }, choices }),
  );
  for (const choiceId of ['win', 'over']) dispatch(obpActions.selectChoiceByUser({ choiceId, storeKey }));
  // The same quote goes to two actions, one for the bets and one for the rewards that fit them.
  dispatch(obpActions.receiveCombinationQuote(quote));
  dispatch(obpActions.receiveRewards(quote));
  // The state is read at each call, so a test can compare the bet before and after a press.
  const getBet = (betKey = sameGame) => {
    const { WAGER, TO_WIN } = getEntryValueFromBetKey(getState(), betKey) ?? {};
    return [getBetCombinationFromBetKey(getState(), betKey)?.appliedRewardId, WAGER?.decimal, TO_WIN?.decimal];
  };
  const type = (text: string, betKey = sameGame) =>
    dispatch(obpActions.changeBetFieldByUser({ betKey, inputField: BetInputField.WAGER, text }));
  return { dispatch, getBet, type, quote };
}

/**
 * When the main bet changes, the same Rewards gets another betKey. That is the case in which the
 * key on RewardsOfBet has to discard the drawer and its trial.
 */
function RewardsOfMainBet() {
  const betKey = useStateSelector(getBetStateKeyForMainBet);
  return betKey && <Rewards betKey={betKey} />;
}

const press = (name: string | RegExp) => page.getByRole('button', { name }).click();
const choose = (name: string | RegExp) => page.getByRole('radio', { name }).click();

test('a customer’s rewards are not there for whoever holds the phone after their log-out', async () => {
  const { dispatch } = await open({ applicableWallets: [71] });
  // Waiting for the switch first makes sure that its absence later is due to the log-out and not
  // to a row that has yet to appear.
  await expect.element(page.getByRole('switch')).toBeVisible();
  dispatch(accountActions.logout());
  await expect.element(page.getByRole('switch')).not.toBeInTheDocument();
});

test('the only reward of a bet goes on with one press, with its money, and off with another', async () => {
  const { getBet } = await open({ applicableWallets: [71] });
  await press('$25 Bonus Bet available.');
  // The bonus bet writes its 25 as the wager, which wins 50 at +200.
  expect(getBet()).toEqual(['71', 25, 50]);
  await page.getByRole('switch').click();
  expect(getBet()).toEqual([undefined, undefined, undefined]);
});

test('a built boost says what it is worth to this bet, not to a shorter one', async () => {
  // Both bets carry the same tokenId and differ only in generosity, so a value taken from the
  // wrong bet would show as 15%.
  const worth = (generosity: number) => ({ edgeOffers: [{ ...boost, edge: 'BOOST_BUILDER', generosity }] });
  await open(worth(20), worth(15));
  await expect.element(page.getByRole('button', { name: /20% Boost Builder available/ })).toBeVisible();
});

test('what is tried in the drawer touches the bet only when it is kept', async () => {
  const { getBet, type } = await open(withRewards);
  type('10');
  await press(/^2 rewards available/);
  await choose(/Profit Boost/);
  await expect.element(page.getByLabelText('To win, 30.00')).toBeVisible();
  await userEvent.keyboard('{Escape}');
  await expect.element(page.getByRole('radio').first()).not.toBeInTheDocument();
  // Escape has closed the drawer without keeping the boost, so the bet still wins 20 on its 10,
  // not the 30 that the drawer showed.
  expect(getBet()).toEqual([undefined, 10, 20]);

  await press(/^2 rewards available/);
  await choose(/Profit Boost/);
  // Still being written at the press.
  await page.getByLabelText(/^Wager/).fill('20');
  await press('Add reward');
  // The 20 that was just filled in counts, not the earlier 10, and wins 60 with the boost.
  expect(getBet()).toEqual(['77', 20, 60]);

  await press(/Profit Boost applied/);
  await press('Don’t use');
  // The reward goes but the typed wager stays, and 20 wins 40 again at the plain price.
  expect(getBet()).toEqual([undefined, 20, 40]);
});

test('a trial ends with its bet, and is meant for no other', async () => {
  const { dispatch, getBet, type, quote } = await open(withRewards, withRewards, <RewardsOfMainBet />);
  type('10');
  await press(/^2 rewards available/);
  await page.getByLabelText(/^Wager/).fill('500');
  // This quote holds just the single, so the parlay and its open drawer disappear.
  dispatch(obpActions.receiveCombinationQuote({ ...quote, betCombinations: quote.betCombinations.slice(1) }));
  await expect.element(page.getByRole('radio').first()).not.toBeInTheDocument();
  dispatch(obpActions.receiveCombinationQuote(quote));
  await expect.element(page.getByRole('button', { name: /^2 rewards available/ })).toBeVisible();
  // The drawer doesn't open again with the parlay's return, and the 500 tried in it has reached
  // neither bet.
  expect([page.getByRole('radio').elements(), getBet(), getBet(single)]).toEqual([
    [],
    [undefined, 10, 20],
    [undefined, undefined, undefined],
  ]);
});

test('what is tried for three legs isn’t meant for the two that a suspension leaves', async () => {
  const { dispatch, getBet, type, quote } = await open(withRewards);
  const [ofTwo] = quote.betCombinations;
  const choiceCombinations = ['win', 'over', 'corners'].map((choiceId) => ({ choiceId }));
  dispatch(obpActions.selectChoiceByUser({ choiceId: 'corners', storeKey }));
  // The bet with three legs reuses the offers and odds of the parlay, so that only its choices
  // differ from the quote that follows.
  dispatch(obpActions.receiveCombinationQuote({ ...quote, betCombinations: [{ ...ofTwo, choiceCombinations }] }));
  type('10');
  await press(/^2 rewards available/);
  await choose(/Profit Boost/);
  // The bet key stays the same with two legs, so the drawer remains open and its trial has to
  // start again by itself. The 10 belonged to the three legs, hence the empty wager.
  dispatch(obpActions.receiveCombinationQuote(quote));
  await expect.element(page.getByLabelText(/^Wager/)).toHaveValue('');
  await choose(/Profit Boost/);
  await press('Add reward');
  // Kept on its own, a boost brings no wager along, so both amounts stay undefined.
  expect(getBet()).toEqual(['77', undefined, undefined]);
});

test('a bonus bet that pays for another bet is out of reach', async () => {
  const { dispatch } = await open(withRewards);
  // With the bonus bet on the single, the parlay's pill counts 1 reward, though the drawer still
  // lists both.
  dispatch(obpActions.applyReward({ betKey: single, id: '71' }));
  await press(/^1 rewards? available/);
  await expect.element(page.getByRole('radio', { name: /Bonus Bet.*In use/ })).toBeDisabled();
});

test('bonus funds take the place of a boost', async () => {
  const { dispatch, getBet, type } = await open({ edgeOffers: [boost] });
  type('10');
  await press(/50% Profit Boost available/);
  expect(getBet()).toEqual(['77', 10, 30]);
  dispatch(setShouldUseBonusFunds(true));
  // The wager stays while the boost is off, so 10 wins 20 at the plain price. Once the funds are
  // off again, the boost returns without another press.
  expect(getBet()).toEqual([undefined, 10, 20]);
  await expect.element(page.getByRole('switch')).toBeDisabled();
  dispatch(setShouldUseBonusFunds(false));
  expect(getBet()).toEqual(['77', 10, 30]);
});

test('bonus funds pay what a bonus bet leaves of a wager, and for no boosted bet', async () => {
  const { dispatch, type } = await open(withRewards, withRewards, <BonusFunds />);
  const USER_SPORTSBOOK_BONUS = { type: 'USER_SPORTSBOOK_BONUS', currency: 'USD', balance: 25 };
  dispatch(walletActions.setWallets({ coreAccountWallets: { USER_SPORTSBOOK_BONUS }, xSellWallets: {} }));
  // A wager of 30 is more than the bonus bet's 25, which leaves 5 for the bonus funds to pay.
  type('30');
  const funds = page.getByRole('switch', { name: '$25.00 Bonus funds' });
  const rule = page.getByText("Can't be used with promos or rewards");
  dispatch(obpActions.applyReward({ betKey: sameGame, id: '77' }));
  await expect.element(funds).toBeDisabled();
  await expect.element(rule).toBeVisible();
  // This takes the place of the boost, since a bet has one applied reward at a time, and so the
  // funds can be used again.
  dispatch(obpActions.applyReward({ betKey: sameGame, id: '71' }));
  await expect.element(funds).toBeEnabled();
  await expect.element(rule).not.toBeInTheDocument();
});

test('where bets have a switch each, those of one kind of reward are used at a time', async () => {
  // The empty wallet list keeps the bonus bet off the single. Each bet then has exactly one reward
  // and shows a switch instead of a count.
  await open(
    { applicableWallets: [71] },
    { applicableWallets: [], edgeOffers: [boost] },
    <OBPRewardsContextProvider>
      <Rewards betKey={sameGame} />
      <Rewards betKey={single} />
    </OBPRewardsContextProvider>,
  );
  // This shares the type BONUS_BET through the provider, and the single's boost is of another
  // type. Pressing again clears the shared type and frees it.
  await press('$25 Bonus Bet available.');
  await expect.element(page.getByRole('button', { name: /Profit Boost/ })).toBeDisabled();
  await press('$25 Bonus Bet applied.');
  await expect.element(page.getByRole('button', { name: /Profit Boost/ })).toBeEnabled();
});
