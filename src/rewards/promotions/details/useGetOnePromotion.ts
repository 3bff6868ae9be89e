import { useEffect, useEffectEvent } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { useAPI } from '#/services/http/hooks/useAPI';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import type { PromotionRecord } from '../../model/promotionRecord';
import { selectIsGamePlayed, selectPromotionByPromoCode } from '../../model/promotionSelectors';
import { hasOptedIn } from '../../model/promotionState';
import { promotionsActions } from '../../model/promotionsSlice';

/** An offer as the store has it, at once, and then as the service tells it. */
export function useGetOnePromotion(promoCode: string) {
  const { methods } = useDependencies();
  const dispatch = useStoreDispatch();
  const isCustomer = useStateSelector(isLoggedIn);
  const hasAdaptiveTokens = useFeatureFlag(Flag.VESKO_ENABLE_ADAPTIVE_TOKEN);
  const promotion = useStateSelector(selectPromotionByPromoCode(promoCode));
  const { data, error, isErrored, makeRequest, cancelRequest } = useAPI<PromotionRecord>();
  // An answer that was asked for before the customer opted in would take the offer back.
  const hasAccepted = hasOptedIn(promotion?.customerPromotionState);
  // Whoever has read about the game of cards first comes back from it to this page.
  const isGamePlayed = useStateSelector(selectIsGamePlayed);
  const { getOnePromotion } = methods[HostType.PAPI];
  const load = () => void makeRequest(() => getOnePromotion.fetch(promoCode, true, hasAdaptiveTokens));

  const loadFirst = useEffectEvent(load);
  useEffect(() => {
    loadFirst();
    return cancelRequest;
  }, [promoCode, isCustomer, hasAccepted, isGamePlayed, hasAdaptiveTokens, cancelRequest]);
  useEffect(() => {
    if (data) dispatch(promotionsActions.receiveGetOnePromotion(data));
  }, [dispatch, data]);
  return { promotion, error, isErrored, retry: load };
}
