import { Box } from '#/design-system/sportsbook/layout/Box';
import type { BackgroundColor } from '#/design-system/sportsbook/styles/styleProps';
import { dividerColor } from '#/design-system/shared/page/RowDivider';

interface BetLegRowDividerProps {
  fullWidth?: boolean;
  color?: BackgroundColor;
}

/** Between the legs of a bet, which keep their inset on narrow phones too. */
export function BetLegRowDivider({ fullWidth = false, color = dividerColor(fullWidth) }: BetLegRowDividerProps) {
  return <Box height={1} backgroundColor={color} marginLeft={fullWidth ? 0 : 16} />;
}
