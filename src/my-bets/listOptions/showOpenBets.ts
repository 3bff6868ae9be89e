import { dequal } from 'dequal';
import type { AppThunk } from '#/store/storeTypes';
import { myBetsDefaultStateFilterActions, myBetsDefaultStateRecordsActions } from '../model/myBetsActions';
import type { MyBetsRecords } from '../model/myBetsRecords';
import { getMyBetsState } from '../model/myBetsSlice';
import { MyBetsTab } from '../model/myBetsVocabulary';

/** Another choice of bets, or another order. Its pages would mix with those on screen: the list starts anew. */
export const showOpenBets =
  (choice: Partial<Pick<MyBetsRecords, 'filteredBetIds' | 'sortInstructions'>>): AppThunk =>
  (dispatch, getState) => {
    const { filteredBetIds, sortInstructions } = getMyBetsState(getState()).activeBets;
    const current = { filteredBetIds, sortInstructions };
    const next = { ...current, ...choice };
    // Nothing would be asked for, and the emptied list would stay empty.
    if (dequal(next, current)) return;
    dispatch(myBetsDefaultStateRecordsActions.resetMyBets(MyBetsTab.ACTIVE));
    dispatch(myBetsDefaultStateFilterActions.filterBetsByCashout(next.filteredBetIds));
    dispatch(myBetsDefaultStateFilterActions.sortBets(next.sortInstructions));
  };
