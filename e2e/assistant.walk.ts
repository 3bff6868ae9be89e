/*
 * Puts a question to the assistant and moves a bet it proposes onto the betslip and off again. Two
 * frames are involved: question, answer and proposed bets are in a web page nested in the app,
 * while the wager field belongs to the app around it. The login goes through the shell and not
 * through a form.
 */
import { afterEach, expect, test } from 'vitest';
import { openLink } from './openLink.ts';

let phone: Awaited<ReturnType<typeof openLink>>;
afterEach(() => phone.close());

test('the assistant answers who is logged in, and what it proposes comes onto the betslip', async () => {
  phone = await openLink('/zib-ai');
  const { screen, text } = phone;
  await text('Location verification required').waitFor();
  await screen.evaluate(() =>
    window.phone?.shell.account.logIn({ email: 'ann@post.example', password: 'long enough' }),
  );
  const page = screen.frameLocator('iframe[title="Web page"]');
  await page.getByLabel('Your question').fill('Do the Gales & the Quills win?');
  await page.getByRole('button', { name: 'Ask' }).click();
  await page.getByRole('heading', { name: 'Westerlund Gales @ Quillhaven Quills' }).waitFor();
  await page.getByText('Balance $1,000.00').waitFor();

  await page.locator('.bet').first().click();
  await screen.getByRole('textbox', { name: /Wager/ }).waitFor();
  // Finds the chosen bet by its pressed state, so a second press is sure to hit the same one and
  // take it back.
  await page.locator('.bet[aria-pressed=true]').click();
  await screen.getByRole('textbox', { name: /Wager/ }).waitFor({ state: 'hidden' });
  expect(await page.locator('.bet[aria-pressed=true]').count()).toBe(0);
});
