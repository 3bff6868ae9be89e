import { createContext } from 'react';
import type { LiveRegion } from '#/account/region/getRegion';

export interface RegionConfirmation {
  isVisible: boolean;
  /** Where the device is now. */
  gpsRegion: string;
  liveRegions: readonly LiveRegion[];
  onClose(): void;
  logToConsole: boolean;
}

interface AppRegion {
  /** Where the sportsbook is offered. */
  liveRegions: readonly LiveRegion[];
  /** Null drops the region: start-up finds out anew where the customer is. Without a page the app begins at home. */
  setAppRegion(region: string | null, pageAddress?: string): void;
  /** Finds out where the customer is by now, while the app runs on. Returns what ends the search. */
  findCustomer?(): () => void;
  /** Asks a customer who has travelled where to play. */
  confirmationModalState?: RegionConfirmation;
}

/** The region that the whole app runs in; start-up provides it. */
export const RegionContext = createContext<AppRegion>({ liveRegions: [], setAppRegion: () => undefined });
