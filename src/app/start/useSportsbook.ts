import { useEffect, useState } from 'react';
import { askUntilAnswered } from '#/services/http/askUntilAnswered';
import type * as sportsbookCode from '../sportsbook';

export type Sportsbook = typeof sportsbookCode;

/** The code of the sportsbook itself, which is most of the app's: it is read while the start looks for the region. */
export function useSportsbook(): Sportsbook | undefined {
  const [sportsbook, setSportsbook] = useState<Sportsbook>();
  useEffect(() => {
    let isNeeded = true;
    const load = askUntilAnswered(
      () => import('../sportsbook'),
      () => isNeeded,
    );
    void load.then((loaded) => {
      if (isNeeded) setSportsbook(loaded);
    });
    return () => {
      isNeeded = false;
    };
  }, []);
  return sportsbook;
}
