/*
 * Draws a radio button as a touchable row of mark and texts. Whether it is selected comes from the
 * caller; the one thing kept here is focus, which the row receives and `RadioMark` draws.
 */
import { useState } from 'react';
import { touchSlop } from '../../accessibility/touchSlop';
import { tokenMappers } from '../../styles/tokenMappers';
import { Box } from '../layout/Box';
import { Touchable, type TouchableProps } from '../press/Touchable';
import { ControlTexts } from './ControlTexts';
import { RadioMark } from './RadioMark';
import { getGapSpace, levelWithLabel, type SelectionControlSize } from './selectionControlSizes';

/**
 * `onPress` is left out because `onChange` takes its place. It gets the press event, not a value,
 * and is also called when the button is already selected, so the caller has to know which choice
 * it belongs to.
 */
export interface RadioButtonProps extends Omit<TouchableProps, 'children' | 'disabled' | 'onPress'> {
  selected?: boolean;
  disabled?: boolean;
  size?: SelectionControlSize;
  label?: string;
  subtext?: string;
  onChange?: TouchableProps['onPress'];
}

/** One choice of several. The caller keeps which one is selected. */
export function RadioButton({
  selected = false,
  disabled = false,
  size = 'md',
  label,
  subtext,
  onChange,
  ...props
}: RadioButtonProps) {
  // The row's own outline is switched off, so this state is what makes focus visible. An
  // `onFocus`, `onBlur` or `style` among the remaining props replaces the one set here, since
  // those are spread last.
  const [isFocused, setIsFocused] = useState(false);
  // The same tokens size the mark, so the touch area is worked out from what is really drawn.
  const { width, height } = tokenMappers.radioButton(size);

  return (
    <Touchable
      activeOpacity={1}
      flexDirection="row"
      accessibilityRole="radio"
      accessibilityState={{ checked: selected, disabled }}
      accessibilityLabel={label}
      disabled={disabled}
      hitSlop={touchSlop(height, width)}
      // The mark shows the focus.
      style={{ outlineWidth: 0, outlineStyle: 'solid' }}
      onFocus={() => setIsFocused(true)}
      onBlur={() => setIsFocused(false)}
      onPress={onChange}
      {...props}
    >
      <Box mr={getGapSpace(size)} mt={size === 'xs' ? 'space05' : 'space0'} top={label ? levelWithLabel[size] : 0}>
        <RadioMark size={size} selected={selected} disabled={disabled} isFocused={isFocused} />
      </Box>
      <ControlTexts flex={1} size={size} disabled={disabled} label={label} subtext={subtext} />
    </Touchable>
  );
}
