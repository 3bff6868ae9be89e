import type { UnknownAction } from '@reduxjs/toolkit';
import { expect, test } from 'vitest';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { useAmountText } from '#/betslip/wager/useAmountText';
import { renderInApp } from '#/testing/renderInApp';
import { createFeatureMiddleware } from './featureMiddleware';

function Field({ send }: { send(text: string): void }) {
  const { text, setTyped } = useAmountText('', send, 60_000);
  return <input value={text} onChange={({ target }) => setTyped(target.value)} />;
}

test('what stands in a field reaches the store once, before other bets take the place of its own', async () => {
  const log: unknown[] = [];
  const { screen, store } = await renderInApp(<Field send={(text) => log.push(text)} />);
  await screen.getByRole('textbox').fill('10');
  const [amountsComeFirst] = createFeatureMiddleware();
  const pass = amountsComeFirst?.(store)((action) => log.push((action as UnknownAction).type));
  const removal = betslipActions.removeSelection({ marketSelectionId: '1-7' });
  for (const action of [betslipActions.retainSelections(), removal, removal]) pass?.(action);
  expect(log).toEqual([betslipActions.retainSelections.type, '10', removal.type, removal.type]);
});
