import { useIsInView } from '#/navigation/router/useIsInView';
import { useStateSelector } from '#/store/useStateSelector';
import type { ListedStateKey } from '../model/myBetsSlice';
import type { MyBetsTab } from '../model/myBetsVocabulary';
import { MyBetsContentView } from './MyBetsContentView';
import { MyBetsLifecycleHandler } from './MyBetsLifecycleHandler';

/** The selected tab of a region's bets, while its screen is in view. */
export function MyBetsContent({ myBetsStateKey }: { myBetsStateKey: ListedStateKey }) {
  const selectedTab = useStateSelector(({ cache }) => cache.myBets[myBetsStateKey].content.selectedTab as MyBetsTab);
  const shownTab = useIsInView() ? selectedTab : null;
  return (
    <>
      <MyBetsLifecycleHandler selectedTab={shownTab} myBetsStateKey={myBetsStateKey} />
      <MyBetsContentView selectedTab={shownTab} myBetsStateKey={myBetsStateKey} />
    </>
  );
}
