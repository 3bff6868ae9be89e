import { createContext } from 'react';

/** How far above the window's lower edge a screen's body ends, in points: what has its place there counts from it. */
export const BodyInset = createContext(0);
