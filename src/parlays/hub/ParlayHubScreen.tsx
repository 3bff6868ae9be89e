import { useEffect } from 'react';
import { AnalyticsTabsModuleKey, ModuleNames } from '#/analytics';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { NativeTabBar } from '#/navigation/contentTabs/NativeTabBar';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { useTabOfLink } from '#/navigation/contentTabs/useTabOfLink';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { getSelectedTab } from '../model/parlayHubSelectors';
import { parlayHubActions } from '../model/parlayHubSlice';
import { ParlaysModule } from '../popular/parlaysModule';
import { FiltersStickyWrapper } from './filters/FiltersStickyWrapper';
import { ParlayHubHeader } from './ParlayHubHeader';
import { ParlayHubTab } from './ParlayHubTab';

/** The home of ready-made bets: those on the next games, and those that are popular. */
export default function ParlayHubScreen() {
  const dispatch = useStoreDispatch();
  useTabOfLink('parlayHub.screenState');
  // The filters last as long as the visit.
  useEffect(() => () => void dispatch(parlayHubActions.clearFilterValues()), [dispatch]);
  const tabKey = useStateSelector(getSelectedTab);
  return (
    <QVScreenBase safePaddingTop={false}>
      <QVScreenBaseHeader>
        <ParlayHubHeader />
      </QVScreenBaseHeader>
      <QVScreenBaseBody>
        <NativeTabBar
          contentKey="parlayHub.screenState"
          analyticsModuleKey={AnalyticsTabsModuleKey.PARLAY_HUB_TAB}
          forceCompactLayout
          hasShadow={false}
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
