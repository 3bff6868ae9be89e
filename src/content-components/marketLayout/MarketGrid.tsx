/*
 * Draws the odds buttons of a market in one of two ways. For the native grid each button is
 * converted by toNativeButton, and labels and scrolling are left to that grid. Otherwise labels
 * and buttons are stacked in one Box, and when scrolling that whole Box goes into the ScrollView,
 * so the labels stay above their columns.
 */
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Box } from '#/design-system/talvora';
import { mapOddsButtonPropToMarketType } from '../oddsButton/marketRecord';
import type { NativeOddsButton } from '../oddsButton/MarketSelectionButton';
import { type ButtonWidth, OddsButtonVariant } from '../oddsButton/oddsButtonSchema';
import { MarketSelectionGrid } from '../oddsGrid/MarketSelectionGrid';
import { OddsButtonGrid } from '../oddsGrid/OddsButtonGrid';
import type { GridButton, GridPressHandler, GridRows } from '../oddsGrid/oddsButtonGridSchema';
import { OddsButtonGridHeader } from '../oddsGrid/OddsButtonGridHeader';

export interface MarketGridProps {
  oddsButtonGridProps: {
    oddsButtonList: GridRows;
    onOddsButtonPress: GridPressHandler;
    buttonWidth?: ButtonWidth;
    /** Above the columns. */
    headerLabels?: readonly string[];
    /**
     * Reaches the native grid only; it is taken out before the other props are spread into
     * OddsButtonGrid.
     */
    isOverUnderHandicapMarket?: boolean;
  };
  /** The shell draws the grid. */
  useNativeGrid?: boolean;
  /** It has more columns than fit. */
  isScrolling?: boolean;
  /**
   * Runs when a drag begins in the ScrollView below; the native grid isn't given it.
   */
  onOddsButtonGridScroll?: () => void;
}

/**
 * The one variant becomes two flags: ACTIVE sets selected, DISABLED sets isLocked, and with
 * another variant both are false.
 */
const toNativeButton = (button: GridButton, useFullWidth: boolean): NativeOddsButton => ({
  market: mapOddsButtonPropToMarketType(button),
  selected: button.variant === OddsButtonVariant.ACTIVE,
  isLocked: button.variant === OddsButtonVariant.DISABLED,
  useNativePricing: button.useNativePricing ?? false,
  useFullWidth,
});

/** The odds buttons of a market, under the labels of their columns. */
export function MarketGrid({
  oddsButtonGridProps: { headerLabels = [], isOverUnderHandicapMarket, ...grid },
  useNativeGrid = false,
  isScrolling = false,
  onOddsButtonGridScroll,
}: MarketGridProps) {
  if (useNativeGrid) {
    // The grid and each of its buttons need the same answer. A width other than "full" isn't
    // passed on to the native grid.
    const useFullWidth = grid.buttonWidth === 'full';
    // A row can be missing: it stays undefined in its place, so the rows after it don't move up.
    return (
      <MarketSelectionGrid
        oddsButtonList={grid.oddsButtonList.map((row) => row?.map((button) => toNativeButton(button, useFullWidth)))}
        onOddsButtonPress={grid.onOddsButtonPress}
        useFullWidth={useFullWidth}
        headerLabels={headerLabels}
        isOverUnderHandicapMarket={isOverUnderHandicapMarket}
        isScrolling={isScrolling}
      />
    );
  }
  const columns = (
    <Box>
      {headerLabels.length > 0 && (
        <OddsButtonGridHeader labels={headerLabels} numberOfLines={1} oddsButtonWidth={grid.buttonWidth} />
      )}
      <OddsButtonGrid {...grid} />
    </Box>
  );
  if (!isScrolling) return columns;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} onScrollBeginDrag={onOddsButtonGridScroll}>
      {columns}
    </ScrollView>
  );
}
