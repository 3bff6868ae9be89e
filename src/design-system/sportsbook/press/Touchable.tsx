import type { ReactNode, Ref } from 'react';
import { Pressable, type PressableProps, type View, type ViewStyle } from 'react-native';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { isLeftToBrowser } from '../../accessibility/isLeftToBrowser';
import { isSwitch } from '../../accessibility/isSwitch';
import { PressSlop } from '../../accessibility/PressSlop';
import { isSecondPress, noteTaker } from '../../layers/doublePress';
import { boxProps } from '../styles/boxProps';
import { colorOf } from '../styles/colorOf';
import type { SemanticProps } from '../styles/semantics';
import type { BackgroundColor, BoxStyleProps } from '../styles/styleProps';

type PressEvents = Pick<
  PressableProps,
  'onLayout' | 'onLongPress' | 'onFocus' | 'onBlur' | 'hitSlop' | 'nativeID' | 'tabIndex'
>;

export interface TouchableProps extends BoxStyleProps, SemanticProps, PressEvents {
  /** A completed press. */
  onInteraction?: () => void;
  onInteractionIn?: () => void;
  onInteractionOut?: () => void;
  /**
   * For what moves in or changes by itself: the second press of a double one was for what lay here before. In a browser the
   * keyboard's focus doesn't come back to it, either.
   */
  ignoresSecondPress?: boolean;
  disabled?: boolean;
  /** "opacity": the content dims while it is pressed. */
  effect?: 'opacity' | 'none';
  /** Shown behind the content while it is pressed. */
  underlayColor?: BackgroundColor;
  /** A pointer over a web page. */
  onMouseOver?: () => void;
  onMouseOut?: () => void;
  /** On a web page it is drawn as an anchor, which crawlers read and browsers open in a new tab. */
  anchor?: { href: string; rel?: string; target?: string };
  children?: ReactNode;
  style?: ViewStyle;
  forwardRef?: Ref<View>;
  ref?: Ref<View>;
}

const PRESSED_OPACITY = 0.7;

/** Callers pass functions of their own, whose first argument is no event. */
const withoutEvent = (handler: (() => void) | undefined) => handler && (() => handler());

/** A container that reacts to presses. */
export function Touchable({
  onInteraction,
  onInteractionIn,
  onInteractionOut,
  onMouseOver,
  onMouseOut,
  ignoresSecondPress,
  disabled,
  effect,
  underlayColor,
  anchor,
  children,
  ref,
  forwardRef = ref,
  ...props
}: TouchableProps) {
  const theme = useStyleTheme();
  const { style, rest } = boxProps(theme, props);
  const pressedStyle: ViewStyle = {
    ...(effect === 'opacity' && { opacity: PRESSED_OPACITY }),
    ...(underlayColor !== undefined && { backgroundColor: colorOf(theme.backgroundColors, underlayColor) }),
  };
  return (
    <Pressable
      {...rest}
      {...(ignoresSecondPress && { dataSet: { ignoresSecondPress } })}
      {...(anchor && !disabled && { href: anchor.href, hrefAttrs: { rel: anchor.rel, target: anchor.target } })}
      ref={forwardRef}
      disabled={disabled}
      onPress={(event) => {
        noteTaker(event);
        if (anchor && isLeftToBrowser(event)) return;
        if ((ignoresSecondPress || isSwitch(props)) && isSecondPress()) return;
        onInteraction?.();
      }}
      onPressIn={withoutEvent(onInteractionIn)}
      onPressOut={withoutEvent(onInteractionOut)}
      onHoverIn={withoutEvent(onMouseOver)}
      onHoverOut={withoutEvent(onMouseOut)}
      style={({ pressed }) => [style, pressed && pressedStyle]}
    >
      {props.hitSlop ? <PressSlop hitSlop={props.hitSlop} /> : null}
      {children}
    </Pressable>
  );
}
