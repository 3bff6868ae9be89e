import { afterEach, beforeEach, expect, test } from 'vitest';
import { openSport } from './openSport.ts';

let phone: Awaited<ReturnType<typeof openSport>>;
beforeEach(async () => {
  phone = await openSport('Soccer');
});
afterEach(() => phone.close());

const SOCCER = 1;
const MINUTE_IN_MS = 60_000;

/** Whatever games are on at this hour, and however they stand: a draw is likelier from now on. */
function makeDrawsLikelier() {
  const world = phone.server.world();
  for (const { eventTypeId, phase, score, expected } of world.events.values()) {
    if (eventTypeId !== SOCCER || phase !== 'live') continue;
    score.home = score.away;
    Object.assign(expected, { home: 0.5, away: 0.5 });
  }
  world.advance(MINUTE_IN_MS);
}

test('a price that has gone down on the way places nothing until the customer takes it', async () => {
  await phone.draws().first().click();
  await phone.openBetslip();
  await phone.wager('10');
  await phone.standIn.post('/stand-in/faults', { role: 'SPB', kind: 'late', ms: 2_000, times: 1 });
  await phone.button(/^Place \$10 bet/).click();
  await phone.text('Placing your live bet').waitFor();
  makeDrawsLikelier();
  await phone.button('Always accept odds changes').click();
  await phone.button(/place/i).click();
  await phone.text('Straight bet placed!').waitFor();
  // One bet of the two that were sent.
  await phone.findBet({ balance: '$990.00', wager: '$10.00' });
});

test('a bet whose answer is lost stands under My Bets, where the customer is sent', async () => {
  await phone.betOnDraws(1);
  await phone.wager('5');
  // For good: the browser itself makes a request again whose connection breaks.
  await phone.standIn.post('/stand-in/faults', { role: 'SPB', kind: 'lost' });
  await phone.button('Place $5 bet').click();
  await phone.text(/Go to .My Bets. to see if your bet was placed/).waitFor();
  const behindDialog = await phone.screen.evaluate(() => {
    const isOpaque = (element: Element) => getComputedStyle(element).backgroundColor.startsWith('rgb(');
    return document.elementsFromPoint(innerWidth / 2, innerHeight / 5).find(isOpaque)?.textContent;
  });
  expect(behindDialog).toContain('Draw');
  await phone.button('My Bets').click();
  await phone.text('$5.00').waitFor();
  await phone.text('$995.00').waitFor();
});
