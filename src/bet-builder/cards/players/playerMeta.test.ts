/*
 * Checks which picture getPlayerMeta picks for a player with and without a portrait address.
 */
import { expect, test } from 'vitest';
import { getPlayerMeta } from './playerMeta';

const teams = { t1: { id: 't1', description: 'Bears', abbr: 'BEA', jersey: 'jersey.png' } };

test.each([
  ['their portrait', 'portrait.png', 'portrait.png'],
  ['their team’s jersey, where the address is empty', '', 'jersey.png'],
  ['their team’s jersey, without an address', undefined, 'jersey.png'],
])('a player is shown by %s', (_case, headshot, picture) => {
  // An empty headshot has to count as missing, just as undefined does.
  const players = { p1: { id: 'p1', description: 'Player', teamId: 't1', headshot } };
  expect(getPlayerMeta({ players, teams }, 'p1').pictures.playerImage).toBe(picture);
});
