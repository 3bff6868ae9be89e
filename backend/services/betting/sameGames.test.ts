import { expect, test } from 'vitest';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { Bookmaker } from '../../world/book/bookmaker.ts';
import { COMPETITIONS } from '../../world/data/competitions.ts';
import { createWorld } from '../../world/world.ts';
import { combineSameGames } from './sameGames.ts';

const competitions = COMPETITIONS.filter(({ eventTypeId }) => eventTypeId === EventTypeId.FOOTBALL);
const world = createWorld({ seed: 5, startAt: Date.UTC(2026, 9, 14), competitions });
const bookmaker = new Bookmaker(world);
const [season] = world.outrights.values();
const game = [...world.events.values()].find(({ phase }) => phase === 'upcoming');

/** A selection of the first market of this type, by itself. */
function pick(marketType: string, endOfName = '', place = 0) {
  const marketIds = [...(game?.marketIds ?? []), ...(season?.marketIds ?? [])];
  const market = marketIds.map((id) => world.markets.get(id)).find((found) => found?.marketType === marketType);
  const selectionId = market?.runners.filter(({ name }) => name.endsWith(endOfName))[place]?.selectionId ?? 0;
  const leg = bookmaker.priceLeg([{ marketId: market?.marketId ?? '', selectionId }]);
  if (!leg) throw new Error(`${marketType} ${endOfName} isn't on offer`);
  return leg;
}

test.each([
  ['two goals of one player in a 1-0', pick('PLAYER_TO_SCORE_2'), pick('CORRECT_SCORE', 'United 1-0'), false],
  ['two goals of one player in a 2-0', pick('PLAYER_TO_SCORE_2'), pick('CORRECT_SCORE', 'United 2-0'), true],
  ['goals of two players', pick('PLAYER_TO_SCORE'), pick('PLAYER_TO_SCORE', '', 1), true],
  ['goals and shots of one player', pick('PLAYER_TO_SCORE'), pick('PLAYER_SHOTS'), false],
  ['two scores', pick('CORRECT_SCORE', '1-0'), pick('CORRECT_SCORE', '2-0'), false],
  ['two places in one season', pick('OUTRIGHT_WINNER'), pick('TOP_4_FINISH'), false],
])('%s are sold together only if both can win, and neither says half of the other', (_name, one, other, isSold) => {
  const { legs, failures } = combineSameGames(bookmaker, [one, other]);
  expect([legs.length, failures.length]).toEqual(isSold ? [1, 0] : [0, 2]);
});

test('a selection that follows from another one adds nothing to its price', () => {
  const [win, noLoss] = [pick('WIN_DRAW_WIN'), pick('DRAW_NO_BET')];
  expect(combineSameGames(bookmaker, [win, noLoss]).legs[0]?.decimalOdds).toBe(win.decimalOdds);
});
