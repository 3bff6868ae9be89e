import { expect, test, vi } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import type { HttpClient } from '../http/httpTypes';
import { qvxMethods } from './qvxMethods';

test('a football play keeps the line that it has without the other', async () => {
  createTestFlags();
  const play = { scrimmageLine: 96, yardLine: null };
  const get = vi.fn(async () => ({ data: { dataViz: { play } }, headers: {} }));
  const { getScore } = qvxMethods({ get } as unknown as HttpClient, 'nj');
  expect((await getScore.fetch(1, null).promise).dataViz?.play).toEqual(play);
});

test('a player’s page stands though a statistic has no list of markets', async () => {
  const markets = [{ marketId: '1' }];
  const data = { playersMap: { 7: { id: '7' } }, statPillToMarketsMap: { Points: markets, Assists: {} } };
  const { getPlayerProps } = qvxMethods({ get: async () => ({ status: 200, data }) } as never, 'nj');
  const { statPillToMarketsMap } = await getPlayerProps.fetch('a league', HostType.QVX_API).promise;
  expect(statPillToMarketsMap).toEqual({ Points: markets });
});
