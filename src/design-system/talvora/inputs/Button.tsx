/*
 * Draws a button on top of `Pressable` and hands its press, hover and focus state to a style
 * resolver at each draw. The resolved look feeds the box, the texts, the icons and the spinner, so
 * the colours of one state change together. Loading blocks presses just as `disabled` does, but
 * the resolver is told of it separately and can style the two differently.
 */
import type { ReactElement } from 'react';
import { touchSlop } from '../../accessibility/touchSlop';
import type { ButtonSize, ButtonVariant } from '../../styles/buttonStyle';
import { styleResolvers } from '../../styles/styleResolvers';
import { IconWithColor } from '../icon/IconWithColor';
import { Box } from '../layout/Box';
import { Flex } from '../layout/Flex';
import { Loader } from '../layout/Loader';
import { Pressable, type PressableProps } from '../press/Pressable';
import { useTheme } from '../TalvoraProvider';
import { ButtonText } from '../text/ButtonText';
import { LabelText } from '../text/LabelText';

/**
 * `isDisabled` is left out because the button works it out from `disabled` and `loading`; callers
 * set those two instead.
 */
export interface ButtonProps extends Omit<PressableProps, 'children' | 'isDisabled'> {
  label: string;
  /** A second, smaller line. */
  description?: string;
  variant?: ButtonVariant;
  size?: ButtonSize;
  disabled?: boolean;
  /** A spinner in place of the content; the button keeps its size. */
  loading?: boolean;
  /** As wide as its parent. */
  fill?: boolean;
  iconLeft?: ReactElement<{ color?: string }>;
  iconRight?: ReactElement<{ color?: string }>;
  /**
   * Typed from the resolver's second parameter, so it accepts whatever the resolver accepts.
   */
  overrides?: Parameters<typeof styleResolvers.button>[1];
}

/**
 * Tells `touchSlop` how high a small button is; it doesn't set that height. If the small style's
 * height changes, this number has to follow, or the touch area no longer fits.
 */
const SMALL_HEIGHT = 36;
/** An icon doesn't make the button higher. */
const beside = { height: 0, justifyContent: 'center' } as const;

export function Button({
  label,
  description,
  variant,
  size = 'regular',
  disabled = false,
  loading = false,
  fill = false,
  iconLeft,
  iconRight,
  overrides,
  ...props
}: ButtonProps) {
  const theme = useTheme();
  // Picks the smaller pair of texts, `md` over `sm` instead of `lg` over `md`, and turns on the
  // extra touch area. Every size other than `small` takes the larger pair and no `hitSlop`.
  const isSmall = size === 'small';
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityState={{ disabled: disabled || loading, busy: loading }}
      isDisabled={disabled || loading}
      hitSlop={isSmall ? touchSlop(SMALL_HEIGHT) : undefined}
      flexShrink={1}
      width={fill ? '100%' : undefined}
      {...props}
    >
      {({ isDisabled, isPressed, isHovered, isFocused }) => {
        // Resolved inside the render function because pressed, hovered and focused are known only
        // there. The description goes in as a boolean: the look depends on whether there is a
        // second line, not on its words.
        const look = styleResolvers.button(
          {
            variant,
            size,
            description: !!description,
            disabled: isDisabled,
            loading,
            active: isPressed,
            hover: isHovered,
            focus: isFocused,
          },
          overrides,
        );
        // The box passes `contentColour` on to the texts and the spinner inside it, while the
        // icons get it as a prop. While loading, the content stays laid out at opacity 0 under the
        // absolutely placed spinner, so it still gives the button its width and height.
        const { spacing, contentSpacing, contentColour } = look;
        return (
          <Box
            position="relative"
            flexGrow={1}
            justifyContent="center"
            py={spacing.y}
            px={spacing.x}
            borderStyle={look.borderStyle}
            borderWidth={look.borderWidth}
            borderRadius={look.cornerRadius}
            borderColor={look.borderColor}
            bg={look.colour}
            color={contentColour}
          >
            {loading && (
              <Flex position="absolute" top={0} right={0} bottom={0} left={0} align="center" justify="center">
                <Loader size="sm" />
              </Flex>
            )}
            <Flex align="center" justify="center" gap={contentSpacing.x} opacity={loading ? 0 : 1}>
              {iconLeft && (
                <Box {...beside}>
                  <IconWithColor theme={theme} icon={iconLeft} color={contentColour} />
                </Box>
              )}
              <Flex direction="column" align="center" justify="center" gap={contentSpacing.y} textAlign="center">
                <ButtonText size={isSmall ? 'md' : 'lg'}>{label}</ButtonText>
                {description && <LabelText size={isSmall ? 'sm' : 'md'}>{description}</LabelText>}
              </Flex>
              {iconRight && (
                <Box {...beside}>
                  <IconWithColor theme={theme} icon={iconRight} color={contentColour} />
                </Box>
              )}
            </Flex>
          </Box>
        );
      }}
    </Pressable>
  );
}
