import { Dimensions } from 'react-native';
import { textScale } from '#/config/theme/textScale';

const FONT_SIZE = 14;
const LEAST_FONT_SIZE = 9;
/** How wide a letter is, as a part of the font size. */
const LETTER_WIDTH = 0.6;
/** Three columns of odds, the score and the margins. */
const BESIDE_NAME = 262;

/** On a narrow phone a smaller type, so that the longest word of a name keeps to one line; otherwise the usual one. */
export function fittingNameSize(name = ''): number | undefined {
  const { width, height } = Dimensions.get('window');
  const room = Math.min(width, height) - BESIDE_NAME;
  const longestWord = Math.max(...name.split(' ').map((word) => word.length));
  const fitting = room / (longestWord * LETTER_WIDTH);
  return fitting < FONT_SIZE * textScale ? Math.max(fitting, LEAST_FONT_SIZE) / textScale : undefined;
}
