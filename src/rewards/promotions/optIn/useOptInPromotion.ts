import { useState } from 'react';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { type OptIn, optInToPromotionThunk } from './optInToPromotionThunk';

/** What a button needs that takes an offer; a second press does nothing while the first is on its way. */
export function useOptInPromotion({ promoCode, module, position }: Omit<OptIn, 'optionId'>) {
  const dispatch = useStoreDispatch();
  const [isLoading, setIsLoading] = useState(false);
  async function optIn(optionId?: string) {
    if (isLoading) return;
    setIsLoading(true);
    await dispatch(optInToPromotionThunk({ promoCode, module, position, optionId }));
    setIsLoading(false);
  }
  return { optIn, isLoading };
}
