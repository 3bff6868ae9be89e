/*
 * Checks how game data and configuration reach the tracker: polling with a faked network and
 * clock, responses handed in as props, switched features, and the lookups for teams and players.
 * Small components print what the hooks return as text, so the tests can wait for it on the page.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { ConfigProvider, useConfigContext } from './ConfigProvider';
import { createGameData } from './GameDataProvider';
import { useDatavizMode } from './useDatavizMode';

/**
 * Builds a real response, because the code under test reads its status, its JSON body and its etag
 * header. Without an etag the header is absent.
 */
const answer = (body: unknown, { status = 200, etag }: { status?: number; etag?: string } = {}) =>
  new Response(JSON.stringify(body), { status, headers: etag ? { etag } : {} });

beforeEach(() => vi.useFakeTimers());
// The clock and the fetch function are shared by the tests, so both are put back after each one.
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

function Alone() {
  const { datavizResponse, teams } = useDatavizMode({
    mode: 'standalone',
    playersEndpointUrl: '/players',
    currentPlayEndpointUrl: '/score',
  });
  return <p>{`${teams?.home?.name ?? 'nobody'}: ${datavizResponse?.play?.description ?? 'nothing'}`}</p>;
}

test('on its own the tracker asks on after failures, and keeps what it knows when there is nothing new', async () => {
  // One entry per round of polling: a failure, a new play, the same version again, and a new
  // version without content.
  const scores = [
    answer({ message: { message: 'busy' } }, { status: 500 }),
    answer({ dataViz: { play: { description: 'a steal' } } }, { etag: '1' }),
    answer({ dataViz: { play: { description: 'the same version' } } }, { etag: '1' }),
    answer({ dataViz: {} }, { etag: '2' }),
  ];
  // The first is used up when the component mounts, the second in the first round. After that the
  // players are known and no longer asked for.
  const players = [answer({}, { status: 503 }), answer({ event: { homeTeam: { name: 'Owls' } } })];
  // When a queue is empty a new empty answer is made per call, as the body of a response can be
  // read only once.
  vi.spyOn(globalThis, 'fetch').mockImplementation((url) =>
    Promise.resolve((url === '/score' ? scores : players).shift() ?? answer({ dataViz: {} })),
  );
  const screen = await render(<Alone />);
  await expect.element(screen.getByText('nobody: nothing')).toBeVisible();
  // The first round brings the teams although the score fails in the same round: the two requests
  // fail independently.
  await vi.advanceTimersByTimeAsync(2000);
  await expect.element(screen.getByText('Owls: nothing')).toBeVisible();
  await vi.advanceTimersByTimeAsync(2000);
  await expect.element(screen.getByText('Owls: a steal')).toBeVisible();
  // Three more rounds pass: the repeated etag, the empty response and the fallback. None of them
  // may replace the steal.
  await vi.advanceTimersByTimeAsync(6000);
  await expect.element(screen.getByText('Owls: a steal')).toBeVisible();
});

test('an answer that was overtaken doesn’t bring back an old play', async () => {
  function Fed({ minute, description }: { minute: number; description: string }) {
    // The minutes 31, 30 and 32 make the second response older than the first and the third newer
    // than both.
    const timestamp = `2026-03-14T18:${minute}:00.000Z`;
    const { datavizResponse } = useDatavizMode({
      mode: 'props',
      datavizResponse: { timestamp, play: { description } },
    });
    return <p>{datavizResponse?.play?.description}</p>;
  }
  const screen = await render(<Fed minute={31} description="a steal" />);
  // The older response arrives as a new prop, yet the last accepted one must stay on the page.
  await screen.rerender(<Fed minute={30} description="a shot" />);
  await expect.element(screen.getByText('a steal')).toBeVisible();
  await screen.rerender(<Fed minute={32} description="a rebound" />);
  await expect.element(screen.getByText('a rebound')).toBeVisible();
});

test('a competition’s configuration switches off what it lacks; without one all is on', async () => {
  function Offer() {
    const { cardTabs, supportedAnimations, isFeatureEnabled } = useConfigContext();
    const features = isFeatureEnabled('PlayerCards') ? 'cards' : 'no cards';
    // A list with a single animation is printed by its name, a longer one as "all". This gives the
    // two providers different texts, so both can be checked on the same page.
    return <p>{[cardTabs.length, supportedAnimations.length > 1 ? 'all' : supportedAnimations, features].join()}</p>;
  }
  const colors = { backgroundColor: '#000', cardColor: '#111' };
  const screen = await render(
    <>
      <ConfigProvider {...colors} comp="NBA" sport="BASKET">
        <Offer />
      </ConfigProvider>
      <ConfigProvider
        {...colors}
        comp="NBA"
        sport="BASKET"
        featuresConfig={{ animations: { Steal: true }, tabs: { BetTrackingTab: true } }}
      >
        <Offer />
      </ConfigProvider>
    </>,
  );
  // Without a configuration the extra tabs are still left out, which leaves two.
  await expect.element(screen.getByText('2,all,cards')).toBeVisible();
  // The configuration has no record of features at all, and that switches the cards off.
  await expect.element(screen.getByText('1,Steal,no cards')).toBeVisible();
});

test('a team goes by its side or its abbreviation, a player with the team’s colour', () => {
  // The away team has no colour and the home team no logo, so the fallback and the passing on of
  // the logo are both covered.
  const data = createGameData(
    {
      teams: { home: { abbrName: 'OWL', color: '#123456' }, away: { abbrName: 'PIK', logo: 'pikes.png' } },
      players: { 7: { name: 'Ann', team: 'Away' } },
    },
    'BASKET',
  );
  expect(data.getTeamDetails('OWL')).toMatchObject({ side: 'Home', color: '#123456' });
  expect(data.getTeamDetails('Away')?.color).toMatch(/^#/);
  // The id goes in as a number and comes back as a string.
  expect(data.getPlayerDetails(7)).toMatchObject({ playerId: '7', name: 'Ann', teamLogo: 'pikes.png' });
  expect(data.getPlayerDetails(8)).toBeUndefined();
});
