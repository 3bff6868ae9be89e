import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { useDisplayDimensions } from '#/design-system/sportsbook/display/displaySize';

const CARD_WIDTH = 338;
const BORDER = 1;

/** Narrow phones have less room than a card would take. */
export function useCardWidth(): number {
  const { spacing } = useStyleTheme();
  return Math.min(CARD_WIDTH, useDisplayDimensions().width - 2 * spacing.screenEdge);
}

export const usePictureWidth = () => useCardWidth() - 2 * BORDER;
