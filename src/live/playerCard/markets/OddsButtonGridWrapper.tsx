import { OddsButtonGrid } from '#/content-components/oddsGrid/OddsButtonGrid';
import type { MarketGrid } from '#/markets/odds/oddsButtonRecords';
import { useGetOddsButtonData } from '#/markets/odds/useGetOddsButtonData';

type GridType = 'playerProps' | 'lastFiveStatCardPrimary' | 'lastFiveStatCardSecondary';

interface OddsButtonGridWrapperProps {
  marketGrid: MarketGrid;
  gridType: GridType;
  analyticsModule: string;
  fixedColumns?: boolean;
}

/** The odds buttons of one of the card's markets. */
export function OddsButtonGridWrapper({
  marketGrid,
  gridType,
  analyticsModule,
  fixedColumns = false,
}: OddsButtonGridWrapperProps) {
  const isStatCard = gridType !== 'playerProps';
  // The only selection of a market needs no name beside the market's own.
  const excludeSuperText = gridType === 'lastFiveStatCardPrimary' && marketGrid.flat().length === 1;
  const grid = useGetOddsButtonData({ marketGrid, marketLayoutType: gridType, excludeSuperText, analyticsModule });
  return <OddsButtonGrid {...grid} buttonWidth={isStatCard ? 'full' : undefined} fixedColumns={fixedColumns} />;
}
