/*
 * Checks where a customer may play: by choice outside the live regions, by answer after
 * travelling, by consent on crossing a border, and not at all abroad. The app runs in an iframe,
 * while the buttons that move the phone or send it to the background are on the page around it;
 * hence the two sets of helpers. The region is read from local storage after each step, and most
 * starts are made on the same phone, so that what was stored before carries over.
 */
import { afterEach, expect, test } from 'vitest';
import { openPhone } from '../phone/browser/openPhone.ts';
import { logIn } from './logIn.ts';

let phone: Awaited<ReturnType<typeof openPhone>>;
afterEach(() => phone.close());

const app = () => phone.page.frameLocator('iframe');
const button = (name: string) => app().getByRole('button', { name, exact: true });
const home = () => app().getByRole('tab', { name: 'Home' });
/** On the panel beside the phone. */
const press = (name: string) => phone.page.getByRole('button', { name, exact: true }).click();
/** Starts the app anew on the same phone. */
const restart = (query = '') => phone.page.goto(`${phone.server.url}/${query}`);

/** The region that the running app belongs to. */
const region = () => phone.page.evaluate(() => localStorage.getItem('lastKnownLiveRegion'));

test('outside the live regions the customer chooses one, and plays there from the next start on', async () => {
  phone = await openPhone('/?place=outside');
  await button('Select region Ohio').click();
  await home().waitFor();

  await restart('?place=outside');
  await home().waitFor();
  expect(await region()).toBe('OH');

  // Whoever has been away for more than an hour may choose anew.
  await press('Background');
  // The second frame is the app's own. Its clock is put 3,700 seconds ahead, which is 100 more
  // than an hour, before the app comes to the foreground and can look at the time.
  await phone.page.frames()[1]?.evaluate(() => {
    const later = Date.now() + 3_700_000;
    Date.now = () => later;
  });
  await press('Foreground');
  await button('Select region Arizona').click();
  await home().waitFor();
  expect(await region()).toBe('AZ');
});

test('a customer who has travelled is asked where to play until they answer', async () => {
  phone = await openPhone('/?region=PA');
  await home().waitFor();
  await restart();
  // Closing the question is no answer, so the next start has to ask again.
  await button('Close modal window').click();

  await restart();
  await button("I'm in a different state").click();
  await button('Select region Arizona').click();
  await expect.poll(region).toBe('AZ');
  await home().waitFor();
  // The count doesn't wait, so it is taken once the home tab is there.
  expect(await app().getByText('Location confirmation').count()).toBe(0);

  // Arizona was chosen, yet the phone is still in NJ, so this start asks once more; after the yes
  // the following one doesn't.
  await restart();
  await button("Yes, I'm in NJ").click();
  await restart();
  await home().waitFor();
  expect(await app().getByText('Location confirmation').count()).toBe(0);
});

test('who crosses a border while the app is open can go on playing in the other state', async () => {
  phone = await openPhone('/');
  await logIn(phone.screen);
  await phone.text('$1,000.00').waitFor();
  await phone.page.route(/qv-regions\/region/, async (route) => {
    // The real answer is fetched and only its region replaced, so the rest keeps the shape the app
    // expects. The route has to stand before the phone is moved.
    const response = await route.fetch();
    await route.fulfill({ response, json: { ...(await response.json()), region: 'IL' } });
  });
  await app().getByRole('tab', { name: 'My Bets' }).click();
  await phone.page.getByText('Outside', { exact: true }).click();
  await button("Yes, I'm in IL").click();
  await expect.poll(region).toBe('IL');
  // The page that was open opens again.
  await phone.text('Transaction fee').waitFor();
  await phone.text('No active bets').waitFor();
});

test('where the app may not be used there is no way on', async () => {
  phone = await openPhone('/?place=abroad&playStoreGeoBlockEnabled=true');
  const refusal = app().getByRole('alertdialog', { name: 'Whoops' });
  await refusal.waitFor();
  await press('Back');
  expect(await refusal.getByRole('button').count()).toBe(0);
  // The dialog must outlast the Back button and offer none of its own.
  expect(await refusal.isVisible()).toBe(true);
  expect(await home().count()).toBe(0);
});
