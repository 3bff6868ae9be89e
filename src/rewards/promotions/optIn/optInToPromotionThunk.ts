import { EventNames } from '#/analytics';
import LocalisedString from '#/config/copy/LocalisedString';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { getUserId } from '#/config/session/sessionSelectors';
import { alertActions, DialogContentStyle } from '#/navigation/model/alertSlice';
import type { AppThunk } from '#/store/storeTypes';
import { promotionsActions } from '../../model/promotionsSlice';
import { logPromoOptInAnalyticsThunk } from '../promotionAnalytics';

export interface OptIn {
  promoCode: string;
  /** Of the card that it is taken on. */
  module: string;
  position?: number;
  /** The reward that the customer has chosen. */
  optionId?: string;
}

const failedDialog = () => ({
  id: 'PROMO_OPT_IN_FAILED',
  contentStyle: DialogContentStyle.Alert,
  title: LocalisedString('promotions.optInError.title'),
  message: LocalisedString('promotions.optInError.message'),
  buttons: [{ id: 'close', text: LocalisedString('promotions.optInError.acknowledgeButtonText') }],
});

/** Takes an offer. Rewards and balance follow by themselves. */
export const optInToPromotionThunk =
  ({ promoCode, module, position, optionId }: OptIn): AppThunk<Promise<void>> =>
  async (dispatch, getState, { methods, featureFlags }) => {
    const event = { promoId: promoCode, module, position, chooseYourRewardId: optionId };
    const customer = getUserId(getState());
    dispatch(logPromoOptInAnalyticsThunk({ ...event, eventName: EventNames.PROMO_OPT_IN_SUBMITTED }));
    try {
      const { promise } = methods[HostType.PAPI].optInToPromotion.fetch(
        promoCode,
        { optionId },
        featureFlags.get(Flag.VESKO_ENABLE_ADAPTIVE_TOKEN),
      );
      const promotion = await promise;
      if (getUserId(getState()) !== customer) return;
      dispatch(promotionsActions.receiveOptInPromotion(promotion));
      dispatch(logPromoOptInAnalyticsThunk({ ...event, eventName: EventNames.PROMO_OPT_IN_SUCCESSFUL }));
    } catch (error) {
      const errorType = error instanceof Error ? error.name : 'Unknown';
      dispatch(logPromoOptInAnalyticsThunk({ ...event, eventName: EventNames.PROMO_OPT_IN_FAILED, errorType }));
      dispatch(alertActions.showAlert(failedDialog()));
    }
  };
