import { BackHandler } from 'react-native';
import { isAndroidDevice } from '#/config/platform/platformChecks';

/** In a browser Escape does what a phone's back button does, which the phone in the browser has, too. */
export function listenForBack(goBack: () => boolean): () => void {
  const pressKey = ({ key }: KeyboardEvent) => void (key === 'Escape' && goBack());
  window.addEventListener('keyup', pressKey);
  const subscription = isAndroidDevice ? BackHandler.addEventListener('hardwareBackPress', goBack) : undefined;
  return () => {
    window.removeEventListener('keyup', pressKey);
    subscription?.remove();
  };
}
