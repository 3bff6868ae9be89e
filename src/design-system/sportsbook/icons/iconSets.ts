import { actionIcons } from './actionIcons';
import { artwork } from './artwork';
import { brandIcons } from './brandIcons';
import { contentIcons, leagueIcons, sportIcons } from './contentIcons';
import type { IconDrawing } from './iconDrawing';
import { illustrations } from './illustrations';
import { liveActivityIllustrations } from './liveActivityIllustrations';
import {
  Bullet,
  SvgZibAiHeader,
  VelmoraBannerPrimaryBackground,
  VelmoraBannerSecondaryBackground,
} from './loyaltyDrawings';

/** The general set. */
export const legacyIcons = {
  ...actionIcons,
  ...artwork,
  ...brandIcons,
  ...contentIcons,
  ...illustrations,
  ...leagueIcons,
  ...liveActivityIllustrations,
  bullet: Bullet as IconDrawing,
  zibAIHeader: SvgZibAiHeader as IconDrawing,
  VelmoraBannerPrimaryBackground: VelmoraBannerPrimaryBackground as IconDrawing,
  VelmoraBannerSecondaryBackground: VelmoraBannerSecondaryBackground as IconDrawing,
} satisfies Readonly<Record<string, IconDrawing>>;

/** The set of the popular-sport buttons, and of the icons that contents and market layouts name. */
export const popularIcons = {
  ...sportIcons,
  azIcon: contentIcons.azIcon,
  boosts: contentIcons.boosts,
  parlayHub: contentIcons.parlayHub,
  playerProps: contentIcons.playerProps,
  popularParlays: contentIcons.popularParlays,
  trending: contentIcons.trending,
  wennaIcon: contentIcons.wennaIcon,
} satisfies Readonly<Record<string, IconDrawing>>;

export type IconName = keyof typeof legacyIcons | keyof typeof popularIcons;

const isIconName = (text: string): text is IconName =>
  Object.hasOwn(legacyIcons, text) || Object.hasOwn(popularIcons, text);

/** For the names that services send: one that neither set has is none. */
export const toIconName = (text: string | undefined): IconName | undefined =>
  text !== undefined && isIconName(text) ? text : undefined;

/** The drawing of that name: of the preferred set, else of the other one. */
export function findIcon(name: IconName | undefined, isPopularIcon = false): IconDrawing | undefined {
  if (!name) return undefined;
  const sets: Readonly<Record<string, IconDrawing>>[] = [legacyIcons, popularIcons];
  if (isPopularIcon) sets.reverse();
  return sets.find((set) => Object.hasOwn(set, name))?.[name];
}
