import type { TypographyRole } from '#/config/theme/tokens/typographyRoles';
import type { ResponsiveSize, TypographySize } from '../../styles/typographyMappers';
import type { TextProps } from './Text';

export interface SizedTextProps<Size extends TypographySize> extends TextProps {
  size?: ResponsiveSize<Size>;
}

/** One name sets every aspect of a type style; a caller's own prop then replaces that one aspect. */
export const typeStyle = (role: TypographyRole | TypographyRole[]) => ({
  case: role,
  decoration: role,
  fontFamily: role,
  fontSize: role,
  fontWeight: role,
  letterSpacing: role,
  lineHeight: role,
});
