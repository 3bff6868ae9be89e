import { useState } from 'react';
import { touchSlop } from '../../accessibility/touchSlop';
import { tokenMappers } from '../../styles/tokenMappers';
import { Box } from '../layout/Box';
import { Touchable, type TouchableProps } from '../press/Touchable';
import { ControlTexts } from './ControlTexts';
import { getGapSpace, levelWithLabel, type SelectionControlSize } from './selectionControlSizes';

export interface RadioButtonProps extends Omit<TouchableProps, 'children' | 'disabled' | 'onPress'> {
  selected?: boolean;
  disabled?: boolean;
  size?: SelectionControlSize;
  label?: string;
  subtext?: string;
  onChange?: TouchableProps['onPress'];
}

const CORNER_RADIUS = 10;
const SELECTED_BORDER_WIDTH = 3;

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
  const [isFocused, setIsFocused] = useState(false);
  const look = tokenMappers.radioButton(size);
  const whileSelected = (disabled && 'selectedDisabled') || (isFocused && 'selectedFocus') || 'selected';
  const whileNot = (disabled && 'disabled') || (isFocused && 'focus') || 'default';
  const { borderColor, background } = look[selected ? whileSelected : whileNot];

  return (
    <Touchable
      activeOpacity={1}
      flexDirection="row"
      accessibilityRole="radio"
      accessibilityState={{ checked: selected, disabled }}
      accessibilityLabel={label}
      disabled={disabled}
      hitSlop={touchSlop(look.height, look.width)}
      // The mark shows the focus.
      style={{ outlineWidth: 0, outlineStyle: 'solid' }}
      onFocus={() => setIsFocused(true)}
      onBlur={() => setIsFocused(false)}
      onPress={onChange}
      {...props}
    >
      <Box
        width={look.width}
        height={look.height}
        flexShrink={0}
        mr={getGapSpace(size)}
        mt={size === 'xs' ? 'space05' : 'space0'}
        top={label ? levelWithLabel[size] : 0}
        borderRadius={CORNER_RADIUS}
        borderStyle="solid"
        borderWidth={selected ? SELECTED_BORDER_WIDTH : 'borderWidthDefault'}
        borderColor={borderColor}
        bg={background}
      />
      <ControlTexts flex={1} size={size} disabled={disabled} label={label} subtext={subtext} />
    </Touchable>
  );
}
