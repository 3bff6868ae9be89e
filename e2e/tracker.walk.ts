import { expect, test } from 'vitest';
import { EventTypeId } from '../src/config/sports/eventTypeId.ts';
import { followLink, openLink } from './openLink.ts';
import { takeTurns } from './takeTurns.ts';

const SECOND_IN_MS = 1000;
/** The tracker lets each play end before it shows the next one. */
const patience = { timeout: 60_000 };

let phone: Awaited<ReturnType<typeof openLink>>;
takeTurns({ open: () => openLink('/live', false) }, (next) => (phone = next));

const visible = { visible: true };
const shown = (testID: string) => phone.screen.getByTestId(testID).filter(visible);
const wordsOfTracker = () => shown('tracker-media').getByTestId('CurrentPlay').innerText();

test.each([
  ['football', EventTypeId.AMERICAN_FOOTBALL],
  ['basketball', EventTypeId.BASKETBALL],
])('the tracker of a %s game tells the same plays as its play-by-play, play after play', async (sport, eventTypeId) => {
  await followLink(phone, `/sports/${sport}`);
  const world = phone.server.world();
  const game = [...world.events.values()].find((event) => {
    const { phase, competitionId, score, plays } = event;
    const isUnderWay = phase === 'live' && !score.isBreak && plays.length > 3;
    return isUnderWay && event.eventTypeId === eventTypeId && competitionId % 100 === 1;
  });
  if (!game) throw new Error('No game is under way');
  const lastWords = () => game.plays.at(-1)?.description ?? '';
  function playOn(count: number) {
    const before = game?.plays.length ?? 0;
    while (game && game.plays.length < before + count && !game.score.isBreak) world.advance(SECOND_IN_MS);
  }

  await phone.text(game.name).click();
  await phone.screen.getByRole('button', { name: 'Track Live' }).filter(visible).click();
  await expect.poll(wordsOfTracker, patience).toContain(lastWords());
  await phone.screen.getByRole('button', { name: 'Stats' }).filter(visible).click();
  await phone.screen.getByRole('tab', { name: 'Play-By-Play' }).filter(visible).first().click();

  for (let play = 0; play < 3; play++) {
    playOn(1);
    await expect.poll(wordsOfTracker, patience).toContain(lastWords());
    await phone.text(lastWords()).waitFor();
  }

  // Who comes back after a while finds the game where it is now.
  await phone.screen.evaluate(() => window.phone?.shell.device.change({ isInForeground: false }));
  playOn(12);
  await phone.screen.evaluate(() => window.phone?.shell.device.change({ isInForeground: true }));
  await expect.poll(wordsOfTracker, patience).toContain(lastWords());
});
