import type { TypographyRole } from './typographyRoles';

interface TypeStyle {
  fonts: string;
  fontSizes: number;
  fontWeights: '300' | '400' | '500' | '600' | '700';
  lineHeights: number;
  letterSpacings: number;
  textCase: 'none' | 'uppercase';
  textDecoration: 'none' | 'line-through';
}

const COPY_FONT = 'Inter';
const CONDENSED_FONT = 'Roboto Condensed';

const regular = (fontSize: number, lineHeight: number): TypeStyle => ({
  fonts: COPY_FONT,
  fontSizes: fontSize,
  fontWeights: '400',
  lineHeights: lineHeight,
  letterSpacings: 0,
  textCase: 'none',
  textDecoration: 'none',
});
const strong = (fontSize: number, lineHeight: number): TypeStyle => ({
  ...regular(fontSize, lineHeight),
  fontWeights: '700',
});
const struckThrough = (style: TypeStyle): TypeStyle => ({ ...style, textDecoration: 'line-through' });
const display = (fontSize: number, lineHeight: number): TypeStyle => ({
  ...strong(fontSize, lineHeight),
  letterSpacings: -0.4,
});
const condensed = (fontSize: number, lineHeight: number): TypeStyle => ({
  ...regular(fontSize, lineHeight),
  fonts: CONDENSED_FONT,
});
const label = (fontSize: number, lineHeight: number): TypeStyle => ({
  ...condensed(fontSize, lineHeight),
  letterSpacings: 0.2,
  textCase: 'uppercase',
});

/** Every type style: size, then line height, in pixels. */
const typeStyles: Record<TypographyRole, TypeStyle> = {
  jumboXxLarge: display(56, 60),
  jumboXLarge: display(48, 52),
  jumboLarge: display(40, 44),
  jumboMedium: display(32, 38),
  jumboSmall: display(28, 34),

  headingXxLarge: strong(24, 30),
  headingXLarge: strong(20, 26),
  headingLarge: strong(18, 24),
  headingMedium: strong(16, 22),
  headingSmall: strong(14, 20),
  headingXSmall: strong(12, 16),

  bodyXLargeRegular: regular(18, 26),
  bodyXLargeStrong: strong(18, 26),
  bodyXLargeRegularStrikethrough: struckThrough(regular(18, 26)),
  bodyXLargeStrongStrikethrough: struckThrough(strong(18, 26)),
  bodyLargeRegular: regular(16, 24),
  bodyLargeStrong: strong(16, 24),
  bodyLargeRegularStrikethrough: struckThrough(regular(16, 24)),
  bodyLargeStrongStrikethrough: struckThrough(strong(16, 24)),
  bodyMediumRegular: regular(14, 20),
  bodyMediumStrong: strong(14, 20),
  bodyMediumRegularStrikethrough: struckThrough(regular(14, 20)),
  bodyMediumStrongStrikethrough: struckThrough(strong(14, 20)),
  bodySmallRegular: regular(12, 16),
  bodySmallStrong: strong(12, 16),
  bodySmallRegularStrikethrough: struckThrough(regular(12, 16)),
  bodySmallStrongStrikethrough: struckThrough(strong(12, 16)),
  bodyXSmallRegular: regular(10, 14),
  bodyXSmallStrong: strong(10, 14),
  bodyXSmallRegularStrikethrough: struckThrough(regular(10, 14)),
  bodyXSmallStrongStrikethrough: struckThrough(strong(10, 14)),

  buttonLargeRegular: regular(16, 20),
  buttonLargeStrong: strong(16, 20),
  buttonMediumRegular: regular(14, 18),
  buttonMediumStrong: strong(14, 18),
  buttonSmallRegular: regular(12, 16),
  buttonSmallStrong: strong(12, 16),
  buttonXSmallRegular: regular(10, 14),
  buttonXSmallStrong: strong(10, 14),

  metadataMedium: condensed(12, 16),
  metadataSmall: condensed(10, 14),

  labelXLarge: label(16, 20),
  labelLarge: label(14, 18),
  labelMedium: label(12, 16),
  labelSmall: label(10, 14),
  labelXSmall: label(9, 12),
};

/** One typographic group of the theme: every role's value of that kind. */
function column<Group extends keyof TypeStyle>(group: Group) {
  const values = Object.entries(typeStyles).map(([role, style]) => [role, style[group]]);
  return Object.fromEntries(values) as Record<TypographyRole, TypeStyle[Group]>;
}

export const typographyTokens = {
  fonts: { ...column('fonts'), fontFamily010: COPY_FONT },
  fontSizes: { ...column('fontSizes'), fontSize020: 10, fontSize030: 12, fontSize040: 14, fontSize050: 16 },
  fontWeights: {
    ...column('fontWeights'),
    fontWeight020: '300' as const,
    fontWeight040: '400' as const,
    fontWeight050: '500' as const,
    fontWeight060: '600' as const,
    fontWeight070: '700' as const,
  },
  lineHeights: column('lineHeights'),
  letterSpacings: { ...column('letterSpacings'), letterSpacing010: 0.2, letterSpacing020: 0.5, letterSpacing030: 1 },
  textCase: column('textCase'),
  textDecoration: column('textDecoration'),
  paragraphSpacing: { paragraphSpacing010: 8, paragraphSpacing020: 16 },
};
