import { Flag } from '#/config/flags/flag';
import {
  generateSavedBetId,
  getIsNumberOfSavedBetsExceeded,
  isSelectionSaved,
  saveBetActions,
} from '#/my-bets/model/savedBetsSlice';
import { getBetLegs } from '#/services/betting/sibMethods';
import type { AppThunk, RootState } from '#/store/storeTypes';
import { getSingles } from '../model/selectors/betslipSelectors';
import { clearSavedBet, getSavedBetKey, getSavedBetKeyOf, logSave } from './savedBet';

const BANNER_TIME_IN_MS = 3500;

const showFor =
  (toAction: typeof saveBetActions.showBetWasSaved | typeof saveBetActions.showBetFailedToSave): AppThunk =>
  (dispatch) => {
    dispatch(toAction(true));
    setTimeout(() => dispatch(toAction(false)), BANNER_TIME_IN_MS);
  };

type Singles = RootState['betslip']['selections'];

/** Keeps a bet on these selections on the device, or lets it go. Tells whether it is there now. */
export const toggleOnDevice =
  (singles: Singles, module: string): AppThunk<boolean> =>
  (dispatch, getState) => {
    const betLegs = getBetLegs(Object.values(singles));
    const savedBetKey = generateSavedBetId(betLegs);
    if (isSelectionSaved(getState(), savedBetKey)) {
      dispatch(saveBetActions.removeSaved(savedBetKey));
      return false;
    }
    if (getIsNumberOfSavedBetsExceeded(getState())) {
      dispatch(showFor(saveBetActions.showBetFailedToSave));
      return false;
    }
    const savedTime = Date.now();
    dispatch(logSave(savedBetKey, module, savedTime));
    dispatch(saveBetActions.saveContent({ savedBetKey, betLegs, savedTime }));
    dispatch(saveBetActions.saveSelections(singles));
    dispatch(showFor(saveBetActions.showBetWasSaved));
    return true;
  };

/** Moves the bet of the betslip to those that the device keeps; one that it keeps already goes from there. */
export const toggleBetOnDevice =
  (module: string): AppThunk =>
  (dispatch, getState) => {
    const singles = getSingles(getState());
    const savedBetKey = getSavedBetKeyOf(singles);
    if (!dispatch(toggleOnDevice(singles, module))) return;
    dispatch(clearSavedBet(savedBetKey, (state) => isSelectionSaved(state, savedBetKey)));
  };

/** A bet that is kept on the device goes once it is placed. */
export const markSavedBet = (): AppThunk => (dispatch, getState) => {
  if (QVFeatureFlags.get(Flag.PLIM_ENABLE_SAVED_BETS_REVAMP)) return;
  const savedBetKey = getSavedBetKey(getState());
  if (isSelectionSaved(getState(), savedBetKey)) dispatch(saveBetActions.setPlacedBetSavedId(savedBetKey));
};
