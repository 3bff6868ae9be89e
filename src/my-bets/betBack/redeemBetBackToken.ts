import { EventNames } from '#/analytics';
import { HostType } from '#/config/environment/hostTypes';
import { alertActions, DialogContentStyle } from '#/navigation/model/alertSlice';
import { DialogConstants } from '#/navigation/model/DialogConstants';
import type { TokenReward } from '#/services/cashOut/dqnMethods';
import { MyBetResult } from '#/services/documents/myBetVocabulary';
import { isServiceResponse } from '#/services/http/answers';
import { undertake } from '#/store/inquiry/undertake';
import type { AppThunk } from '#/store/storeTypes';
import { askForClosedBets } from '../cashOut/findClosedBets';
import { myBetsDefaultStateRecordsBetBackActions } from '../model/myBetsActions';

const BET_CLOSED = 'BET_CLOSED';

/** The service's word for a refusal. */
const readReason = (failure: unknown) =>
  isServiceResponse(failure) ? (failure.data as { reason?: string } | undefined)?.reason : undefined;

/** What was offered may be outdated: the refusal says so. */
const renewTokens =
  (): AppThunk<Promise<void>> =>
  async (dispatch, getState, { methods }) => {
    const betIds = Object.keys(getState().cache.myBets.defaultState.records.betBackTokens);
    const tokens = await methods[HostType.DQN].getBetTokens.fetch(betIds).promise.catch(() => undefined);
    if (tokens) dispatch(myBetsDefaultStateRecordsBetBackActions.receiveBetBackTokens(tokens));
  };

const tellFailure = (betId: string, reason: unknown) => {
  const { alertProperties, failureText } = QVLocalisedString('generosity.BET_BACK.failureDialog');
  return alertActions.showAlert({
    id: `${DialogConstants.DIALOG_ID_BET_BACK_ERROR}-${betId}`,
    contentStyle: DialogContentStyle.Alert,
    title: alertProperties.alertTitle,
    message: reason === BET_CLOSED ? failureText.betClosed : failureText.generalFailure,
    buttons: [{ id: 'neutral', text: alertProperties.alertButton }],
  });
};

/** Ends a bet for a token. Gives what came back, in dollars; nothing when the bet goes on, or while nobody knows. */
export const redeemBetBackToken =
  (betId: string, { tokenId, tokenRef }: TokenReward): AppThunk<Promise<{ tokenValue: number } | undefined>> =>
  async (dispatch, _getState, { analytics, methods }) => {
    const outcome = await dispatch(
      undertake<number>({
        kind: 'betBack',
        id: betId,
        isTakenOnce: true,
        async send() {
          try {
            const { tokenValue = 0 } = await methods[HostType.SCO].requestVoidBetToken.fetch(tokenRef, betId).promise;
            return { type: 'Taken', answer: tokenValue };
          } catch (failure) {
            const reason = readReason(failure);
            if (!reason) throw failure;
            // Perhaps by this token: on a poor line the network repeats a request by itself.
            return { type: reason === BET_CLOSED ? 'Unclear' : 'Refused', answer: reason };
          }
        },
        async lookUp() {
          const [closed] = await dispatch(askForClosedBets([betId]));
          if (!closed) return { type: 'Unlisted' };
          return closed.result === MyBetResult.VOID_WITH_TOKEN
            ? { type: 'Taken', answer: closed.appliedReward?.bonusBetBalancePayout ?? 0 }
            : { type: 'Refused', answer: BET_CLOSED };
        },
        tell(end) {
          if (end.type === 'Taken') {
            const redeemed = { tokenId, tokenValue: end.answer, betId };
            dispatch(myBetsDefaultStateRecordsBetBackActions.applyBetBackTokensSuccess(redeemed));
            return analytics.log(EventNames.BET_BACK_USED, {});
          }
          dispatch(tellFailure(betId, end.answer));
          void dispatch(renewTokens());
        },
      }),
    );
    return outcome?.type === 'Taken' ? { tokenValue: outcome.answer } : undefined;
  };
