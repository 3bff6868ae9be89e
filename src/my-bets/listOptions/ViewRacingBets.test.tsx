import { expect, test } from 'vitest';
import { Flag } from '#/config/flags/flag';
import { createTestFlags } from '#/config/flags/testFlags';
import { StorageKey } from '#/config/storage/storageKeys';
import { renderInApp } from '#/testing/renderInApp';
import { ViewRacingBets } from './ViewRacingBets';

test('who comes back from the races reads where those bets are', async () => {
  createTestFlags({ [Flag.VORN_ENABLE_RACING_ANDROID]: true });
  const { screen, storage } = await renderInApp(<ViewRacingBets />);
  const notice = screen.getByText('Looking for your racing bets?');
  await expect.element(notice).not.toBeInTheDocument();
  storage.setItem(StorageKey.RACING_VISIT_DATE_AND_TIME, new Date().toISOString());
  await expect.element(notice).toBeVisible();
});
