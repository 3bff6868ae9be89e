/*
 * Joins two independent look-ups into a tag's look: the size gives height and spacing, the intent
 * and variant give the colours. With nothing set, the tag is neutral, filled and 18 high.
 */
import { statusPalette, type StatusIntent, type StatusVariant } from '#/config/theme/tokens/statusPalette';

export type TagSize = 'condensed' | 'regular';

interface TagLook {
  intent?: StatusIntent;
  variant?: StatusVariant;
  size?: TagSize;
}

const measures = {
  condensed: { height: 18, spacing: 'space1', contentSpacing: 'space05' },
  regular: { height: 24, spacing: 'space2', contentSpacing: 'space1' },
} as const;

export function tagStyle({ intent = 'neutral', variant = 'fill', size = 'condensed' }: TagLook) {
  // The palette's `contentColor` leaves here as `contentColour`, the key that overrides must use.
  const { colour, contentColor, borderColor } = statusPalette[intent][variant];
  return {
    ...measures[size],
    colour,
    contentColour: contentColor,
    borderColor,
    borderStyle: 'borderStyleSolidStyle' as const,
    borderWidth: 'borderWidth010' as const,
    cornerRadius: 'componentTagCornerRadius' as const,
  };
}
