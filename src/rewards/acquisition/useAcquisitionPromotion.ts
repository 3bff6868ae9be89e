import { dequal } from 'dequal';
import { useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { StorageKey } from '#/config/storage/storageKeys';
import { useStateSelector } from '#/store/useStateSelector';
import { selectPromosForModule } from '../model/promotionSelectors';

const selectAcquisitionPromotions = selectPromosForModule('ACQUISITION');
const DISMISSED = 'false';

/** The offer that welcomes a new customer, unless they have put it away: the device remembers that for each offer. */
export function useAcquisitionPromotion() {
  const { storage } = useDependencies();
  const [promotion] = useStateSelector(selectAcquisitionPromotions, dequal);
  const [dismissedCode, setDismissedCode] = useState<string>();
  if (!promotion) return { promotion, onDismiss: () => {} };

  const { promoCode } = promotion;
  const key = `${StorageKey.SHOW_PROMO}${promoCode}` as const;
  const isDismissed = dismissedCode === promoCode || storage.getItem(key) === DISMISSED;
  function onDismiss() {
    storage.setItem(key, DISMISSED);
    setDismissedCode(promoCode);
  }
  return { promotion: isDismissed ? undefined : promotion, onDismiss };
}
