import { EventNames } from '#/analytics';
import LocalisedString from '#/config/copy/LocalisedString';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { getUserId } from '#/config/session/sessionSelectors';
import { alertActions, DialogContentStyle } from '#/navigation/model/alertSlice';
import { isNotFound, isServiceResponse } from '#/services/http/answers';
import { undertake } from '#/store/inquiry/undertake';
import type { AppThunk } from '#/store/storeTypes';
import type { PromotionRecord } from '../../model/promotionRecord';
import { hasOptedIn } from '../../model/promotionState';
import { promotionsActions } from '../../model/promotionsSlice';
import { logPromoOptInAnalyticsThunk } from '../promotionAnalytics';

export interface OptIn {
  promoCode: string;
  /** Of the card that it is taken on. */
  module: string;
  position?: number;
  /** What the customer has chosen: the reward, or what the offer is to apply to. */
  optionId?: string;
}

const failedDialog = () => ({
  id: 'PROMO_OPT_IN_FAILED',
  contentStyle: DialogContentStyle.Alert,
  title: LocalisedString('promotions.optInError.title'),
  message: LocalisedString('promotions.optInError.message'),
  buttons: [{ id: 'close', text: LocalisedString('promotions.optInError.acknowledgeButtonText') }],
});

function describeError(error: unknown) {
  if (isServiceResponse(error)) return String(error.status);
  return typeof error === 'string' ? error : 'Unknown';
}

/** Takes an offer, once, and tells whether the customer has it now. Rewards and balance follow by themselves. */
export const optInToPromotionThunk =
  ({ promoCode, module, position, optionId }: OptIn): AppThunk<Promise<boolean>> =>
  async (dispatch, getState, { methods, featureFlags }) => {
    // The same offer may stand on several cards.
    if (getState().promotions.beingTaken.includes(promoCode)) return false;
    const customer = getUserId(getState());
    const { optInToPromotion, getOnePromotion } = methods[HostType.PAPI];
    const hasAdaptiveTokens = featureFlags.get(Flag.VESKO_ENABLE_ADAPTIVE_TOKEN);
    const event = { promoId: promoCode, module, position, chooseYourRewardId: optionId };

    dispatch(promotionsActions.optInStarted(promoCode));
    dispatch(logPromoOptInAnalyticsThunk({ ...event, eventName: EventNames.PROMO_OPT_IN_SUBMITTED }));
    const outcome = await dispatch(
      undertake<PromotionRecord>({
        kind: 'offer',
        id: promoCode,
        isTakenOnce: true,
        async send() {
          const answer = await optInToPromotion.fetch(promoCode, { optionId }, hasAdaptiveTokens).promise;
          return hasOptedIn(answer.customerPromotionState)
            ? { type: 'Taken', answer }
            : { type: 'Refused', answer: 'NotAccepted' };
        },
        async lookUp() {
          try {
            const answer = await getOnePromotion.fetch(promoCode, true, hasAdaptiveTokens).promise;
            return hasOptedIn(answer.customerPromotionState) ? { type: 'Taken', answer } : { type: 'Unlisted' };
          } catch (error) {
            // The offer has ended.
            if (isNotFound(error)) return { type: 'Unlisted' };
            throw error;
          }
        },
        tell(outcome) {
          if (outcome.type === 'Taken') {
            dispatch(promotionsActions.receiveOptInPromotion(outcome.answer));
            dispatch(logPromoOptInAnalyticsThunk({ ...event, eventName: EventNames.PROMO_OPT_IN_SUCCESSFUL }));
            return;
          }
          const errorType = describeError(outcome.answer);
          dispatch(logPromoOptInAnalyticsThunk({ ...event, eventName: EventNames.PROMO_OPT_IN_FAILED, errorType }));
          dispatch(alertActions.showAlert(failedDialog()));
        },
      }),
    );
    if (getUserId(getState()) === customer) dispatch(promotionsActions.optInEnded(promoCode));
    return outcome?.type === 'Taken';
  };
