/*
 * Renders the list in a box of 390 by 400 and checks which rows are in the document before and
 * after a long card is closed. The expansion hook holds what is open and hands it to the list
 * through the settings, so pressing a heading runs the same path as on a screen.
 */
import { View } from 'react-native';
import { expect, test } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { renderInApp } from '#/testing/renderInApp';
import { defaultMarketLayoutDisplayConfig } from '../model/layout/layoutDisplayConfig';
import type { ContentRow } from '../model/rows/contentRows';
import { EventList } from './EventList';
import { useToggleHeaderIdExpansion } from './useToggleHeaderIdExpansion';

const games = Array.from({ length: 200 }, (_, index): ContentRow => ({
  type: 'EMPTY_SECTION',
  id: `game-${index}`,
  title: `Game ${index}`,
}));
/**
 * No game ends a group, so all 200 fall under 'league': its card has 201 parts while open and one
 * when closed. 'cup' starts the next card.
 */
const rows: ContentRow[] = [
  { type: 'MARKET_NAME', id: 'league', title: 'Meridian League', marketIds: [], childMarketLayoutTypes: [] },
  ...games,
  { type: 'MARKET_NAME', id: 'cup', title: 'Meridian Cup', marketIds: [], childMarketLayoutTypes: [] },
];
/**
 * Kept outside Page because the hook compares its rule by identity: a new function at each render
 * would set state without end.
 */
const openLeague = () => ['league'];

function Page() {
  const settings = { ...useToggleHeaderIdExpansion(rows, openLeague), layoutConfig: defaultMarketLayoutDisplayConfig };
  return (
    <View style={{ width: 390, height: 400 }}>
      <EventList rows={rows} settings={settings} />
    </View>
  );
}

test('a long card is drawn as far as it is seen; closed, it makes room for the next and keeps the focus', async () => {
  const { screen } = await renderInApp(<Page />, {
    dependencies: { featureFlags: createTestFlags({}), analytics: { log: () => undefined } },
  });
  // Without exact, 'Game 3' would match 'Game 30' as well.
  await expect.element(screen.getByText('Game 3', { exact: true })).toBeVisible();
  await expect.element(screen.getByText('Game 150')).not.toBeInTheDocument();
  const league = screen.getByRole('button', { name: 'Meridian League' });
  await league.click();
  await expect.element(screen.getByText('Meridian Cup')).toBeVisible();
  await expect.element(screen.getByText('Game 3', { exact: true })).not.toBeInTheDocument();
  await expect.element(league).toHaveFocus();
});
