import { getResponsibleGamingMessageSimple } from '#/config/staticConfig/siteDataSelectors';
import { myBetsDefaultStateContentActions } from '#/my-bets/model/myBetsActions';
import { MyBetsTab } from '#/my-bets/model/myBetsVocabulary';
import { BetPlacementErrorDialogIds, DialogConstants } from '#/navigation/model/DialogConstants';
import { PlaceBetRespCode } from '#/services/documents/betting';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { betslipActions, mapBetslipModeForceCheckOdds } from '../../model/betslipSlice';
import { BetslipMode } from '../../model/betslipTypes';
import { getUsedBonusBetAmount, getValidBetsHasAnyBoostSelected } from '../../model/selectors/mainSelectors';
import { getPlacingBetStatus } from '../../model/selectors/betslipSelectors';
import { betSlipErrorDialog, getRewardErrorCopyKey } from './betErrorDialogs';
import { useBetSlipErrorHandling } from './useBetSlipErrorHandling';
import { useInterruptedPlacement } from './useInterruptedPlacement';

/** Answers for refused bets of the main betslip. */
export function BetslipErrorHandler() {
  const dispatch = useStoreDispatch();
  const responsibleGamingMessage = useStateSelector(getResponsibleGamingMessageSimple);
  const isBonusBetUsed = useStateSelector((state) => getUsedBonusBetAmount(state) > 0);
  const isBoostSelected = useStateSelector(getValidBetsHasAnyBoostSelected);

  useBetSlipErrorHandling({
    status: useStateSelector(getPlacingBetStatus),
    errorDialogIds: BetPlacementErrorDialogIds,
    priceChangeDialogId: DialogConstants.DIALOG_ID_BET_PLACEMENT_PRICE_CHANGE,
    clearBetPlacementError: () => dispatch(betslipActions.resetPlacingBetStatus()),
    buildDialog: (code, reason) =>
      betSlipErrorDialog(
        code,
        responsibleGamingMessage,
        getRewardErrorCopyKey(isBonusBetUsed, isBoostSelected),
        reason,
      ),
    onShown(status) {
      if (status.type !== 'Error') return;
      // The customer is sent to My Bets to see whether the bet has arrived: it would be among the open ones.
      if (status.code === PlaceBetRespCode.NETWORK_FAILURE) {
        dispatch(myBetsDefaultStateContentActions.selectTabDefaultState(MyBetsTab.ACTIVE));
      }
      if (status.forceCheckingOdds) dispatch(mapBetslipModeForceCheckOdds[status.cameFrom ?? BetslipMode.STRAIGHTS]());
    },
  });
  useInterruptedPlacement();
  return null;
}
