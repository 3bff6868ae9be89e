import { useEffect } from 'react';
import { AnalyticsTabsModuleKey, ModuleNames } from '#/analytics';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { NativeTabBar } from '#/navigation/contentTabs/NativeTabBar';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { parlayHubActions } from '../model/parlayHubSlice';
import { ParlaysModule } from '../popular/parlaysModule';
import { FilterRibbon } from './FilterRibbon';
import { ParlayHubTab } from './ParlayHubTab';

/** A link names the tab that it opens; the filters last as long as the visit. */
function useSetupParlayHubScreen() {
  const dispatch = useStoreDispatch();
  const { tab } = useScreenRouteParams<{ tab?: string }>();
  useEffect(() => {
    if (tab) dispatch(parlayHubActions.selectTabByTitle(tab));
  }, [dispatch, tab]);
  useEffect(() => () => void dispatch(parlayHubActions.clearFilterValues()), [dispatch]);
}

/** The home of ready-made bets: those on the next games, and those that are popular. */
export default function ParlayHubScreen() {
  useSetupParlayHubScreen();
  const tabKey = useStateSelector(({ parlayHub }) => parlayHub.screenState.selectedTab);
  return (
    <QVScreenBase>
      <QVScreenBaseBody>
        <NativeTabBar
          contentKey="parlayHub.screenState"
          analyticsModuleKey={AnalyticsTabsModuleKey.PARLAY_HUB_TAB}
          forceCompactLayout
        />
        <FilterRibbon />
        <ParlaysModule value={ModuleNames.PARLAY_HUB}>
          <Column fill backgroundColor="screen">
            <ParlayHubTab key={tabKey} tabKey={tabKey} />
          </Column>
        </ParlaysModule>
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
