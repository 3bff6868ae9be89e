import type { ComponentType } from 'react';
import { touchSlop } from '#/design-system/accessibility/touchSlop';
import type { BoxStyleProps } from '#/design-system/styles/talvoraStyleProps';
import { Icon, Pressable } from '#/design-system/talvora';
import type { DrawingProps } from '#/design-system/talvora/icon/drawing';

type Corners = 'borderTopLeftRadius' | 'borderTopRightRadius' | 'borderBottomLeftRadius' | 'borderBottomRightRadius';

interface StepperButtonProps extends Pick<BoxStyleProps, Corners | 'left' | 'right'> {
  onPress: () => void;
  icon: ComponentType<DrawingProps>;
  disabled: boolean;
  accessibilityLabel: string;
}

/** Its icon with the space on both sides. */
export const STEPPER_BUTTON_WIDTH = 32;

/** One end of a stepper; it lies over the value. */
export const StepperButton = ({ icon, disabled, ...props }: StepperButtonProps) => (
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
