import type { ReactNode } from 'react';
import { Modal } from 'react-native';
import { goBackOnTop } from '../../layers/openLayers';

interface ModalWindowProps {
  isOpen: boolean;
  /** On iOS, where the window takes its time. */
  onDismissed?: () => void;
  children: ReactNode;
}

/** A window of the platform, over all screens. It hears of the back button in place of the app. */
export const ModalWindow = ({ isOpen, onDismissed, children }: ModalWindowProps) => (
  <Modal
    transparent
    statusBarTranslucent
    animationType="none"
    visible={isOpen}
    onRequestClose={goBackOnTop}
    onDismiss={onDismissed}
  >
    {children}
  </Modal>
);
