/*
 * Checks two notices in a rendered app: the switch for accepting other odds, and the banner with
 * its dialog. The first test follows the setting through the store and the logged events; the
 * second watches which callbacks the banner calls.
 */
import { expect, test, vi } from 'vitest';
import { renderInApp } from '#/testing/renderInApp';
import { alertActions } from '#/navigation/model/alertSlice';
import { AcceptOddsChanges } from './AcceptOddsChanges';
import { BetslipInfoBanner } from './BetslipInfoBanner';
import { DIALOG_ID_ACCEPT_ODDS_MOVEMENT } from './showAcceptOddsMovementAlert';

test('other odds are accepted at once; before they no longer are, the customer is asked', async () => {
  const { screen, store, log } = await renderInApp(
    <>
      <AcceptOddsChanges />
      <AcceptOddsChanges title="In another view" />
    </>,
  );
  const toggle = screen.getByRole('switch', { name: 'Accept odds changes' });
  const isAccepting = () => store.getState().betslip.acceptLowerOdds;
  await toggle.click();
  expect(isAccepting()).toBe(true);
  await toggle.click();
  // Still true: the second click raises the question, and the setting waits for the answer.
  expect(isAccepting()).toBe(true);
  // Plays the customer's press on the button that turns the setting off.
  store.dispatch(alertActions.actionAlert({ dialogId: DIALOG_ID_ACCEPT_ODDS_MOVEMENT, buttonId: 'neutral' }));
  expect(isAccepting()).toBe(false);
  // Two switches are mounted, yet one answer must be logged once, not once for each of them.
  expect(log.mock.calls.map(([name]) => name)).toEqual(['Odds Movement Toggled On', 'Odds Movement Toggled Off']);
});

test('a banner that is only looked into stays', async () => {
  const onInteraction = vi.fn();
  const onDismissInteraction = vi.fn();
  const onModalDismiss = vi.fn();
  const { screen } = await renderInApp(
    <BetslipInfoBanner isBannerVisible {...{ onInteraction, onDismissInteraction, onModalDismiss }} />,
  );
  await screen.getByText('Your selections from every game are here').click();
  await screen.getByRole('button', { name: 'Close modal window' }).click();
  expect(onInteraction).toHaveBeenCalledOnce();
  // Joins the calls of both mocks, so a call to either one, even without arguments, would leave an
  // entry and fail.
  expect([onDismissInteraction, onModalDismiss].flatMap(({ mock }) => mock.calls)).toEqual([]);
  await expect.element(screen.getByRole('dialog')).not.toBeInTheDocument();
  await screen.getByRole('button', { name: 'Got it' }).click();
  expect(onDismissInteraction).toHaveBeenCalledOnce();
  expect(onInteraction).toHaveBeenCalledOnce();
});
