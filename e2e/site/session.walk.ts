/*
 * Logs in, and joins, through the account page that the site shows in a frame. One walk does so
 * across two origins, the other on the way to a linked page.
 */
import { afterEach, beforeEach, test } from 'vitest';
import { openSite } from './openSite.ts';

let site: Awaited<ReturnType<typeof openSite>>;
beforeEach(async () => void (site = await openSite()));
afterEach(() => site.close());

test('a log-in reaches a site that has another origin than the account’s pages', async () => {
  const elsewhere = await site.openTab('/live', 'http://localhost:8080');
  await elsewhere.logIn();
});

test('who follows a link logs in or joins on the way, and sees what it leads to', async () => {
  const { page, text } = await site.openTab('/deposit');
  const accountPage = page.frameLocator('iframe[title="Web page"]');
  await accountPage.getByRole('button', { name: 'Log in' }).waitFor();
  // This button belongs to the site around the frame: text() doesn't look into frames, so what
  // follows goes through accountPage.
  await text('Join now').click();
  await accountPage.getByLabel('Email').fill('new@post.example');
  await accountPage.getByLabel('Password').fill('long enough');
  await accountPage.getByRole('button', { name: 'Join' }).click();
  await accountPage.getByText('Your balance is $1,000.00.').waitFor();
});
