import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, useContext } from 'react';
import {
  KeyboardAvoidingView,
  Modal as PlatformModal,
  type ModalProps as PlatformModalProps,
  StyleSheet,
  View,
  type ViewProps,
} from 'react-native';
import { goBackOnTop } from '../../layers/openLayers';
import { useLayer } from '../../layers/useLayer';
import { ScreenDialog } from './ScreenDialog';

interface ModalFrameProps {
  isOpen: boolean;
  /** Drawn over the current screen; otherwise in a window of the platform, which keeps the focus inside. */
  isInScreen?: boolean;
  /** How the platform's window comes and goes, where its content doesn't see to that. */
  animation?: PlatformModalProps['animationType'];
  /** Without it, only an answer closes the modal. */
  onBack?: () => void;
  onDismissed?: () => void;
  children: ReactNode;
}

/** In a browser, a click in a modal would go on to the button or link that the modal is a child of. */
const keepsClicks = { onClick: (event: Event) => event.stopPropagation() } as ViewProps;

/** Where a modal is drawn: all of the screen but what the keyboard covers. */
export function ModalFrame({
  isOpen,
  isInScreen = false,
  animation = 'none',
  onBack,
  onDismissed,
  children,
}: ModalFrameProps) {
  const screen = useContext(NavigationContext);
  useLayer(isOpen, onBack, isInScreen ? screen : undefined);
  const body = (
    <KeyboardAvoidingView behavior="padding" style={styles.fill}>
      <View style={styles.fill} {...keepsClicks}>
        {children}
      </View>
    </KeyboardAvoidingView>
  );
  if (!isInScreen) {
    return (
      <PlatformModal
        transparent
        statusBarTranslucent
        animationType={animation}
        visible={isOpen}
        // The platform tells its own window of the back button, though a sheet may have opened in it.
        onRequestClose={goBackOnTop}
        onDismiss={onDismissed}
      >
        {body}
      </PlatformModal>
    );
  }
  return isOpen ? <ScreenDialog>{body}</ScreenDialog> : null;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
