import { BodyText, Flex } from '#/design-system/talvora';
import { GeneralAdd, GeneralRemove } from '#/design-system/talvora/icon/generalIcons';
import { STEPPER_BUTTON_WIDTH, StepperButton } from './StepperButton';
import { useStepper } from './useStepper';

export const DEFAULT_STEPPER_A11Y_LABELS = { minusButton: 'Decrease', plusButton: 'Increase' };
export const COMPACT_STEPPER_HEIGHT = 36;
export const COMPACT_STEPPER_WIDTH = 128;

interface StepperProps<Value extends string | number> {
  /** Gets the value that the customer has stepped to. */
  onChange: (value: Value) => void;
  disabled?: boolean;
  values?: readonly Value[];
  startIndex: number;
  accessibilityLabels?: typeof DEFAULT_STEPPER_A11Y_LABELS;
}

const roundLeft = { borderTopLeftRadius: 'borderRadiusCircle', borderBottomLeftRadius: 'borderRadiusCircle' } as const;
const roundRight = {
  borderTopRightRadius: 'borderRadiusCircle',
  borderBottomRightRadius: 'borderRadiusCircle',
} as const;

/** Steps through a few values, such as the lines of a market. */
export function Stepper<Value extends string | number>({
  onChange,
  disabled = false,
  values = [],
  startIndex,
  accessibilityLabels = DEFAULT_STEPPER_A11Y_LABELS,
}: StepperProps<Value>) {
  const stepper = useStepper({ onChange, disabled, values, startIndex });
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
