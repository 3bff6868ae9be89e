/*
 * Draws a line one point high that begins at the screen edge inset, or at the very edge when
 * fullWidth is set.
 */
import { Box } from '../../sportsbook/layout/Box';
import type { BackgroundColor, Space } from '../../sportsbook/styles/styleProps';

interface RowDividerProps {
  fullWidth?: boolean;
  color?: BackgroundColor;
  marginRight?: Space;
}

/**
 * Serves as the default of color, which reads fullWidth and so must follow it among the
 * parameters.
 */
export const dividerColor = (fullWidth: boolean) => (fullWidth ? 'rowDividerBottom' : 'rowDivider');

/** The hairline between two rows of a list. */
export function RowDivider({ fullWidth = false, color = dividerColor(fullWidth), marginRight = 0 }: RowDividerProps) {
  return <Box height={1} backgroundColor={color} marginLeft={fullWidth ? 0 : 'screenEdge'} marginRight={marginRight} />;
}
