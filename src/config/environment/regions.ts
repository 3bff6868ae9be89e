import { EnvironmentCountry } from './hostTypes';

/** The region that the app starts in when nothing says where the customer is. */
export const DEFAULT_SPORTSBOOK_REGION = 'NJ';

const ZONES_BY_COUNTRY = {
  [EnvironmentCountry.USA]: {
    'America/New_York': 'CT DC DE FL GA IN KY MA MD ME MI MR NC NH NJ NY OH PA RI SC VA VT WV',
    'America/Chicago': 'AL AR IA IL KS LA MN MO MS ND NE OK SD TN TX WI',
    'America/Denver': 'CO ID MT NM UT WY',
    'America/Phoenix': 'AZ',
    'America/Los_Angeles': 'CA NV OR WA',
    'America/Anchorage': 'AK',
    'Pacific/Honolulu': 'HI',
    'America/Puerto_Rico': 'PR',
  },
  [EnvironmentCountry.CANADA]: {
    'America/Toronto': 'NU ON QC',
    'America/Halifax': 'NB NS PE',
    'America/St_Johns': 'NL',
    'America/Winnipeg': 'MB',
    'America/Regina': 'SK',
    'America/Edmonton': 'AB NT',
    'America/Vancouver': 'BC',
    'America/Whitehorse': 'YT',
  },
};

interface RegionPlace {
  country: EnvironmentCountry;
  /** IANA name. A region that spans several zones has the one in which most of its people live. */
  zone: string;
}

const PLACES = new Map<string, RegionPlace>(
  Object.entries(ZONES_BY_COUNTRY).flatMap(([country, zones]) =>
    Object.entries(zones).flatMap(([zone, regions]) =>
      regions.split(' ').map((region) => [region, { country: country as EnvironmentCountry, zone }] as const),
    ),
  ),
);

/** The region names the hosts of its services: another text could be a stranger's address, and be given the session. */
export const isRegionCode = (value: unknown): value is string => typeof value === 'string' && /^[A-Z]{2}$/i.test(value);

/** Nothing for a code that is no betting region. */
export function findRegionZone(region: string | undefined): string | undefined {
  return PLACES.get(region?.toUpperCase() ?? '')?.zone;
}

export function getCountryFromSportsbookRegion(region: string | undefined): EnvironmentCountry {
  return PLACES.get(region?.toUpperCase() ?? '')?.country ?? EnvironmentCountry.USA;
}

export const isCanadianRegion = (region: string | undefined) =>
  getCountryFromSportsbookRegion(region) === EnvironmentCountry.CANADA;

// What the app itself has to know of a region. All else the site tells: see `KnownState`.

/** Where the casino runs under the partner's brand. */
export const ashkaroCasinoRegions: readonly string[] = ['ct', 'mr'];
export const isAshkaroCasinoRegion = (region: string) => ashkaroCasinoRegions.includes(region.toLowerCase());

/** Where the partner casino runs its loyalty programme. */
export const loyaltyRegions: readonly string[] = ['MD', 'PA'];
