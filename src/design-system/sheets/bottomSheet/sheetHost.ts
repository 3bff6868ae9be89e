import { createContext, type Dispatch, type SetStateAction } from 'react';

interface SheetHost {
  /** Counts the sheets whose backdrop covers the host's content. */
  setCovers: Dispatch<SetStateAction<number>>;
  /** That the host is drawn in. Without one it lies over all screens. */
  screen?: { isFocused(): boolean };
}

export const SheetHostContext = createContext<SheetHost>({ setCovers: () => undefined });
