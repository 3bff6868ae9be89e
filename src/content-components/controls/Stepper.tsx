import { type ComponentType, useState } from 'react';
import { touchSlop } from '#/design-system/accessibility/touchSlop';
import type { BoxStyleProps } from '#/design-system/styles/talvoraStyleProps';
import { BodyText, Flex, Icon, Pressable } from '#/design-system/talvora';
import type { DrawingProps } from '#/design-system/talvora/icon/drawing';
import { GeneralAdd, GeneralRemove } from '#/design-system/talvora/icon/generalIcons';

interface StepperOptions<Value> {
  /** Gets the value that the customer has stepped to. */
  onChange: (value: Value) => void;
  disabled?: boolean;
  values?: readonly Value[];
  startIndex: number;
}

/** Steps through a list of values, which may change meanwhile, from one end to the other. */
function useStepper<Value>({ onChange, disabled = false, values = [], startIndex }: StepperOptions<Value>) {
  const [position, setPosition] = useState(startIndex);
  const last = values.length - 1;
  const index = Math.max(0, Math.min(position, last));

  function stepTo(next: number) {
    const value = values[next];
    if (disabled || value === undefined) return;
    setPosition(next);
    onChange(value);
  }
  return {
    currentValue: values[index],
    isMinusDisabled: disabled || index === 0,
    isPlusDisabled: disabled || index >= last,
    handleMinusPressed: () => stepTo(index - 1),
    handlePlusPressed: () => stepTo(index + 1),
  };
}

type Corners = 'borderTopLeftRadius' | 'borderTopRightRadius' | 'borderBottomLeftRadius' | 'borderBottomRightRadius';

interface StepperButtonProps extends Pick<BoxStyleProps, Corners | 'left' | 'right'> {
  onPress: () => void;
  icon: ComponentType<DrawingProps>;
  disabled: boolean;
  accessibilityLabel: string;
}

/** Its icon with the space on both sides. */
const STEPPER_BUTTON_WIDTH = 32;

/** One end of a stepper; it lies over the value. */
const StepperButton = ({ icon, disabled, ...props }: StepperButtonProps) => (
  <Pressable
    {...props}
    position="absolute"
    top={0}
    bottom={0}
    justifyContent="center"
    p="space2"
    isDisabled={disabled}
    _pressed={{ bg: 'componentPillPrimaryBackgroundHover' }}
    accessibilityRole="button"
    accessibilityState={{ disabled }}
    hitSlop={touchSlop(STEPPER_BUTTON_WIDTH, STEPPER_BUTTON_WIDTH)}
  >
    <Icon as={icon} size="sm" color={disabled ? 'contentDisabled' : 'linkDefaultBase'} />
  </Pressable>
);

export const DEFAULT_STEPPER_A11Y_LABELS = { minusButton: 'Decrease', plusButton: 'Increase' };
export const COMPACT_STEPPER_HEIGHT = 36;
export const COMPACT_STEPPER_WIDTH = 128;

interface StepperProps<Value extends string | number> extends StepperOptions<Value> {
  accessibilityLabels?: typeof DEFAULT_STEPPER_A11Y_LABELS;
}

const roundLeft = { borderTopLeftRadius: 'borderRadiusCircle', borderBottomLeftRadius: 'borderRadiusCircle' } as const;
const roundRight = {
  borderTopRightRadius: 'borderRadiusCircle',
  borderBottomRightRadius: 'borderRadiusCircle',
} as const;

/** Steps through a few values, such as the lines of a market. */
export function Stepper<Value extends string | number>({
  accessibilityLabels = DEFAULT_STEPPER_A11Y_LABELS,
  ...options
}: StepperProps<Value>) {
  const { disabled = false } = options;
  const stepper = useStepper(options);
  return (
    <Flex
      height={COMPACT_STEPPER_HEIGHT}
      width={COMPACT_STEPPER_WIDTH}
      align="center"
      justify="center"
      px={STEPPER_BUTTON_WIDTH}
      borderRadius="borderRadiusCircle"
      bg="componentPillPrimaryBackgroundBase"
    >
      <BodyText
        strong
        numberOfLines={1}
        color={disabled ? 'contentDisabled' : 'componentPillPrimaryContentBase'}
        accessibilityLiveRegion="polite"
      >
        {stepper.currentValue}
      </BodyText>
      <StepperButton
        {...roundLeft}
        left={0}
        icon={GeneralRemove}
        disabled={stepper.isMinusDisabled}
        accessibilityLabel={accessibilityLabels.minusButton}
        onPress={stepper.handleMinusPressed}
      />
      <StepperButton
        {...roundRight}
        right={0}
        icon={GeneralAdd}
        disabled={stepper.isPlusDisabled}
        accessibilityLabel={accessibilityLabels.plusButton}
        onPress={stepper.handlePlusPressed}
      />
    </Flex>
  );
}
