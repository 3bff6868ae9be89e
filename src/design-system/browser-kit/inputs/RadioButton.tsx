/*
 * Draws a radio button as a styled button with the role `radio`, next to a hidden native input
 * that carries name, value and checked state into a form. One `isSelected` feeds both, so what is
 * seen and what is submitted agree. Hover is taken from the whole row and focus from the button,
 * and together with `disabled` they choose the colours.
 */
import { useState, type Ref } from 'react';
import { tokenMappers } from '../../styles/tokenMappers';
import { getGapSpace, levelWithLabel, type SelectionControlSize } from '../../talvora/inputs/selectionControlSizes';
import { useUncontrolled } from '../../talvora/useUncontrolled';
import { PlainButton } from '../buttons/PlainButton';
import type { BoxProps } from '../layout/Box';
import { Flex } from '../layout/Flex';
import { touchArea } from '../styles/touchArea';
import { useHover } from '../useHover';
import { ControlTexts } from './ControlTexts';
import { HiddenInput } from './HiddenInput';
import { useGeneratedId } from './useGeneratedId';

interface RadioButtonProps extends Omit<BoxProps, 'onChange' | 'children' | 'label'> {
  selected?: boolean;
  defaultSelected?: boolean;
  onChange?: (isSelected: boolean) => void;
  disabled?: boolean;
  size?: SelectionControlSize;
  /** The main text. */
  label?: string;
  subtext?: string;
  /** The row that holds circle and texts. */
  ref?: Ref<HTMLElement>;
}

/**
 * No separate dot is drawn: the thicker border round the background is the mark, along with the
 * colours.
 */
const SELECTED_BORDER_WIDTH = 3;

export function RadioButton({
  selected,
  defaultSelected = false,
  onChange,
  disabled = false,
  size = 'md',
  label,
  subtext,
  id,
  name,
  value,
  css,
  ref,
  ...props
}: RadioButtonProps) {
  // Goes to the button and not to the hidden input. The texts get the same id, since the button
  // looks for its label under this id with "-label" added.
  const controlId = useGeneratedId('radio', id);
  const [isSelected, setIsSelected] = useUncontrolled({ value: selected, defaultValue: defaultSelected, onChange });
  const [isFocused, setIsFocused] = useState(false);
  const { isHovered, hoverHandlers } = useHover(disabled);
  const look = tokenMappers.radioButton(size);
  const isTouched = isFocused || isHovered;
  // Disabled beats focus and hover: a selected, hovered button takes `selectedFocus`, but
  // `selectedDisabled` once it is disabled.
  const whileSelected = (disabled && 'selectedDisabled') || (isTouched && 'selectedFocus') || 'selected';
  const whileNot = (disabled && 'disabled') || (isTouched && 'focus') || 'default';
  const { borderColor, background } = look[isSelected ? whileSelected : whileNot];

  // Relative, because the hidden input is placed absolutely in this row; further props go to that
  // input and not to the button.
  return (
    <Flex ref={ref} position="relative" {...hoverHandlers}>
      <HiddenInput type="radio" checked={isSelected} disabled={disabled} name={name} value={value} {...props} />
      <PlainButton
        id={controlId}
        role="radio"
        aria-checked={isSelected}
        aria-disabled={disabled}
        aria-labelledby={`${controlId}-label`}
        tabIndex={disabled ? -1 : 0}
        flexShrink={0}
        width={look.width}
        height={look.height}
        top={label ? levelWithLabel[size] : 0}
        mr={getGapSpace(size)}
        mt={size === 'xs' ? 'space05' : 'space0'}
        borderRadius="borderRadiusCircle"
        borderStyle="solid"
        borderWidth={isSelected ? SELECTED_BORDER_WIDTH : 'borderWidthDefault'}
        borderColor={borderColor}
        bg={background}
        cursor={disabled ? 'not-allowed' : 'pointer'}
        css={[touchArea(look.height, look.width), css]}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        onClick={() => {
          // `aria-disabled` does not stop clicks, so the check must stay. Nothing here sets false,
          // so a press never unselects.
          if (!disabled) setIsSelected(true);
        }}
      />
      <ControlTexts controlId={controlId} size={size} disabled={disabled} label={label} subtext={subtext} />
    </Flex>
  );
}
