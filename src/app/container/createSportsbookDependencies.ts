import type { Dependencies } from '#/app/dependencies';
import { initGetQuickLinkDetails } from '#/design-system/sportsbook/links/getQuickLinkDetails';
import { AppStartTimeSpans } from '#/shell/timestampModule';
import type { EarlyAnalytics } from '../start/earlyAnalytics';
import type { RootProperties } from '../start/rootTypes';
import { createDependencies } from './createDependencies';
import { preRenderSetup } from './preRenderSetup';

interface ContainerRequest {
  root: RootProperties;
  analytics: EarlyAnalytics;
  region: string;
  gpsRegion: string | null;
  launchUrl: string | undefined;
}

/** The container for the region, ready to draw from; nothing when it could not be built. */
export async function createSportsbookDependencies({
  root: { launch, storage, cookies },
  analytics,
  region,
  gpsRegion,
  launchUrl,
}: ContainerRequest): Promise<Dependencies | undefined> {
  analytics.startSpan(AppStartTimeSpans.CREATE_DEPENDENCIES);
  try {
    const dependencies = await createDependencies({
      storage,
      cookies,
      region,
      gpsRegion,
      config: {
        runtimeConfig: { ...launch, launchUrl },
        version: { appVersion: launch.appVersion ?? '', buildVersion: launch.buildVersion ?? '' },
      },
    });
    analytics.endSpan(AppStartTimeSpans.CREATE_DEPENDENCIES);
    analytics.logRenderAppComponentDeps(launch.region, region, launchUrl);
    analytics.appStartSent();
    initGetQuickLinkDetails(dependencies.store, dependencies.router);
    preRenderSetup(dependencies);
    return dependencies;
  } catch (error) {
    console.error('Dependencies creation failed:', error);
    return undefined;
  }
}
