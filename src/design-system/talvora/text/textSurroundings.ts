import { createContext } from 'react';
import type { TextStyle } from 'react-native';

/** What a text takes from the boxes around it, as texts of a web page do. */
export interface TextSurroundings {
  color?: TextStyle['color'];
  textAlign?: TextStyle['textAlign'];
  /** Inside another text: it continues the line in the outer run's style. */
  isInsideText?: boolean;
  /** Of that other text. */
  textTransform?: TextStyle['textTransform'];
}

export const TextSurroundingsContext = createContext<TextSurroundings>({});

const insideText: TextSurroundings = { isInsideText: true };
const insideCapitals: TextSurroundings = { isInsideText: true, textTransform: 'uppercase' };

/** For the texts inside one of this style. */
export const surroundingsInside = ({ textTransform }: TextStyle) =>
  textTransform === 'uppercase' ? insideCapitals : insideText;
