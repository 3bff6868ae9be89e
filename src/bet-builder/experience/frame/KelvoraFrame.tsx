import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';
import { isAndroidDevice } from '#/config/platform/platformChecks';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { useIsInView } from '#/navigation/router/useIsInView';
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
  const isInView = useIsInView();
  const leave = useEffectEvent(openPopupOrGoBack);
  useEffect(() => {
    if (!isAndroidDevice || !isInView) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      leave();
      return true;
    });
    return () => subscription.remove();
  }, [isInView]);
  return (
    <QVScreenBase safePaddingTop={isAndroidDevice} safePaddingBottom>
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
