import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RouteNames } from '#/config/routes/routeNames';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { useNavigation } from '#/navigation/router/useNavigation';
import { MAX_ENTITIES_LIMIT, MarketLayoutTypes, PartialMarketLayoutTypes } from '../../model/layout/layoutKinds';
import type { MarketLayout } from '../../model/layout/layoutRecords';
import { shouldShowMore } from '../../model/layout/toggleAllRows';
import { marketToggleAllAnalyticsHandler } from '../parts/rowLogs';
import { ShowMoreButton } from '../parts/ToggleMoreButton';

type Navigate = ReturnType<typeof useNavigation>['navigate'];

/** How many lines a layout has when it shows all. */
export function getItemsLength(layout: MarketLayout): number {
  if (layout.type === MarketLayoutTypes.ExternalDoublesList) return layout.externalDoubleRows.length;
  if (layout.type === MarketLayoutTypes.ScorerMarketLayout) return layout.rows.length;
  return 'runners' in layout ? layout.runners.length : 0;
}

/** The market draws its way to all selections itself. */
export const hasOwnToggle = ({ type }: MarketLayout) => type === PartialMarketLayoutTypes.VerticalMarket;

/** Opens the whole market above the list, for lists that don't grow in place. */
export const toggleShowMore =
  (layoutProps: MarketLayout, marketBlurb: readonly string[] | undefined, useDALStats: boolean | undefined) =>
  (navigate: Navigate) =>
    navigate(RouteNames.EVENT_MODAL, { layoutProps, marketBlurb, useDALStats });

/** The button of layouts that end in one themselves. */
export function ShowAllOfMarket({
  layout,
  toggleShowAllSelections,
}: {
  layout: MarketLayout;
  toggleShowAllSelections: ((layout: MarketLayout) => void) | undefined;
}) {
  const { analytics } = useDependencies();
  const { navigate } = useNavigation();
  function showAll() {
    marketToggleAllAnalyticsHandler(analytics)(false, layout.marketName ?? '');
    if (toggleShowAllSelections) toggleShowAllSelections(layout);
    else toggleShowMore(layout, undefined, undefined)(navigate);
  }
  return <ShowMoreButton isLastElement onPress={showAll} />;
}

interface MarketToggleAllProps {
  isMarketShowingAllSelections?(id: string): boolean;
  isLastElement?: boolean;
  marketName: string;
  itemsLength: number;
  entitiesLimit?: number;
  parentItemId: string;
  onToggleShowAll(navigate: Navigate): void;
}

/** "Show all" under a market that has more. There is nothing to press once all of it shows. */
export function MarketToggleAll({
  isMarketShowingAllSelections,
  isLastElement = false,
  marketName,
  itemsLength,
  entitiesLimit = MAX_ENTITIES_LIMIT,
  parentItemId,
  onToggleShowAll,
}: MarketToggleAllProps) {
  const { analytics } = useDependencies();
  const { navigate } = useNavigation();
  const isShowingAll = isMarketShowingAllSelections?.(parentItemId) ?? false;
  if (isShowingAll || !shouldShowMore(itemsLength, entitiesLimit)) return null;
  function showAll() {
    marketToggleAllAnalyticsHandler(analytics)(false, marketName);
    onToggleShowAll(navigate);
  }
  return (
    <Box>
      <ShowMoreButton showBorder isLastElement={isLastElement} onPress={showAll} />
    </Box>
  );
}
