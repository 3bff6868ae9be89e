import type { Position } from '#/shell/device/positionService';

/** A city in each state that takes bets. */
const insideStates: Partial<Record<string, readonly [latitude: number, longitude: number]>> = {
  AZ: [33.448, -112.074],
  CO: [39.739, -104.985],
  CT: [41.764, -72.685],
  DC: [38.907, -77.037],
  IA: [41.587, -93.625],
  IL: [39.782, -89.65],
  IN: [39.768, -86.158],
  KS: [39.048, -95.678],
  KY: [38.201, -84.873],
  LA: [30.451, -91.187],
  MA: [42.36, -71.058],
  MD: [38.978, -76.492],
  MI: [42.733, -84.555],
  MO: [38.577, -92.173],
  NC: [35.78, -78.638],
  NJ: [40.22, -74.759],
  NY: [42.652, -73.756],
  OH: [39.961, -82.999],
  ON: [43.653, -79.383],
  PA: [40.264, -76.884],
  TN: [36.163, -86.781],
  VA: [37.541, -77.436],
  VT: [44.26, -72.575],
  WV: [38.35, -81.633],
  WY: [41.14, -104.82],
};

const newJersey = [40.22, -74.759] as const;
/** Salt Lake City: nobody may bet there. */
const outside = [40.761, -111.891] as const;

/** Lisbon: the app may not be used there. */
const abroad = [38.722, -9.139] as const;

export const places = ['inside', 'outside', 'abroad'] as const;
export type Place = (typeof places)[number];

export function findPosition(place: Place, region = ''): Position {
  const inside = insideStates[region.toUpperCase()] ?? newJersey;
  const [latitude, longitude] = { inside, outside, abroad }[place];
  return { latitude, longitude };
}
