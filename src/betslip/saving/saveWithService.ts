import { HostType } from '#/config/environment/hostTypes';
import {
  displaySavedBetsBanner,
  SavedBetsRevampBannerKind,
  savedBetsRevampActions,
} from '#/my-bets/model/savedBetsRevampSlice';
import type { BetToSave, SavedBet } from '#/services/savedBets/savedBetMethods';
import { getRunnerId } from '#/store/core/getRunnerId';
import { undertake } from '#/store/inquiry/undertake';
import type { AppThunk } from '#/store/storeTypes';
import type { Selection } from '../model/betslipTypes';
import { getSingles } from '../model/selectors/betslipSelectors';
import { clearSavedBet, getSavedBetKey, getSavedBetKeyOf, logSave } from './savedBet';

export const transformBetslipBetToBetToSave = (
  singles: Readonly<Record<string, Pick<Selection, 'legs'>>>,
): BetToSave => ({
  legs: Object.values(singles).map(({ legs }) => ({
    parts: legs.map(({ marketId, selectionId }) => ({ marketId, selectionId })),
  })),
});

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
          const { isSuccess } = await request.fetch(bet).promise;
          return isSuccess
            ? { type: 'Taken', answer: true }
            : { type: 'Refused', answer: SAVE_FAILURE_MAX_SAVED_BETS_REACHED };
        },
        async lookUp() {
          const { savedBets = [] } = await getSavedBets.fetch().promise;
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
