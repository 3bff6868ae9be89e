import type { ComponentType } from 'react';
import { AuthLoginStatus } from '#/account/model/accountSlice';
import { getLoginStatus, getSessionId, isCustomerAwaited } from '#/config/session/sessionSelectors';
import { KeptViews } from '#/navigation/frame/KeptViews';
import { useStateSelector } from '#/store/useStateSelector';
import { getOtherStateModal, type ListedStateKey } from '../model/myBetsSlice';
import { MyBetsStateKey, MyBetsTab } from '../model/myBetsVocabulary';
import { MyBetsSavedTab } from '../saved/MyBetsSavedTab';
import { MyBetsEmptyState } from './MyBetsEmptyState';
import { IsOtherStateProvider, SelectedTabProvider } from '../rows/myBetsContexts';
import { MyBetsSkeleton } from './MyBetsSkeleton';
import { MyBetsActiveTab, MyBetsOtherStateActive, MyBetsOtherStateSettledTab, MyBetsSettledTab } from './myBetsTabs';

interface MyBetsContentViewProps {
  selectedTab: MyBetsTab;
  myBetsStateKey: ListedStateKey;
}

interface Tab {
  title: string;
  Bets?: ComponentType;
}
const ownTabs: Record<MyBetsTab, Tab> = {
  [MyBetsTab.ACTIVE]: { title: 'Open', Bets: MyBetsActiveTab },
  [MyBetsTab.SETTLED]: { title: 'Settled', Bets: MyBetsSettledTab },
  [MyBetsTab.SAVED]: { title: 'Saved', Bets: MyBetsSavedTab },
};
const otherTabs: Record<MyBetsTab, Tab> = {
  ...ownTabs,
  [MyBetsTab.ACTIVE]: { title: 'Open', Bets: MyBetsOtherStateActive },
  [MyBetsTab.SETTLED]: { title: 'Settled', Bets: MyBetsOtherStateSettledTab },
};

function TabContent({ tab: { title, Bets } }: { tab: Tab }) {
  const loginStatus = useStateSelector(getLoginStatus);
  const sessionId = useStateSelector(getSessionId);
  const isAwaited = useStateSelector(isCustomerAwaited);
  if (isAwaited || loginStatus === AuthLoginStatus.INITIALISING || loginStatus === AuthLoginStatus.LOGGING_IN) {
    return <MyBetsSkeleton />;
  }
  // What the device keeps belongs to no session.
  if (Bets === MyBetsSavedTab) return <MyBetsSavedTab />;
  // Nobody's bets are asked for, and none of the last customer's are shown.
  if (loginStatus !== AuthLoginStatus.LOGGED_IN || !Bets) return <MyBetsEmptyState tabTitle={title} />;
  return <Bets key={sessionId} />;
}

export function MyBetsContentView({ selectedTab, myBetsStateKey }: MyBetsContentViewProps) {
  const isOtherState = myBetsStateKey === MyBetsStateKey.OTHER_STATE;
  const hasRegion = useStateSelector((state) => !isOtherState || getOtherStateModal(state) !== null);
  if (!hasRegion) return null;
  const tabs = isOtherState ? otherTabs : ownTabs;
  return (
    <IsOtherStateProvider value={isOtherState}>
      <KeptViews
        selectedId={selectedTab}
        draw={(tabId) => (
          <SelectedTabProvider value={tabId}>
            <TabContent tab={tabs[tabId]} />
          </SelectedTabProvider>
        )}
      />
    </IsOtherStateProvider>
  );
}
