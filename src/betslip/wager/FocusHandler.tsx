import { type ReactNode, type RefObject, useEffect, useRef } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import { Touchable, type TouchableProps } from '#/design-system/sportsbook/press/Touchable';

interface FocusHandlerProps extends Pick<
  TouchableProps,
  'marginRight' | 'backgroundColor' | 'borderColor' | 'height' | 'testID'
> {
  inputRef: RefObject<TextInput | null>;
  disabled?: boolean;
  children: ReactNode;
}

/** A touch anywhere on the field begins to write in it. Screen readers go to the input itself. */
export function FocusHandler({ inputRef, disabled, children, ...props }: FocusHandlerProps) {
  const isKeyboardGone = useRef(false);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => void (isKeyboardGone.current = false)),
      Keyboard.addListener('keyboardDidHide', () => void (isKeyboardGone.current = true)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);

  function focus() {
    // A field that kept its focus when the keyboard was sent away brings it back only if it is focused anew.
    if (isKeyboardGone.current) inputRef.current?.blur();
    inputRef.current?.focus();
  }
  return (
    <Touchable
      {...props}
      fill
      accessible={false}
      tabIndex={-1}
      disabled={disabled}
      borderRadius="default"
      borderWidth={1}
      onInteraction={focus}
    >
      {children}
    </Touchable>
  );
}
