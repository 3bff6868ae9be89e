import type { ReactNode } from 'react';
import { DeviceEventEmitter, Modal } from 'react-native';

interface ModalWindowProps {
  isOpen: boolean;
  /** On iOS, where the window takes its time. */
  onDismissed?: () => void;
  children: ReactNode;
}

/** The window hears of the back button in place of the app, which knows for whom the press is. */
const tellApp = () => DeviceEventEmitter.emit('hardwareBackPress');

/** A window of the platform, over all screens. */
export const ModalWindow = ({ isOpen, onDismissed, children }: ModalWindowProps) => (
  <Modal
    transparent
    statusBarTranslucent
    animationType="none"
    visible={isOpen}
    onRequestClose={tellApp}
    onDismiss={onDismissed}
  >
    {children}
  </Modal>
);
