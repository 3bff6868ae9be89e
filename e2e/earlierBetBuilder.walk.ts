/*
 * Places a same game parlay with the experiment `ZEP_USE_CHAPI` turned off, mixing choices for the
 * full game and the first half. The order matters: the experiment is set first, and then the page
 * is loaded anew so that the app starts with it. From there on the helpers look into the new frame
 * and not into `phone.screen`.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { startBy } from './openLink.ts';
import { openSport } from './openSport.ts';

let phone: Awaited<ReturnType<typeof openSport>>;
beforeEach(async () => void (phone = await openSport('Football')));
afterEach(() => phone.close());

test('where the app itself puts the choices together, they make a bet as well', async () => {
  await phone.standIn.post('/stand-in/experiments', { ZEP_USE_CHAPI: false });
  // The next game of the football league.
  await phone.page.goto(phone.server.url + startBy('/kelvora?competitionId=12101'));
  const screen = phone.page.frameLocator('iframe');
  const button = (name: string | RegExp) => screen.getByRole('button', { name }).filter({ visible: true }).first();
  const text = (words: RegExp) => screen.getByText(words).filter({ visible: true }).first();

  await button(/, Full Game, [+-]/).click();
  // Opens the choice of period, so that the next price is one for the first half.
  await button(/^Full Game$/).click();
  await screen.getByRole('radio', { name: 'First Half' }).click();
  await button(/, First Half, [+-]/).click();
  await button(/2\+.*, [+-]/).click();
  await text(/3.leg Same Game Parlay/).waitFor();
  await screen.getByPlaceholder('0.00').filter({ visible: true }).first().fill('5');
  await button('Place $5 bet').click();
  await text(/placed!$/).waitFor();
  expect(await phone.standIn.get<unknown[]>('/stand-in/requests?role=QPB')).toHaveLength(1);
});
