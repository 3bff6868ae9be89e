import { expect, test } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import type { RootState } from '#/store/storeTypes';
import { renderInApp } from '#/testing/renderInApp';
import { betslipActions, INITIAL_BETSLIP_STATE } from '../../model/betslipSlice';
import { multipleOf, openRunner, singleOf, wagered } from '../../model/selectors/testBetslipState';
import RoundRobinScreen from './RoundRobinScreen';

const ids = ['a-1', 'b-1', 'c-1'];

function open(stopped?: string) {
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
        roundRobin: { bets: { TREBLE: multipleOf(ids, { betType: 'TREBLE' }, 8), DOUBLE: byTwos } },
      },
    },
  });
}

test('a wager can be written on while prices move; the others wait for them', async () => {
  const { screen, store } = await open();
  const wagerOn = (bet: RegExp) => screen.getByRole('textbox', { name: bet }).first();
  await wagerOn(/By 2/).click();
  store.dispatch(betslipActions.implyBetsRoundRobinDataRequested());
  await expect.element(wagerOn(/parlay/)).toBeDisabled();
  await expect.element(wagerOn(/By 2/)).toBeEnabled();
  await wagerOn(/By 2/).fill('7');
  await expect.poll(() => store.getState().betslip.roundRobin.bets.DOUBLE?.bet.entryValue.WAGER?.decimal).toBe(7);
});

test('three selections that can be bet on make a round robin', async () => {
  const { screen } = await open('c-1');
  await expect.element(screen.getByText('Include 3 or more selections to place a Round Robin')).toBeVisible();
  // Nobody chooses what can't be bet on.
  expect(screen.getByRole('checkbox').elements()).toHaveLength(2);
});
