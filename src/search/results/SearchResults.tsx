import { useRef } from 'react';
import type { ScrollView } from 'react-native';
import { AnalyticsTabsModuleKey } from '#/analytics';
import { Pill } from '#/content-components/pills/Pill';
import { ScrollList } from '#/content-components/scrollList/ScrollList';
import { usePainted } from '#/config/rendering/usePainted';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { MarketListSkeleton } from '#/markets/list/MarketListSkeleton';
import { NativeTabBar } from '#/navigation/contentTabs/NativeTabBar';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { searchActions } from '../model/searchSlice';
import { SearchTips } from '../suggestions/SearchTips';
import { SearchBanner } from './SearchBanner';
import { SearchResultsEnriched } from './SearchResultsEnriched';

/** The competitions among the results. */
function SearchPillBar() {
  const dispatch = useStoreDispatch();
  const { response, selectedPill } = useStateSelector((state) => state.cache.search);
  const pills = response?.pills ?? [];
  const bar = useRef<ScrollView>(null);
  const chosenAt = useRef(0);
  if (pills.length === 0) return null;
  return (
    <Box
      minHeight={44}
      contentPosition="center"
      backgroundColor="content"
      borderBottomWidth={1}
      borderBottomColor="default"
    >
      <ScrollList
        data={pills}
        showsShadow
        scrollRef={bar}
        // Whoever comes back to the results sees what they had chosen.
        onReadyToScroll={() => bar.current?.scrollTo({ x: chosenAt.current, animated: false })}
        dataRenderer={({ id, title }, index) => (
          <Box
            key={id}
            marginLeft={index === 0 ? 'siblingSpace' : undefined}
            marginRight="siblingSpace"
            onLayout={({ nativeEvent: { layout } }) => {
              // With the end of the one before it, as a sign that there is more.
              if (title === selectedPill) chosenAt.current = Math.max(0, layout.x - 40);
            }}
          >
            <Pill
              label={title}
              isActive={title === selectedPill || pills.length === 1}
              onPress={() => dispatch(searchActions.selectSearchPill(title))}
            />
          </Box>
        )}
      />
    </Box>
  );
}

const SearchFailedNotice = () => (
  <Column
    alignChildren="center"
    paddingX="screenEdge"
    paddingY="siblingSpace"
    backgroundColor="content"
    borderBottomWidth={1}
    borderBottomColor="separator"
    accessibilityLiveRegion="polite"
  >
    <Text fontVariation="bold" textAlign="center">
      {QVLocalisedString('search.hints.errorTitle')}
    </Text>
    <Text textAlign="center">{QVLocalisedString('search.hints.errorMessage')}</Text>
  </Column>
);

interface SearchResultsProps {
  isContextualSearch: boolean;
  /** Of the latest search. What an earlier one found for the same term still stands here. */
  isErrored: boolean;
}

/** The latest answer, by sport and competition. */
export function SearchResults({ isContextualSearch, isErrored }: SearchResultsProps) {
  const { response, listData, isTabChangeInProgress } = useStateSelector((state) => state.cache.search);
  const isLoading = !response || isTabChangeInProgress;
  const hasRows = !isLoading && listData.length > 0;
  // What stands above the rows comes first: all at once would hold a slow phone up.
  const isListDue = usePainted(hasRows, false) && hasRows;
  const banner = !response || isContextualSearch ? undefined : <SearchBanner />;
  return (
    <>
      {response && (
        <>
          <NativeTabBar
            contentKey="cache.search"
            analyticsModuleKey={AnalyticsTabsModuleKey.SEARCH_TAB}
            showOneTabEnabled={!isContextualSearch}
            borderTopColor="default"
            hasShadow={false}
          />
          <SearchPillBar />
        </>
      )}
      {isErrored && listData.length > 0 && <SearchFailedNotice />}
      {isListDue ? <SearchResultsEnriched routeKey="search" headerComponent={banner} /> : banner}
      {(isLoading || hasRows) && !isListDue && <MarketListSkeleton />}
      {!isLoading && !hasRows && <SearchTips hasFoundNothing isErrored={isErrored} />}
    </>
  );
}
