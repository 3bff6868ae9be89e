import type { Dependencies } from '#/app/dependencies';
import type { RegionFlags } from '#/config/flags/createFeatureFlags';
import type { AppConfig } from '#/config/launch/launchTypes';
import { optionalSetting } from '#/config/settings/settings';
import { initGetQuickLinkDetails } from '#/navigation/quickLinks/getQuickLinkDetails';
import type { EarlyAnalytics } from '../start/earlyAnalytics';
import type { RootProperties } from '../start/rootTypes';
import { createDependencies } from './createDependencies';
import { preRenderSetup } from './preRenderSetup';

declare global {
  /** For tools that look at the running app from outside. */
  var appInfo: AppConfig['version'];
}

interface ContainerRequest {
  root: RootProperties;
  analytics: EarlyAnalytics;
  region: string;
  gpsRegion: string | null;
  launchUrl: string | undefined;
  flags: Promise<RegionFlags>;
}

async function buildContainer({
  root: { launch, storage, cookies },
  analytics,
  region,
  gpsRegion,
  launchUrl,
  flags,
}: ContainerRequest): Promise<Dependencies | undefined> {
  try {
    const version = {
      appVersion: launch.appVersion ?? '',
      buildVersion: optionalSetting('BUILD_NUMBER') || (launch.buildVersion ?? ''),
    };
    globalThis.appInfo = version;
    analytics.logStartCreateDependencies();
    const dependencies = await createDependencies({
      storage,
      cookies,
      region,
      gpsRegion,
      flags,
      config: { runtimeConfig: { ...launch, launchUrl }, version },
    });
    analytics.logEndCreateDependencies();
    analytics.logRenderAppComponentDeps({ passedRegion: launch.region, appRegion: region, launchUrl });
    analytics.setSentryAppStartSent();
    initGetQuickLinkDetails(dependencies.store, dependencies.router);
    preRenderSetup(dependencies);
    return dependencies;
  } catch (error) {
    console.error('Dependencies creation failed:', error);
    return undefined;
  }
}

let latestBuild: Promise<Dependencies | undefined> = Promise.resolve(undefined);

/**
 * The container for the region, ready to draw from; nothing when it could not be built. One after the other: each takes
 * over what exists only once, such as the account module, and the latest must be the one that keeps it.
 */
export function createSportsbookDependencies(request: ContainerRequest): Promise<Dependencies | undefined> {
  latestBuild = latestBuild.then(() => buildContainer(request));
  return latestBuild;
}
