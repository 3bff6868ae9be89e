/*
 * Renders the whole round robin screen over a prepared store and checks it as a user would meet
 * it: wagers during repricing, the minimum of selections, and the rewards drawer. Each test calls
 * open, which builds a state of three selections with two bets, and varies just the part it is
 * about.
 */
import { expect, test } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import type { Reward } from '#/rewards/model/rewardKinds';
import type { RootState } from '#/store/storeTypes';
import { renderInApp } from '#/testing/renderInApp';
import { betslipActions, INITIAL_BETSLIP_STATE } from '../../model/betslipSlice';
import type { BetWithOdds } from '../../model/betslipTypes';
import { multipleOf, openRunner, singleOf, wagered } from '../../model/selectors/testBetslipState';
import RoundRobinScreen from './RoundRobinScreen';

/**
 * The same ids key the prices, the singles and the legs of the bets, so they have to agree in all
 * three places.
 */
const ids = ['a-1', 'b-1', 'c-1'];

/**
 * Stopped names a selection to suspend. Bets are spread last, so a test can replace a default bet
 * by using its key, as the rewards test does with TREBLE.
 */
function open({ stopped, bets }: { stopped?: string; bets?: Record<string, BetWithOdds> } = {}) {
  // Three selections taken two at a time make three pairs, hence three lines.
  const byTwos = multipleOf(ids, { betType: 'DOUBLE', numLines: 3, entryValue: wagered(5) }, 4);
  const infos = ids.map((id) => [id, { ...openRunner, runnerStatus: id === stopped ? 'SUSPENDED' : 'ACTIVE' }]);
  return renderInApp(<RoundRobinScreen />, {
    dependencies: { featureFlags: createTestFlags() },
    state: {
      cache: { runnerInfos: Object.fromEntries(infos) } as RootState['cache'],
      betslip: {
        ...INITIAL_BETSLIP_STATE,
        selections: Object.fromEntries(ids.map((id) => [id, singleOf(id, { name: id })])),
        selectionCount: ids.length,
        roundRobin: { bets: { TREBLE: multipleOf(ids, { betType: 'TREBLE' }, 8), DOUBLE: byTwos, ...bets } },
      },
    },
  });
}

test('a wager can be written on while prices move; the others wait for them', async () => {
  const { screen, store } = await open();
  const wagerOn = (bet: RegExp) => screen.getByRole('textbox', { name: bet }).first();
  await wagerOn(/By 2/).click();
  // The click has to come before this request: the field that is already in use when pricing
  // starts is the one expected to stay enabled.
  store.dispatch(betslipActions.implyBetsRoundRobinDataRequested());
  await expect.element(wagerOn(/parlay/)).toBeDisabled();
  await expect.element(wagerOn(/By 2/)).toBeEnabled();
  await wagerOn(/By 2/).fill('7');
  // The store is polled because the typed 7 may reach it, in place of the starting 5, after fill
  // has returned.
  await expect.poll(() => store.getState().betslip.roundRobin.bets.DOUBLE?.bet.entryValue.WAGER?.decimal).toBe(7);
});

test('three selections that can be bet on make a round robin', async () => {
  // One of three is suspended, which leaves two, one short of the minimum.
  const { screen } = await open({ stopped: 'c-1' });
  await expect.element(screen.getByText('Include 3 or more selections to place a Round Robin')).toBeVisible();
  // Nobody chooses what can't be bet on.
  expect(screen.getByRole('checkbox').elements()).toHaveLength(2);
});

test('the rewards of a bet on several games are chosen under the name of that bet', async () => {
  const rewards: Record<string, Reward> = {
    1: { id: 1, type: 'BONUS_BET', numberOfTokens: 1, balance: 10 },
    2: { id: 2, type: 'NO_SWEAT', numberOfTokens: 1 },
  };
  const rewardData = { rewards, bonusBets: ['1'], noSweatTokens: ['2'] };
  const TREBLE = multipleOf(ids, { betType: 'TREBLE', features: ['SGM_MULTIPLES'], rewardData }, 8);
  const { screen } = await open({ bets: { TREBLE } });
  await screen.getByRole('button', { name: /see all/ }).click();
  await expect.element(screen.getByRole('radio', { name: /Bonus Bet/ })).toBeVisible();
  // The cell gives its variant to its own details and to those in the drawer, so with the drawer
  // open the name is expected twice.
  expect(screen.getByText('Parlay+', { exact: false }).elements()).toHaveLength(2);
});
