/*
 * Draws a pressable capsule from a mix of texts and icons, with an optional count at its end. One
 * resolver turns the selected, disabled, hovered, inverse and large flags into a single look, from
 * which the capsule, its contents and the press area all take their measures. Children are
 * restyled one by one to fit that look. A count of 0 or none draws no badge.
 */
import { Children, isValidElement, type ReactNode } from 'react';
import { touchSlop } from '../../accessibility/touchSlop';
import { styleResolvers } from '../../styles/styleResolvers';
import { Icon, type IconProps } from '../icon/Icon';
import { Flex } from '../layout/Flex';
import { Touchable, type TouchableProps } from '../press/Touchable';
import { usePointerHover } from '../press/usePointerHover';
import { BodyText } from '../text/BodyText';
import { Badge } from './Badge';

export interface PillProps extends Omit<TouchableProps, 'children' | 'disabled'> {
  /** Texts and icons. An `Icon` marked `customIcon` keeps its own colour and size. */
  children?: ReactNode;
  /** What a screen reader says. */
  label?: string;
  selected?: boolean;
  disabled?: boolean;
  /** On a dark band. */
  inverse?: boolean;
  large?: boolean;
  /** In a bubble behind the content; 0 shows none. */
  count?: number;
}

/** A choice in a row of filters. */
export function Pill({
  children,
  label,
  selected = false,
  disabled = false,
  inverse = false,
  large = false,
  count,
  ...props
}: PillProps) {
  // The hook is told about `disabled`, so a pill that gets disabled under the pointer loses its
  // hover look at once.
  const { isHovered, hoverHandlers } = usePointerHover(disabled);
  const look = styleResolvers.pill({ inverse, selected, disabled, hovered: isHovered, large });
  return (
    <Flex flexShrink={0}>
      <Touchable
        activeOpacity={1}
        accessibilityRole="button"
        accessibilityState={{ selected, disabled }}
        accessibilityLabel={label}
        disabled={disabled}
        hitSlop={touchSlop(look.height)}
        {...hoverHandlers}
        {...props}
      >
        <Flex
          align="center"
          bg={look.colour}
          borderRadius={look.cornerRadius}
          gap={look.contentSpacing}
          height={look.height}
          px={look.spacing}
        >
          {Children.map(children, (child) => {
            // `Children.map` hands over null for `undefined` and booleans too, so a child such as
            // `{flag && <Icon />}` leaves no empty text behind.
            if (child == null) return null;
            // Only a direct `Icon` child matches; one inside a fragment or another component falls
            // through to the text below. The look's colour and size follow the child's props and
            // so replace them.
            if (isValidElement<IconProps>(child) && child.type === Icon && !child.props.customIcon) {
              return <Icon {...child.props} color={look.contentColour} size={look.iconSize} />;
            }
            return (
              <BodyText size={look.labelSize} strong color={look.contentColour} mb={-1}>
                {child}
              </BodyText>
            );
          })}
          {!!count && <Badge value={count} disabled={disabled} mr={look.countSpacingOffset} />}
        </Flex>
      </Touchable>
    </Flex>
  );
}
