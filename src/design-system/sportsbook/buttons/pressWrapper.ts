import { useState } from 'react';
import type { DimensionValue, PressableProps } from 'react-native';
import type { Space } from '../styles/styleProps';

export interface ButtonMargins {
  /** Each margin is `siblingSpace` unless it is given: pass 0 to drop it. */
  marginLeft?: Space;
  marginRight?: Space;
  marginTop?: Space;
  marginBottom?: Space;
}

interface ContainerInput extends ButtonMargins {
  height?: DimensionValue;
  hitSlop?: PressableProps['hitSlop'];
}

const LEAST_TOUCH_HEIGHT = 44;

/** A lower button takes touches from above and below it. */
function slopOf(height: DimensionValue | undefined) {
  if (typeof height !== 'number' || height >= LEAST_TOUCH_HEIGHT) return undefined;
  const missing = (LEAST_TOUCH_HEIGHT - height) / 2;
  return { top: missing, bottom: missing };
}

/** The container that every press wrapper draws around its button. */
export function buttonContainer({
  marginLeft = 'siblingSpace',
  marginRight = 'siblingSpace',
  marginTop = 'siblingSpace',
  marginBottom = 'siblingSpace',
  height,
  hitSlop = slopOf(height),
}: ContainerInput) {
  return {
    direction: 'row',
    contentDistribution: 'space-around',
    borderRadius: 'default',
    marginLeft,
    marginRight,
    marginTop,
    marginBottom,
    ...(hitSlop && { hitSlop }),
  } as const;
}

/** A disabled link may be a plain row; screen readers still hear what it is. */
export const disabledLink = {
  accessible: true,
  accessibilityRole: 'link',
  accessibilityState: { disabled: true },
} as const;

interface PressEnds {
  onInteractionIn?: () => void;
  onInteractionOut?: () => void;
}

/** The pressed flag of a wrapper, with the handlers that keep it. */
export function usePressedFlag({ onInteractionIn, onInteractionOut }: PressEnds = {}) {
  const [pressed, setPressed] = useState(false);
  return {
    pressed,
    pressEnds: {
      onInteractionIn: () => {
        setPressed(true);
        onInteractionIn?.();
      },
      onInteractionOut: () => {
        setPressed(false);
        onInteractionOut?.();
      },
    },
  };
}
