import { useEffect } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { alertActions } from '#/navigation/model/alertSlice';
import { PlaceBetRespCode } from '#/services/documents/betting';
import { placementNote } from '../placementNote';
import { betSlipErrorDialog } from './betErrorDialogs';

/** The app ended while bets were on their way: only the list of bets can tell whether they were placed. */
export function useInterruptedPlacement() {
  const { storage, store } = useDependencies();
  useEffect(() => {
    if (!placementNote.isThere({ storage })) return;
    placementNote.remove({ storage });
    store.dispatch(alertActions.showAlert(betSlipErrorDialog(PlaceBetRespCode.NETWORK_FAILURE)));
  }, [storage, store]);
}
