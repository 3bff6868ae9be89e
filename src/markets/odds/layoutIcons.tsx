/*
 * Turns an icon named by a page document into the props for drawing it, and settles its size. A
 * source of type "component" becomes a design-system element, sized by its name and capped for
 * markets; any other type passes its source through. A size from the document travels beside the
 * source, and only when it fits the limit.
 */
import type { ReactElement } from 'react';
import { isWeb } from '#/config/platform/platformChecks';
import { type DisplaySize, DisplaySize as Display, displaySize } from '#/design-system/sportsbook/display/displaySize';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { legacyIcons, popularIcons, toIconName } from '#/design-system/sportsbook/icons/iconSets';

export const defaultLargeIconSize = 28;
export const defaultSmallIconSize = 18;
/** The largest size at which a market's icon is drawn. */
export const MarketLayoutIconSize = 24;
/** A document's own size is taken up to this. */
export const iconSize = 40;

/** An icon as page documents name it: of the design system, or by its address. */
export interface LayoutIcon {
  src: string;
  srcType: string;
}
interface Size {
  height: number;
  width: number;
}
/**
 * The source is an element only for the type "component"; height and width are present only when
 * the document's size was accepted.
 */
interface IconProps extends Partial<Size> {
  src: string | ReactElement;
  srcType: string;
}

const leagues: readonly string[] = ['MLB', 'NBA', 'NFL', 'NHL', 'PGA', 'WNBA', 'CFL'];
const largeIcons: readonly string[] = ['kentuckyDerby', 'sgpTag', 'playerProps', 'parlayHub'];
const BREEDERS_CUP_SIZE = 40;

/**
 * The name must be a key of the legacy set exactly as written, while the league list is matched
 * without regard to case.
 */
export const isLeagueLogo = (name: string) => Object.hasOwn(legacyIcons, name) && leagues.includes(name.toUpperCase());

/**
 * The display size is a default argument, so it is read again at each call that doesn't pass one.
 */
export const isLargeWeb = (isOnWeb = isWeb, display: DisplaySize = displaySize()) =>
  isOnWeb && display === Display.LARGE;

export function calculateIconSize(
  name: string | undefined,
  small = defaultSmallIconSize,
  large = defaultLargeIconSize,
): number {
  if (!name) return 0;
  // Off a large web display this icon is 40, whatever sizes the caller passed.
  if (name === 'breedersCup') return isLargeWeb() ? large : BREEDERS_CUP_SIZE;
  return largeIcons.includes(name) || isLeagueLogo(name) ? large : small;
}

/**
 * Both sides must fit: 40 by 40 is taken, while 41 by 20 is dropped whole, not scaled down.
 */
export const getOverrideIconSizeProps = (icon: LayoutIcon | undefined, size: Size | undefined): Partial<Size> =>
  icon && size && size.height <= iconSize && size.width <= iconSize ? size : {};

export function mapIconToIconProps(icon: LayoutIcon | undefined, size?: Size): IconProps {
  if (!icon) return { src: '', srcType: 'url' };
  const { src, srcType } = icon;
  const override = getOverrideIconSizeProps(icon, size);
  if (srcType !== 'component') return { src, srcType, ...override };
  // A league logo works out at 28 and is drawn at 24; an ordinary icon stays at 18. The document's
  // size doesn't reach this element, only the props around it.
  const drawing = (
    <Icon
      name={toIconName(src)}
      size={Math.min(calculateIconSize(src), MarketLayoutIconSize)}
      fallback="quorvelLogo"
      isPopularIcon={Object.hasOwn(popularIcons, src)}
    />
  );
  return { src: drawing, srcType, ...override };
}
