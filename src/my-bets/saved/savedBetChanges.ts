import type { Dependencies } from '#/app/dependencies';
import { HostType } from '#/config/environment/hostTypes';
import { getSessionId } from '#/config/session/sessionSelectors';
import { addReferencedSelections } from '#/markets/selections/references/addReferencedSelections';
import { SelectionSourceKinds } from '#/navigation/quickLinks/selectionMaker';
import type { SavedBet } from '#/services/savedBets/savedBetMethods';
import type { AppThunk } from '#/store/storeTypes';
import type { SelectionReference } from '../model/rows/rowTypes';
import { generateSavedBetId } from '../model/savedBetsSlice';
import {
  displaySavedBetsBanner,
  getPendingSavedBetDeletions,
  getSavedBetsRevamp,
  SavedBetsRevampBannerKind,
  savedBetsRevampActions,
} from '../model/savedBetsRevampSlice';

// Each change is one action: it goes on when the cell that asked for it has gone.

const changeSavedBets =
  (change: (savedBets: SavedBet[]) => SavedBet[]): AppThunk =>
  (dispatch, getState) => {
    const document = getSavedBetsRevamp(getState());
    dispatch(savedBetsRevampActions.saveBets({ ...document, savedBets: change(document.savedBets ?? []) }));
  };

/** What has been deleted since the list was last asked for. */
const listsBehind = new WeakSet<Dependencies>();

/** An answer that fails, or comes after the session has ended, changes nothing. */
const refetchSavedBets = (): AppThunk<Promise<void>> => async (dispatch, getState, dependencies) => {
  listsBehind.delete(dependencies);
  const sessionId = getSessionId(getState());
  try {
    const savedBets = await dependencies.methods[HostType.SBS].getSavedBets.fetch().promise;
    if (getSessionId(getState()) === sessionId) dispatch(savedBetsRevampActions.saveBets(savedBets));
  } catch {
    // The list stays as it is until the tab is shown again.
  }
};

export const deleteSavedBet =
  (betId: string): AppThunk<Promise<void>> =>
  async (dispatch, getState, dependencies) => {
    // A second press may come before the button is disabled.
    if (getPendingSavedBetDeletions(getState()).includes(betId)) return;
    dispatch(savedBetsRevampActions.addPending(betId));
    try {
      await dependencies.methods[HostType.SBS].deleteSavedBet.fetch(betId).promise;
      // At once: until the list is there, it could be deleted again, in vain.
      dispatch(changeSavedBets((savedBets) => savedBets.filter(({ id }) => id !== betId)));
      listsBehind.add(dependencies);
    } catch {
      // The answer alone may have been lost.
      await dispatch(refetchSavedBets());
      const isThere = getSavedBetsRevamp(getState()).savedBets?.some(({ id }) => id === betId);
      if (isThere) dispatch(displaySavedBetsBanner(SavedBetsRevampBannerKind.DELETE_SAVED_BET_FAILED));
    }
    dispatch(savedBetsRevampActions.removePending(betId));
    // Of several deletions the last one asks, whatever became of it.
    const isLast = getPendingSavedBetDeletions(getState()).length === 0;
    if (isLast && listsBehind.has(dependencies)) await dispatch(refetchSavedBets());
  };

/** The bet leaves the saved ones only once its selections are on the betslip. */
export const addSavedToBetslip =
  (betId: string, selections: readonly SelectionReference[]): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const selectionSource = { kind: SelectionSourceKinds.MYBETS };
    const savedBetKey = generateSavedBetId([{ betRunners: selections.map((runner) => ({ runner })) }]);
    try {
      if (!(await dispatch(addReferencedSelections(selections, { selectionSource, savedBetKey })))) return;
    } catch {
      dispatch(displaySavedBetsBanner(SavedBetsRevampBannerKind.ADD_SAVED_BET_TO_BETSLIP_FAILED));
      return;
    }
    await dispatch(deleteSavedBet(betId));
  };

/** Afterwards the bet is shown as the service holds it: the answer to the removal may have been lost. */
export const removeSavedLeg =
  (betId: string, legId: string): AppThunk<Promise<void>> =>
  async (dispatch, _getState, { methods }) => {
    const { deleteSavedBetLeg, getSavedBet } = methods[HostType.SBS];
    const isRemoved = await deleteSavedBetLeg.fetch(betId, legId).promise.then(
      () => true,
      () => false,
    );
    const changed = await getSavedBet.fetch(betId).promise.catch(() => undefined);
    if (changed?.id) {
      dispatch(changeSavedBets((savedBets) => savedBets.map((bet) => (bet.id === changed.id ? changed : bet))));
    }
    const isThere = !changed?.legs || changed.legs.some(({ id }) => id === legId);
    if (!isRemoved && isThere) {
      dispatch(displaySavedBetsBanner(SavedBetsRevampBannerKind.DELETE_SAVED_BET_LEG_FAILED));
    }
  };
