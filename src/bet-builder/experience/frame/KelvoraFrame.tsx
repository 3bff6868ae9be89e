import type { ReactNode } from 'react';
import { useBackOfScreen } from '#/design-system/layers/useLayer';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { QuickActionContainer } from '#/navigation/tabs/QuickActionContainer';
import { QuickActionWrapper } from '#/navigation/tabs/QuickActionWrapper';
import { KelvoraConfirmationPopup } from './KelvoraConfirmationPopup';
import { KelvoraHeader } from './KelvoraHeader';
import { useKelvoraPopup } from './useKelvoraPopup';

interface KelvoraFrameProps {
  /** The game on which the customer builds. */
  eventId?: string;
  children: ReactNode;
}

/** What stands around a game's cards. */
export function KelvoraFrame({ eventId, children }: KelvoraFrameProps) {
  const { isPopupVisible, openPopupOrGoBack, closePopup } = useKelvoraPopup();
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
