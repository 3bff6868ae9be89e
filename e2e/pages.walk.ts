import { afterEach, expect, test } from 'vitest';
import { openPhone } from '../phone/browser/openPhone.ts';

let phone: Awaited<ReturnType<typeof openPhone>>;
afterEach(() => phone.close());

const price = /^[+-]\d{3,}$/;
const clock = /^Q\d \d+:\d\d/;
/** The pages below the one in front are there, too. */
const text = (words: string | RegExp) =>
  phone.screen.getByText(words, { exact: true }).filter({ visible: true }).first();
const back = () => phone.screen.getByLabel(/back/i).filter({ visible: true }).first().click();

test('from the home page to a sport and one of its games, and back to where it began', async () => {
  phone = await openPhone('/?region=NJ');
  await text('Popular Parlays').waitFor();
  await text(price).waitFor();
  await phone.screen.getByTestId('home-popnav-item-Soccer').click();
  await text('Futures').waitFor();

  const game = text(/ v /);
  const name = await game.innerText();
  await game.click();
  const [home = ''] = name.split(' v ');
  await text(home).waitFor();
  await text(price).waitFor();

  await back();
  await text(name).waitFor();
  await back();
  await text('Popular Parlays').waitFor();
});

test('the parlay hub groups parlays by the next games, and shows one sport alone', async () => {
  phone = await openPhone(
    `/?region=NJ&launchUrl=${encodeURIComponent('https://sportsbook.quorvel.example/parlay-hub')}`,
  );
  await text(/^\d+ Parlays$/).waitFor();
  await text(/ [AP]M ET$/).waitFor();
  await phone.screen.getByRole('tab', { name: 'Popular' }).click();
  await phone.screen.getByRole('button', { name: 'Sport: All sports' }).click();
  await phone.screen.getByRole('button', { name: 'Soccer' }).last().click();
  await phone.screen.getByRole('button', { name: 'Sport: Soccer' }).waitFor();
  await text(/Match Result/).waitFor();
  await text(/^\$10 wins/).click();
  await text(/Betslip/i).waitFor();
});

test('the live page follows the games', async () => {
  phone = await openPhone(`/?region=NJ&launchUrl=${encodeURIComponent('https://sportsbook.quorvel.example/live')}`);
  await text(clock).waitFor();
  const before = await text(clock).innerText();
  await phone.standIn.post('/stand-in/clock', { advanceMs: 60_000 });
  await expect.poll(async () => (await text(clock).innerText()) !== before, { timeout: 20_000 }).toBe(true);
});

test('a home page that the service fails to lay out twice can be asked for again', async () => {
  phone = await openPhone('/?region=NJ');
  // The page is asked for twice, and its tabs ahead of it.
  await phone.standIn.post('/stand-in/faults', {
    role: 'GATEWAY_BASE_URL',
    path: '/homepage',
    kind: 'status',
    status: 500,
    times: 3,
  });
  await phone.page.reload();
  const screen = phone.page.frameLocator('iframe');
  await screen.getByRole('button', { name: 'Try again' }).click();
  await screen.getByText('Popular Parlays').first().waitFor();
});

test('a page that was opened without a network shows itself once there is one; an unknown page is no failure', async () => {
  phone = await openPhone('/?region=NJ');
  await text('Popular Parlays').waitFor();
  const connect = (isConnected: boolean) =>
    phone.screen.evaluate((state) => window.phone?.shell.device.change(state), { isConnected });
  await connect(false);
  await phone.screen.getByRole('tab', { name: 'Live Now' }).click();
  await text(/re offline/).waitFor();
  await connect(true);
  await text(clock).waitFor();

  const link = (path: string) => `/?region=NJ&launchUrl=https://sportsbook.quorvel.example${path}`;
  await phone.page.goto(new URL(link('/navigation/nonsense'), phone.server.url).href);
  await phone.page.frameLocator('iframe').getByText('Page not found').waitFor();
});
