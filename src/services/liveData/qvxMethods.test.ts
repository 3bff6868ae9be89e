import { expect, test, vi } from 'vitest';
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
