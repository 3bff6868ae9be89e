/*
 * Adds an on/off selection to ButtonPrimitive and hands it to `children` along with the button's
 * state. Each press asks useUncontrolled for the opposite of the current value.
 */
import type { ReactNode } from 'react';
import { useUncontrolled } from '../../talvora/useUncontrolled';
import type { BoxProps } from '../layout/Box';
import { ButtonPrimitive, type ButtonState, type PrimitiveProps } from './ButtonPrimitive';

interface ToggleButtonPrimitiveProps extends Omit<PrimitiveProps, 'onChange'> {
  /** Given by a caller that keeps the selection itself. */
  selected?: boolean;
  defaultSelected?: boolean;
  onChange?: (isSelected: boolean) => void;
  children: (state: ButtonState & { isSelected: boolean }, props: BoxProps) => ReactNode;
}

/** What all buttons that stay pressed do, without a look. */
export function ToggleButtonPrimitive({
  selected,
  defaultSelected = false,
  onChange,
  onPress,
  children,
  ...props
}: ToggleButtonPrimitiveProps) {
  const [isSelected, setIsSelected] = useUncontrolled({ value: selected, defaultValue: defaultSelected, onChange });
  // aria-pressed stays present as false, since it is what marks the button as a toggle, while
  // data-selected is left out.
  const flags = { 'aria-pressed': isSelected, 'data-selected': isSelected || undefined };
  return (
    <ButtonPrimitive
      {...props}
      {...flags}
      onPress={(event) => {
        // The caller's onClick, still in `props`, runs before this flip and onPress after it.
        setIsSelected(!isSelected);
        onPress?.(event);
      }}
    >
      {(state, buttonProps) => children({ ...state, isSelected }, buttonProps)}
    </ButtonPrimitive>
  );
}
