import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, View, type ViewProps } from 'react-native';
import { OverScreens, useLayer, useScreenBelow } from '../../layers/useLayer';
import { ModalWindow } from './ModalWindow';
import { ScreenDialog } from './ScreenDialog';

interface ModalFrameProps {
  isOpen: boolean;
  /** Still drawn, and no longer in use. */
  isClosing?: boolean;
  /** Drawn over the current screen; otherwise over all of them. */
  isInScreen?: boolean;
  /** Without it, only an answer closes the modal. */
  onBack?: () => void;
  onDismissed?: () => void;
  children: ReactNode;
}

/** In a browser, a click in a modal would go on to the button or link that the modal is a child of. */
const keepsClicks = { onClick: (event: Event) => event.stopPropagation() } as ViewProps;

/** Where a modal is drawn: all of the screen but what the keyboard covers. */
export function ModalFrame({ isOpen, isClosing, isInScreen = false, onBack, onDismissed, children }: ModalFrameProps) {
  const screen = useScreenBelow();
  const isShown = useLayer(isOpen, onBack, isInScreen ? screen : undefined, isClosing);
  const body = (
    <KeyboardAvoidingView behavior="padding" style={styles.fill}>
      <View style={styles.fill} {...keepsClicks}>
        {children}
      </View>
    </KeyboardAvoidingView>
  );
  if (isInScreen) return isShown ? <ScreenDialog>{body}</ScreenDialog> : null;
  return (
    <ModalWindow isOpen={isShown} onDismissed={onDismissed}>
      <OverScreens value>{body}</OverScreens>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
