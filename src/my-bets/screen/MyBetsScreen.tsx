import { useIsFocused } from '@react-navigation/native';
import { AnalyticsTabsModuleKey } from '#/analytics';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { NativeTabBar } from '#/navigation/contentTabs/NativeTabBar';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { PageHeader } from '#/navigation/headers/PageHeader';
import { MyBetsStateKey } from '../model/myBetsVocabulary';
import { MyBetsContent } from './MyBetsContent';
import { useCheckStoredAppVersion } from './useCheckStoredAppVersion';
import { useTabOfAddress } from './useTabOfAddress';

/** The customer's bets: open, settled and saved ones. */
export default function MyBetsScreen() {
  useCheckStoredAppVersion(useIsFocused());
  useTabOfAddress();
  return (
    <QVScreenBase>
      <QVScreenBaseHeader>
        <PageHeader title={QVLocalisedString('pageTitlesWeb.myBets')} />
      </QVScreenBaseHeader>
      <QVScreenBaseBody>
        <Column fill backgroundColor="screen">
          <NativeTabBar
            contentKey="cache.myBets.defaultState.content"
            analyticsModuleKey={AnalyticsTabsModuleKey.MY_BETS_TAB}
            forceCompactLayout
          />
          <MyBetsContent myBetsStateKey={MyBetsStateKey.DEFAULT_STATE} />
        </Column>
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
