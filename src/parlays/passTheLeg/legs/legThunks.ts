import { createAsyncThunk, type GetThunkAPI } from '@reduxjs/toolkit';
import { EventNames, ModuleNames } from '#/analytics';
import type { Dependencies } from '#/app/dependencies';
import { HostType } from '#/config/environment/hostTypes';
import { getUserId } from '#/config/session/sessionSelectors';
import type { OperationHandle } from '#/services/http/httpTypes';
import type { SharedBetLegResult } from '#/services/sharedBets/legResult';
import type { SharedBet, SharedBetLeg } from '#/services/sharedBets/sharedBetsMethods';
import { getRunnerId } from '#/store/core/getRunnerId';
import type { Finding } from '#/store/inquiry/inquiry';
import { undertake } from '#/store/inquiry/undertake';
import type { AppDispatch, AppThunk, RootState } from '#/store/storeTypes';
import type { SharedLegPress } from '../../model/sharedLegs';
import { passTheLegActions, ToastActions, ToastType } from '../../model/passTheLegSlice';
import { showPassTheLegToast } from '../toasts/showPassTheLegToast';

interface SharedSelection {
  collabBetSlipId: string;
  marketId: string;
  selectionId: number;
}

type Refusal = Extract<SharedBetLegResult, { isSuccess: false }>;
const noAnswer: Refusal = { isSuccess: false };
const UNEXPECTED = 'An unexpected error occurred';

type Surroundings = { state: RootState; dispatch: AppDispatch; extra: Dependencies };
type ThunkSurroundings = GetThunkAPI<Surroundings>;

interface LegChange {
  action: ToastActions;
  request(): OperationHandle<SharedBetLegResult>;
  /** The group build is as this change was to leave it. */
  isMade(sharedBet: SharedBet): boolean;
}

const holds = ({ marketId, selectionId }: SharedSelection, { parts = [] }: SharedBetLeg) =>
  parts.some((part) => part.marketId === marketId && part.selectionId === selectionId);

/** The selection is lit while the customer waits. The answer is the whole group build as it is from then on. */
async function changeLegs(
  selection: SharedSelection,
  { action, request, isMade }: LegChange,
  { dispatch, getState, extra: { methods } }: Pick<ThunkSurroundings, 'dispatch' | 'getState' | 'extra'>,
) {
  const { collabBetSlipId } = selection;
  const customer = getUserId(getState());
  const marketSelectionId = getRunnerId(selection);
  const operation = { collabBetSlipId, marketSelectionId };

  async function lookUp(): Promise<Finding<SharedBet, unknown>> {
    const answer = await methods[HostType.SBS].getSharedBet.fetch(collabBetSlipId).promise;
    return isMade(answer) ? { type: 'Taken', answer } : { type: 'Unlisted' };
  }
  async function send(): Promise<Finding<SharedBet, unknown>> {
    const answer = await request().promise;
    if (answer.isSuccess) return { type: 'Taken', answer: answer.data };
    if (!answer.errorType) return { type: 'Silence' };
    // The network may have repeated a request whose answer got lost: the repeat is refused.
    const found = await lookUp().catch(() => undefined);
    return found?.type === 'Taken' ? found : { type: 'Refused', answer };
  }
  dispatch(passTheLegActions.setPendingOperation({ ...operation, isPending: true }));
  const outcome = await dispatch(
    undertake<SharedBet>({
      kind: 'leg',
      id: [collabBetSlipId, action, marketSelectionId].join(),
      send,
      lookUp,
      tell(end) {
        if (end.type === 'Taken') {
          dispatch(passTheLegActions.setSharedBet({ collabBetSlipId, sharedBet: end.answer }));
          return;
        }
        const error = (end.answer as Refusal | undefined) ?? noAnswer;
        dispatch(passTheLegActions.setSharedBetError({ collabBetSlipId, error: error.description ?? UNEXPECTED }));
        showPassTheLegToast({ dispatch, collabBetSlipId, type: ToastType.ERROR, action, error });
      },
    }),
  );
  dispatch(passTheLegActions.setPendingOperation({ ...operation, isPending: false }));
  // It says which legs are that customer's own.
  if (getUserId(getState()) !== customer) throw new Error('The customer has logged out');
  if (outcome?.type !== 'Taken') throw new Error(UNEXPECTED);
}

/** Puts a selection into a group build, as a leg of its own. */
export const addToPassTheLegThunk = createAsyncThunk<
  void,
  SharedSelection & { hideButtonText?: boolean },
  Surroundings
>('passTheLeg/addToPassTheLegThunk', async ({ hideButtonText, ...selection }, surroundings) => {
  const { collabBetSlipId, marketId, selectionId } = selection;
  const { ADD } = ToastActions;
  const { dispatch, extra } = surroundings;
  const { methods, analytics } = extra;
  const addition: LegChange = {
    action: ADD,
    request: () => methods[HostType.SBS].addSharedBetLeg.fetch(collabBetSlipId, { parts: [{ marketId, selectionId }] }),
    isMade: ({ legs = [] }) => legs.some((leg) => leg.isOwner && holds(selection, leg)),
  };
  await changeLegs(selection, addition, surroundings);
  analytics.log(EventNames.PASS_THE_LEG_ADDED, { module: ModuleNames.PASS_THE_LEG });
  showPassTheLegToast({ dispatch, collabBetSlipId, type: ToastType.SUCCESS, action: ADD, hideButtonText });
});

interface Removal extends SharedSelection {
  /** However it ends. */
  callback?: () => void;
  showToast?: boolean;
  /** Of the toast's button. */
  onPress?: () => void;
}

/** Takes the customer's own leg with this selection out again. Those of others stay. */
export const removeFromPassTheLegThunk = createAsyncThunk<void, Removal, Surroundings>(
  'passTheLeg/removeFromPassTheLegThunk',
  async ({ callback, showToast = true, onPress, ...selection }, surroundings) => {
    const { collabBetSlipId } = selection;
    const { REMOVE } = ToastActions;
    const { dispatch, getState, extra } = surroundings;
    try {
      const { data } = getState().passTheLeg.sharedBets[collabBetSlipId] ?? {};
      if (!data) throw new Error('Shared bet not found');
      const legs = (data.legs ?? []).filter((leg) => holds(selection, leg));
      // Two friends can have added the same selection.
      const leg = legs.find(({ isOwner }) => isOwner) ?? legs[0];
      if (!leg) throw new Error('Selection not found in shared bet');
      if (!leg.isOwner) {
        const contributorName = leg.contributedBy?.displayName || 'Another contributor';
        showPassTheLegToast({ dispatch, collabBetSlipId, type: ToastType.WARNING, action: REMOVE, contributorName });
        throw new Error("Cannot remove another user's selection");
      }
      const removal: LegChange = {
        action: REMOVE,
        request: () => extra.methods[HostType.SBS].deleteSharedBetLeg.fetch(collabBetSlipId, leg.id),
        isMade: ({ legs: remaining = [] }) => remaining.every(({ id }) => id !== leg.id),
      };
      await changeLegs(selection, removal, surroundings);
      if (showToast) {
        showPassTheLegToast({ dispatch, collabBetSlipId, type: ToastType.IMPORTANT, action: REMOVE, onPress });
      }
    } finally {
      callback?.();
    }
  },
);

/** A price on the page of a group build was pressed. What the last press on it has asked for comes first. */
export const changeLegByPress =
  ({ isHighlighted, ...selection }: SharedLegPress): AppThunk =>
  (dispatch, getState) => {
    const { pendingOperations } = getState().passTheLeg.sharedBets[selection.collabBetSlipId] ?? {};
    if (pendingOperations?.includes(getRunnerId(selection))) return;
    void dispatch(
      isHighlighted ? removeFromPassTheLegThunk({ ...selection, showToast: false }) : addToPassTheLegThunk(selection),
    );
  };
