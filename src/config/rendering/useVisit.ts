import { useEffect, useState } from 'react';

/** Which visit of a kept view this is, counted from 0: each one may begin with a look at what has changed meanwhile. */
export function useVisit(): number {
  const [visit, setVisit] = useState(0);
  useEffect(() => () => setVisit((count) => count + 1), []);
  return visit;
}
