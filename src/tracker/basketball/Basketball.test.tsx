/*
 * Runs the whole tracker in a browser with answers handed in as props, and checks what stands on
 * screen while plays follow one another. Only `setTimeout` and `clearTimeout` are faked: a test
 * moves the steps on by advancing the clock, while rendering and the retries of `expect.element`
 * go on in real time.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { Dataviz } from '../Dataviz';
import type { DatavizResponse, SequenceItem } from '../model/response';

// The steps go by the clock; what they draw moves by itself.
beforeEach(() => vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] }));
afterEach(() => vi.useRealTimers());

const teams = { home: { name: 'Owls', abbrName: 'OWL' }, away: { name: 'Pikes', abbrName: 'PIK' } };
const players = { 1: { name: 'Ann Hale', team: 'Away' }, 2: { name: 'Bea Moss', team: 'Home', number: 4 } };

/**
 * Away has the ball at first and Home after the switch, so the arrow has to turn within this one
 * play.
 */
const basket: SequenceItem = {
  play: {
    key: '1',
    description: 'Hale scores',
    possession: 'Away',
    actions: [
      { type: 'TwoPointMade', key: '1-0', team: 'Away', coordX: 900, coordY: 300 },
      { type: 'PossessionSwitch', key: '1-1', team: 'Home' },
    ],
  },
  animateActionsHash: 'basket',
  timestamp: '1',
};
/**
 * Without actions, only the play's own `possession` can tell who has the ball.
 */
const steal: SequenceItem = {
  play: { key: '2', description: 'Hale steals the ball', possession: 'Home', actions: [] },
  animateActionsHash: 'steal',
  timestamp: '2',
};

/**
 * Away stands on the left in each answer, so `possession-left` means that the Pikes have the ball.
 * The `playerId` shows which answer the players' tab was filled from.
 */
const answer = (type: string, playerId: number, ...sequence: SequenceItem[]): DatavizResponse => ({
  gameState: { type, description: 'Half-time' },
  teamPositions: { left: 'Away', right: 'Home' },
  playerStats: [{ playerId, stats: [{ label: 'PTS', value: 12 }] }],
  sequence,
});

const Game = ({ news, areTeamsKnown = true }: { news?: DatavizResponse; areTeamsKnown?: boolean }) => (
  <Dataviz
    source={{ mode: 'props', datavizResponse: news, ...(areTeamsKnown && { teams, players }) }}
    sport="BASKET"
    comp="NBA"
    backgroundColor="#000000"
    cardColor="#111111"
  />
);

test('arrow, words and players belong to the play on screen, not to the newest answer', async () => {
  const screen = await render(<Game news={answer('InPlay', 1, basket)} />);
  await expect.element(screen.getByTestId('possession-left')).toBeInTheDocument();
  // This answer already names player 2, but the basket is still being played, so Ann Hale has to
  // stay.
  await screen.rerender(<Game news={answer('InPlay', 2, basket, steal)} />);
  await screen.getByRole('tab', { name: 'Players' }).click();
  await expect.element(screen.getByText('Ann Hale')).toBeVisible();
  // The ball changes hands with the banner that says so.
  await vi.advanceTimersByTimeAsync(3100);
  await expect.element(screen.getByText('POSSESSION')).toBeVisible();
  await expect.element(screen.getByTestId('possession-right')).toBeInTheDocument();
  // By now the steal has come on screen, and the player of its answer with it.
  await vi.advanceTimersByTimeAsync(4100);
  await expect.element(screen.getByText('Bea Moss')).toBeVisible();
  await expect.element(screen.getByText('#4', { exact: true })).toBeVisible();
});

test('who has the ball and where to is right before the teams are known', async () => {
  const screen = await render(<Game news={answer('InPlay', 1, steal)} areTeamsKnown={false} />);
  await expect.element(screen.getByTestId('possession-right')).toBeInTheDocument();
});

test('a game that is opened in a break doesn’t play its last play; one without news says so in the end', async () => {
  const screen = await render(<Game news={answer('Break', 1, basket)} />);
  await expect.element(screen.getByText('Half-time')).toBeVisible();
  // As long as it takes the banner to come in the first test; here it must not.
  await vi.advanceTimersByTimeAsync(3100);
  expect(screen.getByText('POSSESSION').query()).toBeNull();

  // The new key mounts a fresh tracker, which keeps nothing of the game before.
  await screen.rerender(<Game key="unknown" />);
  await vi.advanceTimersByTimeAsync(7900);
  expect(screen.getByText('Oops! We missed').query()).toBeNull();
  // Together 8000 ms: the words are absent at 7900 and there at 8000.
  await vi.advanceTimersByTimeAsync(100);
  await expect.element(screen.getByText('Oops! We missed')).toBeVisible();
});
