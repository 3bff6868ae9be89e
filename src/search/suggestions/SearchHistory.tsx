import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { DEFAULT_ROW_HEIGHT } from '#/markets/model/layout/layoutKinds';
import { SearchCard } from './SearchCard';

type OnItem = (index: number, item: string) => void;

interface SearchHistoryItemProps {
  item: string;
  index: number;
  onSelectHistoryItem: OnItem;
  onClearHistoryItem: OnItem;
}

const SearchHistoryItem = ({ item, index, onSelectHistoryItem, onClearHistoryItem }: SearchHistoryItemProps) => (
  <Row height={DEFAULT_ROW_HEIGHT} backgroundColor="content" borderTopWidth={1} borderTopColor="separator">
    <Touchable
      fill
      height="100%"
      contentPosition="center"
      paddingLeft="screenEdge"
      underlayColor="cardHighlight"
      accessibilityRole="button"
      accessibilityLabel={QVLocalisedString('search.history.accessibleSelectLabel', { item })}
      testID={`search-history-item-${item}`}
      onInteraction={() => onSelectHistoryItem(index, item)}
    >
      <Text color="primary" numberOfLines={1} testID={`search-history-item-text-${item}`}>
        {item}
      </Text>
    </Touchable>
    <Touchable
      width={DEFAULT_ROW_HEIGHT + 8}
      height="100%"
      alignChildren="center"
      contentPosition="center"
      accessibilityRole="button"
      accessibilityLabel={QVLocalisedString('search.history.accessibleClearLabel', { item })}
      testID={`search-history-item-clear-${item}`}
      onInteraction={() => onClearHistoryItem(index, item)}
    >
      <Icon name="cross" size={20} fill="primary" />
    </Touchable>
  </Row>
);

interface SearchHistoryProps {
  localSearchHistory: readonly string[];
  onSearchHistoryInteraction: OnItem;
  onClearHistoryItem: OnItem;
  onClearAllInteraction(): void;
}

/** What the customer has searched for before. */
export const SearchHistory = ({
  localSearchHistory,
  onSearchHistoryInteraction,
  onClearHistoryItem,
  onClearAllInteraction,
}: SearchHistoryProps) => (
  <SearchCard>
    <Row
      height={DEFAULT_ROW_HEIGHT}
      alignChildren="center"
      gap="siblingSpace"
      paddingLeft="screenEdge"
      borderTopWidth={1}
      borderTopColor="internal"
    >
      <Icon name="recent" size={17} fill="copy" />
      <Text fill fontVariation="bold" accessibilityRole="header" testID="search-history-header">
        {QVLocalisedString('search.history.title')}
      </Text>
      <Touchable
        height="100%"
        contentPosition="center"
        paddingX="screenEdge"
        accessibilityRole="button"
        accessibilityLabel={QVLocalisedString('search.history.accessibleClearAllLabel')}
        testID="search-history-clear-all"
        onInteraction={onClearAllInteraction}
      >
        <Text color="link">{QVLocalisedString('search.history.clearButton')}</Text>
      </Touchable>
    </Row>
    {localSearchHistory.map((item, index) => (
      <SearchHistoryItem
        key={item}
        item={item}
        index={index}
        onSelectHistoryItem={onSearchHistoryInteraction}
        onClearHistoryItem={onClearHistoryItem}
      />
    ))}
  </SearchCard>
);
