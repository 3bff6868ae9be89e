/*
 * Joins a grid of selections to the store and returns its button records with one press handler
 * for all of them. The grid gives a list of runner keys; prices and highlights are read by those
 * keys, the markets by their ids, and each cell then goes through the native or the local
 * formatter. Highlights and presses follow the same switch: with a shared betslip on the route
 * they concern its legs, otherwise the customer's own betslip. The subscriptions compare
 * shallowly, because their selectors can build new containers around unchanged values.
 */
import { useMemo } from 'react';
import { shallowEqual, useStore } from 'react-redux';
import { getUnplacedSelections } from '#/betslip/model/selectors/betslipSelectors';
import { OddsButtonVariant } from '#/content-components/oddsButton/oddsButtonSchema';
import type { GridButton, GridPressHandler } from '#/content-components/oddsGrid/oddsButtonGridSchema';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import type { RouteName } from '#/config/routes/routeNames';
import { selectPassTheLegHighlights, toggleSharedLeg } from '#/parlays/model/sharedLegs';
import { hapticFeedback } from '#/shell/device/haptics';
import { getMarkets } from '#/store/content/marketSelectors';
import { getRunnerId } from '#/store/core/getRunnerId';
import type { RunnerInfos } from '#/store/prices/runnerInfo';
import { getMultipleRunners } from '#/store/prices/runnerSelectors';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { SelectionType } from '../selections/addToBetslipHelper';
import { addToBetslipThunk } from '../selections/addToBetslipThunk';
import { useSharedBetslip } from './useSharedBetslip';
import {
  describeSelection,
  getRunnerIds,
  localPricingRowFormatter,
  type MarketGrid,
  nativePricingRowFormatter,
} from './oddsButtonRecords';

interface OddsButtonOptions {
  marketGrid: MarketGrid;
  /** A layout of page documents, or the kind of a card's grid. */
  marketLayoutType?: string;
  excludeSuperText?: boolean;
  analyticsModule?: string;
  /** What reports of a press say beside the selection. */
  eventLabel?: string;
  /** The caller can take buttons that the shell prices. */
  supportNativePricing?: boolean;
  routeName?: RouteName;
}

/**
 * A constant record keeps the price subscription still while the shell does the pricing.
 */
const noPrices: RunnerInfos = {};
/**
 * Selected keys are those present in the answer, so callers test with "in". The customer's own
 * betslip gives a new object at each call, which is why the subscription needs shallowEqual.
 */
function getHighlights(state: RootState, keys: readonly string[], sharedBetslipId: string | undefined) {
  if (sharedBetslipId !== undefined) return selectPassTheLegHighlights(state, sharedBetslipId, keys);
  const selections = getUnplacedSelections(state);
  return Object.fromEntries(keys.filter((key) => key in selections).map((key) => [key, true as const]));
}

/** The odds buttons of a grid of selections, and what a press on one of them does. */
export function useGetOddsButtonData({
  marketGrid,
  marketLayoutType,
  excludeSuperText = false,
  analyticsModule = 'coupon',
  eventLabel,
  supportNativePricing = false,
  routeName,
}: OddsButtonOptions) {
  // The store itself is needed for reading the state at the moment of a press, without subscribing
  // to it.
  const store = useStore<RootState>();
  const dispatch = useStoreDispatch();
  const sharedBetslipId = useSharedBetslip(routeName)?.id;
  const useNativeRendering = useFeatureFlag(Flag.GROVA_NATIVE_SELECTION_BUTTON);
  const hasNativePricing = useFeatureFlag(Flag.SDUI_NATIVE_PRICING);
  // The flag alone isn't enough: a caller that can't take buttons without odds must still get
  // locally priced ones.
  const useNativePricing = supportNativePricing && hasNativePricing;
  const hasNativeGrid = useFeatureFlag(Flag.GROVA_NATIVE_BUTTON_GRID);

  // The price selector answers with the same record only for the same list of keys.
  const keys = useMemo(() => getRunnerIds(marketGrid), [marketGrid]);
  // Under native pricing the odds format isn't followed, so a switch from American to decimal
  // causes no render through this subscription.
  const displayType = useStateSelector((state) =>
    useNativePricing ? undefined : state.session.currentOddsDisplayType,
  );
  const prices = useStateSelector(
    (state): RunnerInfos => (useNativePricing ? noPrices : getMultipleRunners(state, keys)),
    shallowEqual,
  );
  const highlights = useStateSelector((state) => getHighlights(state, keys, sharedBetslipId), shallowEqual);

  // Flattening leaves a missing row as an undefined cell, hence the optional access. The empty
  // list drops cells without a market, and the set keeps each market once.
  const marketIds = [...new Set(marketGrid.flat().flatMap((cell) => cell?.marketId ?? []))];
  // The array is new at each run, but its items are compared one by one, so a change to some other
  // market causes no render here.
  const markets = useStateSelector((state) => marketIds.map((id) => getMarkets(state)[id]), shallowEqual);

  // Missing rows stay missing and blank cells keep their place, so the result lines up with
  // marketGrid by row and column.
  const oddsButtonList = marketGrid.map((row) =>
    row?.map((market, columnIndex): GridButton => {
      // A blank cell gets a key as well, but it has no effect: the formatters return the blank
      // button before they look at price or highlight.
      const key = getRunnerId({ marketId: market.marketId ?? '', selectionId: market.selectionId ?? '' });
      const isHighlighted = key in highlights;
      const button = useNativePricing
        ? nativePricingRowFormatter({ market, isHighlighted })
        : localPricingRowFormatter({
            market,
            columnIndex,
            runnerInfo: prices[key],
            isHighlighted,
            currentOddsDisplayType: displayType,
            excludeSuperText,
            marketLayoutType,
            useNativeRendering,
          });
      // The description is added for both ways of pricing, and stays undefined until the runner's
      // market is in the cache.
      return { ...button, description: describeSelection(markets, market) };
    }),
  );

  /** Buttons that didn't change are told by it, too: it must stay the same while prices move. */
  const onOddsButtonPress = useMemo((): GridPressHandler => {
    // Prices and highlights are left out of the dependencies on purpose of stability: reading
    // either from the render would give a new handler whenever it changed.
    return ({ marketId, selectionId, variant }) => {
      // Blank buttons carry no ids, so a press on one ends here, with no dispatch and no haptic.
      if (marketId === undefined || selectionId === undefined) return;
      // A document's selection id may be text; the key and both actions below take the number.
      const runner = { marketId, selectionId: Number(selectionId) };
      const key = getRunnerId(runner);
      // The shell's grid reports ids only.
      const isHighlighted = hasNativeGrid
        ? key in getHighlights(store.getState(), [key], sharedBetslipId)
        : variant === OddsButtonVariant.ACTIVE;
      if (sharedBetslipId === undefined) {
        // A press is a toggle: a lit button takes its selection off, and an unlit one adds it as a
        // single.
        const selectionType = isHighlighted ? SelectionType.REMOVE_SELECTION : SelectionType.ADD_SINGLE_SELECTION;
        dispatch(addToBetslipThunk({ selections: [runner], selectionType, analyticsModule, eventLabel }));
      } else if (sharedBetslipId && marketId !== '' && selectionId !== '') {
        // With a shared betslip the press toggles a leg there, and addToBetslipThunk isn't
        // dispatched.
        dispatch(toggleSharedLeg({ ...runner, isHighlighted, collabBetSlipId: sharedBetslipId }));
      }
      // The haptic follows the dispatch at once and doesn't wait for its outcome.
      hapticFeedback('impactLight');
    };
  }, [store, dispatch, sharedBetslipId, analyticsModule, eventLabel, hasNativeGrid]);

  return { oddsButtonList, onOddsButtonPress };
}
