import { EventCategories, EventLabel, EventNames } from '#/analytics';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import {
  displaySavedBetsBanner,
  SavedBetsRevampBannerKind,
  savedBetsRevampActions,
} from '#/my-bets/model/savedBetsRevampSlice';
import {
  generateSavedBetId,
  getIsNumberOfSavedBetsExceeded,
  isSelectionSaved,
  saveBetActions,
} from '#/my-bets/model/savedBetsSlice';
import { getBetLegs, type ImplyBetLeg } from '#/services/betting/sibMethods';
import { withTimeLimit } from '#/services/http/withTimeLimit';
import type { BetToSave, SavedBet } from '#/services/savedBets/savedBetMethods';
import { getRunnerId } from '#/store/core/getRunnerId';
import { undertake } from '#/store/inquiry/undertake';
import type { AppThunk, RootState } from '#/store/storeTypes';
import { betslipActions } from '../model/betslipSlice';
import type { Selection } from '../model/betslipTypes';
import { getSingles, isNotNotPlacingBet } from '../model/selectors/betslipSelectors';

const BANNER_TIME_IN_MS = 3500;
/** The customer sees the bookmark fill before the bet goes. */
const LEAVING_TIME_IN_MS = 500;

export const getSavedBetKeyOf = (singles: RootState['betslip']['selections']) =>
  generateSavedBetId(getBetLegs(Object.values(singles)));
/** The empty text while the betslip is empty. */
export const getSavedBetKey = (state: RootState) => getSavedBetKeyOf(getSingles(state));

export const transformBetslipBetToBetToSave = (
  singles: Readonly<Record<string, Pick<Selection, 'legs'>>>,
): BetToSave => ({
  legs: Object.values(singles).map(({ legs }) => ({
    parts: legs.map(({ marketId, selectionId }) => ({ marketId, selectionId })),
  })),
});

/** The saved bet leaves the betslip, unless the customer has gone on with it meanwhile. */
const clearSavedBet =
  (savedBetKey: string, isStillSaved: (state: RootState) => boolean): AppThunk =>
  (dispatch, getState) =>
    void setTimeout(() => {
      const state = getState();
      const isSameBet = getSavedBetKey(state) === savedBetKey;
      if (isSameBet && isStillSaved(state) && !isNotNotPlacingBet(state)) dispatch(betslipActions.clearBetslip());
    }, LEAVING_TIME_IN_MS);

const logSave =
  (savedBetKey: string, module: string, timeBetWasSaved: number): AppThunk =>
  (_dispatch, _getState, { analytics }) =>
    analytics.log(EventNames.SAVED_BET_TO_SAVED_TAB, {
      savedBetKey,
      timeBetWasSaved,
      eventCategory: EventCategories.BETSLIP,
      eventLabel: EventLabel.SAVED_BETS,
      module,
    });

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
    const betLegs: ImplyBetLeg[] = getBetLegs(Object.values(singles));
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

const nameBet = ({ legs = [] }: BetToSave | Pick<SavedBet, 'legs'>) =>
  legs
    .flatMap(({ parts = [] }) => parts.map(getRunnerId))
    .sort()
    .join();

const { SAVE_SUCCESS, SAVE_FAILURE_MAX_SAVED_BETS_REACHED, SAVE_FAILURE_SERVER_ERROR } = SavedBetsRevampBannerKind;

/**
 * Has the service keep a bet, once. Resolves to whether it does by then; the customer is told however it ends. `onKept`
 * hears of it also when that takes longer than they wait.
 */
export const saveBet =
  (bet: BetToSave, savedBetKey: string, module: string, onKept: () => void): AppThunk<Promise<boolean>> =>
  async (dispatch, _getState, { methods }) => {
    const { saveBet: request, getSavedBets } = methods[HostType.SBS];
    const name = nameBet(bet);
    const outcome = await dispatch(
      undertake<true>({
        kind: 'savedBet',
        id: name,
        mayBeHeld: true,
        async send() {
          const { isSuccess } = await withTimeLimit(request.fetch(bet));
          return isSuccess
            ? { type: 'Taken', answer: true }
            : { type: 'Refused', answer: SAVE_FAILURE_MAX_SAVED_BETS_REACHED };
        },
        async lookUp() {
          const { savedBets = [] } = await withTimeLimit(getSavedBets.fetch());
          const isKept = savedBets.some((kept) => nameBet(kept) === name);
          return isKept ? { type: 'Taken', answer: true } : { type: 'Unlisted' };
        },
        tell(end) {
          if (end.type === 'Taken') {
            onKept();
            dispatch(logSave(savedBetKey, module, Date.now()));
            return dispatch(displaySavedBetsBanner(SAVE_SUCCESS));
          }
          const isFull = end.answer === SAVE_FAILURE_MAX_SAVED_BETS_REACHED;
          dispatch(displaySavedBetsBanner(isFull ? SAVE_FAILURE_MAX_SAVED_BETS_REACHED : SAVE_FAILURE_SERVER_ERROR));
        },
      }),
    );
    return outcome?.type === 'Taken';
  };

/** Moves the bet of the betslip to those that the service keeps. */
export const saveBetslip =
  (module: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const singles = getSingles(getState());
    const savedBetKey = getSavedBetKeyOf(singles);
    const { decisions } = getState().betslip;
    function clear() {
      // Who has written a wager since wants to place the bet.
      if (getSavedBetKey(getState()) !== savedBetKey || getState().betslip.decisions !== decisions) return;
      dispatch(savedBetsRevampActions.savedBetIconIsFilled(true));
      dispatch(clearSavedBet(savedBetKey, () => true));
    }
    await dispatch(saveBet(transformBetslipBetToBetToSave(singles), savedBetKey, module, clear));
  };

/** A bet that is kept on the device goes once it is placed. */
export const markSavedBet = (): AppThunk => (dispatch, getState) => {
  if (QVFeatureFlags.get(Flag.PLIM_ENABLE_SAVED_BETS_REVAMP)) return;
  const savedBetKey = getSavedBetKey(getState());
  if (isSelectionSaved(getState(), savedBetKey)) dispatch(saveBetActions.setPlacedBetSavedId(savedBetKey));
};
