import { Children, isValidElement, type ReactNode } from 'react';
import { styleResolvers } from '../../styles/styleResolvers';
import { Icon, type IconProps } from '../../talvora/icon/Icon';
import { Badge } from '../../talvora/messages/Badge';
import { PlainButton } from '../buttons/PlainButton';
import type { BoxProps } from '../layout/Box';
import { Flex, type FlexProps } from '../layout/Flex';
import { touchArea } from '../styles/touchArea';
import { BodyText } from '../text/texts';
import { useHover } from '../useHover';

interface PillProps extends Omit<BoxProps, 'id' | 'onClick' | 'label' | 'selected'> {
  id?: string;
  /** Texts and icons. An `Icon` marked `customIcon` keeps its own colour and size. */
  children?: ReactNode;
  /** What a screen reader says. */
  label?: string;
  selected?: boolean;
  disabled?: boolean;
  /** In a bubble behind the content; 0 shows none. */
  count?: number;
  large?: boolean;
  /** On a dark surface. */
  inverse?: boolean;
  onClick?: (id: string | undefined) => void;
}

/** A choice in a row of filters. */
export function Pill({
  id,
  children,
  label,
  selected = false,
  disabled = false,
  count,
  large = false,
  inverse = false,
  onClick,
  css,
  ...props
}: PillProps) {
  const { isHovered, hoverHandlers } = useHover(disabled);
  const look = styleResolvers.pill({ inverse, selected, disabled, hovered: isHovered, large });
  return (
    <PlainButton
      id={id}
      aria-disabled={disabled}
      aria-label={label}
      aria-pressed={selected}
      display="flex"
      alignItems="center"
      justifyContent="center"
      flexShrink={0}
      gap={look.contentSpacing}
      height={look.height}
      px={look.spacing}
      borderRadius={look.cornerRadius}
      bg={look.colour}
      cursor={disabled ? 'not-allowed' : 'pointer'}
      css={[touchArea(look.height), css]}
      onClick={() => {
        if (!disabled) onClick?.(id);
      }}
      {...hoverHandlers}
      {...props}
    >
      {Children.map(children, (child) => {
        if (child == null) return null;
        if (isValidElement<IconProps>(child) && child.type === Icon && !child.props.customIcon) {
          return <Icon {...child.props} color={look.contentColour} size={look.iconSize} />;
        }
        return (
          <BodyText size={look.labelSize} strong color={look.contentColour} lineHeight="1">
            {child}
          </BodyText>
        );
      })}
      {!!count && <Badge value={count} disabled={disabled} mr={look.countSpacingOffset} />}
    </PlainButton>
  );
}

/** A row of pills. */
export const PillGroup = (props: FlexProps) => <Flex role="group" gap="space2" {...props} />;
