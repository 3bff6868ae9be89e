import type { Position } from '#/shell/device/positionService';

export const DistanceUnits = { MILES: 'MILES', KILOMETERS: 'KILOMETERS', METERS: 'METERS' } as const;
export type DistanceUnits = (typeof DistanceUnits)[keyof typeof DistanceUnits];

export const Environments = { QA: 'QA', STAGING: 'STAGING', PROD: 'PROD' } as const;
export type Environments = (typeof Environments)[keyof typeof Environments];

/** Test venues stand in no town: developers put them where they are. */
export const LocationTypes = { DEV: 'DEV', PROD: 'PROD' } as const;
export type LocationTypes = (typeof LocationTypes)[keyof typeof LocationTypes];

/** A place where the maker takes bets in person. */
export interface RetailVenue {
  id: number;
  name: string;
  abbreviation?: string | null;
  launchDate?: string | null;
  address: string;
  /** What distances are measured to. */
  addressCoordinates?: Position | null;
  /** Whoever is within this outline is in the venue. */
  polygon?: readonly Position[] | null;
  type: LocationTypes;
}

type Unknown<Record> = { [Key in keyof Record]: null };

export type RetailVenueResult = (RetailVenue | Unknown<Omit<RetailVenue, 'type'>>) & {
  latitude?: number;
  longitude?: number;
  /** ISO 8601. */
  timestamp: string;
  /** Both only for callers that asked for them. */
  closestLocation?: RetailVenue;
  distanceToClosestLocation?: number;
};

export interface DetectionOptions {
  /** When the device is in no venue. */
  includeClosestLocation?: boolean;
  /** Miles by default. */
  distanceUnit?: DistanceUnits;
  /** Milliseconds that a known position of the device may be old. */
  cacheTime?: number;
}

export type OnVenueResult = (result: RetailVenueResult) => void;
export type OnVenueError = (message: string) => void;
