import { getUnplacedSelections } from '#/betslip/model/selectors/betslipSelectors';
import type { SelectionCellProps } from '#/content-components/pulse/selectionCell';
import { getMarket } from '#/store/content/marketSelectors';
import { getRunnerId } from '#/store/core/getRunnerId';
import { getRunnerDisplayOdds } from '#/store/maths/displayOdds';
import { OddsChange } from '#/store/prices/movement';
import { getRunner, getRunnerInfos, isRunnerPadlocked } from '#/store/prices/runnerSelectors';
import type { RootState } from '#/store/storeTypes';
import {
  createGetOverUnder,
  createGetRunnerName,
  createIsHighlighted,
  createIsHighlightedMulti,
} from '../../model/selectors/runnerDetails';

/** What the store knows of the runner. All absent for one that the app doesn't hold. */
export interface SelectionState {
  marketNameLabel?: string;
  runnerNameLabel?: string;
  oddsChange?: OddsChange;
  isHighlighted?: boolean;
  price?: string;
  handicap?: number;
  hasPadlock?: boolean;
  overUnder?: string;
}

const unknown: SelectionState = {};

/** One of its own for each cell. */
export function createMapStateToProps() {
  const isHighlighted = createIsHighlighted();
  const isHighlightedMulti = createIsHighlightedMulti();
  const getRunnerName = createGetRunnerName();
  const getOverUnder = createGetOverUnder();

  return function SelectionMSTP(state: RootState, props: SelectionCellProps): SelectionState {
    const { session } = state;
    if (props.runners) {
      const { decimalOdds, americanOdds, hasPadlock, oddsChange = OddsChange.NONE } = props;
      return {
        price: hasPadlock ? undefined : getRunnerDisplayOdds(session.currentOddsDisplayType, decimalOdds, americanOdds),
        hasPadlock,
        runnerNameLabel: '',
        oddsChange,
        isHighlighted: isHighlightedMulti(getUnplacedSelections(state), props.runners.map(getRunnerId)),
      };
    }
    const { marketId, selectionId } = props;
    const market = marketId ? getMarket(state, marketId) : undefined;
    if (!market || selectionId === undefined) return unknown;

    const marketSelectionId = getRunnerId({ marketId, selectionId });
    const info = getRunner(marketSelectionId)(state);
    return {
      marketNameLabel: market.marketName,
      runnerNameLabel: getRunnerName(market, selectionId),
      oddsChange: props.isBetTailoringEnabled ? (props.oddsChange ?? OddsChange.NONE) : info?.oddsChange,
      isHighlighted: isHighlighted(getUnplacedSelections(state), marketSelectionId),
      price: getRunnerDisplayOdds(
        session.currentOddsDisplayType,
        info?.decimalDisplayOdds?.decimalOdds,
        info?.americanDisplayOdds?.americanOddsInt,
      ),
      handicap: info?.handicap,
      hasPadlock: isRunnerPadlocked(getRunnerInfos(state), { marketSelectionId }),
      overUnder: getOverUnder(market, selectionId),
    };
  };
}
