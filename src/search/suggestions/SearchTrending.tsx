import { useState } from 'react';
import { ScrollList } from '#/content-components/scrollList/ScrollList';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { DEFAULT_ROW_HEIGHT } from '#/markets/model/layout/layoutKinds';
import { SearchCard } from './SearchCard';

const SearchTrendingHeader = ({ isCollapsed, toggle }: { isCollapsed: boolean; toggle(): void }) => (
  <Touchable
    direction="row"
    height={DEFAULT_ROW_HEIGHT}
    alignChildren="center"
    gap="siblingSpace"
    paddingX="screenEdge"
    borderTopWidth={1}
    borderTopColor="internal"
    borderBottomWidth={isCollapsed ? 1 : 0}
    borderBottomColor="internal"
    accessibilityRole="button"
    accessibilityLabel={QVLocalisedString('search.trending.headerLabel')}
    accessibilityState={{ expanded: !isCollapsed }}
    onInteraction={toggle}
  >
    <Icon name="trending" size={17} fill="copy" />
    <Text fill fontVariation="bold" numberOfLines={1}>
      {QVLocalisedString('search.trending.title')}
    </Text>
    <Icon name={isCollapsed ? 'expandArrow' : 'contractArrow'} width={9} height={5} fill="link" />
  </Touchable>
);

interface SearchTrendingTermProps {
  index: number;
  term: string;
  onPress(index: number, term: string): void;
}

const SearchTrendingTerm = ({ index, term, onPress }: SearchTrendingTermProps) => (
  <Touchable
    height={DEFAULT_ROW_HEIGHT}
    contentPosition="center"
    marginLeft={index === 0 ? 'screenEdge' : undefined}
    marginRight="siblingSpace"
    marginBottom="small"
    paddingX="small"
    backgroundColor="content"
    borderWidth={1}
    borderColor="default"
    borderRadius="default"
    accessibilityRole="button"
    accessibilityLabel={QVLocalisedString('search.trending.accessibleSelectLabel', { term })}
    testID={`search-trending-term-${term}`}
    onInteraction={() => onPress(index, term)}
  >
    <Text color="primary" numberOfLines={1}>
      {term}
    </Text>
  </Touchable>
);

interface SearchTrendingProps {
  terms: readonly string[];
  onPress: SearchTrendingTermProps['onPress'];
}

/** What others search for now. */
export function SearchTrending({ terms, onPress }: SearchTrendingProps) {
  const [isCollapsed, setIsCollapsed] = useState(false);
  return (
    <SearchCard>
      <SearchTrendingHeader isCollapsed={isCollapsed} toggle={() => setIsCollapsed(!isCollapsed)} />
      {!isCollapsed && (
        <ScrollList
          data={terms}
          showsShadow
          dataRenderer={(term, index) => <SearchTrendingTerm key={term} term={term} index={index} onPress={onPress} />}
        />
      )}
    </SearchCard>
  );
}
