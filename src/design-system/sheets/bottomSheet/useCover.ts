/*
 * Adds one to the count of the nearest CoverContext while isCovering holds, and takes it back when
 * that ends or the component unmounts.
 */
import { createContext, type Dispatch, type SetStateAction, useContext, useEffect } from 'react';

/** Counts the sheets whose backdrop covers the host's content. */
export const CoverContext = createContext<Dispatch<SetStateAction<number>>>(() => undefined);

export function useCover(isCovering: boolean) {
  const setCovers = useContext(CoverContext);
  useEffect(() => {
    if (!isCovering) return;
    setCovers((count) => count + 1);
    return () => setCovers((count) => count - 1);
  }, [isCovering, setCovers]);
}
