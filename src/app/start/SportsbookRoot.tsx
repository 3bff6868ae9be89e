/*
 * Decides which of three things is drawn: the loading screen, the region selector or the
 * sportsbook. useRegion supplies the region, the display state and the dependencies, and its start
 * object takes the customer's decisions back, which leads to the next render. The sportsbook's
 * code arrives separately, so both it and the region have to be there before anything but the
 * loading screen shows. RegionContext gives the running app the means to change its region.
 */
import { useEffect, useEffectEvent } from 'react';
import { RenderScreenType } from '#/account/region/fetchRegions';
import { useRegionConfirmationModal } from '#/account/region/confirmation/useRegionConfirmationModal';
import { RegionContext } from '#/config/session/RegionContext';
import { useEarlyAnalytics } from './earlyAnalytics';
import { LoadingScreen } from './LoadingScreen';
import type { RootProperties } from './rootTypes';
import { useSportsbook } from './sportsbookCode';
import { useOpenedLinks } from './useOpenedLinks';
import { useRegion } from './useRegion';

interface SportsbookRootProps {
  root: RootProperties;
  /** Offers a customer who has travelled the choice of region. */
  isCachedRegionEnabled: boolean;
}

/** What the customer sees from launch to the running app. */
export function SportsbookRoot({ root, isCachedRegionEnabled }: SportsbookRootProps) {
  // All hooks stand above the early returns, since React needs them in the same order at each
  // render. Until the app is built they work with undefined dependencies.
  const analytics = useEarlyAnalytics(root.storage);
  const sportsbook = useSportsbook();
  const { start, dependencies, appRegion, appDisplayState, isUnanswered, ...regions } = useRegion(root, analytics);
  const { gpsRegion, liveRegions, willShowModal } = regions;
  useOpenedLinks(root.launch, dependencies);
  const confirmation = useRegionConfirmationModal({ dependencies, gpsRegion, willShowModal });
  // As an effect event this reads the latest flag and display state, yet a change of either
  // doesn't ask the customer again.
  const askForRegion = useEffectEvent(() => {
    // Where this version can't be used nobody is asked whether to play.
    if (isCachedRegionEnabled && appDisplayState === RenderScreenType.SPORTSBOOK) confirmation.showModal();
  });
  useEffect(() => askForRegion(), [dependencies, willShowModal, gpsRegion]);

  // With a region of null, only REGION_SELECTOR leads on to the choice. At launch, for example,
  // the region is null and the state is LOADING, so the loading screen stays.
  const isLookingForRegion = appRegion === null && appDisplayState !== RenderScreenType.REGION_SELECTOR;
  if (!sportsbook || isLookingForRegion) {
    return <LoadingScreen isUnanswered={isUnanswered} onTryAgain={start.tryAgain} />;
  }
  const { RegionSelector, SportsbookLoadingWrapper } = sportsbook;
  // Here the display state is REGION_SELECTOR, as the check above has returned for the others.
  if (appRegion === null) {
    return (
      <RegionSelector
        cookies={root.cookies}
        storage={root.storage}
        liveRegions={liveRegions}
        appStoreUrl={regions.appStoreUrl}
        country={root.launch.country}
        gpsRegion={gpsRegion}
        clientForceAppUpdate={regions.clientForceAppUpdate}
        onUserSelectedRegion={start.choose}
      />
    );
  }

  // Without the flag or a GPS region there is nothing to offer, and the context carries undefined
  // instead of a hidden dialog.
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
    <RegionContext
      value={{
        liveRegions,
        setAppRegion: start.leaveFor,
        findCustomer: isCachedRegionEnabled ? start.findCustomer : undefined,
        confirmationModalState,
      }}
    >
      <SportsbookLoadingWrapper cookies={root.cookies} storage={root.storage} dependencies={dependencies} />
    </RegionContext>
  );
}
