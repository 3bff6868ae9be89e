/*
 * Draws a check box with its texts as one touchable row, so a press on the label counts too. It
 * keeps no checked state: a press reports the opposite of `checked`, and the box changes once the
 * caller passes the new value back. Size tokens give the measures, and one state name, chosen from
 * hover, disabled and marked, gives the colours.
 */
import type { ReactNode } from 'react';
import { touchSlop } from '../../accessibility/touchSlop';
import { tokenMappers } from '../../styles/tokenMappers';
import { GeneralRemove, GeneralTick } from '../icon/generalIcons';
import { Icon } from '../icon/Icon';
import { Flex } from '../layout/Flex';
import { Touchable, type TouchableProps } from '../press/Touchable';
import { usePointerHover } from '../press/usePointerHover';
import { ControlTexts } from './ControlTexts';
import { getGapSpace, isRoomy, levelWithLabel, type SelectionControlSize } from './selectionControlSizes';

/**
 * The remaining props are spread last on the touchable, so an `onPress` given by a caller replaces
 * the toggle and `onChange` is no longer called.
 */
export interface CheckboxProps extends Omit<TouchableProps, 'children' | 'disabled'> {
  checked?: boolean;
  indeterminate?: boolean;
  disabled?: boolean;
  size?: SelectionControlSize;
  /** The label. */
  children?: ReactNode;
  subtext?: string;
  /** Gets the new value. The caller passes it back as `checked`. */
  onChange?: (isChecked: boolean) => void;
}

/**
 * For `lg` and `md` only; the smaller sizes draw the mark as wide as the box itself.
 */
const MARK_SIZE = 20;

export function Checkbox({
  checked = false,
  indeterminate = false,
  disabled = false,
  size = 'md',
  children,
  subtext,
  onChange,
  ...props
}: CheckboxProps) {
  const { isHovered, hoverHandlers } = usePointerHover(disabled);
  const look = tokenMappers.checkbox(size);
  // The small boxes would cut its ends.
  const markSize = isRoomy(size) ? MARK_SIZE : look.width;
  // An indeterminate box takes the checked colours but shows the other icon, even when `checked`
  // is true as well. A press still goes by `checked` alone: indeterminate and unchecked asks for
  // true.
  const isMarked = checked || indeterminate;
  // The first match wins, so the order matters. A checked box under the pointer takes the `hover`
  // colours and keeps its mark; a disabled checked one without hover takes `disabled`, not
  // `checked`.
  const state = (isHovered && 'hover') || (disabled && 'disabled') || (isMarked && 'checked') || 'default';
  const { borderColor, background, iconColor } = look[state];

  return (
    <Touchable
      activeOpacity={1}
      flexDirection="row"
      accessibilityRole="checkbox"
      accessibilityState={{ checked, disabled }}
      disabled={disabled}
      hitSlop={touchSlop(look.height, look.width)}
      {...hoverHandlers}
      onPress={() => onChange?.(!checked)}
      {...props}
    >
      <Flex
        align="center"
        justify="center"
        flexShrink={0}
        width={look.width}
        height={look.height}
        mr={getGapSpace(size)}
        mt={size === 'xs' ? 'space05' : 'space0'}
        top={children === undefined ? 0 : levelWithLabel[size]}
        overflow="hidden"
        borderRadius={size === 'xs' ? 'borderRadius010' : 'borderRadiusDefault'}
        borderWidth="borderWidthDefault"
        borderColor={borderColor}
        bg={background}
      >
        {isMarked && (
          <Icon as={indeterminate ? GeneralRemove : GeneralTick} width={markSize} height={markSize} color={iconColor} />
        )}
      </Flex>
      <ControlTexts size={size} disabled={disabled} label={children} subtext={subtext} />
    </Touchable>
  );
}
