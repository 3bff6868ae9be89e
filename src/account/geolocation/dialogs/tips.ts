/*
 * Supplies the titles and steps shown when the phone can't be located. getLocationErrorContent
 * picks the section by the kind of error, and for both permission errors the steps depend on the
 * phone's API level, which is read anew on each call.
 */
import type { GroupAt, TextKey } from '#/config/copy/copyLookup';
import { asCopyKey, type copyTree } from '#/config/copy/QVLocalisedString';
import { DeviceInfo } from '#/shell/device/deviceInfo';
import { LocationErrorType } from './LocationErrorType';

type Sections = (typeof copyTree)['androidLocation'];
type AndroidSection = keyof Sections;
type AndroidCopyKey<Section extends AndroidSection> = TextKey<GroupAt<Sections, Section>>;

/** A text on the phone's location settings. */
function getAndroidCopy<Section extends AndroidSection>(section: Section, key: AndroidCopyKey<Section>): string {
  return QVLocalisedString(asCopyKey(`androidLocation.${section}.${key}`));
}

export interface Tip {
  text: string;
  /** Of a link after the text. */
  href?: string;
  /** Its caption. */
  link?: string;
}

/**
 * Takes these three texts in this order; a further one in the copy has to be named here to appear.
 */
export function notVerifiedTips(): Tip[] {
  const { p1, p2, p3 } = QVLocalisedString('geoComply.errorModal.notVerified.tipSection.native');
  return [p1, p2, p3].map((text) => ({ text }));
}

/**
 * API levels, not version numbers: Android 12 begins at 31 and Android 10 at 29.
 */
const ANDROID_12 = 31;
const ANDROID_10 = 29;

/**
 * The order of the keys is the order of the steps on the screen. The constant types let
 * getAndroidCopy check each key.
 */
const serviceSteps = ['tipSection.1', 'tipSection.2', 'tipSection.3'] as const;
const permissionSteps = {
  above12: [
    'tipSection.above12.1',
    'tipSection.above12.2',
    'tipSection.above12.3',
    'tipSection.above12.4',
    'tipSection.above12.5',
  ],
  above10: ['tipSection.above10.1', 'tipSection.above10.2', 'tipSection.above10.3', 'tipSection.above10.4'],
  other: ['tipSection.other.1', 'tipSection.other.2', 'tipSection.other.3', 'tipSection.other.4', 'tipSection.other.5'],
} as const;

function permissionTips(): Tip[] {
  const apiLevel = DeviceInfo.getApiLevel();
  // The higher limit has to be tested first, since 31 passes the lower one too. Level 33 gives
  // above12, 30 gives above10 and 28 gives other; the limits themselves belong to the group above
  // them.
  const version = apiLevel >= ANDROID_12 ? 'above12' : apiLevel >= ANDROID_10 ? 'above10' : 'other';
  return permissionSteps[version].map((key) => ({ text: getAndroidCopy('locationPermissions', key) }));
}

/** Which settings to change, step by step on this phone. */
export function getLocationErrorContent(kind: unknown): { title: string; tips: Tip[] } | undefined {
  // The kind comes from untyped dialog data. Any other value gives undefined, for which
  // GeoComplyLocationErrorModal shows its frame without a body.
  switch (kind) {
    case LocationErrorType.LOCATION_SERVICES:
      return {
        title: getAndroidCopy('locationServices', 'subTitle'),
        tips: serviceSteps.map((key) => ({ text: getAndroidCopy('locationServices', key) })),
      };
    case LocationErrorType.LOCATION_PERMISSIONS:
      return { title: getAndroidCopy('locationPermissions', 'subTitle.standard'), tips: permissionTips() };
    case LocationErrorType.LOCATION_PRECISE:
      return { title: getAndroidCopy('locationPermissions', 'subTitle.precise'), tips: permissionTips() };
    default:
      return undefined;
  }
}
