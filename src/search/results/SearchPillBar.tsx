import { Pill } from '#/content-components/pills/Pill';
import { ScrollList } from '#/content-components/scrollList/ScrollList';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { searchActions } from '../model/searchSlice';

/** The competitions among the results. */
export function SearchPillBar() {
  const dispatch = useStoreDispatch();
  const { response, selectedPill } = useStateSelector((state) => state.cache.search);
  const pills = response?.pills ?? [];
  if (pills.length === 0) return null;
  return (
    <Box
      minHeight={44}
      contentPosition="center"
      backgroundColor="content"
      borderBottomWidth={1}
      borderBottomColor="separator"
    >
      <ScrollList
        data={pills}
        showsShadow
        dataRenderer={({ id, title }) => (
          <Box key={id} marginLeft="siblingSpace">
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
