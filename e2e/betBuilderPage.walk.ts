/*
 * Moves between the bet builders of two games, and types a line by hand. The labels to look for
 * are put together from the games that `findNextGame` returns and from what the field itself
 * shows, so no team, player or number is written down here. Both tests also go back, once out of
 * the builder and once only out of the keyboard.
 */
import { afterEach, expect, test } from 'vitest';
import { EventTypeId } from '../src/config/sports/eventTypeId.ts';
import { findNextGame } from './findNextGame.ts';
import { openLink } from './openLink.ts';
import { takeTime } from './takeTime.ts';

let phone: Awaited<ReturnType<typeof openLink>>;
afterEach(() => phone.close());

const visible = { visible: true };
const button = (name: string | RegExp) => phone.screen.getByRole('button', { name }).filter(visible).first();
const tab = (name: string) => phone.screen.getByRole('tab', { name }).filter(visible).first();

test('a game leads to its bet builder, that to other games, and the way back keeps what is selected', async () => {
  phone = await openLink('/sports/football', false);
  const game = findNextGame(phone, EventTypeId.AMERICAN_FOOTBALL);
  const other = findNextGame(phone, EventTypeId.AMERICAN_FOOTBALL, 1);
  // Fits a label that begins with the home team and ends in a signed whole number, such as -110,
  // which is the price.
  const winner = () => button(new RegExp(`^${game.home.name}, .*[+-]\\d+$`));
  const toGame = ({ home, away }: typeof game) => button(`${away.abbreviation} @ ${home.abbreviation}`);

  await phone.text(game.name).click();
  await tab('Kelvora').click();
  await button('Start building').click();
  await winner().click();
  await toGame(other).click();
  await phone.text(other.name).waitFor();
  // The strip of games has moved to the open one.
  await takeTime();
  await toGame(game).click();
  // The first game is drawn again after the switch, so its button may take a moment to show that
  // it is still selected.
  await expect.poll(() => winner().getAttribute('aria-pressed')).toBe('true');

  // This button belongs to the page around the phone, not to the app. With something selected,
  // leaving has to be confirmed first.
  await phone.page.getByRole('button', { name: 'Back', exact: true }).click();
  await button('Leave Kelvora').click();
  await button('Start building').waitFor();
});

test('a line that was typed is chosen when “back” sends the keyboard away', async () => {
  phone = await openLink('/kelvora', false);
  const field = phone.screen
    .getByRole('textbox', { name: /line \d+$/ })
    .filter(visible)
    .first();
  // The label lists its parts between commas, with the player first. If the field shows 49, `line`
  // becomes 50, and the last step looks for a button of that player with “50 or more”.
  const [player] = (await field.getAttribute('aria-label'))?.split(',') ?? [];
  const line = Number(await field.inputValue()) + 1;
  await field.click();
  await field.fill(String(line));
  // Until it is there, “back” leaves the page.
  await phone.screen.waitForFunction(() => window.phone?.shell.device.value.isKeyboardOpen);
  // A press on the desk's own button would take the focus out of the phone.
  await phone.screen.evaluate(() => window.phone?.shell.goBack());
  // Nothing but “back” has ended the typing, so this button can only come from the line being
  // taken over as the keyboard closed.
  await button(new RegExp(`^${player}, .* ${line} or more, .*Yes`)).waitFor();
});
