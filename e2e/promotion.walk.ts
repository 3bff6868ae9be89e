/*
 * Follows one reward from opt-in to payout, with an answer lost on the way. The expected profit
 * has to be known before the bet is made, so a second world is run ahead to find a winner, and the
 * bet goes on that team. Later the clock of the phone's own world moves by the same five hours,
 * and the balance must show the sum worked out beforehand.
 */
import { afterEach, expect, test } from 'vitest';
import { createWorld } from '../backend/world/world.ts';
import { EventTypeId } from '../src/config/sports/eventTypeId.ts';
import { dollarFormatter } from '../src/store/maths/money.ts';
import { logIn } from './logIn.ts';
import { openLink } from './openLink.ts';
import { takeTime } from './takeTime.ts';

const FIVE_HOURS_IN_MS = 5 * 3_600_000;
const stake = 20;
const boost = 0.4;

let phone: Awaited<ReturnType<typeof openLink>>;
afterEach(() => phone.close());

const button = (name: string | RegExp) => phone.screen.getByRole('button', { name }).filter({ visible: true }).last();

/** Who will win the next football game, at today's price: the same world, some hours later, knows. */
function foreseeWinner() {
  const now = phone.server.world();
  // The copy starts from the same seed at the present time, so advancing it leaves the phone's
  // world where it is.
  const later = createWorld({ seed: now.seed, startAt: now.clock.now() });
  later.advance(FIVE_HOURS_IN_MS);
  for (const { marketId, marketType, eventId, runners } of later.markets.values()) {
    const game = now.events.get(eventId);
    const winnerId = runners.find(({ result }) => result === 'WINNER')?.selectionId;
    // The runner is looked up again in the present world, because the bet is made at today's odds
    // and not at those of the later world.
    const winner = now.markets.get(marketId)?.runners.find(({ selectionId }) => selectionId === winnerId);
    // The phase is that of the present world as well: a game that is over five hours on must still
    // be open to bets now.
    const isNext = game?.phase === 'upcoming' && game.eventTypeId === EventTypeId.AMERICAN_FOOTBALL;
    if (isNext && marketType === 'MONEY_LINE' && winner) return winner;
  }
  throw new Error('No football game is ahead');
}

test('a chosen reward is the customer’s once, also when the answer is lost, and pays what it promises', async () => {
  phone = await openLink('/', false);
  const { screen, text, standIn } = phone;
  await logIn(screen);
  await screen.getByRole('tab', { name: 'Home' }).click();

  await button('See rewards: Choose Your Reward').click();
  await screen.getByRole('radio', { name: /^40% Profit Boost/ }).click();
  await standIn.post('/stand-in/faults', { role: 'PAPI', path: '/promotions/opt-in', kind: 'lost', times: 1 });
  await takeTime();
  // The second press comes while the first answer is lost or under way; it must not bring a second
  // reward.
  await button('Opt in: Choose Your Reward').dblclick();
  await text('Awarded').waitFor();

  const winner = foreseeWinner();
  // Rounded to cents: at odds of 2.5 this is 20 × 1.5 × 1.4 = 42 dollars.
  const profit = Math.round(100 * stake * (winner.decimalOdds - 1) * (1 + boost)) / 100;
  await screen.getByRole('link', { name: 'Bet now: Choose Your Reward' }).click();
  // The team's next game: tomorrow's stands further down.
  await screen
    .getByRole('button', { name: new RegExp(`^Moneyline, ${winner.name}, `) })
    .first()
    .click();
  await screen.getByRole('textbox', { name: /Wager/ }).fill(String(stake));
  await button(/rewards available, see all/).click();
  await takeTime();
  const boosts = screen.getByRole('radio', { name: /Profit Boost 40%/ });
  await boosts.first().click();
  // One boost in the list shows that the double press was counted once.
  expect(await boosts.count()).toBe(1);
  await button('Add reward').click();
  await button(/^Place \$20 bet.*boosted/).click();
  await text('Straight bet placed!').waitFor();
  await button('Done').click();
  await text('$980.00').waitFor();

  await standIn.post('/stand-in/clock', { advanceMs: FIVE_HOURS_IN_MS });
  await screen.getByRole('tab', { name: /Account/ }).click();
  // The stake comes back with the boosted profit, so the balance is the first 1,000 dollars plus
  // the profit.
  await text(dollarFormatter(1000 + profit)).waitFor();

  await phone.page.reload();
  const atNextStart = phone.page.frameLocator('iframe');
  await atNextStart.getByText('Awarded', { exact: true }).waitFor();
});
