/*
 * Joins the request for a container with what the store holds for it, so the layouts get offers,
 * total and state from one call. A pending request counts as loading.
 */
import { useStateSelector } from '#/store/useStateSelector';
import { selectPromotionIdsForContainer, selectTotalPromotionsForContainer } from '../../model/promotionSelectors';
import { useGetPromotions } from '../feed/useGetPromotions';

/** The offers of a container, kept current, up to that page. */
export function useContainerPromotions(pphContainer: string, page = 1) {
  const { isLoading, isErrored, isPending, makeManualRequest } = useGetPromotions([pphContainer], false, false, page);
  return {
    promoCodes: useStateSelector((state) => selectPromotionIdsForContainer(state, pphContainer)),
    total: useStateSelector((state) => selectTotalPromotionsForContainer(state, pphContainer)),
    isLoading: isLoading || isPending,
    isErrored,
    // Drops the promise, so callers can pass this straight to a button.
    retry: () => void makeManualRequest(),
  };
}
