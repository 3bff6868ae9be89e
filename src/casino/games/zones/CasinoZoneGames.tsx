import { List } from '#/design-system/sportsbook/lists/List';
import { BodyText, Box } from '#/design-system/talvora';
import type { CasinoZone } from '#/services/documents/casinoGames';
import { entriesWith } from '#/services/documents/readAnswer';
import type { OnGameSelected } from '../selectedGame';
import { GridZoneItem } from './GridZoneItem';
import { GRID_ITEM_SPACING, toColumns } from './zoneTiles';

interface CasinoZoneGamesProps {
  zoneData: CasinoZone;
  onGameSelected: OnGameSelected;
}

const edge = <Box width={16} />;

/** Games of the casino side by side, in one row or two. */
export function CasinoZoneGames({ zoneData, onGameSelected }: CasinoZoneGamesProps) {
  const { title, layout } = zoneData;
  const items = entriesWith(zoneData.items ?? [], 'id');
  if (items.length === 0) return null;
  return (
    <Box bg="backgroundSurface" pb="space2">
      {title && (
        <BodyText size="lg" strong color="contentStrong" px="space4" py="space2" accessibilityRole="header">
          {title}
        </BodyText>
      )}
      <List
        horizontal
        showsHorizontalScrollIndicator={false}
        windowSize={3}
        items={toColumns(layout, items.length)}
        keyExtractor={([first]) => String(first)}
        headerComponent={edge}
        footerComponent={edge}
        itemRenderer={(column) => (
          <Box mt="space1" ml={column[0] ? GRID_ITEM_SPACING : 0} gap={GRID_ITEM_SPACING}>
            {column.map((index) => {
              const item = items[index];
              return item ? (
                <GridZoneItem
                  key={index}
                  item={item}
                  zoneType={layout}
                  index={index}
                  totalItems={items.length}
                  onGameSelected={onGameSelected}
                />
              ) : null;
            })}
          </Box>
        )}
      />
    </Box>
  );
}
