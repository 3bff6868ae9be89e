import { Activity } from 'react';
import { useIsInView } from '#/navigation/router/useIsInView';
import { useStateSelector } from '#/store/useStateSelector';
import type { ListedStateKey } from '../model/myBetsSlice';
import type { MyBetsTab } from '../model/myBetsVocabulary';
import { MyBetsContentView } from './MyBetsContentView';
import { MyBetsLifecycleHandler } from './MyBetsLifecycleHandler';

/** The selected tab of a region's bets. Who comes back to the screen finds it as it was; meanwhile it asks for nothing. */
export function MyBetsContent({ myBetsStateKey }: { myBetsStateKey: ListedStateKey }) {
  const selectedTab = useStateSelector(({ cache }) => cache.myBets[myBetsStateKey].content.selectedTab as MyBetsTab);
  return (
    <>
      <MyBetsLifecycleHandler myBetsStateKey={myBetsStateKey} />
      <Activity mode={useIsInView() ? 'visible' : 'hidden'}>
        <MyBetsContentView selectedTab={selectedTab} myBetsStateKey={myBetsStateKey} />
      </Activity>
    </>
  );
}
