/**
 * Reduces a control's separate flags, several of which may be set at once, to a single state by
 * testing them in order: disabled and loading hide a press, and a press hides hover and focus.
 */
export interface Interaction {
  disabled?: boolean;
  loading?: boolean;
  /** Pressed. */
  active?: boolean;
  hover?: boolean;
  focus?: boolean;
}

export type InteractionState = 'disabled' | 'loading' | 'active' | 'hoverFocus' | 'hover' | 'focus' | 'base';

/** The one state that a control shows; the strongest wins. */
export function resolveInteractionState({ disabled, loading, active, hover, focus }: Interaction): InteractionState {
  if (disabled) return 'disabled';
  if (loading) return 'loading';
  if (active) return 'active';
  if (hover && focus) return 'hoverFocus';
  if (hover) return 'hover';
  return focus ? 'focus' : 'base';
}
