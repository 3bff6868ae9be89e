import type { ReactElement, Ref } from 'react';
import type { FlatList } from 'react-native';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { List } from '#/design-system/sportsbook/lists/List';
import type { ListProps } from '#/design-system/sportsbook/lists/listProps';
import { DisplayFullScreenWebMarketBottomBorder } from '../model/layout/displayOptions';
import type { ContentRow } from '../model/rows/contentRows';
import { MarketNameCell } from '../rows/headers/MarketNameCell';
import { ContentRowCell } from './ContentRowCell';
import type { ContentListSettings } from './contentListSettings';
import { ListEmptyComponent } from './ListEmptyComponent';
import { createHeightForRow } from './listGeometry';
import { groupRows, type ListedItem, type MarketGroup } from './marketGroups';

export interface EventListProps extends Pick<
  ListProps<ListedItem>,
  'headerComponent' | 'footerComponent' | 'emptyComponent' | 'onScroll' | 'handleViewableItemsChanged' | 'testID'
> {
  rows: readonly ContentRow[];
  settings: ContentListSettings;
  listRef?: Ref<FlatList<ListedItem>>;
}

function MarketGroupCard({ group, settings }: { group: MarketGroup; settings: ContentListSettings }) {
  const { name, rows } = group;
  const { layoutConfig } = settings;
  return (
    <MarketNameCell
      {...name}
      isExpanded={settings.isHeaderIdExpanded(name.id)}
      onClick={settings.toggleHeaderIdExpansion}
      showBottomBorder={layoutConfig.displayBottomBorder !== DisplayFullScreenWebMarketBottomBorder.HideCompletely}
      isSubtitleRequired={layoutConfig.hasMarketNameCellSubtitle}
      hideSGPIcon={layoutConfig.hideSGPIcon}
      module={settings.module}
      getRewardAnnotationCopyFromRestrictions={settings.getRewardAnnotationCopyFromRestrictions}
      enableParentRenderingChildItems
      childItems={rows}
      childItemRenderer={(children, index, state) => {
        const row = children[index];
        const isLast = index === children.length - 1;
        return row && <ContentRowCell row={row} settings={{ ...settings, ...state }} isLast={isLast} />;
      }}
    />
  );
}

/** A page's markets, and whatever stands between them. */
export function EventList({ rows, settings, emptyComponent = ListEmptyComponent, ...list }: EventListProps) {
  const heightForRow = createHeightForRow({ ...settings, marketLayoutConfig: settings.layoutConfig });
  function renderItem(item: ListedItem): ReactElement {
    // Rows share their views: the key keeps what one market has opened from the next.
    if (item.type === 'MARKET_GROUP') return <MarketGroupCard key={item.id} group={item} settings={settings} />;
    return (
      // The statistics of a game open within its row.
      <Box minHeight={heightForRow(item)} style={{ overflow: 'hidden' }}>
        <ContentRowCell key={item.id} row={item} settings={settings} />
      </Box>
    );
  }
  return (
    <List
      keyExtractor={({ id }) => id}
      {...list}
      items={groupRows(rows, (id) => settings.isHeaderIdExpanded(id))}
      getItemType={(item) => ('layoutProps' in item ? `${item.type}-${item.layoutProps.type}` : item.type)}
      itemRenderer={renderItem}
      emptyComponent={emptyComponent}
      useFlashList
      fill
    />
  );
}
