/*
 * Renders whole scoreboards in the app's test setup and checks what a user would see before,
 * during and after a game. Each test goes through draw, which fills in plain defaults that single
 * tests override. Live details reach the board either as a prop or through the stored live
 * records, and both ways are covered.
 */
import { expect, test } from 'vitest';
import type { LiveStatsRecord } from '#/services/documents/live/liveStatsDocument';
import type { SportDetails } from '#/services/documents/live/sportDetails';
import { createTestFlags } from '#/config/flags/testFlags';
import { renderInApp } from '#/testing/renderInApp';
import { SportScoreboard, type SportScoreboardProps } from './SportScoreboard';

/**
 * The away side comes first, and it alone has a pitcher, which the test of a coming game looks
 * for.
 */
const competitors = [
  { name: 'Ash', homeOrAway: 'AWAY', pitcherName: 'Cy Lim' },
  { name: 'Oak', homeOrAway: 'HOME' },
] as const;

/**
 * Giving details also puts the event in play and sets its sport from their kind; undefined means a
 * game still to come. Since props are spread last, they override all of these defaults.
 */
async function draw(
  sportDetails: SportDetails | undefined,
  props: Partial<SportScoreboardProps> = {},
  stored: Record<string, LiveStatsRecord> = {},
) {
  const { screen } = await renderInApp(
    <SportScoreboard
      eventId={7}
      competitors={competitors}
      marketIds={[]}
      eventDay=""
      eventTime="1:05 PM ET"
      inPlay={sportDetails !== undefined}
      isInPostInplayPeriod={false}
      sportDetails={sportDetails}
      sportType={sportDetails?.kind}
      testID="board"
      {...props}
    />,
    {
      state: { liveStats: { records: stored, enabled: true } },
      dependencies: { featureFlags: createTestFlags() },
    },
  );
  return screen;
}

/**
 * In the second set, home leads by a set and on points but trails 3 to 5 in games.
 */
const tennis = {
  kind: 'TennisDetails',
  currentSet: 2,
  home: { points: '40', sets: 1, gamesPerSet: [6, 3] },
  away: { points: '15', sets: 0, gamesPerSet: [4, 5] },
};

// The missing score label shows that no score is drawn, not even a zero.
test('before the game a scoreboard says when it starts and who pitches', async () => {
  const screen = await draw(undefined);
  await expect.element(screen.getByText('1:05 PM ET')).toBeInTheDocument();
  await expect.element(screen.getByText('Ash (Cy Lim)')).toBeInTheDocument();
  await expect.element(screen.getByLabelText(/current score/)).not.toBeInTheDocument();
});

// The first board is unmounted before the second is drawn, so the queries can't find the old one.
// "63" is the home side's 6 and 3 from its two sets, joined because the text of neighbouring
// elements runs together.
test('points go with the end of a match, its sets stay', async () => {
  const live = await draw(tennis);
  await expect.element(live.getByLabelText('current score 40')).toBeInTheDocument();
  await live.unmount();
  const over = await draw({ ...tennis, status: 'FINISHED' }, { inPlay: false, isInPostInplayPeriod: true });
  await expect.element(over.getByText('Finished')).toBeInTheDocument();
  await expect.element(over.getByTestId('board-home-score-details')).toHaveTextContent('63');
  await expect.element(over.getByLabelText('current score 40')).not.toBeInTheDocument();
});

// Two ways to end are tried: a finished status while still in play, and no status but the period
// after play.
test('the mark of possession and the situation on the field go with the end of a game', async () => {
  const football = { kind: 'AmericanFootballDetails', possession: 'HOME', situation: '3rd & 7 at PAL 32' };
  const live = await draw(football);
  await expect.element(live.getByTestId('board-home-possession')).toBeInTheDocument();
  await live.unmount();
  // A bet's game counts as live until its markets have gone.
  for (const end of [{ status: 'FINISHED' }, {}]) {
    // The flag is false for the end with a status and true for the empty one, so each round tests
    // one signal by itself.
    const over = await draw({ ...football, ...end }, { isInPostInplayPeriod: !('status' in end) });
    await expect.element(over.getByText('Oak')).toBeInTheDocument();
    await expect.element(over.getByTestId('board-home-possession')).not.toBeInTheDocument();
    await expect.element(over.getByText(/3rd/)).not.toBeInTheDocument();
    await over.unmount();
  }
});

// No details are passed as a prop, so they have to come from the record stored under event ID 7.
test('a game whose score comes with those of all live games has its situation and its red zone, too', async () => {
  const sportDetails = { kind: 'AmericanFootballDetails', isInRedzone: true, situation: '1st & Goal at PAL 7' };
  const screen = await draw(undefined, { inPlay: true }, { 7: { eventId: 7, sportDetails, mediaTypes: [] } });
  await expect.element(screen.getByText('1st & Goal at PAL 7')).toBeInTheDocument();
  await expect.element(screen.getByTestId('redZoneTagIcon')).toBeInTheDocument();
});

test('a long baseball game opens at its latest inning', async () => {
  // The first inning's runs, 22 and 21, can't be mistaken for an inning number from 1 to 12, so an
  // exact text search finds one cell each. Eleven zeros follow, making twelve innings.
  const side = (runs: number, first: number) => ({ runs, runsPerInning: [first, ...Array<number>(11).fill(0)] });
  const sides = { home: side(0, 22), away: side(3, 21) };
  const baseball = { kind: 'BaseballDetails', currentInning: 12, inningHalf: 'TOP', ...sides };
  const screen = await draw(baseball);
  // The visitors' innings stand above.
  const [away = 0, home = 0] = ['21', '22'].map(
    (runs) => screen.getByText(runs, { exact: true }).element().getBoundingClientRect().top,
  );
  // A smaller top means higher on the page.
  expect(away).toBeLessThan(home);
  await expect.element(screen.getByLabelText('current score 0')).toBeInTheDocument();
  await expect.element(screen.getByText('12', { exact: true })).toBeInViewport();
});
