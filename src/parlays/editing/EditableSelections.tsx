import { useState } from 'react';
import { useStore } from 'react-redux';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { getRunnerId } from '#/store/core/getRunnerId';
import { getRunner } from '#/store/prices/runnerSelectors';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { getRunnersToSwap } from '../model/editedBet';
import { type EditedBet, parlayHubActions } from '../model/parlayHubSlice';
import { BetOutlook, canBeCombined } from './BetOutlook';
import { EditableRow } from './EditableRow';
import { logEditing } from './editingLogs';
import { useGetNewOdds } from './useGetNewOdds';

interface EditableSelectionsProps {
  bet: EditedBet;
  /** The leg that is to be swapped. */
  current: { marketId: string; selectionId: number };
  onSwapped(): void;
}

/** The runners of a leg's market. What the bet would pay with the chosen one shows before it is taken. */
export function EditableSelections({ bet, current, onSwapped }: EditableSelectionsProps) {
  const { marketId } = current;
  const { analytics } = useDependencies();
  const store = useStore<RootState>();
  const dispatch = useStoreDispatch();
  const runners = useStateSelector(getRunnersToSwap);
  const [chosenId, setChosenId] = useState(current.selectionId);
  const isCurrent = (leg: typeof current) => getRunnerId(leg) === getRunnerId(current);
  const legs = bet.selections.map((leg) => (isCurrent(leg) ? { marketId, selectionId: chosenId } : leg));
  const odds = useGetNewOdds(legs);
  function swap() {
    const state = store.getState();
    const chosen = { marketId, selectionId: chosenId };
    const selectionName = runners.find(({ selectionId }) => selectionId === chosenId)?.runnerName;
    const handicap = getRunner(getRunnerId(chosen))(state)?.handicap;
    dispatch(parlayHubActions.swapSelection({ selectionId: chosenId, selectionName, handicap }));
    logEditing(analytics, 'EDIT_SELECTIONS_MARKET_UPDATED', state, bet.kind, { ...chosen, selectionName });
    onSwapped();
  }
  return (
    <Column fill backgroundColor="content">
      <ScrollView style={{ flex: 1 }}>
        {runners.map((runner, index) => (
          <EditableRow
            key={runner.selectionId}
            marketId={marketId}
            runner={runner}
            isChosen={runner.selectionId === chosenId}
            isFinalSelection={index === runners.length - 1}
            onInteraction={() => setChosenId(runner.selectionId)}
          />
        ))}
      </ScrollView>
      <BetOutlook kind={bet.kind} legs={legs} odds={odds}>
        <Button
          type="primary"
          fill
          marginLeft={0}
          marginRight={0}
          marginTop={0}
          marginBottom={0}
          text={QVLocalisedString('bettingOpportunity.editableSelections.text')}
          subText={QVLocalisedString('bettingOpportunity.editableSelections.subText')}
          disabled={chosenId === current.selectionId || !canBeCombined(odds)}
          onInteraction={swap}
        />
      </BetOutlook>
    </Column>
  );
}
