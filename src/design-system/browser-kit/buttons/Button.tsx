/*
 * Draws a button with a label, an optional second line and icons, as a look laid over shared press
 * behaviour. ButtonPrimitive takes the press props and calls the function inside it with the
 * current state and the props for the element. That state and the caller's overrides go through
 * styleResolvers.button, whose result gives PlainButton its padding, border and colours. The
 * element props are spread last, so they win over what is set here.
 */
import type { ReactNode } from 'react';
import type { ButtonSize, ButtonVariant } from '../../styles/buttonStyle';
import { styleResolvers } from '../../styles/styleResolvers';
import type { Css } from '../layout/Box';
import { Flex } from '../layout/Flex';
import { touchArea } from '../styles/touchArea';
import { ButtonText, LabelText } from '../text/texts';
import { ButtonPrimitive, type PrimitiveProps } from './ButtonPrimitive';
import { Loader } from './Loader';
import { PlainButton } from './PlainButton';

interface ButtonProps extends Omit<PrimitiveProps, 'fill' | 'size' | 'label'> {
  label: string;
  /** A second, smaller line. */
  description?: string;
  variant?: ButtonVariant;
  size?: ButtonSize;
  /** As wide as its parent. */
  fill?: boolean;
  iconLeft?: ReactNode;
  iconRight?: ReactNode;
  overrides?: Parameters<typeof styleResolvers.button>[1];
  css?: Css;
}

/**
 * Both heights go only to touchArea; the drawn height follows from padding and text.
 */
const REGULAR_HEIGHT = 46;
const SMALL_HEIGHT = 36;

export function Button({
  label,
  description,
  variant,
  size = 'regular',
  fill,
  iconLeft,
  iconRight,
  overrides,
  css,
  ...props
}: ButtonProps) {
  const isSmall = size === 'small';
  // An anchor with an address has the role of a link, one without acts as a button. A role in
  // `props` wins, as it is spread afterwards.
  return (
    <ButtonPrimitive role={props.as === 'a' && props.href ? 'link' : 'button'} {...props}>
      {({ isDisabled, isLoading, isPressed, isHovered, isFocused }, buttonProps) => {
        // Disabled and loading arrive separately, so each can have its own look, although either
        // one stops presses and clears hover. An empty description counts as none.
        const look = styleResolvers.button(
          {
            variant,
            size,
            description: !!description,
            disabled: isDisabled,
            loading: isLoading,
            active: isPressed,
            hover: isHovered,
            focus: isFocused,
          },
          overrides,
        );
        const { spacing, contentSpacing } = look;
        // While loading, the content turns transparent instead of going away: it still takes up
        // its room, so the button keeps its width under the loader.
        return (
          <PlainButton
            display="flex"
            alignItems="center"
            justifyContent="center"
            py={spacing.y}
            px={spacing.x}
            borderStyle={look.borderStyle}
            borderWidth={look.borderWidth}
            borderColor={look.borderColor}
            borderRadius={look.cornerRadius}
            bg={look.colour}
            color={look.contentColour}
            width={fill ? '100%' : undefined}
            textAlign="center"
            cursor={isDisabled || isLoading ? 'not-allowed' : 'pointer'}
            css={[touchArea(isSmall ? SMALL_HEIGHT : REGULAR_HEIGHT), css]}
            {...buttonProps}
          >
            {isLoading && (
              <Flex position="absolute" top={0} right={0} bottom={0} left={0} align="center" justify="center">
                <Loader size="sm" />
              </Flex>
            )}
            <Flex align="center" justify="center" gap={contentSpacing.x} opacity={isLoading ? 0 : 1}>
              {iconLeft}
              <Flex direction="column" align="center" gap={contentSpacing.y}>
                <ButtonText size={isSmall ? 'md' : 'lg'}>{label}</ButtonText>
                {description && <LabelText size={isSmall ? 'sm' : 'md'}>{description}</LabelText>}
              </Flex>
              {iconRight}
            </Flex>
          </PlainButton>
        );
      }}
    </ButtonPrimitive>
  );
}
