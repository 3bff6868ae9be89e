/*
 * Goes from a link into the casino lobby, logs in there, plays a round and returns to the
 * sportsbook. The return is tried twice: the first is overtaken by a link back into the lobby,
 * which must win, and the second is pressed twice and must still end on the home tab.
 */
import { afterEach, expect, test } from 'vitest';
import { openPhone } from '../phone/browser/openPhone.ts';
import { fillLogIn } from './logIn.ts';
import { followLink, startBy } from './openLink.ts';
import { takeTime } from './takeTime.ts';

let phone: Awaited<ReturnType<typeof openPhone>>;
afterEach(() => phone.close());

test('a link leads a stranger into the lobby, where they log in, play and go back to the sportsbook', async () => {
  phone = await openPhone(startBy('/casino', 'PA'));
  const { screen, text } = phone;
  // The sportsbook may have buttons of the same name, so the last visible one on the page is
  // taken.
  const button = (name: string) => screen.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
  await text('Casino lobby').waitFor();
  await screen.getByLabel('Transfer Banner').waitFor({ state: 'hidden' });
  await button('Log in').click();
  await fillLogIn(screen, 'ann@example.com');
  await text('Balance $1,000.00').waitFor();
  await button('Dice Parade').click();
  await button('Play a round').waitFor();
  await button('Leave the game').click();
  await takeTime();
  await button('Close').click();
  // Whoever follows a link back meanwhile stays.
  await followLink(phone, '/casino');
  await screen.getByLabel('Transfer Banner').waitFor({ state: 'hidden' });
  await text('Casino lobby').waitFor();
  await takeTime();
  await button('Close').click();
  // However often.
  await button('Close').click();
  await screen.getByRole('tab', { name: 'Home', selected: true }).waitFor();
  // Unfiltered, so the lobby must be gone and not just lie under the home page.
  expect(await screen.getByText('Casino lobby').count()).toBe(0);
});
