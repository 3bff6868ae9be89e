import { useEffect } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { alertActions } from '#/navigation/model/alertSlice';
import { PlaceBetRespCode } from '#/services/documents/betting';
import { useStateSelector } from '#/store/useStateSelector';
import { isOutcomeSeen, placementNote } from '../placementNote';
import { betSlipErrorDialog } from './betErrorDialogs';

/** The app ended before the customer knew what became of their bets: only the list of bets can tell. */
export function useInterruptedPlacement() {
  const { storage, store } = useDependencies();
  const isSeen = useStateSelector(isOutcomeSeen);
  useEffect(() => {
    if (!placementNote.isThere({ storage })) return;
    store.dispatch(alertActions.showAlert(betSlipErrorDialog(PlaceBetRespCode.NETWORK_FAILURE)));
  }, [storage, store]);
  useEffect(() => {
    if (isSeen) placementNote.removeOnceSeen({ storage, store });
  }, [isSeen, storage, store]);
}
