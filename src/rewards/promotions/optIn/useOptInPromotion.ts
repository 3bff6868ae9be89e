import { useEffect, useState } from 'react';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { type OptIn, optInToPromotionThunk } from './optInToPromotionThunk';

const PROMO_BUTTON_OPT_IN_SUCCESS_TIMEOUT = 1500;

/** What a button needs that takes an offer. */
export function useOptInPromotion({ promoCode, module, position }: Omit<OptIn, 'optionId'>) {
  const dispatch = useStoreDispatch();
  const isLoading = useStateSelector(({ promotions }) => promotions.beingTaken.includes(promoCode));
  const [hasSucceeded, setHasSucceeded] = useState(false);
  const [isCelebrating, setIsCelebrating] = useState(false);
  useEffect(() => {
    if (!isCelebrating) return undefined;
    const timer = setTimeout(() => setIsCelebrating(false), PROMO_BUTTON_OPT_IN_SUCCESS_TIMEOUT);
    return () => clearTimeout(timer);
  }, [isCelebrating]);

  async function optIn(optionId?: string) {
    const isTaken = await dispatch(optInToPromotionThunk({ promoCode, module, position, optionId }));
    if (!isTaken) return;
    setHasSucceeded(true);
    setIsCelebrating(true);
  }
  return {
    optIn,
    isLoading,
    /** By this button. */
    hasSucceeded,
    /** For a moment after that. */
    isCelebrating,
  };
}
