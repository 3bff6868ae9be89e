import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { setCacheRegionWithAnalytics } from '#/account/region/cachedRegion';
import { RenderScreenType } from '#/account/region/fetchRegions';
import { useRegionConfirmationModal } from '#/account/region/confirmation/useRegionConfirmationModal';
import type { Dependencies } from '#/app/dependencies';
import { getRuntimeEnv } from '#/config/environment/getRuntimeEnv';
import { createExperimentClient, type ExperimentClient } from '#/config/flags/experiments/experimentClient';
import { RegionContext } from '#/config/session/RegionContext';
import { getGeneratedDeviceId } from '#/config/storage/generatedDeviceId';
import { useEarlyAnalytics } from './earlyAnalytics';
import { LoadingScreen } from './LoadingScreen';
import { renderWithoutRegion } from './renderWithoutRegion';
import type { RootProperties } from './rootTypes';
import { useOpenedLinks } from './useOpenedLinks';
import { useRegion } from './useRegion';
import { type Sportsbook, useSportsbook } from './useSportsbook';

interface SportsbookRootProps {
  root: RootProperties;
  /** Offers a customer who has travelled the choice of region. */
  isCachedRegionEnabled: boolean;
}

function startExperiments({ launch, storage }: RootProperties): ExperimentClient {
  const runtimeEnv = getRuntimeEnv({ runtimeConfig: launch }, storage, () => undefined);
  return createExperimentClient(runtimeEnv, getGeneratedDeviceId(storage));
}

/** From launch to the running app, and round again whenever the region is dropped. */
export function SportsbookRoot({ root, isCachedRegionEnabled }: SportsbookRootProps) {
  const analytics = useEarlyAnalytics(root.storage);
  const [launchUrl, setLaunchUrl] = useState(root.launch.launchUrl);
  const [container, setContainer] = useState<{ region: string; dependencies: Dependencies }>();
  const sportsbook = useSportsbook();
  const regionState = useRegion();
  const { appRegion, gpsRegion, liveRegions, appDisplayState, willShowModal } = regionState;
  const dependencies = container?.region === appRegion ? container?.dependencies : undefined;
  useOpenedLinks(root.launch.launchUrl, dependencies);
  const confirmation = useRegionConfirmationModal({ dependencies, gpsRegion, willShowModal });

  const hasStarted = useRef(false);
  /** Of the next container. */
  const experiments = useRef<ExperimentClient>(undefined);
  const findRegion = useEffectEvent((isNeeded: () => boolean) => {
    experiments.current = startExperiments(root);
    void renderWithoutRegion({ root, analytics, regionState, forceNewLocation: hasStarted.current, isNeeded });
    hasStarted.current = true;
  });
  const createContainer = useEffectEvent((region: string, { createSportsbookDependencies }: Sportsbook) => {
    const ownExperiments = experiments.current ?? startExperiments(root);
    experiments.current = undefined;
    return createSportsbookDependencies({
      root,
      analytics,
      region,
      gpsRegion,
      launchUrl,
      experiments: ownExperiments,
    });
  });
  const askForRegion = useEffectEvent(() => {
    if (isCachedRegionEnabled) confirmation.showModal();
  });

  useEffect(() => {
    if (appRegion !== null) return undefined;
    let isNeeded = true;
    findRegion(() => isNeeded);
    return () => {
      isNeeded = false;
    };
  }, [appRegion]);

  useEffect(() => {
    if (appRegion === null || !sportsbook) return undefined;
    // A region that was changed or dropped meanwhile gets no container.
    let isCurrent = true;
    void createContainer(appRegion, sportsbook).then((created) => {
      if (!isCurrent || !created) return;
      setContainer({ region: appRegion, dependencies: created });
      // A link opens once: the next container starts on the home page.
      setLaunchUrl(undefined);
    });
    return () => {
      isCurrent = false;
    };
  }, [appRegion, sportsbook]);

  useEffect(() => askForRegion(), [dependencies]);

  function setAppRegion(newRegion: string | null) {
    if (newRegion === appRegion) return;
    setContainer(undefined);
    if (newRegion === null) regionState.setAppDisplayState(RenderScreenType.LOADING);
    regionState.setAppRegion(newRegion);
  }

  function choose(region: string) {
    analytics.logRegionSelectorRegionClicked(region);
    setCacheRegionWithAnalytics({
      userRegion: region,
      isLiveRegion: true,
      logToConsole: analytics.logToConsoleFlag,
    });
    regionState.setAppRegion(region);
  }

  const isLookingForRegion = appRegion === null && appDisplayState !== RenderScreenType.REGION_SELECTOR;
  if (!sportsbook || isLookingForRegion) return <LoadingScreen />;
  const { RegionSelector, SportsbookLoadingWrapper } = sportsbook;
  if (appRegion === null) {
    return (
      <RegionSelector
        cookies={root.cookies}
        storage={root.storage}
        liveRegions={liveRegions}
        appStoreUrl={regionState.appStoreUrl}
        country={root.launch.country}
        gpsRegion={gpsRegion}
        clientForceAppUpdate={regionState.clientForceAppUpdate}
        onUserSelectedRegion={choose}
      />
    );
  }

  const confirmationModalState =
    isCachedRegionEnabled && gpsRegion
      ? {
          isVisible: confirmation.isModalVisible,
          gpsRegion,
          liveRegions,
          onClose: confirmation.hideModal,
          logToConsole: analytics.logToConsoleFlag,
        }
      : undefined;
  return (
    <RegionContext value={{ liveRegions, setAppRegion, confirmationModalState }}>
      <SportsbookLoadingWrapper cookies={root.cookies} storage={root.storage} dependencies={dependencies} />
    </RegionContext>
  );
}
