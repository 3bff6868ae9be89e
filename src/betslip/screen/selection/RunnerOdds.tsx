import {
  selectBoostDisplayOddsFromBetKey,
  selectSelectedBoostRewardFromBetKey,
} from '#/rewards/model/betRewardSelectors';
import { BetStateId } from '#/store/maths/betInput';
import { getBoostedOdds } from '#/store/maths/displayOdds';
import { getRunner, getRunnerInfos, getRunnerOddsChange, getRunnerStop } from '#/store/prices/runnerSelectors';
import { getCurrentDisplayOddsType } from '#/store/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { BetSlipOddsComponent } from '../../betCell/BetSlipOddsComponent';

interface RunnerOddsProps {
  marketSelectionId: string;
  /** A boost of the single bet says nothing about the selection as a leg. */
  showsBoost?: boolean;
}

/** The live price of a selection. It reads nothing else, so a push of prices draws this and no more of its row. */
export function RunnerOdds({ marketSelectionId, showsBoost = false }: RunnerOddsProps) {
  const betKey = { id: BetStateId.SINGLE, marketSelectionId } as const;
  const key = { marketSelectionId };
  return (
    <BetSlipOddsComponent
      price={useStateSelector((state) =>
        getBoostedOdds(getRunner(marketSelectionId)(state), getCurrentDisplayOddsType(state)),
      )}
      oddsChange={useStateSelector((state) => getRunnerOddsChange(getRunnerInfos(state), key))}
      stop={useStateSelector((state) => getRunnerStop(getRunnerInfos(state), key))}
      boostedPrice={useStateSelector((state) =>
        showsBoost ? selectBoostDisplayOddsFromBetKey(betKey)(state) : undefined,
      )}
      liveProfitBoosted={useStateSelector(
        (state) => showsBoost && selectSelectedBoostRewardFromBetKey(betKey)(state)?.type === 'LIVE_PROFIT_BOOST',
      )}
    />
  );
}
