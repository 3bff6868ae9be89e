import { Select } from '#/design-system/shared/selection/Select';
import { MY_BETS_PARAMS, type SortInstruction } from '#/services/documents/myBets';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { myBetsDefaultStateFilterActions } from '../model/myBetsActions';
import { getMyBetsState } from '../model/myBetsSlice';

const { ASC, DESC, PLACEMENT_DATE, CLOSEST_START_TIME } = MY_BETS_PARAMS;

/** How open bets can be ordered, by the id of the option. */
const sortInstructionsById = {
  SORT_PLACEMENT_DESC: { sortDirection: DESC, sortParameter: PLACEMENT_DATE },
  SORT_PLACEMENT_ASC: { sortDirection: ASC, sortParameter: PLACEMENT_DATE },
  SORT_START_TIME_ASC: { sortDirection: ASC, sortParameter: CLOSEST_START_TIME },
} satisfies Record<string, SortInstruction>;
type SortOptionId = keyof typeof sortInstructionsById;

const sortOptionIds = Object.keys(sortInstructionsById) as SortOptionId[];

const findSortOption = ({ sortDirection, sortParameter }: SortInstruction): SortOptionId =>
  sortOptionIds.find((id) => {
    const option = sortInstructionsById[id];
    return option.sortDirection === sortDirection && option.sortParameter === sortParameter;
  }) ?? 'SORT_PLACEMENT_DESC';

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
