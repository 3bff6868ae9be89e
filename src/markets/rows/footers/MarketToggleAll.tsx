/*
 * Decides whether a market gets a "Show all" button and what pressing it does. The number of lines
 * a layout could show is compared with its limit, and the button is drawn if there is more and the
 * market isn't open yet. A press is logged, then either grows the market through the list's
 * callback or opens it in a modal.
 */
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RouteNames } from '#/config/routes/routeNames';
import { useNavigation } from '#/navigation/router/useNavigation';
import { getMarket } from '#/store/content/marketSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { MAX_ENTITIES_LIMIT, MarketLayoutTypes, PartialMarketLayoutTypes } from '../../model/layout/layoutKinds';
import type { MarketLayout } from '../../model/layout/layoutRecords';
import { getMarketIdsOfLayout } from '../../model/layout/marketIdsOfLayout';
import { shouldShowMore } from '../../model/layout/toggleAllRows';
import { getShowAllCurrentId } from '../../model/rows/showAllId';
import type { MarketRowSettings } from '../layouts/bodyTypes';
import { marketToggleAllAnalyticsHandler } from '../parts/rowLogs';
import { ShowMoreButton } from '../parts/ToggleMoreButton';

/** How many lines a layout has when it shows all. */
export function getItemsLength(layout: MarketLayout): number {
  if (layout.type === MarketLayoutTypes.ExternalDoublesList) return layout.externalDoubleRows.length;
  if (layout.type === MarketLayoutTypes.ScorerMarketLayout) return layout.rows.length;
  // Layouts with neither rows of their own kind nor runners count as 0 lines.
  return 'runners' in layout ? layout.runners.length : 0;
}

/** There is nothing to press once all of a market shows, and some draw their way to all selections themselves. */
export function hasToggleAll(
  layout: MarketLayout,
  isMarketShowingAllSelections: MarketRowSettings['isMarketShowingAllSelections'],
): boolean {
  if (layout.type === PartialMarketLayoutTypes.VerticalMarket) return false;
  // A limit that is missing or 0 falls back to the general maximum.
  const limit = ('entitiesLimit' in layout && layout.entitiesLimit) || MAX_ENTITIES_LIMIT;
  // The list tracks open markets by this id, so it must be made the same way wherever that state
  // is read or set.
  return !isMarketShowingAllSelections?.(getShowAllCurrentId(layout)) && shouldShowMore(getItemsLength(layout), limit);
}

interface ShowAllProps extends Pick<MarketRowSettings, 'toggleShowAllSelections' | 'layoutConfig' | 'marketBlurbs'> {
  layout: MarketLayout;
  isLastElement?: boolean;
  showBorder?: boolean;
}

/** Grows the market in its place. In a list whose markets don't grow, the whole of it opens above the list. */
export function ShowAllOfMarket({
  layout,
  toggleShowAllSelections,
  layoutConfig,
  marketBlurbs,
  isLastElement,
  showBorder,
}: ShowAllProps) {
  const { analytics } = useDependencies();
  const { navigate } = useNavigation();
  const [marketId = ''] = getMarketIdsOfLayout(layout);
  // Undefined when the store doesn't have the market; the request below then carries an empty list
  // of types.
  const marketType = useStateSelector((state) => getMarket(state, marketId)?.marketType);
  function openMarket() {
    const request = { marketId, competitionId: layout.competitionId, marketTypes: marketType ? [marketType] : [] };
    // Looked up at the press, and only if the list has blurbs.
    const marketBlurb = marketBlurbs && layoutConfig.getBlurbText(marketBlurbs, request);
    navigate(RouteNames.EVENT_MODAL, { layoutProps: layout, marketBlurb });
  }
  function showAll() {
    marketToggleAllAnalyticsHandler(analytics)(false, layout.marketName ?? '');
    // The list's callback goes first; the modal is for lists that pass none.
    if (toggleShowAllSelections) toggleShowAllSelections(layout);
    else openMarket();
  }
  return <ShowMoreButton isLastElement={isLastElement} showBorder={showBorder} onPress={showAll} />;
}

/** "Show all" under a market that has more. */
export function MarketToggleAll({
  isMarketShowingAllSelections,
  ...props
}: ShowAllProps & Pick<MarketRowSettings, 'isMarketShowingAllSelections'>) {
  // The check is made here and not in the button, so whoever draws ShowAllOfMarket directly must
  // ask hasToggleAll first if the button should depend on it.
  if (!hasToggleAll(props.layout, isMarketShowingAllSelections)) return null;
  return <ShowAllOfMarket {...props} showBorder />;
}
