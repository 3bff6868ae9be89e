import { dequal } from 'dequal';
import { useEffect, useEffectEvent } from 'react';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';

/** Keeps a casino view up to date: tells it what is selected, at first and whenever the content has changed. */
export function useTellWhenChanged<Content>(select: (state: RootState) => Content, tell: (content: Content) => void) {
  const content = useStateSelector(select, dequal);
  const tellView = useEffectEvent(tell);
  useEffect(() => void tellView(content), [content]);
}
