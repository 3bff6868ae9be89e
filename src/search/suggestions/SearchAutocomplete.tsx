import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { List } from '#/design-system/sportsbook/lists/List';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { parseBoldTagsText, withoutBoldTags } from './parseBoldTagsText';

interface SearchAutocompleteItemProps {
  item: string;
  index: number;
  onSelectAutocompleteItem(index: number, item: string): void;
}

const SearchAutocompleteItem = ({ item, index, onSelectAutocompleteItem }: SearchAutocompleteItemProps) => (
  <Touchable
    direction="row"
    height={48}
    alignChildren="center"
    gap="small"
    paddingX="screenEdge"
    backgroundColor="content"
    borderBottomWidth={1}
    borderBottomColor="separator"
    underlayColor="cardHighlight"
    accessibilityRole="button"
    accessibilityLabel={QVLocalisedString('search.autocomplete.accessibleSelectLabel', { item: withoutBoldTags(item) })}
    // Before the list moves under the finger. The pick closes the list, so that only a press without a finger, by a screen
    // reader, gets to the second one.
    onInteractionIn={() => onSelectAutocompleteItem(index, item)}
    onInteraction={() => onSelectAutocompleteItem(index, item)}
  >
    <Icon name="search" size={17} fill="copy" />
    <Text shrink numberOfLines={1}>
      {parseBoldTagsText(item)}
    </Text>
  </Touchable>
);

interface SearchAutocompleteProps {
  /** What the query has in common with each stands between `<em>` and `</em>`. */
  autocompleteData: readonly string[];
  onSelectAutocompleteItemInteraction: SearchAutocompleteItemProps['onSelectAutocompleteItem'];
}

/** Ways in which the query could go on. */
export const SearchAutocomplete = ({
  autocompleteData,
  onSelectAutocompleteItemInteraction,
}: SearchAutocompleteProps) => (
  <Column fill>
    <List
      items={autocompleteData}
      keyExtractor={(_item, index) => `${index}-search-autocomplete-item`}
      keyboardDismissMode="on-drag"
      itemRenderer={(item, index) => (
        <SearchAutocompleteItem
          item={item}
          index={index}
          onSelectAutocompleteItem={onSelectAutocompleteItemInteraction}
        />
      )}
    />
  </Column>
);
