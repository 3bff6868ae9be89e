import { textScale } from '#/config/theme/textScale';

const FONT_SIZE = 14;
/** On the screen: where there is no room, whole words matter more than the customer's text size. */
const LEAST_FONT_SIZE = 9;
const STEP = 0.5;

/** How wide a letter of a plain typeface is, as a part of the font size. */
function widthOfLetter(letter: string) {
  if (/[ijltfrI.,'’|-]/.test(letter)) return 0.32;
  if (/[mwMW]/.test(letter)) return 0.86;
  return /[A-Z]/.test(letter) ? 0.7 : 0.57;
}
const SPACE_WIDTH = 0.28;
const widthOf = (word: string) => [...word].reduce((width, letter) => width + widthOfLetter(letter), 0);

/** Whether a text keeps its words whole and all of them in sight. `width` is a multiple of the font size. */
function fits(text: string, width: number, lines: number) {
  let line = 1;
  let used = 0;
  for (const word of text.split(' ')) {
    const needed = widthOf(word);
    if (needed > width) return false;
    const isFirst = used === 0;
    if (!isFirst && used + SPACE_WIDTH + needed > width) {
      line += 1;
      used = needed;
    } else {
      used += needed + (isFirst ? 0 : SPACE_WIDTH);
    }
  }
  return line <= lines;
}

/**
 * Names that don't fit beside their odds get a smaller type, all of them the same; nothing while the usual one will do.
 * `room` is how wide the names may be, in points.
 */
export function fittingNameSize(
  names: readonly string[],
  room: number,
  lines = 2,
  usualSize = FONT_SIZE,
): number | undefined {
  const hasRoom = (size: number) => names.every((name) => fits(name, room / (size * textScale), lines));
  if (hasRoom(usualSize)) return undefined;
  let size = usualSize - STEP;
  while (size * textScale > LEAST_FONT_SIZE && !hasRoom(size)) size -= STEP;
  return size;
}

/** A smaller type is hard to read: before it comes to that, names take a third line. */
const LEAST_IN_TWO_LINES = 11;
const MOST_IN_THREE_LINES = 10.5;

/** The type for names that stand beside prices, each as high as its button; nothing while the usual one will do. */
export function fittingSizeBesidePrices(names: readonly string[], room: number, usualSize?: number) {
  const size = fittingNameSize(names, room, 2, usualSize);
  if (size === undefined || size >= LEAST_IN_TWO_LINES) return size;
  return fittingNameSize(names, room, 3, MOST_IN_THREE_LINES) ?? MOST_IN_THREE_LINES;
}

export const linesBesidePrices = (size = FONT_SIZE) => (size < LEAST_IN_TWO_LINES ? 3 : 2);
