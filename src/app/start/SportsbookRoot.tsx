import { useEffect, useEffectEvent, useState } from 'react';
import { RenderScreenType } from '#/account/region/fetchRegions';
import { RegionSelector } from './RegionSelector';
import type { Dependencies } from '#/app/dependencies';
import { RegionContext } from '#/config/session/RegionContext';
import { createSportsbookDependencies } from '../container/createSportsbookDependencies';
import { SportsbookLoadingWrapper } from '../skeleton/SportsbookLoadingWrapper';
import { EarlyAnalytics } from './earlyAnalytics';
import { LoadingScreen } from './LoadingScreen';
import type { RootProperties } from './rootTypes';
import { useRegion } from './useRegion';

interface SportsbookRootProps {
  root: RootProperties;
  /** Offers a customer who has travelled the choice of region. */
  isCachedRegionEnabled: boolean;
}

/** From launch to the running app, and round again whenever the region is dropped. */
export function SportsbookRoot({ root, isCachedRegionEnabled }: SportsbookRootProps) {
  const [analytics] = useState(() => new EarlyAnalytics(root.storage));
  const [launchUrl, setLaunchUrl] = useState(root.launch.launchUrl);
  const [container, setContainer] = useState<{ region: string; dependencies: Dependencies }>();
  const [isConfirmationClosed, setIsConfirmationClosed] = useState(false);
  const region = useRegion(root, analytics);
  const { appRegion, gpsRegion, liveRegions, displayState } = region;

  const lookUpRegion = useEffectEvent(() => void region.lookUpRegion());
  const createContainer = useEffectEvent(async (forRegion: string) =>
    createSportsbookDependencies({ root, analytics, region: forRegion, gpsRegion, launchUrl }),
  );

  useEffect(() => {
    if (appRegion === null) {
      lookUpRegion();
      return undefined;
    }
    // A region that was changed or dropped meanwhile gets no container.
    let isCurrent = true;
    void createContainer(appRegion).then((dependencies) => {
      if (!isCurrent || !dependencies) return;
      setContainer({ region: appRegion, dependencies });
      // A link opens once: the next container starts on the home page.
      setLaunchUrl(undefined);
    });
    return () => {
      isCurrent = false;
    };
  }, [appRegion]);

  function setAppRegion(newRegion: string | null) {
    setContainer(undefined);
    setIsConfirmationClosed(false);
    if (newRegion === null) region.dropRegion();
    else region.setAppRegion(newRegion);
  }

  if (appRegion === null) {
    if (displayState !== RenderScreenType.REGION_SELECTOR) return <LoadingScreen />;
    return (
      <RegionSelector
        cookies={root.cookies}
        storage={root.storage}
        liveRegions={liveRegions}
        appStoreUrl={region.appStoreUrl}
        country={root.launch.country}
        gpsRegion={gpsRegion}
        clientForceAppUpdate={region.clientForceAppUpdate}
        onUserSelectedRegion={(chosen) => {
          analytics.logRegionSelectorRegionClicked(chosen);
          region.setAppRegion(chosen);
        }}
      />
    );
  }

  const confirmation =
    isCachedRegionEnabled && gpsRegion
      ? {
          isVisible: region.willShowModal && !isConfirmationClosed,
          gpsRegion,
          liveRegions,
          onClose: () => setIsConfirmationClosed(true),
          logToConsole: analytics.logToConsole,
        }
      : undefined;
  return (
    <RegionContext value={{ setAppRegion, confirmationModalState: confirmation }}>
      <SportsbookLoadingWrapper
        cookies={root.cookies}
        storage={root.storage}
        dependencies={container?.region === appRegion ? container.dependencies : undefined}
      />
    </RegionContext>
  );
}
