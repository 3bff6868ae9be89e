import { OddsButtonGrid } from '#/content-components/oddsGrid/OddsButtonGrid';
import type { MarketGrid, MarketGridItem } from '#/markets/odds/oddsButtonRecords';
import { useGetOddsButtonData } from '#/markets/odds/useGetOddsButtonData';

type GridType = 'playerProps' | 'lastFiveStatCardPrimary' | 'lastFiveStatCardSecondary';

interface OddsButtonGridWrapperProps {
  marketGrid: MarketGrid;
  gridType: GridType;
  analyticsModule: string;
  fixedColumns?: boolean;
}

const isUnder = ({ handicapPrefix = '' }: MarketGridItem) => /^u/i.test(handicapPrefix);

/** Over a line is "yes" and stands first, under it is "no". The place of a side that is missing stays empty. */
function toColumns(row: readonly MarketGridItem[] = []) {
  if (!row.some(({ handicapPrefix }) => handicapPrefix)) return row;
  const sides = [row.filter((item) => !isUnder(item)), row.filter(isUnder)];
  return sides.flatMap((side) => (side.length > 0 ? side : [{}]));
}

/** The odds buttons of one of the card's markets. */
export function OddsButtonGridWrapper({
  marketGrid,
  gridType,
  analyticsModule,
  fixedColumns = false,
}: OddsButtonGridWrapperProps) {
  const isStatCard = gridType !== 'playerProps';
  const columns = marketGrid.map(toColumns);
  // The only selection of a market needs no name beside the market's own.
  const excludeSuperText = gridType === 'lastFiveStatCardPrimary' && columns.flat().length === 1;
  const grid = useGetOddsButtonData({
    marketGrid: columns,
    marketLayoutType: gridType,
    excludeSuperText,
    analyticsModule,
  });
  return <OddsButtonGrid {...grid} buttonWidth={isStatCard ? 'full' : undefined} fixedColumns={fixedColumns} />;
}
