import { useState } from 'react';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isSelectionSaved } from '#/my-bets/model/savedBetsSlice';
import { getRunnerId } from '#/store/core/getRunnerId';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { getDefaultRunnerDetails } from '../model/bets/singles';
import type { BetLeg } from '../model/betslipTypes';
import { getSavedBetKeyOf } from './savedBet';
import { toggleOnDevice } from './saveOnDevice';
import { saveBet, transformBetslipBetToBetToSave } from './saveWithService';

/** Keeps a bet for later that isn't on the betslip: with the service, or else on the device. */
export function useSaveSelections(runners: readonly BetLeg[], module: string) {
  const dispatch = useStoreDispatch();
  const isKeptByService = useFeatureFlag(Flag.PLIM_ENABLE_SAVED_BETS_REVAMP) === true;
  const [progress, setProgress] = useState<'saving' | 'saved'>();
  const singles = Object.fromEntries(
    runners.map((runner) => {
      const id = getRunnerId(runner);
      return [id, getDefaultRunnerDetails({ id, runner })];
    }),
  );
  const savedBetKey = getSavedBetKeyOf(singles);
  const isOnDevice = useStateSelector((state) => isSelectionSaved(state, savedBetKey));
  async function toggle() {
    if (!isKeptByService) return void dispatch(toggleOnDevice(singles, module));
    if (progress) return;
    setProgress('saving');
    const noteSaved = () => setProgress('saved');
    const isSaved = await dispatch(saveBet(transformBetslipBetToBetToSave(singles), savedBetKey, module, noteSaved));
    if (!isSaved) setProgress(undefined);
  }
  return { isSaved: isKeptByService ? progress === 'saved' : isOnDevice, toggle: () => void toggle() };
}
