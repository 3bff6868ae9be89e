import type { Position } from '#/shell/device/positionService';
import { DEFAULT_REGION, LIVE_REGIONS } from '../../backend/services/regions/regions.ts';

/** Salt Lake City: nobody may bet there. */
const outside = [40.761, -111.891] as const;

/** Lisbon: the app may not be used there. */
const abroad = [38.722, -9.139] as const;

export const places = ['inside', 'outside', 'abroad'] as const;
export type Place = (typeof places)[number];

const findCentre = (code: string) => LIVE_REGIONS.find(({ region }) => region === code)?.centre;

export function findPosition(place: Place, region = ''): Position {
  const inside = findCentre(region.toUpperCase()) ?? findCentre(DEFAULT_REGION) ?? outside;
  const [latitude, longitude] = { inside, outside, abroad }[place];
  return { latitude, longitude };
}
