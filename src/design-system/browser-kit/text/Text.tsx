import type { TypographyRole } from '#/config/theme/tokens/typographyRoles';
import { Box, type BoxProps } from '../layout/Box';

export interface TextProps extends BoxProps {
  /** The name of a type style, or one for each range of widths: every aspect at once. */
  typography?: TypographyRole | TypographyRole[];
}

/** A run of text. */
export function Text({ typography, ...props }: TextProps) {
  return (
    <Box
      as="span"
      fontFamily={typography}
      fontSize={typography}
      fontWeight={typography}
      letterSpacing={typography}
      lineHeight={typography}
      case={typography}
      decoration={typography}
      {...props}
    />
  );
}
