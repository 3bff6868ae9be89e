import { useEffect, useEffectEvent, useState } from 'react';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { ApiKey, HostType } from '#/config/environment/hostTypes';
import { PlaceBetRespCode } from '#/services/documents/betting';
import { askUntilAnswered } from '#/services/http/askUntilAnswered';
import { withTimeLimit } from '#/services/http/withTimeLimit';
import { useObserveStoreAction } from '#/store/useObserveStoreAction';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { myBetsDefaultStateRecordsActions } from '../model/myBetsActions';
import { MY_BETS_STATE_RECORDS_INITIAL_STATE } from '../model/myBetsRecords';
import { MyBetsTab } from '../model/myBetsVocabulary';

/** Until the list of bets knows of a new one. */
const DELAY_IN_MS = 1_000;

/**
 * Who bets over the list of open bets, say once more on the selections of one of them, finds the new bet there. The list
 * starts anew, but the old one stays until the new one has come.
 */
export function useBetsPlacedMeanwhile() {
  const { methods, runtimeEnv } = useDependencies();
  const dispatch = useStoreDispatch();
  const [placements, setPlacements] = useState(0);
  const renewSoon = () => setPlacements((count) => count + 1);
  useObserveStoreAction([betslipActions.placeBetSuccess.type], renewSoon);
  useObserveStoreAction<ReturnType<typeof betslipActions.placeBetError>>(
    [betslipActions.placeBetError.type],
    ({ payload }) => {
      // The bet may have arrived all the same.
      if (payload.code === PlaceBetRespCode.NETWORK_FAILURE) renewSoon();
    },
  );

  const renewList = useEffectEvent(async (isNeeded: () => boolean) => {
    const { fromRecord, toRecord, sortInstructions } = MY_BETS_STATE_RECORDS_INITIAL_STATE;
    const { getMyBets } = methods[HostType.SB_API];
    const apiKey = runtimeEnv.getApiKey(ApiKey.QUORVEL);
    const ask = () => getMyBets.fetch(apiKey, false, fromRecord, toRecord, undefined, undefined, sortInstructions);
    const bets = await askUntilAnswered(() => withTimeLimit(ask()), isNeeded);
    if (!bets || !isNeeded()) return;
    dispatch(myBetsDefaultStateRecordsActions.resetMyBets(MyBetsTab.ACTIVE));
    dispatch(myBetsDefaultStateRecordsActions.activeBetsReceiveData(bets));
  });
  useEffect(() => {
    if (placements === 0) return;
    let isNeeded = true;
    const timer = setTimeout(() => void renewList(() => isNeeded), DELAY_IN_MS);
    return () => {
      isNeeded = false;
      clearTimeout(timer);
    };
  }, [placements]);
}
