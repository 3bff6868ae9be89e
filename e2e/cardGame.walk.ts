/*
 * Picks a card in a promotion's game while the answer to the pick gets lost, then restarts the
 * app. The win must show in spite of the lost answer, and after the restart the game must count as
 * played.
 */
import { afterEach, expect, test } from 'vitest';
import { logIn } from './logIn.ts';
import { openLink } from './openLink.ts';
import { takeTime } from './takeTime.ts';

let phone: Awaited<ReturnType<typeof openLink>>;
afterEach(() => phone.close());

test('a card that was picked is picked, also when the answer is lost and the app starts anew', async () => {
  phone = await openLink('/promotions', false);
  const { screen, text, standIn } = phone;
  await logIn(screen);
  await screen.getByRole('tab', { name: 'Home' }).click();
  await screen.getByRole('link', { name: 'Play now' }).first().click();
  await text('Pick a card').waitFor();
  // Only one answer is lost, so whatever the app asks next gets through. It is set before the
  // pick, which is the request it is meant for.
  await standIn.post('/stand-in/faults', { role: 'PAPI', path: '/generosity-games/perform', kind: 'lost', times: 1 });
  await takeTime();
  await screen.getByRole('button', { name: 'Card 2' }).dblclick();
  await text(/^You’ve won a /).waitFor();

  await phone.page.reload();
  const atNextStart = phone.page.frameLocator('iframe');
  // Home, which lies below the page of the link, says it too.
  await atNextStart.getByText('You’ve played').filter({ visible: true }).waitFor();
  expect(await atNextStart.getByText('Play now').count()).toBe(0);
});
