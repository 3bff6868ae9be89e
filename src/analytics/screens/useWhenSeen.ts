import { useState } from 'react';
import { usePainted } from '#/config/rendering/usePainted';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import { useHostScreenIsActive } from '#/services/http/hooks/useHostScreenIsActive';

/**
 * Runs once the customer has the subject before them. Pages are also drawn behind others, and reports carry the name of the
 * screen in front.
 */
export function useWhenSeen<Subject extends boolean | string>(subject: Subject | undefined, run: () => void) {
  // The router hears of a new screen only once that is drawn.
  const isInFront = usePainted(useHostScreenIsActive(), false);
  const [seen, setSeen] = useState<Subject>();
  if (seen !== subject && (isInFront || subject === undefined)) setSeen(subject);
  useWhenOpened(seen, run);
}
