import { expect, test } from 'vitest';
import { betInTurns, type SportPhone } from './openSport.ts';
import { takeTime } from './takeTime.ts';

let phone: SportPhone;
betInTurns('Soccer', (next) => (phone = next));

const SOCCER = 1;
const MINUTE_IN_MS = 60_000;

/** Whatever games are on at this hour, and however they stand: a draw is likelier from now on. */
function makeDrawsLikelier() {
  const world = phone.server.world();
  for (const { eventTypeId, phase, score, expected } of world.events.values()) {
    if (eventTypeId !== SOCCER || phase !== 'live') continue;
    // A level score and equal expectations for both sides raise the chance of a draw, so its price
    // falls.
    score.home = score.away;
    // Changes the object that the event holds; assigning to the destructured name would leave the
    // event as it was.
    Object.assign(expected, { home: 0.5, away: 0.5 });
  }
  // The world has to move on for the new chances to reach the prices.
  world.advance(MINUTE_IN_MS);
}

test('a price that has gone down on the way places nothing until the customer takes it', async () => {
  await phone.draws().first().click();
  await phone.openBetslip();
  await phone.wager('10');
  // The two seconds on the way are the gap in which the price falls, so the bet arrives with odds
  // that are out of date.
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

test('a bet whose answer is lost brings its receipt all the same, and costs one stake', async () => {
  await phone.betOnDraws(1);
  await phone.wager('5');
  // More than one: the browser itself makes a request again whose connection breaks.
  await phone.standIn.post('/stand-in/faults', { role: 'SPB', kind: 'lost', times: 3 });
  await phone.button('Place $5 bet').click();
  await phone.text('Straight bet placed!').waitFor();
  // 1,000 less one stake of 5, although the request may have gone out several times.
  await phone.findBet({ balance: '$995.00', wager: '$5.00' });
});

test('without network nothing is sent, and the customer can press again once it is back', async () => {
  await phone.betOnDraws(1);
  await phone.wager('5');
  const setNetwork = (isConnected: boolean) =>
    phone.screen.evaluate((isOn) => window.phone?.shell.device.change({ isConnected: isOn }), isConnected);
  await setNetwork(false);
  await phone.button('Place $5 bet').click();
  await phone.text(/Your bet wasn.t sent/).waitFor();
  await phone.button('Okay').click();
  await setNetwork(true);
  await takeTime();
  await phone.button('Place $5 bet').click();
  await phone.text('Straight bet placed!').waitFor();
});

test('an app that ends over a bet finds out at its next start what has become of it', async () => {
  await phone.betOnDraws(1);
  await phone.wager('5');
  await phone.standIn.post('/stand-in/faults', { role: 'SPB', kind: 'lost' });
  await phone.button('Place $5 bet').click();
  await phone.text(/^Placing your/).waitFor();
  // The reload comes while the answer is still owed, so only the next start can bring the receipt.
  await phone.page.reload();
  const restarted = phone.page.frameLocator('iframe');
  await restarted.getByText('Straight bet placed!').waitFor();
  await restarted.getByRole('button', { name: 'Done' }).click();
  await restarted.getByText('$995.00').filter({ visible: true }).first().waitFor();
  // No way to the betslip is left, so the bet that went through can't be placed again from there.
  expect(await restarted.getByLabel('go to betslip').count()).toBe(0);
});

test('a bet that the service takes long after is sold once, though the customer presses again', async () => {
  await phone.betOnDraws(1);
  await phone.wager('5');
  // Installed before the bet is placed, so that the timers of the page that start with it follow
  // the fast-forwarding below.
  await phone.page.clock.install();
  // Ten minutes is far longer than the test moves the page's clock, which is 31 and then 100
  // seconds; the first request is still held when the customer tries again.
  await phone.standIn.post('/stand-in/faults', { role: 'SPB', kind: 'late', ms: 600_000, times: 1 });
  await phone.button('Place $5 bet').click();
  await phone.text(/^Placing your/).waitFor();
  await phone.page.clock.fastForward(31_000);
  await phone.text('Still checking your bet').waitFor();
  await phone.button('Okay').click();
  await phone.page.clock.fastForward(100_000);
  await phone.button(/^Try \$5 bet again/).click();
  await phone.text('Straight bet placed!').waitFor();
  // The first request arrives.
  await phone.standIn.delete('/stand-in/faults');
  await phone.findBet({ balance: '$995.00', wager: '$5.00' });
});
