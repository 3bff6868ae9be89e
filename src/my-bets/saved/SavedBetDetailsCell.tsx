import { BetModule, EventCategories, EventLabel, EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useAddToBetslipViaMyBets } from '#/markets/selections/references/useAddToBetslip';
import type { SavedBetRow } from '#/services/betting/savedBetRows';
import { saveBetActions } from '../model/savedBetsSlice';
import { BetButton } from '../rows/BetButton';
import { SavedBetFooter } from './SavedBetFooter';

type DetailsRow = Extract<SavedBetRow, { kind: 'SavedBetDetailsRow' }>;

/** What can be done with a bet that is kept on the device. It stays there until it is placed or deleted. */
export function SavedBetDetailsCell({ runners, savedBetKey }: Pick<DetailsRow, 'runners' | 'savedBetKey'>) {
  const { store, analytics } = useDependencies();
  const addToBetslip = useAddToBetslipViaMyBets(savedBetKey);
  const details = { eventCategory: EventCategories.BET, module: BetModule.BETSLIP, savedBetKey };
  function remove() {
    analytics.log(EventNames.SAVED_BET_REMOVED_FROM_SAVED_TAB, details);
    store.dispatch(saveBetActions.removeSaved(savedBetKey));
  }
  function add() {
    void addToBetslip(runners);
    analytics.log(EventNames.ADD_TO_BETSLIP, { ...details, eventLabel: EventLabel.SAVED_BETS });
  }
  return (
    <SavedBetFooter>
      <BetButton icon="Delete" text={QVLocalisedString('myBets.betDetails.deleteFromSaved')} onInteraction={remove} />
      <BetButton
        type="primary"
        icon="addCircle"
        disabled={runners.length === 0}
        text={QVLocalisedString('myBets.betDetails.addToBetSlip')}
        onInteraction={add}
      />
    </SavedBetFooter>
  );
}
