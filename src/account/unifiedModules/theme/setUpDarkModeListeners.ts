import { Appearance } from 'react-native';

interface DarkModeOptions {
  onChange(change: { matches: boolean }): void;
}

/** Reports every change of the device's colour scheme until the result's `remove()`. */
export function setUpDarkModeListeners({ onChange }: DarkModeOptions) {
  return Appearance.addChangeListener(({ colorScheme }) => onChange({ matches: colorScheme === 'dark' }));
}
