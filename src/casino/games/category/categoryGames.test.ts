import { expect, test } from 'vitest';
import { casinoHttpClient } from '../casinoHttpClient';
import { getCategoryGames } from './categoryGames';

const place = { region: 'PA', runtimeEnv: { target: 'PROD' } } as const;

function answer(items: readonly object[]) {
  const data = { pageConfig: { content: { data: { zones: [{ data: { body: [{ items }] } }] } } } };
  casinoHttpClient.defaults.adapter = async (config) => ({ data, config, status: 200, statusText: '', headers: {} });
}

test('games come with what the casino tells of them; a category without any has failed', async () => {
  answer([
    { uid: 'wheel', data: { label: 'NEW', ganid: 7, display_name: [{ text: 'Wheel' }], flattened: null } },
    { uid: 'nothing is told of it' },
    { uid: 'dice', data: { label: 'HOT' } },
  ]);
  const gameLink = expect.stringMatching(/^https:\/\/launcher\..*\/wheel$/);
  await expect(getCategoryGames(place, 'livecasino').promise).resolves.toMatchObject([
    { id: 'wheel', ganId: '7', title: 'Wheel', imageUrl: '', badgeType: 'new', gameLink },
    { id: 'dice', ganId: '', title: '', badgeType: undefined },
  ]);
  answer([]);
  await expect(getCategoryGames(place, 'livecasino').promise).rejects.toThrow('no games');
});
