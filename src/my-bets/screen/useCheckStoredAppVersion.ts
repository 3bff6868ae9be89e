import { useEffect } from 'react';
import { EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { StorageKey } from '#/config/storage/storageKeys';

/** Logs the first visit after each update of the app. */
export function useCheckStoredAppVersion(enabled: boolean) {
  const { analytics, storage, config } = useDependencies();
  const isOn = useFeatureFlag(Flag.TRAVOK_ENABLE_NEW_FEATURES_PROMPT_MY_BETS_2_109);
  const { appVersion } = config.version;
  useEffect(() => {
    if (!enabled || !isOn || storage.getItem(StorageKey.APP_VERSION_FOR_MY_BETS) === appVersion) return;
    analytics.log(EventNames.NEW_APP_VERSION_FIRST_ENTER_MY_BETS, {});
    storage.setItem(StorageKey.APP_VERSION_FOR_MY_BETS, appVersion);
  }, [enabled, isOn, appVersion, analytics, storage]);
}
