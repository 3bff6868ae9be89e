import type { AccessibilityState } from 'react-native';

/** A browser has a word of its own for what is chosen among tabs, in a menu, and for a button that stays pressed. */
const selectedWords: Readonly<Record<string, 'aria-selected' | 'aria-pressed' | 'aria-current'>> = {
  tab: 'aria-selected',
  button: 'aria-pressed',
  menuitem: 'aria-current',
};

/** The state of a control for screen readers: the phone reads it whole, a browser in attributes. */
export function ariaState(state: AccessibilityState | undefined, role = '') {
  if (!state) return undefined;
  const selectedWord = selectedWords[role];
  return {
    accessibilityState: state,
    'aria-busy': state.busy,
    'aria-checked': state.checked,
    'aria-disabled': state.disabled ?? undefined,
    'aria-expanded': state.expanded,
    ...(selectedWord && { [selectedWord]: state.selected }),
  };
}
