/*
 * Decides whether the fee explanation is due and draws it if so. The dismissal is remembered under
 * a key that holds the region, both in storage and in component state, so a change of region asks
 * the question anew.
 */
import { useContext, useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RegionContext } from '#/config/session/RegionContext';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { PerBetTransactionFeeModal } from './PerBetTransactionFeeModal';
import { useBetFeesConfig } from './useBetFeesConfig';

/** Once in each region that charges for bets. */
export function usePerBetTransactionFeeModal() {
  const { storage } = useDependencies();
  /** Whoever is asked where they are may not stay in the region. */
  const isAskedForRegion = useContext(RegionContext).confirmationModalState?.isVisible === true;
  const storageKey = `PER_BET_TRANSACTION_FEE_MODAL_DISMISSED_${useStateSelector(getSportsbookRegion)}` as const;
  const { hasConfig, getDefaultFeeAmount } = useBetFeesConfig();
  const [dismissedKey, setDismissedKey] = useState<string>();
  // Writing to storage doesn't draw the component again, so the state hides the modal at once and
  // the stored value does so on later mounts. Comparing keys rather than keeping a flag stops a
  // dismissal in one region from counting in another.
  const isDismissed = dismissedKey === storageKey || storage.getItem(storageKey) === 'true';

  function handleDismiss() {
    setDismissedKey(storageKey);
    storage.setItem(storageKey, 'true');
  }
  return { showModal: hasConfig && !isDismissed && !isAskedForRegion, handleDismiss, feeAmount: getDefaultFeeAmount() };
}

export function PerBetTransactionFeeModalProvider() {
  const { showModal, handleDismiss, feeAmount } = usePerBetTransactionFeeModal();
  return showModal && <PerBetTransactionFeeModal isVisible onDismiss={handleDismiss} feeAmount={feeAmount} />;
}
