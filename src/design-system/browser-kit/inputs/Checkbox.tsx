/*
 * Draws a check box out of a styled button, with a hidden input and texts beside it. The button
 * takes presses and speaks to screen readers, the input carries name, value and checked state into
 * a form, and a press on the texts reaches the button through its id. Button and input both follow
 * `isChecked`, which useUncontrolled provides.
 */
import type { ReactNode, Ref } from 'react';
import { tokenMappers } from '../../styles/tokenMappers';
import { getGapSpace, levelWithLabel, type SelectionControlSize } from '../../talvora/inputs/selectionControlSizes';
import { useUncontrolled } from '../../talvora/useUncontrolled';
import { PlainButton } from '../buttons/PlainButton';
import { GeneralRemove, GeneralTick } from '../icons/iconSet';
import type { BoxProps } from '../layout/Box';
import { Flex } from '../layout/Flex';
import { touchArea } from '../styles/touchArea';
import { useHover } from '../useHover';
import { ControlTexts } from './ControlTexts';
import { HiddenInput } from './HiddenInput';
import { useGeneratedId } from './useGeneratedId';

interface CheckboxProps extends Omit<BoxProps, 'onChange' | 'children' | 'label'> {
  checked?: boolean;
  defaultChecked?: boolean;
  onChange?: (isChecked: boolean) => void;
  disabled?: boolean;
  /**
   * Shows a dash and reads as mixed, whatever the checked value is. A press does not clear it: it
   * flips the checked value, and the caller decides when this ends.
   */
  indeterminate?: boolean;
  size?: SelectionControlSize;
  /** The main text. */
  children?: ReactNode;
  /** What a screen reader says when there is no main text. */
  label?: string;
  subtext?: string;
  /** The row that holds box and texts. */
  ref?: Ref<HTMLElement>;
}

/**
 * `ref` goes to the row, `name` and `value` to the hidden input, and `css` with the remaining
 * props to the button.
 */
export function Checkbox({
  checked,
  defaultChecked = false,
  onChange,
  disabled = false,
  indeterminate = false,
  size = 'md',
  children,
  label,
  subtext,
  id,
  name,
  value = 'on',
  css,
  ref,
  ...props
}: CheckboxProps) {
  // Also names the texts: with `-label` added it is the id that aria-labelledby points to.
  const controlId = useGeneratedId('checkbox', id);
  const [isChecked, setIsChecked] = useUncontrolled({ value: checked, defaultValue: defaultChecked, onChange });
  const { isHovered, hoverHandlers } = useHover(disabled);
  const look = tokenMappers.checkbox(size);
  const isMarked = isChecked || indeterminate;
  const whileMarked = isHovered ? 'hoverChecked' : 'checked';
  const whileNot = isHovered ? 'hover' : 'default';
  // Disabled comes first: a checked box that is off takes the disabled colours and still shows its
  // mark. Otherwise a marked box under the pointer gives hoverChecked, and an empty one hover.
  const { borderColor, background, iconColor } = look[disabled ? 'disabled' : isMarked ? whileMarked : whileNot];
  const Mark = indeterminate ? GeneralRemove : GeneralTick;

  return (
    <Flex ref={ref} position="relative" {...hoverHandlers}>
      <HiddenInput type="checkbox" checked={isChecked} disabled={disabled} name={name} value={value} />
      <PlainButton
        id={controlId}
        role="checkbox"
        aria-checked={indeterminate ? 'mixed' : isChecked}
        aria-disabled={disabled}
        aria-labelledby={children ? `${controlId}-label` : undefined}
        aria-label={children ? undefined : label}
        tabIndex={disabled ? -1 : 0}
        flexShrink={0}
        width={look.width}
        height={look.height}
        top={children ? levelWithLabel[size] : 0}
        mt={size === 'xs' ? 2 : 0}
        borderRadius={size === 'xs' ? 'borderRadius010' : 'borderRadiusDefault'}
        borderStyle="solid"
        borderWidth="borderWidth010"
        borderColor={borderColor}
        bg={background}
        color={iconColor}
        cursor={disabled ? 'not-allowed' : 'pointer'}
        css={[touchArea(look.height, look.width), css]}
        onClick={() => {
          // The button is only aria-disabled, so the browser still delivers clicks, including
          // those from the texts.
          if (!disabled) setIsChecked(!isChecked);
        }}
        {...props}
      >
        {isMarked && <Mark width="100%" height="100%" aria-hidden />}
      </PlainButton>
      <ControlTexts
        controlId={controlId}
        size={size}
        disabled={disabled}
        label={children}
        subtext={subtext}
        pl={getGapSpace(size)}
      />
    </Flex>
  );
}
