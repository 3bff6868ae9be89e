/*
 * Decides whether closing the bet builder asks first, and remembers when the customer no longer
 * wants that. openPopupOrGoBack reads the selection count and the wish; closePopup hides the popup
 * and may record the wish.
 */
import { useState } from 'react';
import { OBP_SOURCE } from '#/analytics/bets';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useNavigation } from '#/navigation/router/useNavigation';
import { useStateSelector } from '#/store/useStateSelector';
import { getSelectedChoicesCount } from '../../model/selectors/betslipSelectors';

/**
 * KelvoraFrame.tsx uses the same key and value, so they must change together for a stored wish to
 * count in both.
 */
const STORAGE_KEY = 'kelvoraClosePopupDismissed';
const DISMISSED = 'DISMISSED';

/** Who leaves with selections is asked first, until they don't want to be. */
export function useKelvoraPopup() {
  const { analytics, storage } = useDependencies();
  const { goBackWithinSite } = useNavigation();
  const kelvoraSelectionCount = useStateSelector(getSelectedChoicesCount);
  const [isPopupVisible, setIsPopupVisible] = useState(false);
  const [isDismissed, setIsDismissed] = useState(() => storage.getItem(STORAGE_KEY) === DISMISSED);
  return {
    isPopupVisible,
    openPopupOrGoBack() {
      analytics.log(EventNames.KELVORA_CLOSED, () => ({ module: OBP_SOURCE.KELVORA, kelvoraSelectionCount }));
      // One selection is enough to ask; an empty betslip or a stored wish goes straight back.
      if (kelvoraSelectionCount > 0 && !isDismissed) setIsPopupVisible(true);
      else goBackWithinSite();
    },
    closePopup(shouldStopAsking: boolean) {
      // The state is set along with storage because storage is read only on mount.
      if (shouldStopAsking) {
        storage.setItem(STORAGE_KEY, DISMISSED);
        setIsDismissed(true);
      }
      setIsPopupVisible(false);
    },
  };
}
