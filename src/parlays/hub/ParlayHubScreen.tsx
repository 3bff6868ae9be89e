import { useEffect, useEffectEvent } from 'react';
import { AnalyticsTabsModuleKey, ModuleNames } from '#/analytics';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { NativeTabBar } from '#/navigation/contentTabs/NativeTabBar';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { getSelectedTab } from '../model/parlayHubSelectors';
import { parlayHubActions } from '../model/parlayHubSlice';
import { ParlaysModule } from '../popular/parlaysModule';
import { FiltersStickyWrapper } from './filters/FiltersStickyWrapper';
import { ParlayHubHeader } from './ParlayHubHeader';
import { ParlayHubTab } from './ParlayHubTab';

/**
 * A link names the tab that it opens. Afterwards the tab bar keeps the same param up to date, and is not to be followed.
 * The filters last as long as the visit.
 */
function useSetupParlayHubScreen() {
  const dispatch = useStoreDispatch();
  const { tab } = useScreenRouteParams<{ tab?: string }>();
  const openTab = useEffectEvent(() => tab && dispatch(parlayHubActions.selectTabByTitle(tab)));
  useEffect(() => void openTab(), []);
  useEffect(() => () => void dispatch(parlayHubActions.clearFilterValues()), [dispatch]);
}

/** The home of ready-made bets: those on the next games, and those that are popular. */
export default function ParlayHubScreen() {
  useSetupParlayHubScreen();
  const tabKey = useStateSelector(getSelectedTab);
  return (
    <QVScreenBase>
      <QVScreenBaseHeader>
        <ParlayHubHeader />
      </QVScreenBaseHeader>
      <QVScreenBaseBody>
        <NativeTabBar
          contentKey="parlayHub.screenState"
          analyticsModuleKey={AnalyticsTabsModuleKey.PARLAY_HUB_TAB}
          forceCompactLayout
        />
        <FiltersStickyWrapper />
        <ParlaysModule value={ModuleNames.PARLAY_HUB}>
          <Column fill backgroundColor="screen">
            <ParlayHubTab key={tabKey} tabKey={tabKey} />
          </Column>
        </ParlaysModule>
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
