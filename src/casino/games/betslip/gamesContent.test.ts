import { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import '#/config/copy/QVLocalisedString';
import { casinoHttpClient } from '../casinoHttpClient';
import { getGamesContentPromise } from './gamesContent';

const lobby = 'https://casino.quorvel.example/api';
const recentGames = `${lobby}/user-activity/recent-games/read`;
const betslipGames = `${lobby}/aggregation-data/casino-sbk-betslip`;

const customer = {
  place: { region: 'PA', runtimeEnv: { target: 'PROD' } },
  sessionToken: 'secret-token',
  variant: 'betslip_cms',
} as const;

const recent = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ gameUid: `lucky wheel-${index}`, logo: 'logo', background: null }));
const slice = (title: string | undefined, count: number) => ({
  extraProductContent: [{ title, games: recent(count).map(({ gameUid }) => ({ gameId: gameUid, logo: {} })) }],
});

const requests: InternalAxiosRequestConfig[] = [];
let answers: Partial<Record<string, unknown>>;
beforeEach(() => {
  requests.length = 0;
  vi.spyOn(console, 'error').mockImplementation(() => undefined);
  casinoHttpClient.defaults.adapter = async (config) => {
    requests.push(config);
    const data = answers[config.url ?? ''];
    if (data === undefined) throw new AxiosError('Request failed', 'ERR', config);
    return { data, config, status: 200, statusText: '', headers: {} };
  };
});
afterEach(() => vi.restoreAllMocks());

test.each([
  ['four games are enough', { [recentGames]: recent(4) }, {}, 'RECENTLY_PLAYED', 4],
  [
    'one that can’t be told apart is left out',
    { [recentGames]: [{ logo: 'logo' }, ...recent(4)] },
    {},
    'RECENTLY_PLAYED',
    4,
  ],
  ['three are not', { [recentGames]: recent(3), [betslipGames]: slice('For You', 2) }, {}, 'BETSLIP_CMS', 2],
  ['without a title', { [recentGames]: [], [betslipGames]: slice(undefined, 2) }, {}, 'DEFAULT', 2],
  ['another variant', { [betslipGames]: slice('For You', 2) }, { variant: 'recently_played' }, 'DEFAULT', 2],
  ['a log-in page of a network', { [recentGames]: '<html>', [betslipGames]: '<html>' }, {}, 'DEFAULT', 2],
  ['nothing answers', {}, {}, 'DEFAULT', 2],
])('offers what the customer plays, or what the casino suggests: %s', async (_, given, change, type, count) => {
  answers = given;
  const content = await getGamesContentPromise({ ...customer, ...change });
  expect([content.type, content.games.length]).toEqual([type, count]);
});

test('a game has its address and a name that can be read out', async () => {
  answers = { [recentGames]: recent(4) };
  const { games } = await getGamesContentPromise(customer);
  expect(games[1]).toEqual({
    name: 'Lucky Wheel 1',
    gameLink: 'https://launcher.casino.quorvel.example/lucky%20wheel-1',
    logoImageUrl: 'logo',
    backgroundImageUrl: undefined,
  });
  expect(requests[0]?.headers).toMatchObject({ 'x-brand': 'quorvel', 'x-region-code': 'pa' });
});

test('the session goes to nobody but the casino: not into the log, and nowhere when there is none', async () => {
  answers = {};
  await getGamesContentPromise(customer);
  expect(requests.map(({ headers }) => headers['X-Auth-Token'])).toEqual(['secret-token', undefined]);
  expect(JSON.stringify(vi.mocked(console.error).mock.calls)).not.toContain('secret-token');
  requests.length = 0;
  await getGamesContentPromise({ ...customer, sessionToken: undefined });
  expect(requests.map(({ url }) => url)).toEqual([betslipGames]);
});
