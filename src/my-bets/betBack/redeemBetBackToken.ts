import { EventNames } from '#/analytics';
import { HostType } from '#/config/environment/hostTypes';
import { alertActions, DialogContentStyle } from '#/navigation/model/alertSlice';
import { DialogConstants } from '#/navigation/model/DialogConstants';
import type { TokenReward } from '#/services/cashOut/dqnMethods';
import { MyBetResult } from '#/services/documents/myBetVocabulary';
import { isServiceResponse } from '#/services/http/answers';
import { withTimeLimit } from '#/services/http/withTimeLimit';
import type { AppThunk } from '#/store/storeTypes';
import { askForClosedBets } from '../cashOut/findClosedBets';
import { myBetsDefaultStateRecordsBetBackActions } from '../model/myBetsActions';

interface Redemption {
  isRedeemed: boolean;
  /** What the customer got back as a bonus bet, in dollars. */
  tokenValue?: number;
  /** The service's word for a refusal. */
  reason?: string;
}

const voidBet =
  (betId: string, { tokenRef }: TokenReward): AppThunk<Promise<Redemption>> =>
  async (dispatch, _getState, { methods }) => {
    try {
      const request = methods[HostType.SCO].requestVoidBetToken.fetch(tokenRef, betId);
      return { isRedeemed: true, tokenValue: (await withTimeLimit(request)).tokenValue };
    } catch (error) {
      if (isServiceResponse(error) && error.status < 500) {
        return { isRedeemed: false, reason: (error.data as { reason?: string } | undefined)?.reason };
      }
    }
    // The answer is lost: the bet itself may tell.
    const [closed] = await dispatch(askForClosedBets([betId])).catch(() => []);
    const isRedeemed = closed?.result === MyBetResult.VOID_WITH_TOKEN;
    return { isRedeemed, tokenValue: closed?.appliedReward?.bonusBetBalancePayout };
  };

/** What was offered may be outdated: the refusal says so. */
const renewTokens =
  (): AppThunk<Promise<void>> =>
  async (dispatch, getState, { methods }) => {
    const betIds = Object.keys(getState().cache.myBets.defaultState.records.betBackTokens);
    const tokens = await withTimeLimit(methods[HostType.DQN].getBetTokens.fetch(betIds)).catch(() => undefined);
    if (tokens) dispatch(myBetsDefaultStateRecordsBetBackActions.receiveBetBackTokens(tokens));
  };

const tellFailure = (betId: string, reason: string | undefined) => {
  const { alertProperties, failureText } = QVLocalisedString('generosity.BET_BACK.failureDialog');
  return alertActions.showAlert({
    id: `${DialogConstants.DIALOG_ID_BET_BACK_ERROR}-${betId}`,
    contentStyle: DialogContentStyle.Alert,
    title: alertProperties.alertTitle,
    message: reason === 'BET_CLOSED' ? failureText.betClosed : failureText.generalFailure,
    buttons: [{ id: 'neutral', text: alertProperties.alertButton }],
  });
};

/** Ends a bet for a token. Gives what came back, in dollars; nothing when the bet goes on, which the customer is told. */
export const redeemBetBackToken =
  (betId: string, token: TokenReward): AppThunk<Promise<{ tokenValue: number } | undefined>> =>
  async (dispatch, _getState, { analytics }) => {
    const { isRedeemed, tokenValue = 0, reason } = await dispatch(voidBet(betId, token));
    if (!isRedeemed) {
      dispatch(tellFailure(betId, reason));
      void dispatch(renewTokens());
      return undefined;
    }
    const { tokenId } = token;
    dispatch(myBetsDefaultStateRecordsBetBackActions.applyBetBackTokensSuccess({ tokenId, tokenValue, betId }));
    analytics.log(EventNames.BET_BACK_USED, {});
    return { tokenValue };
  };
