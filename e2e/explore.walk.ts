/*
 * Walks one customer over an explore page, which runs in an iframe on the app's screen, while the
 * betslip lies outside that frame. Presses on prices go into the frame and are checked on the
 * betslip. The wager is then placed on the betslip and checked in the frame, by its balance and
 * its pressed prices.
 */
import { afterEach, expect, test } from 'vitest';
import { openLink } from './openLink.ts';
import { takeTime } from './takeTime.ts';

let phone: Awaited<ReturnType<typeof openLink>>;
afterEach(() => phone.close());

test('what is pressed on an explore page is on the betslip, and the other way round, up to the placed bet', async () => {
  phone = await openLink('/explore');
  const { screen, text } = phone;
  const button = (name: RegExp | string) => screen.getByRole('button', { name }).filter({ visible: true }).last();
  await screen.evaluate(() =>
    window.phone?.shell.account.logIn({ email: 'ann@post.example', password: 'long enough' }),
  );
  const page = screen.frameLocator('iframe[title="Web page"]');
  await page.getByText('Balance $1,000.00').waitFor();
  // Until it has faded, it takes the presses.
  await screen.getByTestId('app-skeleton').waitFor({ state: 'detached' });
  const bets = page.locator('.bet');
  const pressed = page.locator('.bet[aria-pressed=true]');

  await bets.nth(2).click();
  // The betslip rises, over the next price.
  await screen.getByRole('textbox', { name: /Wager/ }).waitFor();
  await takeTime();
  await bets.nth(4).click();
  await text('2 leg parlay').waitFor();
  // A second press on the same price takes its leg off again. Of the third and the fifth price
  // just the fifth stays pressed, so the parlay becomes a straight bet.
  await bets.nth(2).click();
  await expect.poll(() => pressed.count()).toBe(1);
  await screen.getByRole('textbox', { name: /Wager/ }).fill('7.5');
  await button('Place $7.50 bet').click();
  await text('Straight bet placed!').waitFor();
  await button('Done').click();
  await page.getByText('Balance $992.50').waitFor();
  expect(await pressed.count()).toBe(0);
});
