/*
 * Chooses between the two looks of a row and gives either its colour from the theme, so callers
 * can't set one.
 */
import { colorRGB } from '#/design-system/styles/ColorRGB';
import { useExtendedTheme } from '../theme/useExtendedTheme';
import { DefaultVariant, type DefaultVariantProps } from './DefaultVariant';
import { LinkListVariant } from './LinkListVariant';

export const LinkRowVariant = { DEFAULT: 'default', LINK_LIST: 'link-list' } as const;
export type LinkRowVariant = (typeof LinkRowVariant)[keyof typeof LinkRowVariant];

interface LinkRowProps extends Omit<DefaultVariantProps, 'contentColor'> {
  variant?: LinkRowVariant;
}

/** A row that leads somewhere. */
export function LinkRow({ variant, ...row }: LinkRowProps) {
  const contentColor = colorRGB(useExtendedTheme().colors.componentOddsButtonBorder);
  // A missing variant gets the default look. Both take the same props, and each ignores what it
  // has no use for.
  const Variant = variant === LinkRowVariant.LINK_LIST ? LinkListVariant : DefaultVariant;
  return <Variant {...row} contentColor={contentColor} />;
}
