import { useEffect } from 'react';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { myBetsDefaultStateRecordsActions, myBetsOtherStateRecordsActions } from '../model/myBetsActions';
import type { ListedStateKey } from '../model/myBetsSlice';
import { MyBetsStateKey, MyBetsTab } from '../model/myBetsVocabulary';

/** The lists go with their screen, not when it is covered. Draws nothing. */
export function MyBetsLifecycleHandler({ myBetsStateKey }: { myBetsStateKey: ListedStateKey }) {
  const dispatch = useStoreDispatch();
  useEffect(() => {
    const { resetMyBets } =
      myBetsStateKey === MyBetsStateKey.OTHER_STATE ? myBetsOtherStateRecordsActions : myBetsDefaultStateRecordsActions;
    return () => Object.values(MyBetsTab).forEach((tab) => dispatch(resetMyBets(tab)));
  }, [dispatch, myBetsStateKey]);
  return null;
}
