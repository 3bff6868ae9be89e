import type { IconProps } from '#/content-components/theme/Icon';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { popularIcons, toIconName } from '#/design-system/sportsbook/icons/iconSets';
import type { TextColor } from '#/design-system/sportsbook/styles/styleProps';
import type { LayoutIcon } from '#/markets/odds/layoutIcons';

/** Those of a section's heading. */
export const toIcons = (icons: readonly LayoutIcon[]): IconProps[] =>
  icons.flatMap((icon) => mapStringIconToComponent(icon, 20) ?? []);

/** An icon as page documents name it: of the design system, or by its address. */
export function mapStringIconToComponent(
  icon: LayoutIcon | undefined,
  size?: number,
  fill: TextColor = 'copy',
): IconProps | undefined {
  if (!icon?.src) return undefined;
  // Its size is that of the place where it stands.
  if (icon.srcType !== 'component') return { src: icon.src, srcType: 'url' };
  const drawing = (
    <Icon
      name={toIconName(icon.src)}
      size={size}
      fill={fill}
      fallback="quorvelLogo"
      isPopularIcon={Object.hasOwn(popularIcons, icon.src)}
      accessibilityLabel={`icon-${icon.src}`}
    />
  );
  return { src: drawing, srcType: 'component' };
}
