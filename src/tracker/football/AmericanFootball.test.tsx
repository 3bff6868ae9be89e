/*
 * Checks the football tracker in a browser, from the data handed to Dataviz to what is seen. Game
 * wraps one play in a full response, so a test states just what matters to it. The first test
 * drives the steps by hand with a faked setTimeout, and every wait there counts on from the waits
 * before it. The others look at where the red zone lies and how the words are cut.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { Dataviz } from '../Dataviz';
import type { DatavizPlay, DatavizResponse, PlayAction, TeamReference } from '../model/response';

// The steps go by the clock; what they draw moves by itself.
beforeEach(() => vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] }));
afterEach(() => vi.useRealTimers());

const teams = { home: { name: 'Port Alden Harbors' }, away: { name: 'Westerlund Gales' } };
/**
 * The play is spread last, so a test can overrule the lines at 40 and 50 or leave them as they
 * are.
 */
const answer = (play: DatavizPlay, teamPositions: DatavizResponse['teamPositions']): DatavizResponse => ({
  play: { scrimmageLine: 40, yardLine: 50, ...play },
  gameState: { type: 'InPlay' },
  teamPositions,
});
/**
 * The key is the type, so two actions of one type in the same play need a key of their own through
 * more.
 */
const action = (type: PlayAction['type'], more: Partial<PlayAction> = {}): PlayAction => ({
  type,
  key: type,
  team: 'Away',
  ...more,
});

interface GameProps extends Pick<DatavizResponse, 'teamPositions'> {
  play: DatavizPlay;
  areTeamsKnown?: boolean;
}

const awayOnLeft = { left: 'Away', right: 'Home' };

/**
 * The default places stand in just for undefined: an empty object goes through as it is, which the
 * last row of the red zone table relies on. Without known teams the source has no teams property
 * at all.
 */
const Game = ({ play, areTeamsKnown = true, teamPositions = awayOnLeft }: GameProps) => (
  <Dataviz
    source={{ mode: 'props', datavizResponse: answer(play, teamPositions), ...(areTeamsKnown && { teams }) }}
    sport="FOOTBALL"
    comp="NFL"
    backgroundColor="#000000"
    cardColor="#111111"
  />
);

test('the steps of a play follow each other, and the next play waits for them', async () => {
  const catchAndRun = {
    key: '1',
    description: 'a long catch',
    actions: [
      action('SemiCircle', { yardStart: 40, yardEnd: 100 }),
      // It doesn't say where to: the play doesn't wait for it.
      action('Line'),
      action('Touchdown'),
      action('HighlightOneExtraPoint'),
      action('LineMarkers', { scrimmageMarker: 75, yardMarker: 65 }),
    ],
  };
  const screen = await render(<Game play={catchAndRun} />);
  const touchdown = screen.getByText('Touchdown', { exact: true });
  const extraPoint = screen.getByText('Extra point attempt');
  await expect.element(screen.getByText('a long catch')).toBeVisible();
  await expect.element(touchdown).not.toBeVisible();
  // The clock stands still until it is advanced, so the touchdown can't come before this line,
  // however long the checks above take.
  await vi.advanceTimersByTimeAsync(1700);
  await expect.element(touchdown).toBeVisible();

  // The same tracker gets the next play while the first still has steps to show, so this is an
  // update in the middle of a play and not a new start.
  await screen.rerender(<Game play={{ key: '2', description: 'a short run' }} />);
  await vi.advanceTimersByTimeAsync(3000);
  await expect.element(touchdown).not.toBeVisible();
  await expect.element(extraPoint).toBeVisible();
  await vi.advanceTimersByTimeAsync(3000);
  await expect.element(extraPoint).not.toBeVisible();
  // The extra point is over, yet the lines still have to move, so the words are still those of the
  // first play.
  await expect.element(screen.getByText('a long catch')).toBeVisible();
  await vi.advanceTimersByTimeAsync(2500);
  await expect.element(screen.getByText('a short run')).toBeVisible();
});

test.each<[defending: TeamReference, end: 'left' | 'right', areTeamsKnown: boolean, teamPositions: object]>([
  ['Away', 'left', true, awayOnLeft],
  ['Home', 'right', true, awayOnLeft],
  ['Away', 'left', false, awayOnLeft],
  // As the colours of the halves.
  ['Home', 'left', true, {}],
])(
  'near the goal of %s the field glows at its %s end; teams known: %s, in their places: %j',
  async (redZone, end, areTeamsKnown, teamPositions) => {
    const screen = await render(
      <Game play={{ key: '1', redZone }} areTeamsKnown={areTeamsKnown} teamPositions={teamPositions} />,
    );
    // Middles are compared, as the band lies inside the field and its edges alone wouldn't tell
    // the end.
    const middleOf = (element: Element) => {
      const { left, right } = element.getBoundingClientRect();
      return (left + right) / 2;
    };
    const band = screen.getByTestId(`redzone-overlay-${redZone}`).element().querySelector('path');
    const field = screen.getByTestId('football-field').element();
    expect(band && middleOf(band) < middleOf(field) ? 'left' : 'right').toBe(end);
  },
);

test('a long description is cut at a word until the customer asks for the rest', async () => {
  // 240 characters of running and then the end, which must be out of sight at first.
  const screen = await render(<Game play={{ key: '1', description: `${'running '.repeat(30)}and a fall` }} />);
  const words = screen.getByTestId('CurrentPlay');
  // The space before the last word and the ellipsis right behind it show that no word was split.
  await expect.element(words).toHaveTextContent(/ running… See more$/);
  await screen.getByRole('button', { name: 'See more' }).click();
  await expect.element(words).toHaveTextContent(/ and a fall See less$/);
});
