/*
 * Dispatches the action that hides the balance while the header is on screen, and expects the text
 * to leave the document without a new render by the test.
 */
import { expect, test } from 'vitest';
import { hideBalance } from '#/store/session/sessionActions';
import { renderInApp } from '#/testing/renderInApp';
import { BetslipHeader } from './BetslipHeader';

test('a balance that the customer hides from onlookers is hidden on betslips, too', async () => {
  const { screen, store } = await renderInApp(
    <BetslipHeader selectedLegsCount={3} title="Round Robin" spokenTitle="Round Robin" balance="Balance: $12.00" />,
  );
  await expect.element(screen.getByText('Balance: $12.00')).toBeVisible();
  store.dispatch(hideBalance(true));
  await expect.element(screen.getByText('Balance: $12.00')).not.toBeInTheDocument();
});
