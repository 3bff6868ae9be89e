import { isNative } from '#/config/platform/platformChecks';
import { getResponsibleGamingMessageSimple } from '#/config/staticConfig/siteDataSelectors';
import { BetPlacementErrorDialogIds, DialogConstants } from '#/navigation/model/DialogConstants';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { useFastBetStateKey } from '../../fastBet/useFastBetStateKey';
import { betslipActions } from '../../model/betslipSlice';
import { getUsedBonusBetAmount, getValidBetsHasAnyBoostSelected } from '../../model/selectors/mainSelectors';
import { getPlacingBetStatus } from '../../model/selectors/betslipSelectors';
import { betSlipErrorDialog, getRewardErrorCopyKey } from './betErrorDialogs';
import { useBetSlipErrorHandling } from './useBetSlipErrorHandling';

/** Answers for refused bets of the main betslip. */
export function BetslipErrorHandler() {
  const dispatch = useStoreDispatch();
  const responsibleGamingMessage = useStateSelector(getResponsibleGamingMessageSimple);
  const isBonusBetUsed = useStateSelector((state) => getUsedBonusBetAmount(state) > 0);
  const isBoostSelected = useStateSelector(getValidBetsHasAnyBoostSelected);
  const status = useStateSelector(getPlacingBetStatus);
  const betKey = useFastBetStateKey();
  // By the time of a late refusal there may be other bets on the betslip.
  const betNowSource = isNative && status.type === 'Error' && !status.about ? status.source : undefined;

  useBetSlipErrorHandling({
    getStatus: getPlacingBetStatus,
    errorDialogIds: BetPlacementErrorDialogIds,
    priceChangeDialogId: DialogConstants.DIALOG_ID_BET_PLACEMENT_PRICE_CHANGE,
    clearBetPlacementError: () => dispatch(betslipActions.resetPlacingBetStatus()),
    buildDialog: (code, reason) =>
      betSlipErrorDialog(
        code,
        responsibleGamingMessage,
        getRewardErrorCopyKey(isBonusBetUsed, isBoostSelected),
        reason,
        betNowSource && { betNowSource, betKey },
      ),
    onShown(shown) {
      if (shown.type === 'Error' && shown.forceCheckingOdds) dispatch(betslipActions.forceCheckOddsStraights());
    },
  });
  return null;
}
