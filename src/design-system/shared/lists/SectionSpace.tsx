import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { Box } from '../../sportsbook/layout/Box';

/** The gap between two sections of a list. */
export function SectionSpace() {
  return <Box height={useStyleTheme().spacing.siblingSpace} />;
}
