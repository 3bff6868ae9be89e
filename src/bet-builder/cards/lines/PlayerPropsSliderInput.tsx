/*
 * Shows the line's number in a bordered box that can be typed into, and reports typing, "Done" and
 * leaving to its parent. It holds no text of its own, just whether it has the focus. The ways of
 * finishing meet in onBlur: an accepted "Done" and a hidden keyboard both blur the input, and
 * onLeave follows from there.
 */
import { useEffect, useRef, useState } from 'react';
import { Keyboard, type TextInput as NativeTextInput } from 'react-native';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { TextInput } from '#/design-system/sportsbook/inputs/TextInput';

interface PlayerPropsSliderInputProps {
  value: string;
  hasFraction: boolean;
  isInvalid: boolean;
  onChange(text: string): void;
  /** "Done": says whether the customer has finished. */
  onSubmit(): boolean;
  onLeave(): void;
  accessibilityLabel: string;
}

/** The number beside the slider, which can be typed, too. */
export function PlayerPropsSliderInput(props: PlayerPropsSliderInputProps) {
  const { value, hasFraction, isInvalid, onChange, onSubmit, onLeave, accessibilityLabel } = props;
  const input = useRef<NativeTextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  // Android's “back” sends the keyboard away and leaves the focus: the slider would go on showing what nobody has chosen.
  useEffect(() => {
    // Listens just while this field has the focus, so that a keyboard closed for another input
    // doesn't concern it.
    if (!isFocused) return undefined;
    const subscription = Keyboard.addListener('keyboardDidHide', () => input.current?.blur());
    return () => subscription.remove();
  }, [isFocused]);
  return (
    <Touchable
      width={64}
      height={50}
      contentPosition="center"
      borderWidth={1}
      borderRadius="default"
      borderColor={isInvalid ? 'error' : isFocused ? 'primary' : 'default'}
      backgroundColor="content"
      accessible={false}
      tabIndex={-1}
      onInteraction={() => input.current?.focus()}
    >
      <TextInput
        ref={input}
        width="100%"
        height="100%"
        textAlign="center"
        fontSize="subheading"
        lineHeight="large"
        color="copy"
        keyboardType={hasFraction ? 'decimal-pad' : 'number-pad'}
        returnKeyType="done"
        selectTextOnFocus
        blurOnSubmit={false}
        value={value}
        onChangeText={onChange}
        onSubmitEditing={() => {
          // A refused entry keeps the focus, so the customer can correct it. This works together
          // with blurOnSubmit={false}, without which the input would blur by itself and onLeave
          // would drop the text.
          if (onSubmit()) input.current?.blur();
        }}
        onFocus={() => setIsFocused(true)}
        onBlur={() => {
          setIsFocused(false);
          onLeave();
        }}
        accessibilityLabel={accessibilityLabel}
        aria-invalid={isInvalid}
      />
    </Touchable>
  );
}
