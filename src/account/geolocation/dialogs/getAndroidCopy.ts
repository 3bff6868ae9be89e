/*
 * Looks up a text of the androidLocation group by section and key, whose types come from the copy
 * tree itself, so that a key of another section doesn't compile.
 */
import type { GroupAt, TextKey } from '#/config/copy/copyLookup';
import { asCopyKey, type copyTree } from '#/config/copy/QVLocalisedString';

type Sections = (typeof copyTree)['androidLocation'];
export type AndroidSection = keyof Sections;
export type AndroidCopyKey<Section extends AndroidSection> = TextKey<GroupAt<Sections, Section>>;

/** A text on the phone's location settings. */
export function getAndroidCopy<Section extends AndroidSection>(section: Section, key: AndroidCopyKey<Section>): string {
  return QVLocalisedString(asCopyKey(`androidLocation.${section}.${key}`));
}
