/*
 * Draws a page's rows as one list that recycles its views. The rows first become items: a market's
 * name and the rows under it turn into consecutive card parts, and what is closed is left out.
 * Each item is then drawn either as a slice of a card or in a box of its reckoned height, and both
 * ways end in the same row cell. The screen's settings decide what is open and go into the
 * heights.
 */
import type { ReactElement, Ref } from 'react';
import type { FlatList } from 'react-native';
import { CardCell } from '#/design-system/sportsbook/cards/shadowCells';
import { DisplaySize, useDisplaySize } from '#/design-system/sportsbook/display/displaySize';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { List } from '#/design-system/sportsbook/lists/List';
import type { ListProps } from '#/design-system/sportsbook/lists/listProps';
import type { ContentRow } from '../model/rows/contentRows';
import { ContentRowCell } from './ContentRowCell';
import type { ContentListSettings } from './contentListSettings';
import { ListEmptyComponent } from './ListEmptyComponent';
import { createHeightForRow } from './listGeometry';
import { type CardPart, type ListedItem, listItems } from './listItems';

/** Rows of one type share their views. */
const typeOf = (row: ContentRow) => ('layoutProps' in row ? `${row.type}-${row.layoutProps.type}` : row.type);

export interface EventListProps extends Pick<
  ListProps<ListedItem>,
  'headerComponent' | 'footerComponent' | 'emptyComponent' | 'onScroll' | 'handleViewableItemsChanged' | 'testID'
> {
  rows: readonly ContentRow[];
  settings: ContentListSettings;
  listRef?: Ref<FlatList<ListedItem>>;
}

const MARGIN_BELOW_CARD = 12;
/** From edge to edge of a phone, a card has no sides to outline. */
const edgeToEdge = { borderLeftWidth: 0, borderRightWidth: 0, borderTopRadius: 0, borderBottomRadius: 0 } as const;

/**
 * The parts of a card must join without a gap, so only the last carries the margin. A closed card
 * is a single part, first and last at once, and gets top, bottom and margin together.
 */
function CardPartCell({ part, settings }: { part: CardPart; settings: ContentListSettings }) {
  const { row, isFirst, isLast } = part;
  const isSmall = useDisplaySize() === DisplaySize.SMALL;
  return (
    <CardCell
      hasTop={isFirst}
      hasBottom={isLast}
      marginBottom={isLast ? `${MARGIN_BELOW_CARD}px` : undefined}
      {...(isSmall && edgeToEdge)}
    >
      <ContentRowCell row={row} settings={settings} isLast={isLast} />
    </CardCell>
  );
}

/** A page's markets, and whatever stands between them. */
export function EventList({ rows, settings, emptyComponent = ListEmptyComponent, ...list }: EventListProps) {
  const heightForRow = createHeightForRow({ ...settings, marketLayoutConfig: settings.layoutConfig });
  function renderItem(item: ListedItem): ReactElement {
    // Rows share their views: the key keeps what one has opened from the next.
    if (item.type === 'CARD_PART') return <CardPartCell key={item.id} part={item} settings={settings} />;
    // The reckoned height is a minimum, so a row may still grow beyond it. Where it is undefined,
    // the content alone sets the height.
    return (
      // The statistics of a game open within its row.
      <Box minHeight={heightForRow(item)} style={{ overflow: 'hidden' }}>
        <ContentRowCell key={item.id} row={item} settings={settings} />
      </Box>
    );
  }
  // A card part takes the type of the row inside it: with one type for all parts, a heading's view
  // would be reused for a row of another shape.
  return (
    <List
      keyExtractor={({ id }) => id}
      {...list}
      items={listItems(rows, (id) => settings.isHeaderIdExpanded(id))}
      getItemType={(item) => typeOf(item.type === 'CARD_PART' ? item.row : item)}
      itemRenderer={renderItem}
      emptyComponent={emptyComponent}
      useFlashList
      fill
    />
  );
}
