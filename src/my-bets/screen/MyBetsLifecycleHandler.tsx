import { useEffect } from 'react';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { myBetsDefaultStateRecordsActions, myBetsOtherStateRecordsActions } from '../model/myBetsActions';
import type { ListedStateKey } from '../model/myBetsSlice';
import { MyBetsStateKey, type MyBetsTab } from '../model/myBetsVocabulary';

interface MyBetsLifecycleHandlerProps {
  selectedTab: MyBetsTab | null;
  myBetsStateKey: ListedStateKey;
}

/** Each time that a tab is shown, its list starts from the first page. Draws nothing. */
export function MyBetsLifecycleHandler({ selectedTab, myBetsStateKey }: MyBetsLifecycleHandlerProps) {
  const dispatch = useStoreDispatch();
  useEffect(() => {
    const { resetMyBets } =
      myBetsStateKey === MyBetsStateKey.OTHER_STATE ? myBetsOtherStateRecordsActions : myBetsDefaultStateRecordsActions;
    dispatch(resetMyBets(selectedTab));
    return () => void dispatch(resetMyBets(selectedTab));
  }, [dispatch, selectedTab, myBetsStateKey]);
  return null;
}
