/*
 * Draws a short value in a bubble whose colours and measures come from a style resolver. The
 * resolved size is both the height and the least width, so short text leaves it round and longer
 * text stretches it sideways.
 */
import { styleResolvers } from '../../styles/styleResolvers';
import { Flex, type FlexProps } from '../layout/Flex';
import { BodyText } from '../text/BodyText';

export interface BadgeProps extends Omit<FlexProps, 'children'> {
  /**
   * Only numbers are capped; a string is shown as given.
   */
  value?: number | string;
  disabled?: boolean;
  overrides?: Parameters<typeof styleResolvers.badge>[1];
}

const HIGHEST_COUNT = 999;

/** A count in a bubble: round for one digit, wider for more. */
export function Badge({ value, disabled = false, overrides, ...props }: BadgeProps) {
  const look = styleResolvers.badge({ disabled }, overrides);
  // 999 stays `999` and 1000 becomes `999+`, while the string `1000` is left alone.
  const text = typeof value === 'number' && value > HIGHEST_COUNT ? `${HIGHEST_COUNT}+` : value;
  return (
    <Flex
      align="center"
      justify="center"
      alignSelf="center"
      flexGrow={0}
      flexShrink={0}
      bg={look.colour}
      borderColor={look.borderColor}
      borderRadius={look.cornerRadius}
      borderStyle={look.borderStyle}
      borderWidth={look.borderWidth}
      height={look.size}
      minWidth={look.size}
      px={look.spacing}
      textAlign="center"
      {...props}
    >
      <BodyText size="xs" strong color={look.contentColour}>
        {text}
      </BodyText>
    </Flex>
  );
}
