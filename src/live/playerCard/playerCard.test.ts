import { expect, test, vi } from 'vitest';
import { rootReducer } from '#/app/store/rootReducer';
import { Flag } from '#/config/flags/flag';
import { Multivariant } from '#/config/flags/multivariant';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { PlayerCardAccessPoints } from '#/content-components/players/playerCard';
import type { PlayerCardMarket, PlayerPropsDocument } from '#/services/documents/live/playerProps';
import { getPlayerCardConfig } from './entry/getPlayerCardConfig';
import { getMarketTitle } from './markets/getMarketTitle';
import { describeEvent, findPlayerEvent, getPlayer, listPlayerMarkets } from './modal/playerRecords';
import { getPlayerJersey } from './player/playerPictures';

vi.mock('#/config/platform/platformChecks', async (original) => ({ ...(await original<object>()), isNative: true }));

const selection = (selectionId: number) => ({ marketId: '1.1', selectionId });
const question = 'score [under|over] {HANDICAP} point{HANDICAP_PLURALIZATION}?';

test.each([
  [question, 24.5, 'score over 24.5 points?'],
  [question, -1, 'score under 1 point?'],
  ['cover {HANDICAP}?', -3, 'cover -3?'],
  ['score a touchdown?', undefined, 'score a touchdown?'],
  // The line is on its way.
  [question, undefined, ''],
])('"%s" with the line %s reads "%s"', (title, handicap, expected) => {
  const infos = handicap === undefined ? {} : { '1.1-7': { handicap } };
  const market = { marketId: '1.1', title, selections: [selection(7)] } as PlayerCardMarket;
  expect(getMarketTitle(market, infos as never)).toBe(expected);
});

const document: PlayerPropsDocument = {
  eventsMap: {
    5: { eventId: 5, homeTeamId: 1, awayTeamId: 2 },
    6: { eventId: 6, homeTeamId: 3, awayTeamId: 1 },
  },
  teamsMap: { 1: { abbrName: 'BEA' }, 2: { abbrName: 'LIO' }, 3: { abbrName: 'OWL' } },
  playersMap: { 10: { id: '10', name: 'Ann', team: 'BEA', selectionIds: [7] }, 11: { id: '11', team: 'OWL' } },
  statPillToMarketsMap: {
    Points: [
      { marketId: '1.1', selections: [selection(7), selection(8)] },
      { marketId: '1.2', selections: [selection(7)] },
    ],
    Rebounds: [{ marketId: '1.3', selections: [selection(8)] }],
  },
  attachments: {
    sportsBookMarkets: { '1.1': { marketId: '1.1', eventId: 5 }, '1.2': { marketId: '1.2', eventId: 6 } },
  },
};

test('a card shows the player of a selection, the event that it was opened from, and nobody else’s markets', () => {
  const player = getPlayer('7', document.playersMap);
  if (!player) throw new Error('Nobody has the selection');
  expect(player.name).toBe('Ann');
  const event = findPlayerEvent(document, 6, player);
  expect(describeEvent(event, document, player)).toMatchObject({
    matchupDelimiter: '@',
    opposingTeam: { abbrName: 'OWL' },
  });
  expect(findPlayerEvent(document, undefined, player)?.eventId).toBe(5);
  expect(listPlayerMarkets(document, player, 5)).toEqual([
    { pill: 'Points', markets: [{ marketId: '1.1', selections: [selection(7)] }] },
  ]);
});

test.each([
  [{ number: 0 }, 0],
  [{ number: '00' }, '00'],
  [{ number: '' }, undefined],
  [{ number: '7', image: 'headshot.png' }, undefined],
])('a jersey of %o has the number %s', (player, expected) => {
  expect(getPlayerJersey({ id: '1', jerseyPng: 'jersey.png', ...player }, undefined)?.jerseyNumber).toBe(expected);
});

const pressed = {
  competitionName: 'NBA Matches',
  playerName: 'Ann',
  selectionId: 7,
  eventId: 5,
  accessPoint: PlayerCardAccessPoints.NAME,
};

test.each([
  ['a player of a league with cards', {}, true],
  ['a player of another league', { competitionName: 'Curling' }, false],
  ['nobody in particular', { selectionId: undefined }, false],
  ['a player without an event', { eventId: undefined }, false],
])('a press on %s opens a card: %s', (_name, change, isEnabled) => {
  const navigate = vi.fn();
  const sportsbookContext = {
    analytics: { log: vi.fn() },
    featureFlags: createTestFlags({
      [Flag.ENABLE_QUORVEL_EXPLORE_V2]: true,
      [Multivariant.PLAYER_HEADSHOT_LINKING]: { supportedCompetitions: { nba: 'NBA' } },
    }),
    router: { router: { navigate } },
    store: { getState: () => rootReducer(undefined, { type: '' }) },
  };
  const card = getPlayerCardConfig({ ...pressed, ...change, sportsbookContext } as never);
  card.openPlayerCard();
  expect(card.enabled).toBe(isEnabled);
  const opened = [
    RouteNames.PLAYER_PROPS,
    expect.objectContaining({ competitionName: 'nba', selectionId: 7, eventId: 5 }),
  ];
  expect(navigate.mock.calls).toEqual(isEnabled ? [opened] : []);
});
