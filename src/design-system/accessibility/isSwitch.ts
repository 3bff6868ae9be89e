import type { AccessibilityState } from 'react-native';

export interface SwitchState {
  accessibilityState?: AccessibilityState;
  'aria-expanded'?: boolean;
}

/** Whether a press switches something that screen readers are told of: a price, a box, a section that folds. */
export const isSwitch = ({ accessibilityState: state, 'aria-expanded': isExpanded }: SwitchState) =>
  (state?.expanded ?? state?.checked ?? state?.selected ?? isExpanded) !== undefined;
