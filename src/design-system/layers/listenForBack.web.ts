import { BackHandler } from 'react-native';
import { isAndroidDevice } from '#/config/platform/platformChecks';

const inCapture = { capture: true };

/** In a browser Escape and "back" do what a phone's back button does, which the phone in the browser has, too. */
export function listenForBack(goBack: () => boolean): () => void {
  function pressKey(event: KeyboardEvent) {
    if (event.key === 'Escape') goBack();
  }
  function leavePage(event: PopStateEvent) {
    if (!goBack()) return;
    // The page stays: the browser goes forward to it again, and the navigation hears of neither step.
    event.stopImmediatePropagation();
    window.addEventListener('popstate', (step) => step.stopImmediatePropagation(), { ...inCapture, once: true });
    history.forward();
  }
  window.addEventListener('keyup', pressKey);
  window.addEventListener('popstate', leavePage, inCapture);
  const subscription = isAndroidDevice ? BackHandler.addEventListener('hardwareBackPress', goBack) : undefined;
  return () => {
    window.removeEventListener('keyup', pressKey);
    window.removeEventListener('popstate', leavePage, inCapture);
    subscription?.remove();
  };
}
