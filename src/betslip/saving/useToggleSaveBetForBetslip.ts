import { useState } from 'react';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { getSavedBetsIconIsFilled } from '#/my-bets/model/savedBetsRevampSlice';
import { isSelectionSaved } from '#/my-bets/model/savedBetsSlice';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { getSavedBetKey, saveBetslip, toggleBetOnDevice } from './saveForLater';

/** Keeps the bet of the betslip for later: with the service, or on the device where the service has no part in it. */
export function useToggleSaveBetForBetslip(module: string) {
  const dispatch = useStoreDispatch();
  const isKeptByService = useFeatureFlag(Flag.PLIM_ENABLE_SAVED_BETS_REVAMP) === true;
  const [isSaving, setIsSaving] = useState(false);
  const selectionIsSaved = useStateSelector((state) =>
    isKeptByService ? getSavedBetsIconIsFilled(state) : isSelectionSaved(state, getSavedBetKey(state)),
  );
  async function onToggleSavedBet() {
    if (!isKeptByService) return dispatch(toggleBetOnDevice(module));
    if (isSaving || selectionIsSaved) return;
    setIsSaving(true);
    await dispatch(saveBetslip(module));
    setIsSaving(false);
  }
  return { onToggleSavedBet, selectionIsSaved, isSaving };
}
