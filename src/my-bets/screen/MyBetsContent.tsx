import { useEffect } from 'react';
import { KeptView } from '#/design-system/layers/KeptView';
import { useIsInView } from '#/navigation/router/useIsInView';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { myBetsDefaultStateRecordsActions, myBetsOtherStateRecordsActions } from '../model/myBetsActions';
import type { ListedStateKey } from '../model/myBetsSlice';
import { MyBetsStateKey, MyBetsTab } from '../model/myBetsVocabulary';
import { MyBetsContentView } from './MyBetsContentView';

/** The lists go with their screen, not when it is covered. Draws nothing. */
function MyBetsLifecycleHandler({ myBetsStateKey }: { myBetsStateKey: ListedStateKey }) {
  const dispatch = useStoreDispatch();
  useEffect(() => {
    const { resetMyBets } =
      myBetsStateKey === MyBetsStateKey.OTHER_STATE ? myBetsOtherStateRecordsActions : myBetsDefaultStateRecordsActions;
    return () => Object.values(MyBetsTab).forEach((tab) => dispatch(resetMyBets(tab)));
  }, [dispatch, myBetsStateKey]);
  return null;
}

/** The selected tab of a region's bets. */
export function MyBetsContent({ myBetsStateKey }: { myBetsStateKey: ListedStateKey }) {
  const selectedTab = useStateSelector(({ cache }) => cache.myBets[myBetsStateKey].content.selectedTab as MyBetsTab);
  return (
    <>
      <MyBetsLifecycleHandler myBetsStateKey={myBetsStateKey} />
      <KeptView isShown={useIsInView()}>
        <MyBetsContentView selectedTab={selectedTab} myBetsStateKey={myBetsStateKey} />
      </KeptView>
    </>
  );
}
