import type { LiveRegion } from '../getRegion';
import { type ClientProduct, EnvironmentCountry } from '../regionModule';
import { getDomainSpecificValues } from './domainTexts';

/** The region where the customer played last comes first, the others by name. */
function sortRegionList(regions: readonly LiveRegion[], lastKnownLiveRegion = ''): LiveRegion[] {
  const isLast = ({ region }: LiveRegion) => region.toLowerCase() === lastKnownLiveRegion.toLowerCase();
  return [...regions].sort(
    (first, second) =>
      Number(isLast(second)) - Number(isLast(first)) || first.regionName.localeCompare(second.regionName),
  );
}

export const RegionScreenElement = {
  LOADING: 'LOADING',
  HEADING: 'HEADING',
  TEXT: 'TEXT',
  REGION_LIST_ITEM: 'REGION_LIST_ITEM',
  SPACER: 'SPACER',
  NO_STATE_BUTTON: 'NO_STATE_BUTTON',
  JOIN_BUTTON: 'JOIN_BUTTON',
} as const;

type PlainElement = 'LOADING' | 'HEADING' | 'SPACER';
export type LinkElement = { type: 'NO_STATE_BUTTON' | 'JOIN_BUTTON'; text: string; url: string };
export type RegionElement = { type: 'REGION_LIST_ITEM'; text: string; region: string; isAppUpdateRequired: boolean };

/** One row of the selector. */
export type ScreenElement = { type: PlainElement } | { type: 'TEXT'; text: string } | LinkElement | RegionElement;

const spacer: ScreenElement = { type: RegionScreenElement.SPACER };

/** A waiting sign stands for regions that are still to come. */
export function generateRegionItems(regions: readonly LiveRegion[], lastKnownLiveRegion?: string): ScreenElement[] {
  if (regions.length === 0) return [{ type: RegionScreenElement.LOADING }];
  return sortRegionList(regions, lastKnownLiveRegion).map(({ region, regionName, isAppUpdateRequired }) => ({
    type: RegionScreenElement.REGION_LIST_ITEM,
    text: regionName,
    region,
    isAppUpdateRequired,
  }));
}

interface ScreenContent {
  regions: readonly LiveRegion[];
  country: EnvironmentCountry;
  product: ClientProduct;
  /** Where the customer is. */
  gpsRegion: string | null;
  lastKnownLiveRegion?: string;
  /** A web page around the list has a heading of its own. */
  isNative?: boolean;
}

/** The whole selector from top to bottom. */
export function generateScreenContent({
  regions,
  country,
  product,
  gpsRegion,
  lastKnownLiveRegion,
  isNative = true,
}: ScreenContent): ScreenElement[] {
  const texts = getDomainSpecificValues(product, country);
  const hasRegions = regions.length > 0;
  // Bets aren't taken there yet, but customers can register.
  const isInMissouri = gpsRegion === 'MO';

  const text = (value: string): ScreenElement => ({ type: RegionScreenElement.TEXT, text: value });
  const link = (type: LinkElement['type'], label: string, url: string): ScreenElement => ({ type, text: label, url });

  const top = isNative
    ? [
        { type: RegionScreenElement.HEADING },
        text(isInMissouri ? texts.BETTING_AVAILABILITY_MO : texts.BETTING_AVAILABILITY_HEADING),
        ...(isInMissouri && hasRegions
          ? [link(RegionScreenElement.JOIN_BUTTON, texts.JOIN_BUTTON_TEXT, texts.PRELIVE_LINK), spacer]
          : []),
      ]
    : [text(texts.BETTING_AVAILABILITY_LINE1), text(texts.BETTING_AVAILABILITY_LINE2)];

  const bottom =
    country === EnvironmentCountry.USA && hasRegions
      ? [
          link(RegionScreenElement.NO_STATE_BUTTON, texts.NO_STATE_BUTTON_TEXT, texts.NO_STATE_BUTTON_URL),
          ...(isNative ? [spacer] : []),
        ]
      : [];

  return [
    ...top,
    ...generateRegionItems(regions, lastKnownLiveRegion),
    spacer,
    ...bottom,
    ...(isNative ? [spacer] : []),
  ];
}

export const keyExtractor = (element: ScreenElement, index: number) =>
  element.type === RegionScreenElement.REGION_LIST_ITEM ? `region-${element.region}` : `${element.type}-${index}`;
