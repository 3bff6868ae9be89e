import { expect, test, vi } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { renderInApp } from '#/testing/renderInApp';
import { casinoHttpClient } from '../casinoHttpClient';
import { CasinoCategoryGames } from './CasinoCategoryGames';

test('a game becomes a favourite without being opened, and stands where the service has it', async () => {
  const items = ['Wheel', 'Dice'].map((text) => ({ uid: text, data: { display_name: [{ text }] } }));
  const data = { pageConfig: { content: { data: { zones: [{ data: { body: [{ items }] } }] } } } };
  casinoHttpClient.defaults.adapter = async (config) => ({ data, config, status: 200, statusText: '', headers: {} });
  const onGameSelected = vi.fn();
  async function open(stored = '') {
    const list = <CasinoCategoryGames categoryName="livecasino" onGameSelected={onGameSelected} />;
    const { screen, storage } = await renderInApp(list, {
      stored: { 'casino/favouriteGames': stored },
      dependencies: { region: 'PA', featureFlags: createTestFlags() },
    });
    const heart = screen.getByRole('button', { name: 'Dice, favourite' });
    await expect.element(heart).toBeVisible();
    const names = screen
      .getByRole('button')
      .all()
      .map((button) => button.element().getAttribute('aria-label'));
    return { screen, storage, heart, first: names[0] };
  }
  const { screen, storage, heart, first } = await open();
  expect(first).toBe('Wheel');
  await heart.click();
  await expect.element(heart).toHaveAttribute('aria-pressed', 'true');
  expect(onGameSelected).not.toHaveBeenCalled();
  await screen.unmount();
  const again = await open(storage.getItem('casino/favouriteGames'));
  await expect.element(again.heart).toHaveAttribute('aria-pressed', 'true');
  expect(again.first).toBe('Wheel');
});
