import type { Device } from './device.ts';
import type { ShellContext } from './shellContext.ts';

/** The system's own bars, in points from the screen's edges. */
export const systemBars = { top: 32, bottom: 24 };

/** Above the lower bar, in points. On a phone that lies on its side it is lower. */
export const keyboardHeightOn = (screenHeight: number) => Math.min(276, screenHeight / 2);

/** Tells the app of its keyboard as Android does: when it has moved, and counted from the lower bar. */
export function tellOfKeyboard(
  device: Device,
  emit: ShellContext['emit'],
  measureScreen: () => { width: number; height: number },
) {
  device
    .changesOf((state) => state.isKeyboardOpen)
    .subscribe((isOpen) => {
      const { width, height: screenHeight } = measureScreen();
      const height = isOpen ? keyboardHeightOn(screenHeight) : 0;
      const endCoordinates = { screenX: 0, screenY: screenHeight - systemBars.bottom - height, width, height };
      emit(isOpen ? 'keyboardDidShow' : 'keyboardDidHide', { duration: 0, easing: 'keyboard', endCoordinates });
    });
}
