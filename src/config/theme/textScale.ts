import { PixelRatio, type TextStyle } from 'react-native';

/** Beyond this, the odds of three columns no longer stand side by side on a narrow phone. */
const MAX_TEXT_SCALE = 1.3;

/**
 * How much larger than drawn the customer wants their texts, as set on the phone. As it is when the app starts, like all
 * measures of the themes: heights of rows are reckoned with it. The shell starts the app anew when it changes.
 */
export const textScale = Math.min(PixelRatio.getFontScale(), MAX_TEXT_SCALE);

/**
 * A text's style in the customer's size, or as near to it as its place allows. The platform must not scale such a text
 * again.
 */
export function scaleText<Style extends TextStyle>(style: Style, maxScale?: number | null): Style {
  const scale = Math.min(textScale, maxScale ?? MAX_TEXT_SCALE);
  if (scale === 1) return style;
  const { fontSize, lineHeight } = style;
  return {
    ...style,
    ...(fontSize !== undefined && { fontSize: fontSize * scale }),
    ...(lineHeight !== undefined && { lineHeight: lineHeight * scale }),
  };
}

/** The size to name for a text that the platform scales by itself: it grows no further than all others. */
export const sizeToBeScaled = (fontSize: number) => Math.round((fontSize * textScale) / PixelRatio.getFontScale());

/** The size of something that holds a text: it grows with it, but never below what a thumb needs. */
export const roomForText = (size: number) => Math.round(size * Math.max(textScale, 1));
