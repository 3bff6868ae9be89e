/*
 * Takes prices from a press to the betslip, the receipt and My Bets, and tries what can come
 * between: double presses, links, moving prices, swipes and bets kept for later. `betInTurns`
 * hands over a phone on the soccer page, and the tests read it from the shared variable when they
 * run. Expected balances start from $1,000.00 and go down by the wager.
 */
import { expect, test } from 'vitest';
import { followLink } from './openLink.ts';
import { betInTurns, type SportPhone } from './openSport.ts';
import { takeTime } from './takeTime.ts';

let phone: SportPhone;
betInTurns('Soccer', (next) => (phone = next));

// The balance proves that there is one bet: 1,000 less 12.50 is $987.50, whereas two bets would
// leave $975.00.
test('a pressed price becomes a bet that costs what the button says, and stands under My Bets', async () => {
  await phone.betOnDraws(1);
  await phone.wager('12.5');
  // Two presses place one bet.
  await phone.button('Place $12.50 bet').dblclick();
  await phone.text('Straight bet placed!').waitFor();
  await phone.findBet({ balance: '$987.50', wager: '$12.50' });
  await phone.text('Draw').waitFor();
});

// The wager is typed right where the price was pressed, without opening the betslip. Once the
// balance shows $992.50, no way to the betslip may be left, since nothing is on it.
test('a pressed price can be bet on where the customer is', async () => {
  await phone.pressDraws(1);
  await phone.screen.getByRole('textbox', { name: /Wager/ }).fill('7.5');
  await phone.button('Place $7.50 bet').click();
  await phone.text('Straight bet placed!').waitFor();
  await phone.button('Done').click();
  await phone.text('$992.50').waitFor();
  expect(await phone.screen.getByLabel('go to betslip').count()).toBe(0);
});

// The receipt is left by a link and not by Done, so the betslip has to be cleared without that
// press.
test('a link that leads from a receipt to the betslip finds nothing of the placed bet there', async () => {
  await phone.pressDraws(1);
  await phone.screen.getByRole('textbox', { name: /Wager/ }).fill('7.5');
  await phone.button('Place $7.50 bet').click();
  await phone.text('Straight bet placed!').waitFor();
  await followLink(phone, '/betslip');
  await phone.text('Betslip empty').waitFor();
  expect(await phone.text('Straight bet placed!').count()).toBe(0);
});

// The button names whole dollars without cents, “$10”, while My Bets shows “$10.00”. The pattern
// for the button leaves room for whatever stands between the wager and the word “boosted”.
test('games that share nothing make a parlay, which pays what its boost promises', async () => {
  await phone.betOnDraws(3);
  await phone.text('3 leg parlay').waitFor();
  await phone.wager('10');
  await phone.addReward(/Profit Boost/);
  await phone.button(/Place \$10 bet.*boosted/).click();
  await phone.text('Parlay placed!').waitFor();
  await phone.text('30% profit boost').waitFor();
  await phone.findBet({ balance: '$990.00', wager: '$10.00' });
  await phone.text(/3 leg parlay/i).waitFor();
});

// With ten moves a second and answers held back for 1,000 ms, a price has moved about ten times
// before an answer to it arrives. That is why changed odds are accepted before the bet is placed.
test('however fast live prices move and however late they are answered, a parlay of them can be bet on', async () => {
  await phone.standIn.post('/stand-in/prices', { movesPerSecond: 10 });
  await phone.standIn.post('/stand-in/faults', { role: 'SIB', kind: 'late', ms: 1_000 });
  // Those that come first are under way.
  for (const position of [0, 1]) await phone.draws().nth(position).click();
  await phone.openBetslip();
  await phone.text('2 leg parlay').waitFor();
  await phone.screen.getByRole('switch', { name: 'Accept odds changes' }).filter({ visible: true }).click();
  await phone.wager('10');
  await phone.button(/place/i).click();
  await phone.text('Parlay placed!').waitFor();
  // Without the zero, the prices would go on moving, because each move sets the timer for the
  // next.
  await phone.standIn.post('/stand-in/prices', { movesPerSecond: 0 });
});

test('a short swipe uncovers Delete and presses nothing, wherever it began', async () => {
  await phone.betOnDraws(3);
  const remove = phone.screen.getByRole('button', { name: /^Remove Draw/ }).filter({ visible: true });
  // Hovering waits until the button stands still, so the box measured next is where the press will
  // land.
  await remove.first().hover();
  const { x = 0, y = 0 } = (await remove.first().boundingBox()) ?? {};
  const { mouse } = phone.screen.page();
  await mouse.down();
  // Counted from the top left corner of the button: 50 pixels to its left and 20 down. The eight
  // steps give the app a series of moves to follow, not a single jump.
  await mouse.move(x - 50, y + 20, { steps: 8 });
  await mouse.up();
  const label = phone.screen.getByTestId('betslipDeleteButton');
  await label.waitFor();
  // Still three: the swipe began on a remove button but must not count as a press on it. Only the
  // press on Delete brings the number down to two.
  await phone.text('Betslip (3)').waitFor();
  await label.click();
  await phone.text('Betslip (2)').waitFor();
  await takeTime();
  await phone.text('Remove all selections').click();
  await phone.text('Remove all selections').waitFor({ state: 'hidden' });
});

// The bet is in one place at a time: saving it empties the betslip, and adding it back empties the
// list of saved bets.
test('a bet that is kept for later leaves the betslip, and comes back from the saved ones', async () => {
  await phone.betOnDraws(2);
  await phone.screen.getByRole('button', { name: 'Save for later', exact: true }).click();
  await phone.text('Betslip empty').waitFor();
  await phone.text('View').click();
  await phone.text('2 leg parlay').waitFor();
  await phone.button('Add to betslip').click();
  await phone.text('No saved bets').waitFor();
  await phone.openBetslip();
  await phone.text('Betslip (2)').waitFor();
});
