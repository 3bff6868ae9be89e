/*
 * Draws the mark of a radio button as a single box whose border and background change with its
 * state. It holds no state and reacts to nothing itself.
 */
import { tokenMappers } from '../../styles/tokenMappers';
import { Box } from '../layout/Box';
import type { SelectionControlSize } from './selectionControlSizes';

interface RadioMarkProps {
  size: SelectionControlSize;
  selected: boolean;
  disabled: boolean;
  isFocused?: boolean;
}

/**
 * Rounds a square of up to 20 pixels a side into a full circle.
 */
const CORNER_RADIUS = 10;
/**
 * The thicker border leaves a smaller centre of background, which makes the selected ring.
 */
const SELECTED_BORDER_WIDTH = 3;

/** The circle that tells whether a choice is selected. */
export function RadioMark({ size, selected, disabled, isFocused = false }: RadioMarkProps) {
  const look = tokenMappers.radioButton(size);
  // Disabled goes before focus in both lists: selected, disabled and focused together give
  // `selectedDisabled`.
  const whileSelected = (disabled && 'selectedDisabled') || (isFocused && 'selectedFocus') || 'selected';
  const whileNot = (disabled && 'disabled') || (isFocused && 'focus') || 'default';
  const { borderColor, background } = look[selected ? whileSelected : whileNot];
  return (
    <Box
      width={look.width}
      height={look.height}
      flexShrink={0}
      borderRadius={CORNER_RADIUS}
      borderStyle="solid"
      borderWidth={selected ? SELECTED_BORDER_WIDTH : 'borderWidthDefault'}
      borderColor={borderColor}
      bg={background}
    />
  );
}
