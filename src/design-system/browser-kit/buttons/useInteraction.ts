import { useState, type ElementType, type FocusEvent, type KeyboardEvent, type MouseEvent } from 'react';
import { isHoverableDevice } from '../isHoverableDevice';

export type PressHandler = (event: MouseEvent<HTMLElement>) => void;

interface InteractionOptions {
  /** The element that is drawn. */
  as: ElementType;
  isDisabled: boolean;
  onPress: PressHandler;
}

const untouched = { isHovered: false, isFocused: false, isFocusVisible: false, isPressed: false };

/** How a control is being touched, with the props that find out and that make any element a button. */
export function useInteraction({ as, isDisabled, onPress }: InteractionOptions) {
  const [state, setState] = useState(untouched);
  const change = (changes: Partial<typeof untouched>) => setState((known) => ({ ...known, ...changes }));

  const handlers = {
    onPointerEnter: () => change({ isHovered: isHoverableDevice() }),
    onPointerLeave: () => change({ isHovered: false, isPressed: false }),
    onPointerDown: () => change({ isPressed: true }),
    onPointerUp: () => change({ isPressed: false }),
    onPointerCancel: () => change({ isPressed: false }),
    onFocus: ({ currentTarget }: FocusEvent<HTMLElement>) =>
      change({ isFocused: true, isFocusVisible: currentTarget.matches(':focus-visible') }),
    onBlur: () => change({ isFocused: false, isFocusVisible: false, isPressed: false }),
    onClick(event: MouseEvent<HTMLElement>) {
      // A link that is switched off must not lead anywhere either.
      if (isDisabled) event.preventDefault();
      else onPress(event);
    },
  };
  const semantics =
    as === 'button'
      ? { type: 'button', disabled: isDisabled }
      : {
          role: 'button',
          tabIndex: isDisabled ? -1 : 0,
          'aria-disabled': isDisabled || undefined,
          onKeyDown: pressByKey,
        };

  return {
    state: isDisabled ? { ...untouched, isFocused: state.isFocused } : state,
    interactionProps: { ...handlers, ...semantics },
  };
}

/** What the browser does for its own buttons. */
function pressByKey(event: KeyboardEvent<HTMLElement>) {
  if (event.target !== event.currentTarget || (event.key !== 'Enter' && event.key !== ' ')) return;
  event.preventDefault();
  event.currentTarget.click();
}
