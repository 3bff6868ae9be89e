import { Select } from '#/design-system/shared/selection/Select';
import type { AppThunk } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { myBetsDefaultStateFilterActions, myBetsDefaultStateRecordsActions } from '../model/myBetsActions';
import { getMyBetsState } from '../model/myBetsSlice';
import { MyBetsTab } from '../model/myBetsVocabulary';
import { findSortOption, sortInstructionsById, type SortOptionId, sortOptionIds } from '../model/sortOptions';

/** Pages of another order would mix with the ones on screen: the list starts anew. */
const sortOpenBets =
  (id: SortOptionId): AppThunk =>
  (dispatch, getState) => {
    const { sortInstructions, filteredBetIds } = getMyBetsState(getState()).activeBets;
    if (findSortOption(sortInstructions) === id) return;
    dispatch(myBetsDefaultStateRecordsActions.resetMyBets(MyBetsTab.ACTIVE));
    dispatch(myBetsDefaultStateFilterActions.filterBetsByCashout(filteredBetIds));
    dispatch(myBetsDefaultStateFilterActions.sortBets(sortInstructionsById[id]));
  };

const titleOf = (id: SortOptionId) => QVLocalisedString(`myBets.sorting.${id}`);

/** The order of the open bets. */
export function Sorting() {
  const dispatch = useStoreDispatch();
  const selected = useStateSelector((state) => findSortOption(getMyBetsState(state).activeBets.sortInstructions));
  return (
    <Select
      toggleButtonStyleProps={{ minHeight: 44 }}
      options={sortOptionIds.map((id) => ({ id, text: titleOf(id) }))}
      activeOptionId={selected}
      activeOptionTitle={titleOf(selected)}
      selectionPress={(chosen) => {
        const id = sortOptionIds.find((option) => option === chosen);
        if (id) dispatch(sortOpenBets(id));
      }}
    />
  );
}
