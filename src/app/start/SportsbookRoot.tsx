import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getLastLiveRegion, setCacheRegionWithAnalytics } from '#/account/region/cachedRegion';
import { RenderScreenType } from '#/account/region/fetchRegions';
import { useRegionConfirmationModal } from '#/account/region/confirmation/useRegionConfirmationModal';
import type { Dependencies } from '#/app/dependencies';
import { getRuntimeEnv } from '#/config/environment/getRuntimeEnv';
import { createFeatureFlags } from '#/config/flags/createFeatureFlags';
import { createExperimentClient } from '#/config/flags/experiments/experimentClient';
import { getAmplitudeFlags } from '#/config/flags/experiments/getAmplitudeFlags';
import { RegionContext } from '#/config/session/RegionContext';
import { getGeneratedDeviceId } from '#/config/storage/generatedDeviceId';
import { getStateJson } from '#/store/static/stateJson';
import { useEarlyAnalytics } from './earlyAnalytics';
import { LoadingScreen } from './LoadingScreen';
import { renderWithoutRegion } from './renderWithoutRegion';
import type { RootProperties } from './rootTypes';
import { loadSportsbook, useSportsbook } from './sportsbookCode';
import { useOpenedLinks } from './useOpenedLinks';
import { useRegion } from './useRegion';

interface SportsbookRootProps {
  root: RootProperties;
  /** Offers a customer who has travelled the choice of region. */
  isCachedRegionEnabled: boolean;
}

/**
 * Asks at once for the experiments that all regions share, and for those of the region where the app will probably start.
 * What it gives back asks for the flags of one region.
 */
function startFlags({ launch, storage }: RootProperties) {
  const runtimeEnv = getRuntimeEnv({ runtimeConfig: launch }, storage, () => undefined);
  const experiments = createExperimentClient(runtimeEnv, getGeneratedDeviceId(storage));
  async function askAhead() {
    const region = launch.region?.toUpperCase() ?? (await getLastLiveRegion());
    if (region) await getAmplitudeFlags(region, storage, experiments);
  }
  askAhead().catch(() => undefined);
  return (region: string) => createFeatureFlags(storage, region, getStateJson(), runtimeEnv, experiments);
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
  useOpenedLinks(root.launch, dependencies);
  const confirmation = useRegionConfirmationModal({ dependencies, gpsRegion, willShowModal });

  const hasStarted = useRef(false);
  /** The region service hasn't answered: the app runs where it ran last, and goes on asking. */
  const isUnconfirmed = useRef(false);
  const [isUnanswered, setIsUnanswered] = useState(false);
  const [attempt, setAttempt] = useState(0);
  /** For the next container. */
  const nextFlags = useRef<ReturnType<typeof startFlags>>(undefined);
  const findRegion = useEffectEvent((isNeeded: () => boolean) => {
    nextFlags.current = startFlags(root);
    const forceNewLocation = hasStarted.current;
    async function startWithoutAnswer() {
      // Whoever starts over may choose anew.
      const lastRegion = forceNewLocation ? null : await getLastLiveRegion();
      const isWanted = !root.launch.region || root.launch.region.toUpperCase() === lastRegion;
      if (!isNeeded()) return;
      if (!lastRegion || !isWanted) return setIsUnanswered(true);
      isUnconfirmed.current = true;
      regionState.setAppRegion(lastRegion);
    }
    const onFailure = () => void startWithoutAnswer();
    void renderWithoutRegion({ root, analytics, regionState, forceNewLocation, isNeeded, onFailure });
  });
  const confirmRegion = useEffectEvent((isNeeded: () => boolean) => {
    hasStarted.current = true;
    if (!isUnconfirmed.current) return;
    isUnconfirmed.current = false;
    void renderWithoutRegion({ root, analytics, regionState, shouldUpdateAppRegion: false, isNeeded });
  });
  const createContainer = useEffectEvent(async (region: string) => {
    const getFlags = nextFlags.current ?? startFlags(root);
    nextFlags.current = undefined;
    // Asked for while the code may still be on its way.
    const flags = getFlags(region);
    const code = await loadSportsbook();
    return code?.createSportsbookDependencies({ root, analytics, region, gpsRegion, launchUrl, flags });
  });
  const askForRegion = useEffectEvent(() => {
    if (isCachedRegionEnabled) confirmation.showModal();
  });

  useEffect(() => {
    // A region that was changed or dropped meanwhile gets no container.
    let isCurrent = true;
    if (appRegion === null) findRegion(() => isCurrent);
    else {
      confirmRegion(() => isCurrent);
      void createContainer(appRegion).then((created) => {
        if (!isCurrent || !created) return;
        setContainer({ region: appRegion, dependencies: created });
        // A link opens once: the next container starts on the home page.
        setLaunchUrl(undefined);
      });
    }
    return () => {
      isCurrent = false;
      // Whoever chooses the same region again starts anew, too.
      setContainer(undefined);
    };
  }, [appRegion, attempt]);

  useEffect(() => askForRegion(), [dependencies, willShowModal]);

  function setAppRegion(newRegion: string | null) {
    if (newRegion === appRegion) return;
    if (newRegion === null) {
      regionState.setAppDisplayState(RenderScreenType.LOADING);
      setIsUnanswered(false);
    }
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
  if (!sportsbook || isLookingForRegion) {
    return <LoadingScreen isUnanswered={isUnanswered} onTryAgain={() => setAttempt(attempt + 1)} />;
  }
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
