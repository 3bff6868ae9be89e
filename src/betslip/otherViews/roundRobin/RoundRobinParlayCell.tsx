/*
 * Draws the row for a bet that takes all the selections at once, within the round robin view. The
 * key built from betType finds the bet and its leg count in the store, and the same key goes to
 * the child components, so that they all speak of one bet. When some selections share a game, the
 * cell adds the summary of those parts and the rewards, whose drawer repeats the details under the
 * same variant.
 */
import { BetStateId } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { BetSlipRunnerDetails } from '../../betCell/BetSlipRunnerDetails';
import { getCombinedBetName } from '../../betCell/getCombinedBetName';
import { getBetLegCountFromBetKey } from '../../model/selectors/betKeySelectors';
import { getBetWithOddsFromBetKey } from '../../model/selectors/betLookup';
import { Rewards } from '../../rewards/Rewards';
import { SGPMultiplesSummary } from '../../sameGame/SGPMultiplesSummary';
import { BetCell } from './BetCell';
import { RoundRobinBetInputFields } from './RoundRobinBetInputFields';

/** One bet on all the selections, beside the round robins; a wager on the main betslip's parlay is another one. */
export function RoundRobinParlayCell({ betType, hasSameGames }: { betType: string; hasSameGames: boolean }) {
  const betKey = { id: BetStateId.ROUND_ROBIN, betType } as const;
  // Until the store has a bet under this key both parts are undefined, and the cell still renders.
  const { sameGameParlays, selections } = useStateSelector(getBetWithOddsFromBetKey(betKey)) ?? {};
  const legCount = useStateSelector(getBetLegCountFromBetKey(betKey));
  // The variant feeds both the runner details and the bet name of the wager fields, so the two
  // can't name the bet differently.
  const variant = hasSameGames ? 'sgp_plus' : 'parlay';
  const parts = { includesMultipleSGP: sameGameParlays, includesSelections: selections };
  return (
    <BetCell betKey={betKey} isLast>
      <BetSlipRunnerDetails betKey={betKey} variant={variant} />
      {hasSameGames && (
        <>
          <SGPMultiplesSummary {...parts} styling="betslip" />
          <Rewards
            betKey={betKey}
            runnerDetails={
              <>
                <BetSlipRunnerDetails betKey={betKey} variant={variant} isSteady />
                <SGPMultiplesSummary {...parts} styling="rewardsDrawer" />
              </>
            }
          />
        </>
      )}
      <RoundRobinBetInputFields betKey={betKey} betName={getCombinedBetName(variant, legCount)} />
    </BetCell>
  );
}
