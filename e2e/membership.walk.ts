/*
 * Takes invited customers through joining and leaving the paid membership. The app runs in an
 * iframe of the phone's page, and the shop in another iframe inside the app, so a walk moves
 * between three levels: the phone's buttons, the app and the shop. Both tests begin with
 * `openPhoneOfInvited`, which sets the experiment that makes the offer appear.
 */
import { afterEach, expect, test } from 'vitest';
import { openPhone } from '../phone/browser/openPhone.ts';
import { fillLogIn, logIn } from './logIn.ts';

let phone: Awaited<ReturnType<typeof openPhone>>;
afterEach(() => phone.close());

/** Unlike a frame, what it gives is still there after a restart. */
async function openPhoneOfInvited() {
  phone = await openPhone();
  await phone.standIn.post('/stand-in/experiments', { FEZZA_QVPRO_PHASE_II: { sanity: { cohort: 'INVITED' } } });
  // The experiment is set while the app already runs. The reload makes the app start again with
  // it.
  await phone.page.reload();
  const screen = phone.page.frameLocator('iframe');
  return {
    screen,
    shop: screen.frameLocator('iframe'),
    // The last visible match is taken, since pages that were left may still be in the document.
    button: (name: string) => screen.getByRole('button', { name }).filter({ visible: true }).last(),
    text: (words: string) => screen.getByText(words, { exact: true }).filter({ visible: true }).last(),
  };
}

test('who logs in after a customer whose session has ended in the shop gets an order of their own', async () => {
  const { screen, shop, button } = await openPhoneOfInvited();
  await logIn(screen);
  await button('Learn more').click();
  await button('Subscribe').click();
  await shop.getByText('Pay $9.99').waitFor();
  await phone.page.getByText('End the session', { exact: true }).click();
  await screen.getByText('Log back in', { exact: true }).click();
  await fillLogIn(screen, 'ben@example.com');
  await button('Subscribe').waitFor();
  // The shop of the first customer must be gone: the new one sees the offer with "Subscribe", not
  // a payment page that somebody else had opened.
  expect(await screen.locator('iframe').count()).toBe(0);
});

test('an invited customer joins the paid membership, has it after a restart, too, and leaves it again', async () => {
  const { screen, shop, button, text } = await openPhoneOfInvited();

  await logIn(screen);
  await button('Learn more').click();
  await button('Subscribe').click();
  await shop.getByText('Pay $9.99').click();
  await shop.getByText('Your payment has arrived.').waitFor();
  // Their receipt comes by mail: when they are back, the app hears that they are a member before they leave the shop.
  await phone.page.getByRole('button', { name: 'Background', exact: true }).click();
  // The wait has to begin before "Foreground" is pressed, or the answer could arrive before anyone
  // listens for it. It is awaited afterwards, so that the app has the news before the shop is
  // left.
  const answer = phone.page.waitForResponse(/qv-pro\/content/);
  await phone.page.getByRole('button', { name: 'Foreground', exact: true }).click();
  await answer;
  await shop.getByText('Back to the app').click();
  await text('You’re in').waitFor();
  await button('Start betting').click();

  await phone.page.reload();
  await screen.getByRole('tab', { name: 'Account' }).click();
  await text('You’re a member').waitFor();
  // Members see two boosts here. Once the membership has ended, at the close of this test, one is
  // left.
  await text('2 Profit Boosts').waitFor();

  await text('Quorvel Pro').click();
  await button('Manage').click();
  await shop.getByText('End membership').click();
  await shop.getByText('Back to the app').click();
  await expect.poll(() => button('Manage').count()).toBe(0);
  await button('close button').click();
  await text('More from every bet').waitFor();
  await text('1 Profit Boost').waitFor();
});
