/*
 * Wraps the drawn button in a touch area: `usePressedFlag` follows the press, its flag goes down
 * to `BaseButton`, and margins and touch slop go on `Touchable`.
 */
import { Touchable, type TouchableProps } from '../press/Touchable';
import { BaseButton, type BaseButtonProps } from './BaseButton';
import { buttonContainer, usePressedFlag, type ButtonMargins } from './pressWrapper';

export interface ButtonProps
  extends BaseButtonProps, ButtonMargins, Omit<TouchableProps, keyof BaseButtonProps | keyof ButtonMargins> {
  /** `fill` of the touch area; `fill` itself is the drawn button's. */
  containerFill?: boolean;
}

/** Runs a callback when it is pressed. */
export function Button({ accessibilityLabel, containerFill, ...props }: ButtonProps) {
  const { pressed, pressEnds } = usePressedFlag(props);
  // Taken out so that padding and test identifier apply to the drawn button alone; `title` comes
  // back as the label.
  const {
    type: _type,
    title,
    fill: _fill,
    paddingX: _paddingX,
    paddingY: _paddingY,
    testID: _testID,
    ...touch
  } = props;
  // `pressEnds` must follow `touch`, which still holds the caller's handlers: the wrapped ones set
  // the flag, then call those.
  return (
    <Touchable
      accessibilityRole="button"
      {...touch}
      {...buttonContainer(props)}
      {...pressEnds}
      fill={containerFill}
      backgroundColor="transparent"
      accessibilityLabel={accessibilityLabel ?? title}
      accessibilityState={{ ...props.accessibilityState, disabled: Boolean(props.disabled) }}
    >
      <BaseButton {...props} pressed={pressed} />
    </Touchable>
  );
}
