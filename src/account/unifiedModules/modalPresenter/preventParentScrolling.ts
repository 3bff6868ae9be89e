import { Keyboard } from 'react-native';

/** A modal covers the phone's screen and takes its touches; only an open keyboard would still move what is below. */
export function preventParentScrolling() {
  Keyboard.dismiss();
}
