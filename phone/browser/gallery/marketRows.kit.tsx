/*
 * Shows the sample market layouts in two ways: as cards that fold inside an EventList, and as bare
 * rows drawn one at a time by ContentRowCell. Both build a settings object that tells the rows
 * which headers are expanded and how to toggle them.
 */
import { useState } from 'react';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Text } from '#/design-system/sportsbook/text/Text';
import { ContentRowCell } from '#/markets/list/ContentRowCell';
import { EventList } from '#/markets/list/EventList';
import { useToggleShowAllSelectionsAndIsMarketShowingAllSelections } from '#/markets/list/useShowAllSelections';
import { defaultMarketLayoutDisplayConfig } from '#/markets/model/layout/layoutDisplayConfig';
import type { ContentRow } from '#/markets/model/rows/contentRows';
import { sampleLayouts } from '#/testing/sampleMarkets';
import type { GalleryKit } from './galleryTypes.ts';
import { WithPrices } from './WithPrices.tsx';

/**
 * Takes the show-all state from the shared hook, then adds the layout and header settings on top.
 */
function EachLayout() {
  const settings = {
    ...useToggleShowAllSelectionsAndIsMarketShowingAllSelections(),
    layoutConfig: defaultMarketLayoutDisplayConfig,
    // Every header counts as expanded and toggling does nothing, so all rows stay in view.
    isHeaderIdExpanded: () => true,
    toggleHeaderIdExpansion: () => undefined,
  };
  return (
    <WithPrices>
      {sampleLayouts().map(({ name, rows }) => (
        <Box key={name} marginBottom="base">
          <Text padding="smaller">{name}</Text>
          {rows.map((row, index) => (
            <ContentRowCell key={row.id} row={row} settings={settings} isLast={index === rows.length - 1} />
          ))}
        </Box>
      ))}
    </WithPrices>
  );
}

function MarketCards() {
  // These ids must match the name- prefix plus a layout's name, as built below; otherwise that
  // card starts folded.
  const [open, setOpen] = useState<readonly string[]>(['name-vertical', 'name-game lines']);
  // Puts a MARKET_NAME row before the rows of each layout, in one flat list.
  const rows = sampleLayouts().flatMap(({ name, rows: ofMarket }): ContentRow[] => [
    {
      type: 'MARKET_NAME',
      id: `name-${name}`,
      title: name,
      marketIds: ['spread'],
      childMarketLayoutTypes: [],
    },
    ...ofMarket,
  ]);
  const settings = {
    layoutConfig: defaultMarketLayoutDisplayConfig,
    isHeaderIdExpanded: (id: string) => open.includes(id),
    // Toggles by id from the latest state: an open id is removed, a closed one is appended.
    toggleHeaderIdExpansion: (id: string) =>
      setOpen((ids) => (ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id])),
  };
  return (
    <WithPrices>
      <Box height={600}>
        <EventList rows={rows} settings={settings} />
      </Box>
    </WithPrices>
  );
}

export default {
  title: 'Rows of markets',
  sections: {
    'An event’s list': MarketCards,
    'Each layout': EachLayout,
  },
} satisfies GalleryKit;
