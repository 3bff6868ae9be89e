/*
 * Compares the tracker's words with the plays in the server's own world, which runs in this
 * process and moves only as far as the walk advances it. Each sport gets a phone of its own,
 * opened inside the test, because the two run at the same time. The walk follows three single
 * plays, then a stretch that passes while the app is in the background.
 */
import { test } from 'vitest';
import { EventTypeId } from '../src/config/sports/eventTypeId.ts';
import { openLink } from './openLink.ts';

const SECOND_IN_MS = 1000;
/** The tracker lets each play end before it shows the next one. */
const patience = { timeout: 60_000 };

const visible = { visible: true };

// Side by side: they mostly wait.
test.concurrent.for([
  ['football', EventTypeId.AMERICAN_FOOTBALL],
  ['basketball', EventTypeId.BASKETBALL],
] as const)(
  'the tracker of a %s game tells the same plays as its play-by-play, play after play',
  async ([sport, eventTypeId], { expect, onTestFinished }) => {
    const phone = await openLink(`/sports/${sport}`, false);
    // The clean-up hangs on this one test: a shared variable would be overwritten by the test
    // beside it.
    onTestFinished(phone.close);
    const tracker = phone.screen.getByTestId('dataviz-reduced').filter(visible);
    const wordsOfTracker = () => tracker.getByTestId('CurrentPlay').innerText();
    const world = phone.server.world();
    const game = [...world.events.values()].find((event) => {
      const { phase, competitionId, score, plays } = event;
      const isUnderWay = phase === 'live' && !score.isBreak && plays.length > 3;
      return isUnderWay && event.eventTypeId === eventTypeId && competitionId % 100 === 1;
    });
    if (!game) throw new Error('No game is under way');
    // Read afresh at each call, because the game's list of plays grows as the world advances.
    const lastWords = () => game.plays.at(-1)?.description ?? '';
    function playOn(count: number) {
      const before = game?.plays.length ?? 0;
      // Advances second by second until enough plays have come or a break begins, so it may stop
      // short. With 10 plays and a count of 12 it goes on to 22.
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
  },
);
