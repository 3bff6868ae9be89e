import { createContext, type Dispatch, type SetStateAction } from 'react';
import type { Layer } from '../../layers/openLayers';

interface SheetHost {
  /** Counts the sheets whose backdrop covers the host's content. */
  setCovers: Dispatch<SetStateAction<number>>;
  /** That the host is drawn in. */
  screen?: Layer['screen'];
}

export const SheetHostContext = createContext<SheetHost>({ setCovers: () => undefined });
