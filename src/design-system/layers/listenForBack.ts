import { BackHandler } from 'react-native';

/** Asks at each press of the phone's back button whether somebody has dealt with it; else the next listener gets it. */
export function listenForBack(goBack: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', goBack);
  return () => subscription.remove();
}
