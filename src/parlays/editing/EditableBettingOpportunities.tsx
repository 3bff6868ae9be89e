import { ModuleNames } from '#/analytics';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { BETTING_OPPORTUNITIES_BASE_WAGER } from '#/services/opportunities/vocabulary';
import { getRunnerId } from '#/store/core/getRunnerId';
import { getRunnerDisplayOdds } from '#/store/maths/displayOdds';
import { calculateToWinFrom } from '#/store/maths/toWin';
import { getCurrentDisplayOddsType } from '#/store/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { AddToBetslipButton } from '../cards/AddToBetslipButton';
import { addVersion } from '../cards/addVersion';
import type { EditedBet } from '../model/parlayHubSlice';
import { BetOutlook, canBeCombined } from './BetOutlook';
import { EditableLeg } from './EditableLeg';
import { labelOf } from './editingLogs';
import { useGetNewOdds } from './useGetNewOdds';

interface EditableBettingOpportunitiesProps {
  bet: EditedBet;
  /** Its legs are on the betslip. */
  onAdded(): void;
}

/** The legs of a ready-made bet, of which some can be swapped before the bet goes on the betslip. */
export function EditableBettingOpportunities({ bet, onAdded }: EditableBettingOpportunitiesProps) {
  const { offered, kind, selections } = bet;
  const dispatch = useStoreDispatch();
  const displayOddsType = useStateSelector(getCurrentDisplayOddsType);
  const odds = useGetNewOdds(selections);
  const isParlay = kind === 'PARLAY';
  const oddsOf = (leg: EditedBet['selections'][number]) => {
    const { decimalOdds, americanOddsInt } = odds?.runnerIdsAndOdds[getRunnerId(leg)] ?? {};
    return getRunnerDisplayOdds(displayOddsType, decimalOdds, americanOddsInt);
  };
  function add() {
    const request = {
      selections: selections.map(({ marketId, selectionId }) => ({ marketId, selectionId })),
      analyticsModule: ModuleNames.EDIT_SELECTIONS,
      eventLabel: labelOf(kind),
      betDecimalOdds: odds?.combinedDecimalOdds,
    };
    if (dispatch(addVersion(request, offered))) onAdded();
  }
  return (
    <Column fill backgroundColor="content">
      <ScrollView style={{ flex: 1 }}>
        <Column paddingX="screenEdge" paddingY="base">
          {selections.map((leg, index) => (
            <EditableLeg
              key={index}
              kind={kind}
              leg={leg}
              index={index}
              selectionCount={selections.length}
              odds={isParlay ? oddsOf(leg) : undefined}
            />
          ))}
        </Column>
      </ScrollView>
      <BetOutlook kind={kind} legs={selections} odds={odds}>
        <AddToBetslipButton
          text={QVLocalisedString('bettingOpportunity.editable.addToBetslip')}
          toWin={
            odds?.combinedTrueOdds && calculateToWinFrom(BETTING_OPPORTUNITIES_BASE_WAGER, odds.combinedTrueOdds, 1)
          }
          disabled={!canBeCombined(odds)}
          addToBetslipInteraction={add}
        />
      </BetOutlook>
    </Column>
  );
}
