/*
 * Visits the app's main pages on one phone that is opened without a login: home, a sport and a
 * game, the parlay hub and the live page. The last two tests take away the layout or the network
 * and check that the page recovers. Tests that load the phone's page anew go on with a fresh frame
 * locator, because `phone.screen` belongs to the page before.
 */
import { expect, test } from 'vitest';
import { openPhone } from '../phone/browser/openPhone.ts';
import { followLink, startBy } from './openLink.ts';
import { takeTime } from './takeTime.ts';
import { takeTurns } from './takeTurns.ts';

let phone: Awaited<ReturnType<typeof openPhone>>;
takeTurns({ open: () => openPhone() }, (next) => (phone = next));

/**
 * American odds have a sign and at least three digits, such as +150 or -110, which keeps point
 * lines like +7 out.
 */
const price = /^[+-]\d{3,}$/;
/**
 * The game clock of a live game, such as "Q3 7:05".
 */
const clock = /^Q\d \d+:\d\d/;
const back = () => phone.screen.getByLabel(/back/i).filter({ visible: true }).first().click();

test('from the home page to a sport and one of its games, and back to where it began', async () => {
  await phone.text('Popular Parlays').waitFor();
  await phone.text(price).waitFor();
  await phone.screen.getByTestId('home-popnav-item-Soccer').click();
  await phone.text('Futures').waitFor();

  // The first ones are under way, and may end at any moment.
  const name = await phone.screen.getByText(/ v /).filter({ visible: true }).last().innerText();
  // By now another may be the last: the page is drawn bit by bit.
  await phone.text(name).click();
  // The game's page is recognised by the home side alone: the part of the name before " v ".
  const [home = ''] = name.split(' v ');
  await phone.text(home).waitFor();
  await phone.text(price).waitFor();

  await back();
  await phone.text(name).waitFor();
  await takeTime();
  await back();
  await phone.text('Popular Parlays').waitFor();
});

test('the parlay hub groups parlays by the next games, and shows one sport alone', async () => {
  await followLink(phone, '/parlay-hub?tab=Popular');
  // The link itself has chosen this tab; nothing has been pressed yet.
  await phone.screen.getByRole('tab', { name: 'Popular', selected: true }).waitFor();
  await phone.screen.getByRole('tab', { name: 'Next to start' }).click();
  await phone.text(/^\d+ Parlays$/).waitFor();
  await phone.text(/ [AP]M ET$/).waitFor();
  await phone.screen.getByRole('tab', { name: 'Popular' }).click();
  await phone.screen.getByRole('button', { name: 'Sport: All sports' }).click();
  await phone.screen.getByRole('radio', { name: /Soccer$/ }).click();
  await phone.screen.getByRole('button', { name: 'Sport: Soccer' }).waitFor();
  await phone.text(/Match Result/).waitFor();
  await phone.text(/^\$10 wager wins/).click();
  await phone.text('Betslip').waitFor();
});

test('the live page follows the games', async () => {
  await followLink(phone, '/live');
  await phone.text(clock).waitFor();
  const before = await phone.text(clock).innerText();
  await phone.standIn.post('/stand-in/clock', { advanceMs: 60_000 });
  // The clock's text is compared with the one read before the minute was added, since its exact
  // value cannot be told in advance. The longer timeout leaves the page time to hear of the
  // change.
  await expect.poll(async () => (await phone.text(clock).innerText()) !== before, { timeout: 20_000 }).toBe(true);
});

test('a home page without a layout can be asked for again', async () => {
  // Makes the server answer the request for the home page with nothing, which is a reply without a
  // layout rather than a lost connection.
  const fault = { role: 'GATEWAY_BASE_URL', path: '/homepage', kind: 'answer', body: null };
  await phone.standIn.post('/stand-in/faults', fault);
  await phone.page.reload();
  const screen = phone.page.frameLocator('iframe');
  await screen.getByRole('button', { name: 'Try again' }).waitFor();
  // The fault has to go before the second try, or "Try again" would get the same empty answer.
  await phone.standIn.delete('/stand-in/faults');
  await screen.getByRole('button', { name: 'Try again' }).click();
  await screen.getByText('Popular Parlays').first().waitFor();
});

test('a page that was opened without a network shows itself once there is one; an unknown page is no failure', async () => {
  await phone.text('Popular Parlays').waitFor();
  const connect = (isConnected: boolean) =>
    phone.screen.evaluate((state) => window.phone?.shell.device.change(state), { isConnected });
  await connect(false);
  await phone.screen.getByRole('tab', { name: 'Live Now' }).click();
  await phone.text(/re offline/).waitFor();
  // Nothing is pressed after this: the page opened offline has to load by itself once the device
  // reports a network.
  await connect(true);
  await phone.text(clock).waitFor();

  // Starts the app anew by a link to a path it does not know. It has to say so, and not offer a
  // retry as for a failed request.
  await phone.page.goto(phone.server.url + startBy('/navigation/nonsense'));
  await phone.page.frameLocator('iframe').getByText('Page not found').waitFor();
});
