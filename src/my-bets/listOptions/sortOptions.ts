import { MY_BETS_PARAMS, type SortInstruction } from '#/services/documents/myBets';

const { ASC, DESC, PLACEMENT_DATE, CLOSEST_START_TIME } = MY_BETS_PARAMS;

/** How open bets can be ordered, by the id of the option. */
export const sortInstructionsById = {
  SORT_PLACEMENT_DESC: { sortDirection: DESC, sortParameter: PLACEMENT_DATE },
  SORT_PLACEMENT_ASC: { sortDirection: ASC, sortParameter: PLACEMENT_DATE },
  SORT_START_TIME_ASC: { sortDirection: ASC, sortParameter: CLOSEST_START_TIME },
} satisfies Record<string, SortInstruction>;
export type SortOptionId = keyof typeof sortInstructionsById;

export const sortOptionIds = Object.keys(sortInstructionsById) as SortOptionId[];

export const findSortOption = ({ sortDirection, sortParameter }: SortInstruction): SortOptionId =>
  sortOptionIds.find((id) => {
    const option = sortInstructionsById[id];
    return option.sortDirection === sortDirection && option.sortParameter === sortParameter;
  }) ?? 'SORT_PLACEMENT_DESC';
