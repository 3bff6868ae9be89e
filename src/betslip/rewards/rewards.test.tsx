import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { walletActions } from '#/account/model/walletsSlice';
import { createTestFlags } from '#/config/flags/testFlags';
import type { Reward } from '#/rewards/model/rewardKinds';
import { renderInApp } from '#/testing/renderInApp';
import { betslipActions, INITIAL_BETSLIP_STATE } from '../model/betslipSlice';
import { combinationOf, documentOf } from '../model/document/testDocument';
import { PARLAY_BET_KEY } from '../model/entries/betKeys';
import { getBetFromBetKey } from '../model/selectors/betLookup';
import { multipleOf } from '../model/selectors/testBetslipState';
import { BonusFundsSwitch } from './bonusFunds/BonusFundsSwitch';
import { BetInputs } from '../screen/BetInputs';
import { Rewards } from './Rewards';

const price = (decimalOdds: number) => ({ trueOdds: { decimalOdds: { decimalOdds } } });
const boost: Reward = { id: 1, type: 'PROFIT_BOOST', numberOfTokens: 1, generosity: 50, odds: price(4) };
const bonusBet: Reward = { id: 2, type: 'BONUS_BET', numberOfTokens: 1, balance: 10 };
const legs = [
  { marketId: 'a', selectionId: 1 },
  { marketId: 'b', selectionId: 1 },
];
const earlyWin: Reward = { id: 3, type: 'EARLY_WIN', numberOfTokens: 1, offset: 7, eligibleRunners: legs };
const listOf = { PROFIT_BOOST: 'profitBoosts', BONUS_BET: 'bonusBets', EARLY_WIN: 'earlyWins' } as const;

/** A parlay at 3.0 that can take these rewards. */
async function open(...rewards: Reward[]) {
  createTestFlags();
  const rewardData = {
    rewards: Object.fromEntries(rewards.map((reward) => [reward.id, reward])),
    ...Object.fromEntries(rewards.map(({ type, id }) => [listOf[type as keyof typeof listOf], [String(id)]])),
  };
  const parlay = { betWithOdds: multipleOf(['a-1', 'b-1'], { rewardData }, 3) };
  const { store, log } = await renderInApp(
    <>
      <BonusFundsSwitch />
      <Rewards betKey={PARLAY_BET_KEY} />
      <BetInputs betKey={PARLAY_BET_KEY} betName="Parlay" />
    </>,
    {
      state: {
        betslip: { ...INITIAL_BETSLIP_STATE, parlay, currentBetType: 'PARLAY', selectionCount: legs.length },
      },
    },
  );
  const getBet = () => {
    const { rewardData: data, entryValue } = getBetFromBetKey(PARLAY_BET_KEY)(store.getState()) ?? {};
    return [data?.selectedReward, entryValue?.WAGER?.stringFormattedValue || undefined];
  };
  const type = (text: string) => {
    const change = { betKey: PARLAY_BET_KEY, inputField: 'WAGER', text, decimalOdds: 3, updatedBy: 'USER' } as const;
    store.dispatch(betslipActions.changeBetFieldByUser(change));
  };
  return { store, log, getBet, type };
}
const press = (name: string | RegExp) => page.getByRole('button', { name }).click();
const choose = (name: string | RegExp) => page.getByRole('radio', { name }).click();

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

test('a reward that was only tried leaves the bet as it was, without a wager that nobody typed', async () => {
  const { getBet, type } = await open(boost, bonusBet);
  await press(/^2 rewards available/);
  await choose(/Bonus Bet/);
  expect(getBet()).toEqual(['2', '10']);
  await userEvent.keyboard('{Escape}');
  await expect.poll(getBet).toEqual([undefined, undefined]);

  type('5');
  await press(/^2 rewards available/);
  await choose(/Profit Boost/);
  await press('Add reward');
  await press(/Profit Boost applied/);
  await choose(/Bonus Bet/);
  expect(getBet()).toEqual(['2', '5']);
  await press('Don’t use');
  await expect.poll(getBet).toEqual([undefined, '5']);
});

test('a price that moves while the rewards are looked at counts for what the bet wins', async () => {
  const { store, type } = await open(boost, bonusBet);
  type('10');
  await press(/^2 rewards available/);
  const rewardData = getBetFromBetKey(PARLAY_BET_KEY)(store.getState())?.rewardData ?? { rewards: {} };
  const parlay = combinationOf(legs, 2, { rewardData });
  store.dispatch(betslipActions.implyBetsDataReceived(documentOf(legs, { parlay })));
  await userEvent.keyboard('{Escape}');
  await expect.element(page.getByRole('button', { name: 'Add reward' })).not.toBeInTheDocument();
  await expect.element(page.getByLabelText('Parlay, To win')).toHaveValue('10.00');
});

test('an early win is for one leg, which the customer chooses', async () => {
  const { store } = await open(earlyWin);
  await press(/^1 reward available/);
  expect(page.getByRole('radio').elements()).toHaveLength(2);
  await page.getByRole('radio').nth(1).click();
  const { rewardData } = getBetFromBetKey(PARLAY_BET_KEY)(store.getState()) ?? {};
  expect(rewardData).toMatchObject({ selectedReward: '3', selectedRewardLeg: legs[1] });
});

test('bonus funds take the place of a boost, and are explained once', async () => {
  const { store, getBet } = await open(boost);
  const USER_SPORTSBOOK_BONUS = { type: 'USER_SPORTSBOOK_BONUS', currency: 'USD', balance: 25 };
  store.dispatch(walletActions.setWallets({ coreAccountWallets: { USER_SPORTSBOOK_BONUS }, xSellWallets: {} }));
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

test('who looks up what a reward is shows in analytics', async () => {
  const { log } = await open(bonusBet);
  await press(/information/i);
  expect(log.mock.lastCall).toEqual(['Betslip Tooltip Opened', { module: 'fast_betslip' }]);
});
