/*
 * Puts the header, the game's cards, the quick actions and the exit popup together, and guards the
 * ways out. The header's cross and the screen's back both call openPopupOrGoBack, which either
 * leaves at once or shows the popup. The popup reports through closePopup and does the leaving
 * itself.
 */
import { type ReactNode, useState } from 'react';
import { OBP_SOURCE } from '#/analytics/bets';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useBackOfScreen } from '#/design-system/layers/useLayer';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { useNavigation } from '#/navigation/router/useNavigation';
import { QuickActionContainer } from '#/navigation/tabs/QuickActionContainer';
import { QuickActionWrapper } from '#/navigation/tabs/QuickActionWrapper';
import { useStateSelector } from '#/store/useStateSelector';
import { getSelectedChoicesCount } from '../../model/selectors/betslipSelectors';
import { KelvoraConfirmationPopup } from './KelvoraConfirmationPopup';
import { KelvoraHeader } from './KelvoraHeader';

/**
 * Customers' devices hold this key and the value below, so changing either one makes the popup ask
 * them again.
 */
const STORAGE_KEY = 'kelvoraClosePopupDismissed';
const DISMISSED = 'DISMISSED';

/** Who leaves with selections is asked first, until they don't want to be. */
function useKelvoraPopup() {
  const { analytics, storage } = useDependencies();
  const { goBackWithinSite } = useNavigation();
  const kelvoraSelectionCount = useStateSelector(getSelectedChoicesCount);
  const [isPopupVisible, setIsPopupVisible] = useState(false);
  // Storage is read once, when the frame mounts, so a later write to it is not noticed by this
  // state.
  const [isDismissed, setIsDismissed] = useState(() => storage.getItem(STORAGE_KEY) === DISMISSED);
  return {
    isPopupVisible,
    // Logs every attempt to close, also one that ends with the customer staying. With 2 selections
    // and no earlier wish the popup opens; with 0 selections, or once dismissed, it goes straight
    // back.
    openPopupOrGoBack() {
      analytics.log(EventNames.KELVORA_CLOSED, () => ({ module: OBP_SOURCE.KELVORA, kelvoraSelectionCount }));
      if (kelvoraSelectionCount > 0 && !isDismissed) setIsPopupVisible(true);
      else goBackWithinSite();
    },
    closePopup(shouldStopAsking: boolean) {
      // Both writes are needed: storage serves later visits, and the state serves this one, where
      // the customer may stay and close again.
      if (shouldStopAsking) {
        storage.setItem(STORAGE_KEY, DISMISSED);
        setIsDismissed(true);
      }
      setIsPopupVisible(false);
    },
  };
}

interface KelvoraFrameProps {
  /** The game on which the customer builds. */
  eventId?: string;
  children: ReactNode;
}

/** What stands around a game's cards. */
export function KelvoraFrame({ eventId, children }: KelvoraFrameProps) {
  const { isPopupVisible, openPopupOrGoBack, closePopup } = useKelvoraPopup();
  // Without this, going back would leave the page with selections and never ask.
  useBackOfScreen(openPopupOrGoBack);
  return (
    <QVScreenBase>
      <QVScreenBaseHeader>
        <KelvoraHeader eventId={eventId} onClose={openPopupOrGoBack} />
      </QVScreenBaseHeader>
      <QVScreenBaseBody>
        <QuickActionWrapper variant="screen" mainContent={children} bottomContent={<QuickActionContainer />} />
        <KelvoraConfirmationPopup isVisible={isPopupVisible} closePopup={closePopup} />
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
