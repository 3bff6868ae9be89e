import type { Dependencies } from '#/app/dependencies';
import type { FlagRecord } from '#/config/flags/flagTypes';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { getGeneratedDeviceId } from '#/config/storage/generatedDeviceId';
import { launchDeeplinkThunk } from '#/navigation/launchLink/deeplinkSlice';
import { askForHome } from '#/pages/home/askForHome';
import { errorReporting } from '#/shell/vendors/errorReporting';

export const TagPrefix = { FEATURE_FLAG: 'featureflag', EXPERIMENT: 'experiment' } as const;

type Tags = Record<string, boolean | string | undefined>;

/** Flags are told only when they are on; of experiments, both states matter. */
export function setTagsMapper(values: FlagRecord = {}, prefix: string): Tags {
  const entries = Object.entries(values).filter(([, value]) => prefix === TagPrefix.EXPERIMENT || Boolean(value));
  return Object.fromEntries(entries.map(([key, value]) => [`${prefix}.${key}`, Boolean(value)]));
}

/** Error reports say which flags, experiments and region the app ran with; customer and first page are asked for. */
export function preRenderSetup(dependencies: Dependencies) {
  const { store, storage, featureFlags, config, accountManager } = dependencies;
  const region = getSportsbookRegion(store.getState());
  errorReporting.setTags({
    ...setTagsMapper(featureFlags.getAllExperiments(), TagPrefix.EXPERIMENT),
    ...setTagsMapper(featureFlags.getAll(), TagPrefix.FEATURE_FLAG),
    sportsbook_region: region,
    commonId: getGeneratedDeviceId(storage),
  });
  // Whoever follows it later hears of a failure, too.
  accountManager.getSessionOnInitialLoad().catch(() => undefined);
  const { launchUrl } = config.runtimeConfig;
  if (!launchUrl) return askForHome(dependencies);
  // It waits in the store for its handler. Before anything is drawn: a link that is opened from then on is newer.
  void store.dispatch(launchDeeplinkThunk({ url: launchUrl, region }));
}
