import { Pill } from '#/content-components/pills/Pill';
import { ScrollList } from '#/content-components/scrollList/ScrollList';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { SEARCH_PILL_ALL } from '../model/searchConstants';
import { searchActions } from '../model/searchSlice';

/** The competitions among the results. */
export function SearchPillBar() {
  const dispatch = useStoreDispatch();
  const { response, selectedPill } = useStateSelector((state) => state.cache.search);
  const pills = (response?.pills ?? []) as readonly { id: number; title: string }[];
  if (pills.length < 2 || (pills.length === 2 && pills[0]?.title === SEARCH_PILL_ALL.title)) return null;
  return (
    <Box backgroundColor="content" paddingY="siblingSpace" borderBottomWidth={1} borderBottomColor="separator">
      <ScrollList
        data={pills}
        showsShadow
        dataRenderer={({ id, title }, index) => (
          <Box key={id} marginLeft={index === 0 ? 'screenEdge' : 'siblingSpace'}>
            <Pill
              label={title}
              isActive={title === selectedPill}
              onPress={() => dispatch(searchActions.selectSearchPill(title))}
            />
          </Box>
        )}
      />
    </Box>
  );
}
