import type { AccessibilityState } from 'react-native';

/** The state of a control for screen readers, in the words that both the phone and the browser understand. */
export function ariaState(state: AccessibilityState | undefined, role?: string) {
  if (!state) return undefined;
  return {
    'aria-busy': state.busy,
    'aria-checked': state.checked,
    'aria-disabled': state.disabled ?? undefined,
    'aria-expanded': state.expanded,
    'aria-selected': state.selected,
    // A browser knows no selected buttons, only pressed ones.
    ...(role === 'button' && { 'aria-pressed': state.selected }),
  };
}
