import { useIsFocused } from '@react-navigation/native';
import { useStateSelector } from '#/store/useStateSelector';
import type { ListedStateKey } from '../model/myBetsSlice';
import type { MyBetsTab } from '../model/myBetsVocabulary';
import { MyBetsContentView } from './MyBetsContentView';
import { MyBetsLifecycleHandler } from './MyBetsLifecycleHandler';

/** The selected tab of a region's bets, while its screen is in front. */
export function MyBetsContent({ myBetsStateKey }: { myBetsStateKey: ListedStateKey }) {
  const selectedTab = useStateSelector(({ cache }) => cache.myBets[myBetsStateKey].content.selectedTab as MyBetsTab);
  const shownTab = useIsFocused() ? selectedTab : null;
  return (
    <>
      <MyBetsLifecycleHandler selectedTab={shownTab} myBetsStateKey={myBetsStateKey} />
      <MyBetsContentView selectedTab={shownTab} myBetsStateKey={myBetsStateKey} />
    </>
  );
}
