/*
 * Joins press handling to the drawing of a button and leaves the element itself to `children`.
 * useInteraction reports the state and the handlers, mergeProps adds the caller's props and the
 * state attributes, and `children` gets both results.
 */
import type { ElementType, ReactNode } from 'react';
import type { BoxProps } from '../layout/Box';
import { mergeProps } from './mergeProps';
import { useInteraction, type PressHandler } from './useInteraction';

export interface ButtonState {
  isDisabled: boolean;
  isLoading: boolean;
  isHovered: boolean;
  isFocused: boolean;
  /** Reached by keyboard. */
  isFocusVisible: boolean;
  isPressed: boolean;
}

export interface PrimitiveProps extends Omit<BoxProps, 'children' | 'disabled' | 'onClick' | 'css'> {
  as?: ElementType;
  disabled?: boolean;
  /** Not pressable for now. */
  loading?: boolean;
  onPress?: PressHandler;
  onClick?: PressHandler;
}

interface ButtonPrimitiveProps extends PrimitiveProps {
  /** Draws the button from its state and the props of its element. */
  children: (state: ButtonState, props: BoxProps) => ReactNode;
}

/** What all buttons do, without a look. */
export function ButtonPrimitive({
  as = 'button',
  children,
  disabled = false,
  loading = false,
  onPress,
  onClick,
  ...props
}: ButtonPrimitiveProps) {
  const { state, interactionProps } = useInteraction({
    as,
    isDisabled: disabled || loading,
    // Both handlers are kept out of `props`: left there, onClick would be merged in as a second
    // click handler and run on a disabled link too.
    onPress(event) {
      onClick?.(event);
      onPress?.(event);
    },
  });
  // `undefined` leaves an attribute out, where false would be written as the text "false" and
  // still match a selector such as [data-hovered].
  const flags = {
    'data-hovered': state.isHovered || undefined,
    'data-focused': state.isFocused || undefined,
    'data-focus-visible': state.isFocusVisible || undefined,
    'data-pressed': state.isPressed || undefined,
    'data-disabled': disabled || undefined,
    'data-loading': loading || undefined,
    'aria-busy': loading ? 'true' : undefined,
  };
  // Busy is not reported as disabled, though useInteraction was told of both as one.
  return children(
    { ...state, isDisabled: disabled, isLoading: loading },
    { ...mergeProps(interactionProps, props, flags), as },
  );
}
