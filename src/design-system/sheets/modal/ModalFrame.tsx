import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Modal as PlatformModal, StyleSheet, View, type ViewProps } from 'react-native';
import { ScreenDialog } from './ScreenDialog';

interface ModalFrameProps {
  isOpen: boolean;
  /** Drawn over the current screen; otherwise in a window of the platform, which keeps the focus inside. */
  isInScreen?: boolean;
  onBack?: () => void;
  onDismissed?: () => void;
  children: ReactNode;
}

/** In a browser, a click in a modal would go on to the button or link that the modal is a child of. */
const keepsClicks = { onClick: (event: Event) => event.stopPropagation() } as ViewProps;

/** Where a modal is drawn: all of the screen but what the keyboard covers. */
export function ModalFrame({ isOpen, isInScreen, onBack, onDismissed, children }: ModalFrameProps) {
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
        animationType="none"
        visible={isOpen}
        onRequestClose={onBack}
        onDismiss={onDismissed}
      >
        {body}
      </PlatformModal>
    );
  }
  return isOpen ? <ScreenDialog onBack={onBack}>{body}</ScreenDialog> : null;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
