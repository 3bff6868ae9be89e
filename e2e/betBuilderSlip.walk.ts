/*
 * Fills the bet builder's betslip with selections from two games and then takes some away, once to
 * bet on the rest and once because time has closed them all. Both tests start from
 * `openFilledBetslip`, which leaves three selections and a customer who has just logged in. The
 * games come from the world behind the phone, whose clock the second test moves on.
 */
import { afterEach, expect, test } from 'vitest';
import { EventTypeId } from '../src/config/sports/eventTypeId.ts';
import { findNextGame } from './findNextGame.ts';
import { followLink, openLink } from './openLink.ts';

let phone: Awaited<ReturnType<typeof openLink>>;
afterEach(() => phone.close());

const HOUR_IN_MS = 3_600_000;
const button = (name: string | RegExp) => phone.screen.getByRole('button', { name }).filter({ visible: true }).first();

/** A guest with selections in two games, who logs in on the betslip. */
async function openFilledBetslip() {
  phone = await openLink('/', false);
  const game = findNextGame(phone, EventTypeId.AMERICAN_FOOTBALL);
  const other = findNextGame(phone, EventTypeId.AMERICAN_FOOTBALL, 1);
  // Follows the link within the running app, so what was selected in the first game is still there
  // when the second one opens.
  const open = ({ eventId }: typeof game) => followLink(phone, `/kelvora?eventId=${eventId}`);

  await open(game);
  await button(new RegExp(`^${game.home.name}, .*[+-]\\d+$`)).click();
  await button(/^Both Teams, Over .*[+-]\d+$/).click();
  await open(other);
  await button(new RegExp(`^${other.home.name}, .*[+-]\\d+$`)).click();
  await button(/go to Kelvora betslip$/).click();
  await button('Log in or join to bet').click();
  const page = phone.screen.getByRole('dialog', { name: 'Log in' });
  await page.getByLabel('Email').fill('ann@example.com');
  await page.getByLabel('Password').fill('correct horse');
  await page.getByRole('button', { name: 'Log in' }).click();
}

// Two selections of one game and one of another make three legs. Without the total, each game has
// a single leg, so the bet becomes a plain parlay, with a wager field of its own name.
test('what is left of a bet on several games is quoted anew, and placed', async () => {
  await openFilledBetslip();
  await phone.text(/^3.leg Same Game Parlay\+$/).waitFor();
  await button(/^Remove Total Points/).click();
  await phone.text(/^2.leg parlay$/).waitFor();
  await phone.screen.getByRole('textbox', { name: '2 leg parlay, Wager' }).fill('10');
  await button(/^Place \$10 bet/).click();
  await phone.text('Parlay placed!').waitFor();
});

test('selections that can’t be bet on any more wait to be removed', async () => {
  await openFilledBetslip();
  await phone.text(/^3.leg Same Game Parlay\+$/).waitFor();
  // Five hours on, both games are closed to bets. Nothing is pressed in between: the open betslip
  // has to notice by itself.
  phone.server.world().advance(5 * HOUR_IN_MS);
  await phone.text('These selections aren’t available right now').waitFor();
  // Read at once and not polled, so all three must be marked by the time the message shows.
  // Removing one then leaves two.
  expect(await phone.screen.getByText('Closed').filter({ visible: true }).count()).toBe(3);
  await button(/^Remove Total Points/).click();
  await expect.poll(() => phone.screen.getByText('Closed').filter({ visible: true }).count()).toBe(2);
  await button('Remove all selections').click();
  // The button that leads to the betslip goes away with the last selection.
  await button(/go to Kelvora betslip$/).waitFor({ state: 'hidden' });
});
