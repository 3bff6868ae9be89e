import { useEffect, useState } from 'react';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import { useHostScreenIsActive } from '#/services/http/hooks/useHostScreenIsActive';

/**
 * Runs once the customer has the subject before them. Pages are also drawn behind others, and reports carry the name of the
 * screen in front.
 */
export function useWhenSeen<Subject extends boolean | string>(subject: Subject | undefined, run: () => void) {
  const isInFront = useHostScreenIsActive();
  const [seen, setSeen] = useState<Subject>();
  // Not while drawing: the first time, the router hears of a screen only once that is drawn.
  useEffect(() => {
    if (isInFront || subject === undefined) setSeen(subject);
  }, [isInFront, subject]);
  useWhenOpened(seen, run);
}
