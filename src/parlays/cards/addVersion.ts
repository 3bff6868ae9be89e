import { getUnplacedSelections } from '#/betslip/model/selectors/betslipSelectors';
import { type AddToBetslipRequest, addToBetslipThunk } from '#/markets/selections/addToBetslipThunk';
import { getRunnerId } from '#/store/core/getRunnerId';
import type { AppThunk } from '#/store/storeTypes';

/**
 * Puts a ready-made bet on the betslip, as it is offered or as the customer has changed it; false if that was refused.
 * The version that is there already goes, with whatever was typed for its legs: the parlay is on all that is there, and
 * would be another bet than they were shown.
 */
export const addVersion =
  (
    request: Omit<AddToBetslipRequest, 'selectionType' | 'onError' | 'cardId'>,
    offered = request.selections,
  ): AppThunk<boolean> =>
  (dispatch, getState) => {
    const offeredIds = offered.map(getRunnerId);
    const cardId = offeredIds.toSorted().join();
    let isRefused = false;
    const onError = () => {
      isRefused = true;
    };
    dispatch(addToBetslipThunk({ ...request, cardId, selectionType: 'ADD_MULTIPLE_SELECTIONS', onError }));
    if (isRefused) return false;
    const { selections: chosen, analyticsModule, eventLabel } = request;
    const chosenIds = chosen.map(getRunnerId);
    const former = Object.values(getUnplacedSelections(getState())).filter(
      (selection) =>
        !chosenIds.includes(selection.id) && (selection.cardId === cardId || offeredIds.includes(selection.id)),
    );
    const selections = former.flatMap(({ legs }) => legs);
    dispatch(
      addToBetslipThunk({ analyticsModule, eventLabel, selections, selectionType: 'REMOVE_MULTIPLE_SELECTIONS' }),
    );
    return true;
  };
