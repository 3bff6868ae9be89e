/*
 * Draws an on/off switch as a button with a sliding knob, and mirrors its state in a hidden
 * checkbox for forms. A press flips `isOn`, which moves the knob, sets `aria-checked` and ticks
 * the checkbox together. Colours follow one state name chosen by priority, while the knob's place
 * depends on `isOn` and hover alone.
 */
import { useState, type Ref } from 'react';
import { tokenMappers } from '../../styles/tokenMappers';
import { useUncontrolled } from '../../talvora/useUncontrolled';
import { PlainButton } from '../buttons/PlainButton';
import { GeneralCross, GeneralTick } from '../icons/iconSet';
import { Box, type BoxProps } from '../layout/Box';
import { Flex } from '../layout/Flex';
import { touchArea } from '../styles/touchArea';
import { BodyText } from '../text/texts';
import { useHover } from '../useHover';
import { HiddenInput } from './HiddenInput';
import { useGeneratedId } from './useGeneratedId';

interface SwitchProps extends Omit<BoxProps, 'onChange' | 'children' | 'label'> {
  on?: boolean;
  defaultOn?: boolean;
  onChange?: (isOn: boolean) => void;
  disabled?: boolean;
  label?: string;
  /** Where the label stands; a hidden one is for screen readers only. */
  labelPosition?: 'left' | 'right' | 'hidden';
  hideIcons?: boolean;
  /** The row that holds track and label. */
  ref?: Ref<HTMLElement>;
}

const track = { width: 48, height: 28 };
/**
 * Leaves 2 pixels at the edges: 2 + 24 + 2 fills the height of 28, and at the far end 22 + 24 + 2
 * fills the width of 48. A change of size here or in `track` needs new numbers in `knobLeft`.
 */
const knob = { size: 24, rest: 2 };

/**
 * Hover nudges the knob 2 pixels towards the side a press would send it to: 22 to 20 when on, 2 to
 * 4 when off.
 */
function knobLeft(isOn: boolean, isHovered: boolean) {
  if (isOn) return isHovered ? 20 : 22;
  return isHovered ? 4 : knob.rest;
}

/**
 * Further props go to the button after its own, so one of the same name, such as `onFocus`,
 * replaces what is set here.
 */
export function Switch({
  on,
  defaultOn = false,
  onChange,
  disabled = false,
  label,
  labelPosition = 'right',
  hideIcons = false,
  id,
  name,
  value = 'on',
  css,
  ref,
  ...props
}: SwitchProps) {
  const controlId = useGeneratedId('switch', id);
  const [isOn, setIsOn] = useUncontrolled({ value: on, defaultValue: defaultOn, onChange });
  const [isFocused, setIsFocused] = useState(false);
  const { isHovered, hoverHandlers } = useHover(disabled);
  // An enabled switch that is on stays `checked` even when focused or hovered; those two count
  // only while it is off.
  const state =
    (disabled && 'disabled') || (isOn && 'checked') || (isFocused && 'focus') || (isHovered && 'hover') || 'default';
  const look = tokenMappers.switch()[state];
  const cursor = disabled ? 'not-allowed' : 'pointer';
  // False for a hidden label, so neither of the two places below draws it; the button's
  // `aria-label` still carries the text.
  const shownLabel = labelPosition !== 'hidden' && label && (
    <BodyText as="label" htmlFor={controlId} color="contentDefault" mt={4} cursor={cursor}>
      {label}
    </BodyText>
  );

  return (
    <Flex ref={ref} gap="space2" width="fit-content" position="relative">
      {labelPosition !== 'right' && shownLabel}
      <Box flexShrink={0} width={track.width} height={track.height}>
        <PlainButton
          id={controlId}
          role="switch"
          aria-label={label}
          aria-checked={isOn}
          aria-disabled={disabled}
          position="relative"
          width="100%"
          height="100%"
          px="space1"
          borderRadius="borderRadiusCircle"
          bg={look.background}
          color={look.iconColor}
          transition="standard"
          cursor={cursor}
          css={[touchArea(track.height, track.width), css]}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          onClick={() => {
            // Needed because `aria-disabled` alone does not stop clicks.
            if (!disabled) setIsOn(!isOn);
          }}
          {...hoverHandlers}
          {...props}
        >
          <Box
            position="absolute"
            zIndex="low"
            top={knob.rest}
            left={knobLeft(isOn, isHovered)}
            width={knob.size}
            height={knob.size}
            borderRadius="borderRadiusCircle"
            bg="coreWhite"
            transition="standard"
          />
          {!hideIcons && (
            <Flex justify="space-between" aria-hidden>
              <GeneralTick />
              <GeneralCross />
            </Flex>
          )}
        </PlainButton>
      </Box>
      <HiddenInput type="checkbox" checked={isOn} disabled={disabled} name={name} value={value} />
      {labelPosition === 'right' && shownLabel}
    </Flex>
  );
}
