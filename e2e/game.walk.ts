/*
 * Follows one game per sport from before its start to its end, and compares what the game's page,
 * its tracker, its statistics and the live list say with the game in the server's world. The phone
 * is opened with its clock stopped, so the walk moves time itself through `advance` and can work
 * out the expected text from the world at each halt. What differs between sports stands in the
 * `sports` table, which the one test reads for every row.
 */
import { expect, test } from 'vitest';
import { driveText, minutesAndSeconds, ordinal } from '../backend/world/eventTexts.ts';
import { EventTypeId } from '../src/config/sports/eventTypeId.ts';
import type { Side, SideName, SportEvent } from '../backend/world/worldTypes.ts';
import { findNextGame } from './findNextGame.ts';
import { followLink, openLink } from './openLink.ts';
import { takeTurns } from './takeTurns.ts';

const SECOND_IN_MS = 1000;
const MINUTE_IN_MS = 60 * SECOND_IN_MS;
const HOUR_IN_MS = 60 * MINUTE_IN_MS;

let phone: Awaited<ReturnType<typeof openLink>>;
takeTurns({ open: () => openLink('/live', false) }, (next) => (phone = next));

const visible = { visible: true };
const button = (name: string) => phone.screen.getByRole('button', { name, exact: true }).filter(visible);
const tab = (name: string | RegExp) => phone.screen.getByRole('tab', { name }).filter(visible).first();
const back = () => phone.screen.getByLabel(/back/i).filter(visible).first().click();
const advance = (milliseconds: number) => phone.server.world().advance(milliseconds);

type Score = SportEvent['score'];

interface Sport {
  path: string;
  eventTypeId: number;
  /** What every scoreboard says of the moment. */
  momentOf(score: Score): string;
  /** The figure beside a side's name; without it the score. */
  figureOf?(score: Score, side: SideName): number;
  /**
   * What goes on in the game besides its clock. Without it the walk looks for no such text,
   * neither on the page nor in the list.
   */
  situationOf?(game: SportEvent): string;
  /** Which period has to end for it, and what the page then says. */
  interruption: [period: number, text: string | RegExp];
  /**
   * Names of the tabs behind the "Stats" button. If the list is empty, the walk does not press
   * that button.
   */
  statistics: readonly string[];
  /** Lists tell the score in the line above the prices. */
  hasScoreLine?: boolean;
  /**
   * Counts as true when left out, so a sport without tabs has to say false.
   */
  hasTabs?: boolean;
  /** The app draws the game itself; others are a page of the video service. */
  hasOwnTracker?: boolean;
}

const countDown = ({ clockInSeconds = 0 }: Score) => minutesAndSeconds(clockInSeconds);
const period = ({ currentPeriod }: Score) => ordinal(currentPeriod);
const statistics = ['Play-By-Play', 'Box Score'];

const sports: readonly Sport[] = [
  {
    path: 'football',
    eventTypeId: EventTypeId.AMERICAN_FOOTBALL,
    momentOf: countDown,
    situationOf: driveText,
    interruption: [2, 'Half time'],
    statistics,
    hasOwnTracker: true,
  },
  {
    path: 'basketball',
    eventTypeId: EventTypeId.BASKETBALL,
    momentOf: countDown,
    interruption: [2, 'Half time'],
    statistics,
    hasOwnTracker: true,
  },
  { path: 'baseball', eventTypeId: EventTypeId.BASEBALL, momentOf: period, interruption: [1, /^BOT \d/], statistics },
  {
    path: 'hockey',
    eventTypeId: EventTypeId.ICE_HOCKEY,
    momentOf: countDown,
    interruption: [1, 'End of 1st'],
    statistics: ['Box Score'],
    hasTabs: false,
  },
  {
    path: 'soccer',
    eventTypeId: EventTypeId.FOOTBALL,
    // Whole minutes, rounded down: 725 seconds give 12'. A missing clock counts as 0.
    momentOf: ({ clockInSeconds = 0 }) => `${Math.floor(clockInSeconds / 60)}'`,
    interruption: [1, 'Half time'],
    statistics: [],
    hasScoreLine: true,
  },
  {
    path: 'tennis',
    eventTypeId: EventTypeId.TENNIS,
    momentOf: period,
    // What the latest period alone holds for the side, not the score; 0 while there are no periods
    // yet.
    figureOf: ({ periods }, side) => periods.at(-1)?.[side] ?? 0,
    interruption: [1, '1st set'],
    statistics: [],
  },
];

/** A side's own line: that of the game's page, or that of the list. */
function lineOf({ name, abbreviation }: Side) {
  // The page of a game and the list mark a side's line with different test ids, and may write its
  // name or its abbreviation. Matching all of them lets the same check run on both; the first
  // visible match is taken.
  const lines = phone.screen.getByTestId(/^((left|right)-team|default-scoreboard-(home|away)|market-market-details)$/);
  return lines.filter({ ...visible, hasText: new RegExp(`${name}|${abbreviation}`) }).first();
}

test.each(sports)('a game of $path is told the same everywhere, from before its start to its end', async (sport) => {
  const { momentOf, figureOf = (score, side) => score[side], situationOf, hasTabs = true } = sport;
  await followLink(phone, `/sports/${sport.path}`);
  const game = findNextGame(phone, sport.eventTypeId);
  // The walk keeps this one `score` object to its end. The loops and checks below read it again
  // after each `advance`, so they rely on the world changing it in place rather than putting a new
  // object into the game.
  const { home, away, score } = game;

  async function expectScore() {
    for (const side of ['home', 'away'] as const) {
      // The text is split so that a figure has to be a whole line of its own: a score of 1 is not
      // found in a line that says 10 or 21.
      const lines = async () => (await lineOf(game[side]).innerText()).split('\n');
      await expect.poll(lines).toContain(String(figureOf(score, side)));
    }
  }
  // "Totals" was chosen before the start. That it is still selected shows that opening and closing
  // the tracker or the statistics has not reset the page.
  const expectPlace = async () => hasTabs && expect(await tab('Totals').getAttribute('aria-selected')).toBe('true');

  await phone.text(game.name).click();
  await phone.text(/^\d+:\d\d [AP]M ET$/).waitFor();
  if (hasTabs) await tab('Totals').click();

  // Goes to twelve minutes after the start, wherever the clock stands: if the game starts in 30
  // minutes, time moves by 42.
  advance(Date.parse(game.openDate) - phone.server.world().clock.now() + 12 * MINUTE_IN_MS);
  // Twelve minutes in may fall into a break, when the page would speak of the break instead of the
  // clock. Minute by minute, the walk goes on to the next stretch of play.
  while (score.isBreak) advance(MINUTE_IN_MS);
  await phone.text(new RegExp(momentOf(score))).waitFor();
  if (situationOf) await phone.text(situationOf(game)).waitFor();
  await expectScore();

  await button('Track Live').click();
  if (sport.hasOwnTracker) {
    const play = game.plays.at(-1)?.description ?? '';
    await phone.screen.getByTestId('CurrentPlay').getByText(play).waitFor();
  } else {
    const tracker = phone.screen.getByTestId('bvp-media').locator('iframe').contentFrame();
    await tracker.getByRole('img', { name: 'Live tracker' }).waitFor();
  }
  await button('Hide Tracker').click();
  await expectPlace();

  if (sport.statistics.length > 0) await button('Stats').click();
  for (const name of sport.statistics) {
    await tab(name).click();
    // The away side comes first, each abbreviation with its score on the next line, so that the
    // four lines have to stand together in this order.
    const latest = `${away.abbreviation}\n${score.away}\n${home.abbreviation}\n${score.home}`;
    if (name === 'Play-By-Play') await expect.poll(() => phone.screen.locator('body').innerText()).toContain(latest);
  }
  if (sport.statistics.length > 0) await button('Stats').click();
  await expectPlace();

  await back();
  // The list shows other games as well. The bar is narrowed to this game's name, or the moment and
  // the score could be read from a neighbour.
  const titleBar = phone.screen.getByTestId('market-layout-title-bar').filter({ ...visible, hasText: game.name });
  const moment = titleBar.getByText(new RegExp(momentOf(score), 'i')).first();
  await moment.waitFor();
  if (situationOf) await titleBar.getByText(situationOf(game)).waitFor();
  if (sport.hasScoreLine) await titleBar.getByText(`${score.home} - ${score.away}`).waitFor();
  else await expectScore();
  await phone.text(game.name).click();

  const [lastPeriod, words] = sport.interruption;
  // Runs on to a break whose period number is at least the one asked for: a break in period 1 of
  // football does not end the loop, since its row names 2. Steps of ten seconds keep it from
  // jumping over a short break.
  while (!score.isBreak || score.currentPeriod < lastPeriod) advance(10 * SECOND_IN_MS);
  await phone.text(words).waitFor();
  await expectScore();

  advance(5 * HOUR_IN_MS);
  await phone.text('This matchup has ended').waitFor();
  await phone.text('Finished').waitFor();
  await expectScore();
  if (sport.statistics.length > 0) await tab('Box Score').click();
  await back();
  // The list may still have the game, but not as one that goes on.
  await expect.poll(() => titleBar.getByText(/^live$/i).count()).toBe(0);
});
