import type { ReactNode } from 'react';
import type { TextStyle } from 'react-native';

/** A browser makes them in the page's language, and leaves the text as it is for those who listen to it. */
export const withOwnCapitals = (style: TextStyle, children: ReactNode) => ({ style, children });
