import { getLastLiveRegion, keepChosenRegion } from '#/account/region/cachedRegion';
import { fetchRegions, type RegionLookup, RenderScreenType, type ResolvedRegions } from '#/account/region/fetchRegions';
import type { Dependencies } from '#/app/dependencies';
import type { EarlyAnalytics } from './earlyAnalytics';
import { findRegions, renderWithoutRegion } from './renderWithoutRegion';
import type { RootProperties } from './rootTypes';
import { loadSportsbook } from './sportsbookCode';
import { startFlags } from './startFlags';

interface StartState extends Omit<ResolvedRegions, 'displayState'> {
  /** The region that the app runs in; none while it is looked for, or the customer chooses one. */
  appRegion: string | null;
  appDisplayState: RenderScreenType;
  /** Nobody has said yet where the customer is. */
  isUnanswered: boolean;
  /** Of the app in its region, once they are made. */
  dependencies?: Dependencies;
}

const atLaunch: StartState = {
  appRegion: null,
  appDisplayState: RenderScreenType.LOADING,
  isUnanswered: false,
  gpsRegion: null,
  liveRegions: [],
  appStoreUrl: '',
  clientForceAppUpdate: false,
  cachedRegion: null,
  wasCachedRegionLive: false,
  willShowModal: false,
};

/** From launch to the running app, and round again whenever the region is dropped. */
export function createStart(launchedWith: RootProperties, analytics: EarlyAnalytics) {
  let root = launchedWith;
  /** A link opens once: the next app starts on the home page. */
  let { launchUrl } = root.launch;
  /** Asked for while the region is looked for, and the app's code still on its way. */
  let flags: ReturnType<typeof startFlags> | undefined;
  let hasRun = false;

  let state = atLaunch;
  const listeners = new Set<() => void>();
  function change(news: Partial<StartState>) {
    state = { ...state, ...news };
    for (const listener of listeners) listener();
  }

  /** The look for a region, or the app in one. With the next round nobody needs what the last one still waits for. */
  let round = {};
  function beginRound(region: string | null, isConfirmed = true) {
    const ownRound = {};
    round = ownRound;
    const isCurrent = () => round === ownRound;
    change({ appRegion: region, dependencies: undefined });
    if (region === null) return findRegion(isCurrent);
    hasRun = true;
    if (!isConfirmed) confirmRegion(isCurrent);
    void runApp(region, isCurrent);
  }

  function findRegion(isCurrent: () => boolean) {
    flags = startFlags(root);
    const onFailure = () => void startWithoutAnswer(isCurrent);
    void renderWithoutRegion({ ...search(isCurrent), forceNewLocation: hasRun, onFailure });
  }

  /** The region service hasn't answered: the app runs where it ran last, and goes on asking. */
  async function startWithoutAnswer(isCurrent: () => boolean) {
    // Whoever starts over may choose anew.
    const lastRegion = hasRun ? null : await getLastLiveRegion();
    const isWanted = !root.launch.region || root.launch.region.toUpperCase() === lastRegion;
    if (!isCurrent()) return;
    if (lastRegion && isWanted) beginRound(lastRegion, false);
    else change({ isUnanswered: true });
  }

  const confirmRegion = (isCurrent: () => boolean) =>
    void renderWithoutRegion({ ...search(isCurrent), shouldUpdateAppRegion: false });

  function search(isNeeded: () => boolean) {
    const formerRegion = state.appRegion;
    /** The customer may have gone on since. */
    const isAsAsked = () => state.appRegion === formerRegion;
    return {
      root,
      analytics,
      isNeeded,
      /** Whether the app starts in the region that was found is the caller's decision. */
      async fetchAndSetRegions(lookup: RegionLookup): Promise<ResolvedRegions> {
        const found = await fetchRegions(lookup);
        const { displayState, appRegion: _undecided, ...regions } = found;
        change(isAsAsked() ? { ...regions, appDisplayState: displayState } : regions);
        return found;
      },
      setAppRegion: (region: string | null) => isAsAsked() && setAppRegion(region),
    };
  }

  function setAppRegion(region: string | null) {
    if (region !== state.appRegion) beginRound(region);
  }

  async function runApp(region: string, isCurrent: () => boolean) {
    const getFlags = flags ?? startFlags(root);
    flags = undefined;
    const request = { root, analytics, region, gpsRegion: state.gpsRegion, launchUrl, flags: getFlags(region) };
    const code = await loadSportsbook();
    // An app that is built runs, in part: none is for a region that was dropped while the code was on its way.
    if (!code || !isCurrent()) return;
    const dependencies = await code.createSportsbookDependencies(request);
    if (!isCurrent()) return;
    launchUrl = undefined;
    change({ dependencies });
  }

  return {
    getState: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    begin: () => beginRound(null),
    end: () => void (round = {}),
    /** The shell may hand over other properties later: the next look for the region goes by them. */
    setRoot: (latest: RootProperties) => void (root = latest),
    tryAgain() {
      // Otherwise the app's code is missing, which is asked for all the time.
      if (state.appRegion === null) beginRound(null);
    },
    choose(region: string) {
      const { logToConsoleFlag: logToConsole } = analytics;
      analytics.logRegionSelectorRegionClicked(region);
      keepChosenRegion({ region, gpsRegion: state.gpsRegion, logToConsole });
      setAppRegion(region);
    },
    /**
     * For the running app, whose customer may have left its region: it stays there until they say so. Returns what ends
     * the search.
     */
    findCustomer() {
      const ownRound = round;
      let isWanted = true;
      void findRegions(search(() => isWanted && round === ownRound));
      return () => void (isWanted = false);
    },
    /** For the running app, which drops its region with null. */
    leaveFor(region: string | null, pageAddress?: string) {
      if (region === state.appRegion) return;
      launchUrl = pageAddress ?? launchUrl;
      if (region === null) change({ appDisplayState: RenderScreenType.LOADING, isUnanswered: false });
      beginRound(region);
    },
  };
}
