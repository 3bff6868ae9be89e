/*
 * Draws a button's ground and what stands on it from props alone, with no state or touch handling
 * of its own. The type and the disabled and pressed flags go to `buttonLookOf`, whose colours
 * apply where no override wins. One set of layout props is then spread on a gradient or a plain
 * row, around either the caller's `children` or the label with its icon and live count. A press
 * wrapper such as `Button` keeps the pressed flag and passes it down.
 */
import type { ReactNode } from 'react';
import type { DimensionValue } from 'react-native';
import type { SportsbookTheme } from '#/config/theme/sportsbook/sportsbookTheme';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/iconSets';
import { Column } from '../layout/Column';
import { LinearGradient } from '../layout/LinearGradient';
import { Row } from '../layout/Row';
import type { BackgroundColor, BorderColor, Space, TextColor, TextStyleProps } from '../styles/styleProps';
import { Text } from '../text/Text';
import { buttonLookOf, type ButtonType } from './buttonLooks';
import { Counter } from './Counter';

type GradientName = keyof SportsbookTheme['gradients'];

export interface BaseButtonProps {
  type?: ButtonType;
  text?: string;
  /** Drawn in place of label and icon. */
  children?: ReactNode;
  /** A smaller line under the label. */
  subText?: string;
  subTextFontSize?: TextStyleProps['fontSize'];
  icon?: IconName;
  iconSize?: number;
  iconPaddingBottom?: Space;
  isPopularIcon?: boolean;
  fontSize?: TextStyleProps['fontSize'];
  fontVariation?: TextStyleProps['fontVariation'];
  numberOfLinesText?: number;
  textColorOverride?: TextColor;
  borderColorOverride?: BorderColor;
  /** A gradient of the theme or a background colour. */
  backgroundGradientOverride?: BackgroundColor | GradientName;
  /** The ground while it is pressed. */
  underlayColor?: BackgroundColor;
  /** How many events are live, beside the label. */
  liveScoreCounter?: string;
  disabled?: boolean;
  /** Only the press wrappers set it. */
  pressed?: boolean;
  fill?: boolean;
  width?: DimensionValue;
  height?: DimensionValue;
  minWidth?: DimensionValue;
  minHeight?: DimensionValue;
  paddingX?: Space;
  paddingY?: Space;
  title?: string;
  testID?: string;
}

const ICON_SIZE = 17;

/** The drawn button: it looks pressed or disabled, but reacts to nothing. Each press wrapper puts it to a use. */
export function BaseButton({
  type = 'primary',
  disabled,
  pressed,
  textColorOverride,
  borderColorOverride,
  backgroundGradientOverride,
  underlayColor,
  children,
  fill,
  width,
  height,
  minWidth,
  minHeight,
  paddingX = 'base',
  paddingY = 'smaller',
  testID,
  ...label
}: BaseButtonProps) {
  const { gradients } = useStyleTheme();
  // Disabled wins: a button that is disabled in the middle of a press drops its pressed colours at
  // once.
  const isPressed = pressed && !disabled;
  const look = buttonLookOf(type, { disabled, pressed: isPressed });
  // Both grounds get the same size and border props, so a press that swaps the gradient for a
  // plain row keeps them. With a width of "50%" the touch area takes half the parent and this
  // fills it; 50% again would leave a quarter. Without `height` the least height is 44, while a
  // given height of 28 stands with no minimum.
  const ground = {
    fill,
    // A share of the parent is what the touch area has taken already.
    width: typeof width === 'string' ? '100%' : width,
    height,
    minWidth,
    minHeight: minHeight ?? (height === undefined ? 44 : undefined),
    paddingX,
    paddingY,
    testID,
    alignChildren: 'center',
    contentPosition: 'center',
    borderWidth: 1,
    borderRadius: 'default',
    borderColor: (!disabled && borderColorOverride) || look.border,
  } as const;
  // While disabled, the override gives way to the look's label colour. Null or undefined
  // `children` bring the label; `false` does not.
  const content = children ?? <ButtonLabel {...label} color={(!disabled && textColorOverride) || look.label} />;

  // Only the theme's own keys count as gradients; another string is taken for a colour.
  const isGradient = (name: typeof backgroundGradientOverride): name is GradientName =>
    typeof name === 'string' && Object.hasOwn(gradients, name);
  if (!disabled && !isPressed && isGradient(backgroundGradientOverride)) {
    return (
      <LinearGradient {...ground} direction="row" colors={backgroundGradientOverride}>
        {content}
      </LinearGradient>
    );
  }
  // A gradient's name is no background colour, so it must not reach the row when the button is
  // pressed or disabled.
  const color = isGradient(backgroundGradientOverride) ? undefined : backgroundGradientOverride;
  // For a pressed `primary` without `underlayColor` this is undefined, and `look.background` is
  // already `primaryPressed`.
  const background = isPressed ? underlayColor : !disabled && color;
  return (
    <Row {...ground} backgroundColor={background || look.background}>
      {content}
    </Row>
  );
}

interface ButtonLabelProps extends BaseButtonProps {
  color: TextColor;
}

/**
 * The parts have no box of their own: the ground lays them out side by side. An empty text draws
 * no line, and an icon without text gets no right margin.
 */
function ButtonLabel({
  text,
  subText,
  subTextFontSize = 'smallcopy',
  icon,
  iconSize = ICON_SIZE,
  iconPaddingBottom = 0,
  isPopularIcon,
  fontSize = 'default',
  fontVariation = 'bold',
  numberOfLinesText = 1,
  liveScoreCounter,
  color,
}: ButtonLabelProps) {
  return (
    <>
      {icon && (
        <Row paddingBottom={iconPaddingBottom} marginRight={text ? 'siblingSpace' : 0}>
          <Icon name={icon} size={iconSize} isPopularIcon={isPopularIcon} fill={color} />
        </Row>
      )}
      <Column shrink alignChildren="center">
        {text && (
          <Text
            color={color}
            fontSize={fontSize}
            fontVariation={fontVariation}
            numberOfLines={numberOfLinesText}
            textAlign="center"
          >
            {text}
          </Text>
        )}
        {subText && (
          <Text color={color} fontSize={subTextFontSize} numberOfLines={1}>
            {subText}
          </Text>
        )}
      </Column>
      {liveScoreCounter && <Counter counter={liveScoreCounter} />}
    </>
  );
}
