import { isAndroidDevice, isIOSDevice } from '#/config/platform/platformChecks';

export function _userAgentFormatter(region: string, version: string, isIOS: boolean, isAndroid: boolean): string {
  const nativePlatform = isIOS ? 'ios' : 'android';
  const platform = isIOS || isAndroid ? nativePlatform : 'web';
  const parts = [
    'appDomain/sportsbook',
    'brand/quorvel',
    `region/${region.toLowerCase()}`,
    `version/${version.toLowerCase()}`,
    `platform/${platform}`,
  ];
  return `AppInfo (${parts.join('; ')})`;
}

/** What a web view adds to its user agent, so that pages know the app around them. */
export const userAgentFormatter = (region: string, version: string) =>
  _userAgentFormatter(region, version, isIOSDevice, isAndroidDevice);
