import { placeFor } from '#/config/dependencies/placeFor';
import type { OddsChange } from '#/store/prices/movement';

/** The odds button of one runner or, with `runners`, of a whole bet at a given price. */
export interface SelectionCellProps {
  marketId: string;
  selectionId?: number;
  runners?: readonly { marketId: string; selectionId: number }[];
  /** What the bet is on, where no runner tells it. */
  activeAccessibilityLabel?: string;
  americanOdds?: number;
  decimalOdds?: number;
  hasPadlock?: boolean;
  /** The movement that the arrow shows in place of the runner's own last one. */
  oddsChange?: OddsChange;
  isBetTailoringEnabled?: boolean;
  /** The cell leaves its markets' prices to whoever draws it. */
  skipVisibilityBasedFetch?: boolean;
  module?: string;
  selectionSourceId?: string;
  position?: number;
  statsAnalyticsStatus?: string;
}

/** The markets' odds cell, which lies above this kit. */
export const SelectionCell = placeFor('SelectionCell');
