/*
 * Drives the hook through a real store and reads the key it returns as text on the screen. The
 * steps build on each other, since what is shown during pricing depends on the key that was
 * settled before it.
 */
import { Text } from 'react-native';
import { expect, test } from 'vitest';
import { renderInApp } from '#/testing/renderInApp';
import type { BetslipState } from '../model/betslipTypes';
import { singleOf } from '../model/selectors/testBetslipState';
import { useFastBetStateKey } from './useFastBetStateKey';

function ShownBet() {
  const betKey = useFastBetStateKey();
  return <Text>{betKey ? Object.values(betKey).join(' ') : 'no bet'}</Text>;
}

test('while bets are priced a multiple stays what it was, and a single shows at once', async () => {
  const { store, screen } = await renderInApp(<ShownBet />);
  const shows = (text: string) => expect.element(screen.getByText(text, { exact: true })).toBeVisible();
  // Swaps in a reducer that returns the patched state, so a test step can set any betslip field
  // without an action for it.
  function change(changes: Partial<BetslipState>) {
    const state = store.getState();
    const changed = { ...state, betslip: { ...state.betslip, ...changes } };
    store.replaceReducer(() => changed);
  }

  await shows('no bet');
  change({ selections: { 'A-1': singleOf('A-1') }, selectionCount: 2, currentBetType: 'PARLAY' });
  await shows('ParlayBetKeyId');
  change({ requestingBetslipBets: true, currentBetType: 'STRAIGHT' });
  await shows('SingleBetKeyId A-1');
  // Pricing still runs, so the multiple settled before the single comes back, not the new type.
  change({ currentBetType: 'SGP_PLUS' });
  await shows('ParlayBetKeyId');
  change({ requestingBetslipBets: false });
  await shows('SameGameMultipleKeyId');
});
