import type { TypographyRole } from '#/config/theme/tokens/typographyRoles';
import type { ColorToken } from '#/config/theme/tokens/themeTypes';

export type SummaryStyleType = 'bab' | 'myBets';

interface SummaryStyles {
  numberOfLines: number;
  fontSize: TypographyRole;
  lineHeight?: TypographyRole;
  color: ColorToken;
}

/** How the line that sums up a bet is set, by where it stands. */
export function getSummaryStyles(styleType?: string): SummaryStyles {
  const color = 'contentDefault';
  if (styleType === 'bab') {
    return { numberOfLines: 1, fontSize: 'bodyXSmallRegular', lineHeight: 'bodyXSmallRegular', color };
  }
  return { numberOfLines: styleType === 'myBets' ? 2 : 1, fontSize: 'bodySmallRegular', color };
}
