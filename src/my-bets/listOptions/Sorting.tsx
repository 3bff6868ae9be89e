import { Select } from '#/design-system/shared/selection/Select';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { myBetsDefaultStateFilterActions } from '../model/myBetsActions';
import { getMyBetsState } from '../model/myBetsSlice';
import { findSortOption, sortInstructionsById, type SortOptionId, sortOptionIds } from './sortOptions';

const titleOf = (id: SortOptionId) => QVLocalisedString(`myBets.sorting.${id}`);

/** The order of the open bets. */
export function Sorting() {
  const dispatch = useStoreDispatch();
  const selected = useStateSelector((state) => findSortOption(getMyBetsState(state).activeBets.sortInstructions));
  return (
    <Select
      icon="arrowAscending"
      toggleButtonStyleProps={{ minHeight: 44 }}
      options={sortOptionIds.map((id) => ({ id, text: titleOf(id) }))}
      activeOptionId={selected}
      activeOptionTitle={titleOf(selected)}
      selectionPress={(chosen) => {
        const id = sortOptionIds.find((option) => option === chosen);
        if (id) dispatch(myBetsDefaultStateFilterActions.sortBets(sortInstructionsById[id]));
      }}
    />
  );
}
