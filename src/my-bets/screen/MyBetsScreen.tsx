import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { AnalyticsTabsModuleKey, EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { usePainted } from '#/config/rendering/usePainted';
import { StorageKey } from '#/config/storage/storageKeys';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { NativeTabBar } from '#/navigation/contentTabs/NativeTabBar';
import { useTabOfLink } from '#/navigation/contentTabs/useTabOfLink';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { ScreenLoading } from '#/navigation/frame/ScreenLoading';
import { PageHeader } from '#/navigation/headers/PageHeader';
import { MyBetsStateKey } from '../model/myBetsVocabulary';
import { MyBetsContent } from './MyBetsContent';

/** Logs the first visit after each update of the app. */
function useCheckStoredAppVersion(enabled: boolean) {
  const { analytics, storage, config } = useDependencies();
  const isOn = useFeatureFlag(Flag.TRAVOK_ENABLE_NEW_FEATURES_PROMPT_MY_BETS_2_109);
  const { appVersion } = config.version;
  useEffect(() => {
    if (!enabled || !isOn || storage.getItem(StorageKey.APP_VERSION_FOR_MY_BETS) === appVersion) return;
    analytics.log(EventNames.NEW_APP_VERSION_FIRST_ENTER_MY_BETS, {});
    storage.setItem(StorageKey.APP_VERSION_FOR_MY_BETS, appVersion);
  }, [enabled, isOn, appVersion, analytics, storage]);
}

const contentKey = 'cache.myBets.defaultState.content';

/** The customer's bets: open, settled and saved ones. */
export default function MyBetsScreen() {
  useCheckStoredAppVersion(useIsFocused());
  useTabOfLink(contentKey);
  // Who presses the tab sees the screen at once: a slow phone takes a while to draw what is in it.
  const isDrawn = usePainted(true, false);
  return (
    <QVScreenBase>
      <QVScreenBaseHeader>
        <PageHeader title={QVLocalisedString('pageTitlesWeb.myBets')} />
      </QVScreenBaseHeader>
      <QVScreenBaseBody>
        {isDrawn ? (
          <Column fill backgroundColor="screen">
            <NativeTabBar
              contentKey={contentKey}
              analyticsModuleKey={AnalyticsTabsModuleKey.MY_BETS_TAB}
              forceCompactLayout
            />
            <MyBetsContent myBetsStateKey={MyBetsStateKey.DEFAULT_STATE} />
          </Column>
        ) : (
          <ScreenLoading />
        )}
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
