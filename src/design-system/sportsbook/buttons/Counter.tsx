/*
 * Draws a ready-made count text as a bubble; capping the number is left to whoever makes the
 * string. The text `99+` gets side padding, others rely on the least width.
 */
import { Column } from '../layout/Column';
import type { BackgroundColor, BorderColor, Space, TextColor } from '../styles/styleProps';
import { Text } from '../text/Text';

interface CounterProps {
  /** Usually made by `tabCounter`. */
  counter?: string;
  color?: TextColor;
  backgroundColor?: BackgroundColor;
  marginLeft?: Space;
  /** Height and least width. */
  size?: number;
  /**
   * Change it together with `size`: both default to 18, so the line is as high as the bubble.
   */
  lineHeight?: number;
  borderRadius?: number;
  borderWidth?: number;
  borderColor?: BorderColor;
}

/** A bubble with a count. */
export function Counter({
  counter,
  color = 'copyDarkBackground',
  backgroundColor = 'error',
  marginLeft = 'smaller',
  size = 18,
  lineHeight = 18,
  borderRadius = 12,
  borderWidth = 0,
  borderColor,
}: CounterProps) {
  // Undefined, as `tabCounter` returns for 0, and an empty text leave neither bubble nor margin.
  if (!counter) return null;
  return (
    <Column
      alignChildren="center"
      contentPosition="center"
      height={size}
      minWidth={size}
      paddingX={counter === '99+' ? 'smaller' : 0}
      marginLeft={marginLeft}
      backgroundColor={backgroundColor}
      borderRadius={borderRadius}
      borderWidth={borderWidth}
      borderColor={borderColor}
    >
      <Text
        color={color}
        fontSize="tinycopy"
        fontVariation="bold"
        lineHeight={lineHeight}
        accessibilityLabel={QVLocalisedString('generosity.promotionsHub.rewardsBanner.accessibility.rewardsCount', {
          count: counter,
        })}
      >
        {counter}
      </Text>
    </Column>
  );
}
