import { textScale } from '#/config/theme/textScale';
import type { ButtonWidth } from './oddsButtonSchema';

const FRAME = 6;
const LEAST_FONT_SIZE = 9;

/** How wide a letter is, as a part of the font size. */
export const LetterWidth = { BOLD: 0.64, CONDENSED: 0.48 } as const;

/**
 * A smaller type for a text that is too long for the button, or nothing. Reckoned rather than measured: a price that
 * moves must not wait for a second layout.
 */
export function fittingText(text: string, fontSize: number, letterWidth: number, buttonWidth: ButtonWidth) {
  if (buttonWidth === 'full') return undefined;
  const fitting = Math.floor((buttonWidth - FRAME) / (text.length * letterWidth));
  return fitting < fontSize * textScale ? { fontSize: Math.max(fitting, LEAST_FONT_SIZE) } : undefined;
}
