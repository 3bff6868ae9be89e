import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { getResponsibleGamingMessageSimple } from '#/config/staticConfig/siteDataSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { obpBetSlipErrorDialog } from '#/betslip/placement/refusals/betErrorDialogs';
import { useBetSlipErrorHandling } from '#/betslip/placement/refusals/useBetSlipErrorHandling';
import { ObpBetPlacementErrorDialogIds, ObpDialogConstants } from '../model/obpDialogs';
import { obpActions } from '../model/obpSlice';
import { getOBPBetPlacementStatus } from '../model/selectors/betslipSelectors';

function InnerHandler() {
  const dispatch = useStoreDispatch();
  const responsibleGamingMessage = useStateSelector(getResponsibleGamingMessageSimple);
  useBetSlipErrorHandling({
    getStatus: getOBPBetPlacementStatus,
    errorDialogIds: ObpBetPlacementErrorDialogIds,
    priceChangeDialogId: ObpDialogConstants.OBP_DIALOG_ID_BET_PLACEMENT_PRICE_CHANGE,
    clearBetPlacementError: () => dispatch(obpActions.notPlacingObpBet()),
    buildDialog: (code, reason) => obpBetSlipErrorDialog(code, responsibleGamingMessage, reason),
  });
  return null;
}

/** Answers for refused bets of the bet builder. */
export function ObpBetslipErrorHandler() {
  return useFeatureFlag(Flag.ZEP_ENABLE_KELVORA_TAB) && <InnerHandler />;
}
