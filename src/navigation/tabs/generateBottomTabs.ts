import { isAndroidDevice } from '#/config/platform/platformChecks';
import { defaultTabs, findTab, type TabEntry } from './tabRoutes';

interface TabItem {
  internalRoute: string;
}
type Platform = 'android' | 'ios';
type VersionTabs = Partial<Record<Platform | 'default', readonly TabItem[]>>;

interface RegionTabs {
  default?: readonly TabItem[];
  /** By the app version from which on they apply. */
  overrides?: Readonly<Record<string, VersionTabs>>;
}

/** The tabs of each region; `fallback` serves the regions that it doesn't name. */
export type TabConfig = Readonly<Record<string, RegionTabs | readonly TabItem[] | undefined>> & {
  fallback?: readonly TabItem[];
};

function normaliseVersion(version: string): string {
  const segments = version.split('.');
  if (segments.length === 1) return version;
  return [...segments, '0'].slice(0, 3).join('.');
}

/** By whole numbers: 5.10 comes after 5.9. A version that goes on where the other ends is the greater. */
function compareVersions(first: string, second: string): number {
  const others = second.split('.').map(Number);
  for (const [index, segment] of first.split('.').map(Number).entries()) {
    const difference = segment - (others[index] ?? -1);
    if (difference !== 0) return difference;
  }
  return first.split('.').length - others.length;
}

function getVersionTabs(overrides: NonNullable<RegionTabs['overrides']>, appVersion: string): VersionTabs | undefined {
  if (overrides[appVersion]) return overrides[appVersion];
  const applicable = Object.keys(overrides)
    .map((key) => ({ key, version: normaliseVersion(key) }))
    .filter(({ version }) => compareVersions(version, appVersion) <= 0)
    .sort((first, second) => compareVersions(first.version, second.version));
  return overrides[applicable.at(-1)?.key ?? ''];
}

function getRegionTabs(region: RegionTabs | undefined, appVersion: string | undefined, platform: Platform) {
  const versionTabs = region?.overrides && appVersion ? getVersionTabs(region.overrides, appVersion) : undefined;
  return versionTabs?.[platform] ?? versionTabs?.default ?? region?.default;
}

/** The configuration has tabs for regions that it doesn't name. */
export const isTabFallbackConfig = (config: TabConfig): boolean => config.fallback !== undefined;

export function generateNativeBottomTabsInternal(
  config: TabConfig | undefined,
  region: string,
  appVersion: string | undefined,
  platform: Platform,
): readonly TabEntry[] {
  if (!config) return defaultTabs;
  const version = appVersion && normaliseVersion(appVersion);
  const items = getRegionTabs(config[region] as RegionTabs | undefined, version, platform) ?? config.fallback;
  if (!Array.isArray(items)) return defaultTabs;
  // A tab that is listed twice would break the navigator.
  const tabs = [...new Set(items.flatMap((item: TabItem | null) => findTab(item?.internalRoute ?? '') ?? []))];
  return tabs.length > 0 ? tabs : defaultTabs;
}

export function generateBottomTabs(region: string, appVersion: string | undefined, config: TabConfig | undefined) {
  return generateNativeBottomTabsInternal(config, region, appVersion, isAndroidDevice ? 'android' : 'ios');
}
