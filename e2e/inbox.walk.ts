/*
 * Takes a notification from its arrival to the page it leads to, and checks the number of unread
 * ones on the way. The panel beside the phone sends it and later ends the session. After that a
 * second customer logs in on the same phone, whose inbox must show nothing of the first one's.
 */
import { afterEach, expect, test } from 'vitest';
import { openPhone } from '../phone/browser/openPhone.ts';
import { fillLogIn, logIn } from './logIn.ts';
import { takeTime } from './takeTime.ts';

let phone: Awaited<ReturnType<typeof openPhone>>;
afterEach(() => phone.close());

/** On the panel beside the phone. */
const press = (name: string) => phone.page.getByText(name, { exact: true }).click();

test('a notification that arrives leads to its page; what one customer has read is new to the next', async () => {
  phone = await openPhone();
  const { text } = phone;
  // A frame locator finds the frame anew at each use, so it outlives the reload below.
  const screen = phone.page.frameLocator('iframe');
  const link = (name: string | RegExp) => screen.getByRole('link', { name }).filter({ visible: true });
  const home = screen.getByRole('tab', { name: 'Home' });
  await logIn(screen);
  await home.click();
  await link('Notifications, 4').waitFor();
  await press('Send a notification');
  // The count has gone from 4 to 5 without a reload.
  await link('Notifications, 5').dblclick();
  await link(/A boost for your parlay/).waitFor();
  await takeTime();
  await link(/A boost for your parlay/).dblclick();
  await text('Your rewards').waitFor();

  await phone.page.reload();
  // The last two lie below the edge of the screen.
  await link('Notifications, 2').click();
  await link(/A boost for your parlay/).waitFor();
  await takeTime();
  await screen.getByRole('button', { name: 'Close notifications, return to home' }).click();

  await press('End the session');
  await screen.getByText('Log back in', { exact: true }).click();
  await fillLogIn(screen, 'bob@example.com');
  // Bob starts with four unread ones of his own, though Ann had fewer left.
  await link('Notifications, 4').click();
  await link(/Follow every play/).waitFor();
  expect(await link(/A boost for your parlay/).count()).toBe(0);
});
