/*
 * Follows one boosted bet of $20 through the bet builder's betslip, its receipt and My Bets, and
 * compares the amounts. The winnings aren't known beforehand: they are read from the button that
 * places the bet and then expected in the other two places. The customer logs in first, as the
 * rewards are chosen before the bet is placed.
 */
import { afterEach, test } from 'vitest';
import { EventTypeId } from '../src/config/sports/eventTypeId.ts';
import { findNextGame } from './findNextGame.ts';
import { logIn } from './logIn.ts';
import { followLink, openLink } from './openLink.ts';
import { takeTime } from './takeTime.ts';

let phone: Awaited<ReturnType<typeof openLink>>;
afterEach(() => phone.close());

const button = (name: string | RegExp) => phone.screen.getByRole('button', { name }).filter({ visible: true }).first();

test('a profit boost is worth the same on the bet builder’s betslip, its receipt and under My Bets', async () => {
  phone = await openLink('/', false);
  const { screen, text } = phone;
  await logIn(screen);
  await text('$1,000.00').waitFor();
  const game = findNextGame(phone, EventTypeId.AMERICAN_FOOTBALL);
  await followLink(phone, `/kelvora?eventId=${game.eventId}`);
  await button(new RegExp(`^${game.home.name}, .*[+-]\\d+$`)).click();
  await button(/^Both Teams, Over .*[+-]\d+$/).click();
  await button(/^2 selections on your/).click();

  await screen.getByRole('textbox', { name: '2 leg Same Game Parlay, Wager' }).fill('20');
  // The bet on both selections stands below those on one.
  await screen.getByRole('button', { name: '2 rewards available, see all.' }).last().click();
  await takeTime();
  await screen.getByRole('radio', { name: /Profit Boost/ }).click();
  await button('Add reward').click();
  const placeBet = button(/^Place \$20 bet.* boosted$/);
  // Takes the amount right before “boosted” and not the wager: from “Place $20 bet” followed by
  // “$45.67 boosted” it gets “$45.67”. It has to be read before the press, since the receipt takes
  // the place of the button.
  const [toWin = ''] = /\$[\d.]+(?= boosted)/.exec(await placeBet.innerText()) ?? [];
  await placeBet.click();
  await text(/placed!$/).waitFor();
  await text(toWin).waitFor();
  await button('Done').click();
  // Leads out of the bet builder, to where the tab of My Bets can be pressed.
  await phone.page.getByRole('button', { name: 'Back', exact: true }).click();

  await takeTime();
  await screen.getByRole('tab', { name: 'My Bets' }).click();
  await text('30% profit boost').waitFor();
  // My Bets counts the wager in: winnings of $45.67 stand there as $65.67. `slice(1)` takes off
  // the dollar sign so that the rest can be added up.
  await text(`$${(Number(toWin.slice(1)) + 20).toFixed(2)}`).waitFor();
  await text('$980.00').waitFor();
});
