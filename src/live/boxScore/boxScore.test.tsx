import { expect, test } from 'vitest';
import { EventNames } from '#/analytics';
import { renderWithLiveData } from '#/testing/renderWithLiveData';
import { BoxScore } from './BoxScore';

const rowOf = (id: string, points: number) => ({ id, key: `players-${id}`, stats: { points } });
const marketsOf = (...playerIds: string[]) => ({
  maxAge: 1,
  groups: [{ type: 'OVER_UNDER', label: 'Over/Under' }],
  groupMap: {
    OVER_UNDER: Object.fromEntries(
      playerIds.map((id) => [id, { markets: [{ marketId: id, title: `Points of ${id}`, selections: [] }] }]),
    ),
  },
});
const createAnswers = () => ({
  boxScoreConfig: { groups: [{ key: 'players', label: 'Players', columns: [{ key: 'points', label: 'PTS' }] }] },
  boxScore: { maxAge: 1, groups: { players: [rowOf('1', 8), rowOf('2', 5), rowOf('3', 11)] } } as object | undefined,
  markets: marketsOf('1', '3') as object | undefined,
});
const untilNextAnswers = () => new Promise((resolve) => setTimeout(resolve, 2500));
const game = <BoxScore eventId={7} sport="Basketball" hideScoreboard showRegulatoryFooter={false} />;

test('a team’s first player with markets is open at first; then the customer decides', async () => {
  const { screen, log } = await renderWithLiveData(game, createAnswers());
  const player = (name: RegExp) => screen.getByRole('button', { name });
  await expect.element(player(/Kai Haskmoor, PTS 8/)).toHaveAttribute('aria-expanded', 'true');
  await expect.element(screen.getByText('Points of 1')).toBeVisible();
  expect(player(/Finn Oakmarrow/).query()).toBeNull();
  await player(/Kai Haskmoor/).click();
  await expect.element(screen.getByText('Points of 1')).not.toBeInTheDocument();

  await screen.getByRole('tab', { name: 'Juniper Arrows' }).click();
  await expect.element(screen.getByText('Points of 3')).toBeVisible();
  await screen.getByRole('tab', { name: 'Kestrel Skippers' }).click();
  await expect.element(player(/Kai Haskmoor/)).toHaveAttribute('aria-expanded', 'false');
  await screen.getByRole('tab', { name: 'Kestrel Skippers' }).click();
  expect(log.mock.calls.filter(([name]) => name === EventNames.BOX_SCORE_TEAM_SELECTED)).toHaveLength(2);
  const event = { eventId: 7, competition: 'NBA', sport: 'Basketball' };
  expect(log).toHaveBeenCalledWith(
    EventNames.BOX_SCORE_PLAYER_MARKETS_COLLAPSED,
    expect.objectContaining({ ...event, playerId: '1' }),
  );
  const views = () => log.mock.calls.filter(([name]) => String(name).startsWith('Box Score Modal'));
  expect(views()).toEqual([[EventNames.BOX_SCORE_MODAL_VIEWED, expect.objectContaining(event)]]);
  await screen.unmount();
  expect(views()[1]).toEqual([EventNames.BOX_SCORE_MODAL_CLOSED, expect.objectContaining(event)]);
});

test('figures and markets follow the game, stay while the service fails, and a player without markets any more closes', async () => {
  const answers = createAnswers();
  const { screen } = await renderWithLiveData(game, answers);
  await expect.element(screen.getByText('Points of 1')).toBeVisible();
  answers.boxScore = { maxAge: 1, groups: { players: [rowOf('1', 10), rowOf('3', 11)] } };
  answers.markets = marketsOf('3');
  await expect.element(screen.getByLabelText(/Kai Haskmoor, PTS 10/), { timeout: 5000 }).toBeVisible();
  await expect.element(screen.getByText('Points of 1'), { timeout: 5000 }).not.toBeInTheDocument();

  await screen.getByRole('tab', { name: 'Juniper Arrows' }).click();
  await expect.element(screen.getByText('Points of 3')).toBeVisible();
  answers.markets = undefined;
  await untilNextAnswers();
  await expect.element(screen.getByText('Points of 3')).toBeVisible();
  answers.boxScore = undefined;
  await untilNextAnswers();
  await expect.element(screen.getByLabelText(/Rhys Drayvane, PTS 11/)).toBeVisible();
});

test('a box score that can’t be had says so, and shows as soon as it can', async () => {
  const answers = createAnswers();
  const { boxScore } = answers;
  answers.boxScore = undefined;
  const { screen } = await renderWithLiveData(game, answers);
  await expect.element(screen.getByText('Something went wrong')).toBeVisible();
  answers.boxScore = boxScore;
  await expect.element(screen.getByText('Points of 1'), { timeout: 5000 }).toBeVisible();
});

test('of a game that the service doesn’t have nothing is asked for again', async () => {
  const missing = { players: null, boxScoreConfig: null, boxScore: null };
  const { screen } = await renderWithLiveData(<BoxScore eventId={7} />, { ...missing });
  await expect.element(screen.getByText('Page not found')).toBeVisible();
  expect(screen.getByRole('button', { name: 'Try again' }).query()).toBeNull();
  const onPage = await renderWithLiveData(game, { ...missing });
  await expect.element(onPage.screen.getByText('Nothing here now')).toBeVisible();
});

test('a game that has left the app’s pages still tells how it ended', async () => {
  const { screen } = await renderWithLiveData(<BoxScore eventId={7} showRegulatoryFooter={false} />, {
    ...createAnswers(),
    status: { status: 'finished', comp: 'NBA' },
    score: { basketballDetails: { home: { score: 98 }, away: { score: 104 }, status: 'FINISHED' } },
  });
  await expect.element(screen.getByText('Kestrel Skippers')).toBeVisible();
  await expect.element(screen.getByText('104').first()).toBeVisible();
});
