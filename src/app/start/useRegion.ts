import { useState } from 'react';
import { fetchRegions, type RegionLookup, RenderScreenType, type ResolvedRegions } from '#/account/region/fetchRegions';

type RegionOutcome = { ok: true; body: ResolvedRegions } | { ok: false; body: { message: string } };

const nothingFound = {
  gpsRegion: null,
  liveRegions: [],
  appStoreUrl: '',
  clientForceAppUpdate: false,
  cachedRegion: null,
  wasCachedRegionLive: false,
  willShowModal: false,
} satisfies Partial<ResolvedRegions>;

/** The region that the app runs in, and what the last look for it has found. */
export function useRegion() {
  const [appRegion, setAppRegion] = useState<string | null>(null);
  const [appDisplayState, setAppDisplayState] = useState<RenderScreenType>(RenderScreenType.LOADING);
  const [found, setFound] = useState<Omit<ResolvedRegions, 'appRegion' | 'displayState'>>(nothingFound);

  /** A look that fails leaves everything as it was. Whether the app starts in the region is the caller's decision. */
  async function fetchAndSetRegions(lookup: RegionLookup): Promise<RegionOutcome> {
    try {
      const body = await fetchRegions(lookup);
      const { displayState, appRegion: _undecided, ...regions } = body;
      setAppDisplayState(displayState);
      setFound(regions);
      return { ok: true, body };
    } catch (error) {
      return { ok: false, body: { message: error instanceof Error ? error.message : 'Unknown error' } };
    }
  }

  return { ...found, appRegion, setAppRegion, appDisplayState, setAppDisplayState, fetchAndSetRegions };
}

export type RegionState = ReturnType<typeof useRegion>;
