/*
 * Drives the reward pills, the drawer and the bonus funds switch in a browser and checks what ends
 * up on the bet. The parlay tests start with open, which renders the rewards beside the wager
 * inputs on one store. After that they act as the customer through roles and labels, or dispatch
 * fresh prices, rewards and wallets as if they had just arrived. Results are read from the screen
 * or, through getBet and getLeg, from the store. The getters read the moment they are called,
 * whereas expect.element and expect.poll retry until the expectation holds.
 */
import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { walletActions } from '#/account/model/walletsSlice';
import { rootReducer } from '#/app/store/rootReducer';
import { createTestFlags } from '#/config/flags/testFlags';
import type { Reward } from '#/rewards/model/rewardKinds';
import { rewardsActions } from '#/rewards/model/rewardsSlice';
import { BetStateId } from '#/store/maths/betInput';
import { marketOf, openMarkets } from '#/testing/marketRecords';
import { renderInApp } from '#/testing/renderInApp';
import { betslipActions, INITIAL_BETSLIP_STATE } from '../model/betslipSlice';
import { combinationOf, documentOf } from '../model/document/testDocument';
import { PARLAY_BET_KEY } from '../model/entries/betKeys';
import { getBetFromBetKey } from '../model/selectors/betLookup';
import { multipleOf, singleOf } from '../model/selectors/testBetslipState';
import { BonusFundsSwitch } from './bonusFunds/BonusFundsSwitch';
import { BetInputs } from '../wager/BetInputs';
import { Rewards } from './Rewards';

/**
 * Wraps a decimal price in the nesting that a reward's odds have.
 */
const price = (decimalOdds: number) => ({ trueOdds: { decimalOdds: { decimalOdds } } });
/**
 * The odds fit the parlay at 3.0: it wins 2 for each 1 staked, 50% more makes that 3, and with the
 * stake back the price is 4.
 */
const boost: Reward = { id: 1, type: 'PROFIT_BOOST', numberOfTokens: 1, generosity: 50, odds: price(4) };
/**
 * The balance of 10 is what the drawer fills in as the wager once this reward is chosen.
 */
const bonusBet: Reward = { id: 2, type: 'BONUS_BET', numberOfTokens: 1, balance: 10 };
const legs = [
  { marketId: 'a', selectionId: 1 },
  { marketId: 'b', selectionId: 1 },
];
/**
 * Both legs are eligible, so the customer has to pick one; a test that needs a single candidate
 * narrows eligibleRunners.
 */
const earlyWin: Reward = { id: 3, type: 'EARLY_WIN', numberOfTokens: 1, offset: 7, eligibleRunners: legs };
/**
 * The field of the reward data that lists the ids of each type. A type that isn't here would end
 * up under the key "undefined", so add it before you pass such a reward to open.
 */
const listOf = {
  PROFIT_BOOST: 'profitBoosts',
  BONUS_BET: 'bonusBets',
  EARLY_WIN: 'earlyWins',
  BOOST_BUILDER: 'boostBuilders',
} as const;

/** A parlay at 3.0 that can take these rewards. */
async function open(...rewards: Reward[]) {
  const featureFlags = createTestFlags();
  // Rewards are stored by id, with a list of ids beside them for each type: boost and bonusBet
  // give rewards 1 and 2, profitBoosts ['1'] and bonusBets ['2']. Two rewards of one type write
  // the same full list twice, which does no harm.
  const rewardData = {
    rewards: Object.fromEntries(rewards.map((reward) => [reward.id, reward])),
    ...Object.fromEntries(
      rewards.map(({ type }) => [
        listOf[type as keyof typeof listOf],
        rewards.filter((reward) => reward.type === type).map(({ id }) => String(id)),
      ]),
    ),
  };
  const parlay = { betWithOdds: multipleOf(['a-1', 'b-1'], { rewardData }, 3) };
  // The names are what the leg choices show, so the tests find leg a as Jets and leg b as Bears.
  const selections = { 'a-1': singleOf('a-1', { name: 'Jets' }), 'b-1': singleOf('b-1', { name: 'Bears' }) };
  const { store, log } = await renderInApp(
    <>
      <BonusFundsSwitch />
      <Rewards betKey={PARLAY_BET_KEY} />
      <BetInputs betKey={PARLAY_BET_KEY} betName="Parlay" />
    </>,
    {
      dependencies: { featureFlags },
      state: {
        betslip: {
          ...INITIAL_BETSLIP_STATE,
          parlay,
          currentBetType: 'PARLAY',
          selections,
          selectionCount: legs.length,
        },
        cache: { runnerInfos: { 'b-1': { americanDisplayOdds: { americanOddsInt: 200 } } } } as never,
      },
    },
  );
  // The id of the applied reward and the text of the wager. The id is a string, so boost shows up
  // as '1', and an empty wager is turned into undefined to compare like one that was never
  // entered.
  const getBet = () => {
    const { rewardData: data, entryValue } = getBetFromBetKey(PARLAY_BET_KEY)(store.getState()) ?? {};
    return [data?.selectedReward, entryValue?.WAGER?.stringFormattedValue || undefined];
  };
  // The leg that an early win is placed on, as an object to compare with an entry of legs.
  const getLeg = () => getBetFromBetKey(PARLAY_BET_KEY)(store.getState())?.rewardData.selectedRewardLeg;
  // Enters a wager on the bet itself by dispatching the change, without the input on the screen.
  // The odds are the same 3 that open gives the parlay.
  const type = (text: string) => {
    const change = { betKey: PARLAY_BET_KEY, inputField: 'WAGER', text, decimalOdds: 3 } as const;
    store.dispatch(betslipActions.changeBetFieldByUser(change));
  };
  return { store, log, getBet, getLeg, type };
}
const press = (name: string | RegExp) => page.getByRole('button', { name }).click();
const choose = (name: string | RegExp) => page.getByRole('radio', { name }).click();

// With 10 staked the boosted price of 4 wins 10 × 3 = 30. Without the boost the price of 3 wins 10
// × 2 = 20, and the wager stays.
test('the only reward that fits goes on the bet with one press, and off with another', async () => {
  const { getBet, type } = await open(boost);
  type('10');
  await press('50% Profit Boost available.');
  expect(getBet()).toEqual(['1', '10']);
  await expect.element(page.getByLabelText('Parlay, To win, $30.00')).toBeVisible();
  await page.getByRole('switch').click();
  expect(getBet()).toEqual([undefined, '10']);
  await expect.element(page.getByLabelText('Parlay, To win')).toHaveValue('20.00');
});

test('a reward that is kept for some customers carries their badge', async () => {
  // The reward starts with a tag but no icons. The badge can appear only after setRewards brings
  // the icons, which shows that the pill picks up reward details that come later.
  const { store } = await open({ ...boost, exclusivity: { tag: 'VIP' } });
  const exclusivity = { tag: 'VIP', icons: { betslipCompactBadge: 'data:image/gif;base64,R0lGODlhAQABAAAAACw=' } };
  store.dispatch(rewardsActions.setRewards({ rewardTokens: { 1: { ...boost, exclusivity } } }));
  await expect.element(page.getByRole('img', { name: 'Exclusive Reward Logo' })).toBeInTheDocument();
});

// Choices and wagers in the drawer are drafts. The bonus bet proposes its balance of 10, and a
// wager of 4 leaves 6 of it. The 500 typed next survives the change to the boost, yet the bet
// still has neither reward nor wager, both before and after Escape.
test('a reward that was only tried leaves the bet as it was, without a wager that nobody typed', async () => {
  const { getBet, type } = await open(boost, bonusBet);
  await press(/^2 rewards available/);
  await choose(/Bonus Bet/);
  const wager = page.getByRole('dialog').getByLabelText(/Wager/);
  await expect.element(wager).toHaveValue('10');
  await wager.fill('4');
  await expect.element(page.getByText('remaining $6', { exact: true })).toBeVisible();
  await wager.fill('500');
  await choose(/Profit Boost/);
  await expect.element(wager).toHaveValue('500');
  expect(getBet()).toEqual([undefined, undefined]);
  await userEvent.keyboard('{Escape}');
  await expect.element(wager).not.toBeInTheDocument();
  expect(getBet()).toEqual([undefined, undefined]);

  // The second half starts from a wager on the bet, so that taking the applied reward off can be
  // seen to keep the 5.
  type('5');
  await press(/^2 rewards available/);
  await choose(/Profit Boost/);
  await press('Add reward');
  expect(getBet()).toEqual(['1', '5']);
  await press(/Profit Boost applied/);
  await choose(/Bonus Bet/);
  await press('Don’t use');
  // Polls because the bet may change a little after the press.
  await expect.poll(getBet).toEqual([undefined, '5']);
});

// The new price of 2 arrives while the drawer is open. Once it closes, 10 staked wins 10 × 1 = 10,
// where the old price of 3 would have shown 20.
test('a price that moves while the rewards are looked at counts for what the bet wins', async () => {
  const { store, type } = await open(boost, bonusBet);
  type('10');
  await press(/^2 rewards available/);
  // The bet's present reward data goes back in with the new price, so the price is all that
  // changes; without it the rewards would vanish too.
  const rewardData = getBetFromBetKey(PARLAY_BET_KEY)(store.getState())?.rewardData ?? { rewards: {} };
  const parlay = combinationOf(legs, 2, { rewardData });
  store.dispatch(betslipActions.implyBetsDataReceived(documentOf(legs, { parlay })));
  await userEvent.keyboard('{Escape}');
  await expect.element(page.getByRole('button', { name: 'Add reward' })).not.toBeInTheDocument();
  await expect.element(page.getByLabelText('Parlay, To win')).toHaveValue('10.00');
});

// A draft belongs to the set of legs it was made for. With two legs left the wager field is empty
// and nothing can be added, and when the third returns the boost and the 10 are there again.
test('what is tried for three legs isn’t meant for the two that a suspension leaves, and is there again with the third', async () => {
  const { store, getBet, type } = await open(boost, bonusBet);
  const rewardData = getBetFromBetKey(PARLAY_BET_KEY)(store.getState())?.rewardData ?? { rewards: {} };
  const third = { marketId: 'c', selectionId: 1 };
  const all = [...legs, third];
  // The document keeps all three legs while the parlay covers just the given runners, which is how
  // a suspended leg looks here.
  const priceParlay = (...runners: typeof legs) => {
    const parlay = combinationOf(runners, 3, { rewardData });
    store.dispatch(betslipActions.implyBetsDataReceived(documentOf(all, { parlay })));
  };
  // The third leg must be in the betslip before the prices for three legs arrive and before the
  // wager is typed, since the 10 is meant for the parlay of three.
  store.dispatch(betslipActions.addToBetslip({ newSelections: [third] }));
  priceParlay(...all);
  type('10');
  await press(/^2 rewards available/);
  await choose(/Profit Boost/);
  priceParlay(...legs);
  await expect.element(page.getByRole('dialog').getByLabelText(/Wager/)).toHaveValue('');
  await expect.element(page.getByRole('button', { name: 'Add reward' })).toBeDisabled();
  priceParlay(...all);
  await press('Add reward');
  expect(getBet()).toEqual(['1', '10']);
});

// Bonus Bet disappears from the new data, but the boost stays checked in the open drawer. After
// Escape a single reward is left, so its pill applies it with one press; no wager was typed, hence
// the undefined.
test('a reward that ends while the rewards are looked at takes no choice from the customer', async () => {
  const { store, getBet } = await open(boost, bonusBet);
  await press(/^2 rewards available/);
  await choose(/Profit Boost/);
  const parlay = combinationOf(legs, 3, { rewardData: { rewards: { 1: boost }, profitBoosts: ['1'] } });
  store.dispatch(betslipActions.implyBetsDataReceived(documentOf(legs, { parlay })));
  await expect.element(page.getByRole('radio', { name: /Bonus Bet/ })).not.toBeInTheDocument();
  await expect.element(page.getByRole('radio', { name: /Profit Boost/ })).toBeChecked();
  await userEvent.keyboard('{Escape}');
  await press('50% Profit Boost available.');
  expect(getBet()).toEqual(['1', undefined]);
});

// Empty reward data means two things. With isForNobody set, the choice drops off the bet without a
// word; the same empty data for a customer who is logged in brings the notice.
test('a reward that was chosen isn’t called lost while nobody is logged in', async () => {
  const { store, getBet } = await open(boost);
  await press('50% Profit Boost available.');
  const notice = page.getByText('The reward you chose no longer applies');
  const receivePrice = (isForNobody: boolean) => {
    const parlay = combinationOf(legs, 3, { rewardData: { rewards: {}, isForNobody } });
    store.dispatch(betslipActions.implyBetsDataReceived(documentOf(legs, { parlay })));
  };
  // This order matters: the notice has to be absent after the first price for its appearance after
  // the second to prove anything.
  receivePrice(true);
  expect(getBet()).toEqual([undefined, undefined]);
  await expect.element(notice).not.toBeInTheDocument();
  receivePrice(false);
  await expect.element(notice).toBeVisible();
});

// The switch asks for a leg instead of applying the reward at once. Confirm waits for a choice,
// and Cancel leaves the bet untouched. The +200 comes from the runner info that open puts in the
// cache for b-1.
test('an early win is for one leg, which the customer chooses', async () => {
  const { getBet, getLeg } = await open(earlyWin);
  await page.getByRole('switch').click();
  await expect.element(page.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  await press('Cancel');
  await expect.element(page.getByRole('button', { name: 'Confirm' })).not.toBeInTheDocument();
  expect(getBet()).toEqual([undefined, undefined]);
  await page.getByRole('switch').click();
  await choose(/^Bears, \+200/);
  await press('Confirm');
  expect(getLeg()).toEqual(legs[1]);
});

// With one eligible leg there is nothing to choose, so Bears shows up as a button without a press
// on a radio.
test('an early win that only one leg can have says which', async () => {
  await open({ ...earlyWin, eligibleRunners: legs.slice(1) });
  await page.getByRole('switch').click();
  await expect.element(page.getByRole('button', { name: /^Bears/ })).toBeVisible();
});

// The early win is missing from the new data while the leg choice is open, so that view has to
// give way to the rewards that remain.
test('an early win that ends while its leg is chosen makes room for the other rewards', async () => {
  const { store } = await open(earlyWin, bonusBet);
  await press(/^2 rewards available/);
  await choose(/Early Win/);
  await expect.element(page.getByRole('button', { name: 'Confirm' })).toBeVisible();
  const parlay = combinationOf(legs, 3, { rewardData: { rewards: { 2: bonusBet }, bonusBets: ['2'] } });
  store.dispatch(betslipActions.implyBetsDataReceived(documentOf(legs, { parlay })));
  await expect.element(page.getByRole('radio', { name: /Bonus Bet/ })).toBeVisible();
});

// Confirm settles the leg within the drawer, and Add reward puts it on the bet. The later move to
// Jets and to the bonus bet is never added, so Escape brings back reward 3 on Bears, which is
// legs[1].
test('who tries another leg or reward and leaves gets the early win back on its leg', async () => {
  const { getBet, getLeg } = await open(earlyWin, bonusBet);
  await press(/^2 rewards available/);
  await choose(/Early Win/);
  await choose(/^Bears/);
  await press('Confirm');
  await press('Add reward');
  await press(/Early Win applied/);
  await press(/^Bears/);
  await choose(/^Jets/);
  await press('Confirm');
  await expect.element(page.getByRole('button', { name: /^Jets/ })).toBeVisible();
  await choose(/Bonus Bet/);
  await userEvent.keyboard('{Escape}');
  await expect.poll(getBet).toEqual(['3', undefined]);
  expect(getLeg()).toEqual(legs[1]);
});

// Two early wins differ just in their id. The leg confirmed for the first must not carry over, so
// Confirm is disabled again for the second.
test('the leg of one early win is not chosen for another', async () => {
  await open(earlyWin, { ...earlyWin, id: 4 });
  await press(/^2 rewards available/);
  const tokens = page.getByRole('radio', { name: /Early Win/ });
  await tokens.first().click();
  await choose(/^Bears/);
  await press('Confirm');
  await tokens.last().click();
  await expect.element(page.getByRole('button', { name: 'Confirm' })).toBeDisabled();
});

// For a single, the drawer takes its name from the selection and shows the market under it. The
// names come from the market that openMarkets adds after the render.
test('the rewards of one selection stand under all that the betslip says of it', async () => {
  const rewards = { 1: boost, 2: bonusBet };
  const single = singleOf('1.1-7', { rewardData: { rewards, profitBoosts: ['1'], bonusBets: ['2'] } });
  const { store } = await renderInApp(<Rewards betKey={{ id: BetStateId.SINGLE, marketSelectionId: single.id }} />, {
    dependencies: { featureFlags: createTestFlags() },
    state: { betslip: { ...INITIAL_BETSLIP_STATE, selections: { [single.id]: single }, selectionCount: 1 } },
  });
  openMarkets(store, marketOf('1.1', { selectionId: 7, runnerName: 'Jets' }));
  await press(/^2 rewards available/);
  await expect.element(page.getByRole('dialog', { name: 'Jets' })).toBeVisible();
  await expect.element(page.getByRole('dialog').getByText('Moneyline')).toBeVisible();
});

test('the drawer makes room for how a reward works, and comes back with what was tried', async () => {
  const { store, getBet } = await open(boost, bonusBet);
  // Details are stored for the bonus bet alone, so there is an explanation to open for it and none
  // for the boost.
  store.dispatch(rewardsActions.setRewards({ rewardTokens: { '2#1': bonusBet } }));
  await press(/^2 rewards available/);
  await choose(/Bonus Bet/);
  await press('More information, Bonus Bets');
  await expect.element(page.getByText('Use a bonus bet in place of your own money.')).toBeVisible();
  // The explanation takes the place of the choices, so no radio may be left. The check before it
  // has already waited for the new view, so an immediate count is enough.
  expect(page.getByRole('radio').elements()).toHaveLength(0);
  await press('Go back');
  await expect.element(page.getByRole('radio', { name: /Bonus Bet/ })).toBeChecked();
  // Nobody knows how the boost works.
  await press('More information, Profit Boosts');
  await expect.element(page.getByRole('radio', { name: /Profit Boost/ })).toBeVisible();
  await press('Add reward');
  await expect.element(page.getByRole('radio')).not.toBeInTheDocument();
  // Nobody typed a wager: the 10 is the balance that the bonus bet proposed, and it reaches the
  // bet together with the reward.
  expect(getBet()).toEqual(['2', '10']);
});

// The parlay has two legs, which is the 5% step. The next step needs three, so the hint offers 15%
// for 1 more leg, and it shows once the reward is switched on.
test('a boost builder tells what another leg would bring', async () => {
  const generosityLadder = [
    { eligibleLegs: 2, generosity: 5 },
    { eligibleLegs: 3, generosity: 15 },
  ];
  // At 5% the win of 2 for each 1 staked becomes 2.1, hence the price of 3.1.
  const builder: Reward = { id: 4, type: 'BOOST_BUILDER', numberOfTokens: 1, generosity: 5, odds: price(3.1) };
  const { store } = await open(builder);
  store.dispatch(rewardsActions.setRewards({ rewardTokens: { 4: { ...builder, generosityLadder } } }));
  expect(page.getByText(/Add 1 more leg/).elements()).toHaveLength(0);
  await page.getByRole('switch').click();
  await expect.element(page.getByText('Add 1 more leg to get a 15% profit boost')).toBeVisible();
});

const USER_SPORTSBOOK_BONUS = { type: 'USER_SPORTSBOOK_BONUS', currency: 'USD', balance: 25 };
const bonusFunds = { coreAccountWallets: { USER_SPORTSBOOK_BONUS }, xSellWallets: {} };

// Switching on the bonus funds takes the boost off the bet. The explanation opens the first time;
// the two later presses switch the funds off and on again, and it must not return.
test('bonus funds take the place of a boost, and are explained once', async () => {
  const { store, getBet } = await open(boost);
  store.dispatch(walletActions.setWallets(bonusFunds));
  await press('50% Profit Boost available.');
  await page.getByRole('switch', { name: '$25.00 Bonus funds' }).click();
  expect(getBet()).toEqual([undefined, undefined]);
  await press('Got it');
  await expect.element(page.getByText('The Basics')).not.toBeInTheDocument();
  const funds = page.getByRole('switch', { name: '$25.00 Bonus funds' });
  await funds.click();
  await funds.click();
  expect(page.getByText('The Basics').elements()).toHaveLength(0);
});

// The rule is on the screen while the funds could still clash with a reward, and it goes away once
// the bonus bet is on the bet.
test('bonus funds rule out other rewards, but no bonus bet', async () => {
  const { store } = await open(bonusBet);
  store.dispatch(walletActions.setWallets(bonusFunds));
  const rule = page.getByText("Can't be used with promos or rewards");
  await expect.element(rule).toBeVisible();
  await press(/Bonus Bet.* available\./i);
  await expect.element(rule).not.toBeInTheDocument();
});

test('bonus funds that have been on since before are explained by the betslip alone', async () => {
  // Running the reducer on undefined gives a complete initial session, of which the test changes a
  // single flag.
  const { session } = rootReducer(undefined, { type: 'start' });
  const { store } = await renderInApp(
    <>
      <BonusFundsSwitch />
      <BonusFundsSwitch isFastBet />
    </>,
    { state: { session: { ...session, shouldUseBonusFunds: true } } },
  );
  store.dispatch(walletActions.setWallets(bonusFunds));
  await press('Got it');
  // One press must clear the explanation although two switches are rendered, so the fast bet
  // switch may not show one of its own.
  await expect.element(page.getByText('The Basics')).not.toBeInTheDocument();
});

test('who looks up what a reward is shows in analytics', async () => {
  const { log } = await open(bonusBet);
  await press(/information/i);
  // lastCall holds the arguments of the latest log call, so the event has to be the last thing
  // logged after the press.
  expect(log.mock.lastCall).toEqual(['Betslip Tooltip Opened', { module: 'fast_betslip' }]);
});
