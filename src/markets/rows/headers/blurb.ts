import { textScale } from '#/config/theme/textScale';

const MOST_LETTERS = 80;
/** In points. */
const LETTER_WIDTH = 5.8;
const BESIDE_TEXT = 72;
const LETTERS_OF_READ_MORE = 13;
/** The first line ends where its last whole word does. */
const LOST_AT_LINE_END = 8;

/** How many letters leave room for the way to the others, in two lines of the screen. */
export function getBlurbLimit(screenWidth: number): number {
  const room = Math.floor((2 * (screenWidth - BESIDE_TEXT)) / (LETTER_WIDTH * textScale));
  return Math.min(MOST_LETTERS, room - LOST_AT_LINE_END - LETTERS_OF_READ_MORE);
}

interface BlurbCut {
  hasMoreBlurbs: boolean;
  characterLimit: number;
  text: string | undefined;
}

const getBlurbIsLong = ({ characterLimit, text }: BlurbCut) => (text?.length ?? 0) > characterLimit;

export const getShouldShowMore = (cut: BlurbCut) => getBlurbIsLong(cut) || cut.hasMoreBlurbs;

/** The first text of a market, cut where it is too long. The dots also say that there are other texts. */
export function getFormattedBlurb(cut: BlurbCut): string | undefined {
  const { text, characterLimit } = cut;
  if (!text || !getShouldShowMore(cut)) return text;
  return `${getBlurbIsLong(cut) ? text.slice(0, characterLimit) : text}...`;
}
