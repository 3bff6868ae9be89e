export interface LiveRegion {
  region: string;
  regionName: string;
  country: 'US' | 'CA';
  /** In years, of who may bet there. */
  minimumAge: number;
  /** For whom betting has become a problem. */
  helpline: string;
  /** A city in its middle: latitude and longitude. */
  centre: readonly [number, number];
}

const MINIMUM_AGES: Readonly<Partial<Record<string, number>>> = { DC: 18, KY: 18, ON: 19, WY: 18 };
/** Of the regions that have their own. */
const HELPLINES: Readonly<Partial<Record<string, string>>> = {
  AZ: '1-800-NEXT-STEP',
  CT: '1-888-789-7777',
  IA: '1-800-BETS-OFF',
  IN: '1-800-9-WITH-IT',
  LA: '1-877-770-STOP',
  MA: '1-800-327-5050',
  MI: '1-800-270-7117',
  NY: '1-877-8-HOPENY',
  ON: '1-866-531-2600',
  TN: '1-800-889-9789',
  VA: '1-888-532-3500',
};

/** Whom customers of the region can call when betting has become a problem. */
export const helplineIn = (region = ''): string => HELPLINES[region.toUpperCase()] ?? '1-800-GAMBLER';

/** Where the sportsbook takes bets. */
export const LIVE_REGIONS: readonly LiveRegion[] = (
  [
    ['AZ', 'Arizona', 33.448, -112.074],
    ['CO', 'Colorado', 39.739, -104.985],
    ['CT', 'Connecticut', 41.764, -72.685],
    ['DC', 'Washington DC', 38.907, -77.037],
    ['IA', 'Iowa', 41.587, -93.625],
    ['IL', 'Illinois', 39.782, -89.65],
    ['IN', 'Indiana', 39.768, -86.158],
    ['KS', 'Kansas', 39.048, -95.678],
    ['KY', 'Kentucky', 38.201, -84.873],
    ['LA', 'Louisiana', 30.451, -91.187],
    ['MA', 'Massachusetts', 42.36, -71.058],
    ['MD', 'Maryland', 38.978, -76.492],
    ['MI', 'Michigan', 42.733, -84.555],
    ['MO', 'Missouri', 38.577, -92.173],
    ['NC', 'North Carolina', 35.78, -78.638],
    ['NJ', 'New Jersey', 40.22, -74.759],
    ['NY', 'New York', 42.652, -73.756],
    ['OH', 'Ohio', 39.961, -82.999],
    ['ON', 'Ontario', 43.653, -79.383],
    ['PA', 'Pennsylvania', 40.264, -76.884],
    ['TN', 'Tennessee', 36.163, -86.781],
    ['VA', 'Virginia', 37.541, -77.436],
    ['VT', 'Vermont', 44.26, -72.575],
    ['WV', 'West Virginia', 38.35, -81.633],
    ['WY', 'Wyoming', 41.14, -104.82],
  ] as const
).map(([region, regionName, latitude, longitude]) => ({
  region,
  regionName,
  country: region === 'ON' ? 'CA' : 'US',
  minimumAge: MINIMUM_AGES[region] ?? 21,
  helpline: helplineIn(region),
  centre: [latitude, longitude],
}));

export const DEFAULT_REGION = 'NJ';

/** About 250 km: close enough to tell the regions apart, and to be outside all of them. */
const reachInDegrees = 2.5;

export function findRegionAt(latitude: number, longitude: number): LiveRegion | undefined {
  const distanceTo = ({ centre }: LiveRegion) => Math.hypot(centre[0] - latitude, (centre[1] - longitude) * 0.77);
  const nearest = LIVE_REGIONS.toSorted((a, b) => distanceTo(a) - distanceTo(b))[0];
  return nearest && distanceTo(nearest) < reachInDegrees ? nearest : undefined;
}
