/*
 * Opens account pages inside the app and checks what they can bring about there. The sign is the
 * app's requests for the balance, counted in the back-end's log: a deposit on the account page
 * must cause another, a stranger's page in the same frame must not. A second walk joins through a
 * promotion's link and ends at the rewards.
 */
import { afterEach, expect, test } from 'vitest';
import { openLink } from './openLink.ts';

let phone: Awaited<ReturnType<typeof openLink>>;
afterEach(() => phone.close());

/**
 * Two frames deep: the phone's page holds the app, and the app holds the web page.
 */
const webPage = () => phone.page.frameLocator('iframe').frameLocator('iframe[title="Web page"]');

/** A page shows before the app's skeleton has faded, and until then the skeleton takes the presses. */
const skeletonHasFaded = () =>
  phone.page.frameLocator('iframe').getByTestId('app-skeleton').waitFor({ state: 'detached' });

async function countBalanceRequests(): Promise<number> {
  const requests = await phone.standIn.get<{ path: string }[]>('/stand-in/requests?role=ACCOUNT_API');
  return requests.filter(({ path }) => path.endsWith('/wallets')).length;
}

test('an account page knows the customer and has its say in the app; a stranger’s page that follows it has not', async () => {
  phone = await openLink('/quick-deposit');
  await webPage().getByText('Log in to see yours.').waitFor();
  await skeletonHasFaded();
  await phone.screen.evaluate(() =>
    window.phone?.shell.account.logIn({ email: 'ann@post.example', password: 'long enough' }),
  );
  await webPage().getByText('Your balance is $1,000.00.').waitFor();

  await expect.poll(countBalanceRequests).toBeGreaterThan(0);
  // The log-in has the app ask for the balance too, so the count is taken only after such a
  // request has been seen.
  const before = await countBalanceRequests();
  await webPage().getByRole('button', { name: 'Add $25' }).click();
  await webPage().getByText('Your balance is $1,025.00.').waitFor();
  await expect.poll(countBalanceRequests).toBeGreaterThan(before);

  const afterDeposit = await countBalanceRequests();
  // Running a script needs the frame itself, which a frame locator doesn't give, so it is found by
  // its address.
  const accountPage = phone.page.frames().find((frame) => frame.url().includes('/quick-deposit'));
  // Another host name on the same port is another origin, though the same back-end answers.
  await accountPage?.evaluate(() => (location.href = `http://stranger.localhost:${location.port}/ACCOUNT_WEB/prize`));
  await webPage().getByText('It got 0 cookies from the app.').waitFor();
  // That nothing happens can't be polled for, so a request gets one second to show up.
  await new Promise((resolve) => setTimeout(resolve, 1000));
  expect(await countBalanceRequests()).toBe(afterDeposit);

  await phone.page.reload();
  await webPage().getByRole('link', { name: 'Back to the app' }).waitFor();
  await skeletonHasFaded();
  await webPage().getByRole('link', { name: 'Back to the app' }).click();
  await expect.poll(() => phone.page.frameLocator('iframe').locator('iframe').count()).toBe(0);
});

test('a new customer joins from the link to a promotion, and gets to it', async () => {
  phone = await openLink('https://account.nj.sportsbook.quorvel.example/join?promoCode=KICKOFF-BOOST');
  await webPage().getByLabel('Email').fill('new@post.example');
  await webPage().getByLabel('Password').fill('long enough');
  // Filling in needs no pointer, so only the press on Join has to wait for this.
  await skeletonHasFaded();
  await webPage().getByRole('button', { name: 'Join' }).click();
  await phone.screen.getByRole('heading', { name: 'Rewards' }).waitFor();
  await phone.screen.getByRole('tab', { name: /\$1,000/ }).waitFor();
});
