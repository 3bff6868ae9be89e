/*
 * Takes a popular parlay from its deep link to a placed bet, with one leg changed on the way. A
 * hook opens the link and another closes the phone it gave. The login comes only after the parlay
 * is on the page, and the labels of the legs are read on both sides of the edit, so that the
 * changed leg can be told from those that must stay.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { logIn } from './logIn.ts';
import { openLink } from './openLink.ts';
import { takeTime } from './takeTime.ts';

let phone: Awaited<ReturnType<typeof openLink>>;
beforeEach(async () => {
  phone = await openLink('/parlay-hub?tab=Popular');
});
afterEach(() => phone.close());

test('a popular parlay with another winner is the customer’s own bet', async () => {
  const { screen, text } = phone;
  const shown = (role: 'button' | 'link', name: string | RegExp) =>
    screen.getByRole(role, { name }).filter({ visible: true });
  await text('4 leg parlay').waitFor();
  await logIn(screen);
  await text('$1,000.00').waitFor();
  await screen.getByRole('tab', { name: 'Home' }).click();

  await shown('button', 'Edit Selections').first().click();
  await text('4 Leg Parlay').waitFor();
  const legs = shown('link', /^Selection \d of 4/);
  // The second part between commas is what gets compared: “Selection 4 of 4, Draw, …” would give “
  // Draw”. `legs` is a locator and looks the rows up anew at each call.
  const labels = () => legs.evaluateAll((rows) => rows.map((row) => row.getAttribute('aria-label')?.split(',')[1]));
  const before = await labels();
  await legs.last().click();
  await text('This does not add to your betslip yet').waitFor();
  const runners = screen.getByTestId('oddsButton').filter({ visible: true });
  // A runner that isn't pressed yet is needed, or the last leg would not change.
  await runners.and(screen.locator('[aria-pressed="false"]')).first().click();
  await shown('button', 'Update my selections').click();
  await text('Edit Selections').waitFor();
  const after = await labels();
  expect(after.slice(0, 3)).toEqual(before.slice(0, 3));
  expect(after[3]).not.toBe(before[3]);

  await takeTime();
  await shown('button', /^Add to betslip/).click();
  await screen.getByPlaceholder('0.00').filter({ visible: true }).first().fill('10');
  // The prices of live games may have moved: then the button says that, too.
  await shown('button', /place/i).last().click();
  await text(/placed!/).waitFor();
  await text('$990.00').waitFor();
});
