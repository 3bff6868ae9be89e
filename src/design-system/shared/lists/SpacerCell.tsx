import { Box } from '../../sportsbook/layout/Box';

export const SPACER_CELL_HEIGHT = 8;

/** A gap in a list; the shadows of the cells around it fall over it. */
export function SpacerCell() {
  return <Box height={SPACER_CELL_HEIGHT} backgroundColor="screen" zIndex={-1} />;
}
