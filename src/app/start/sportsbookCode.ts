import { useEffect, useState } from 'react';
import { renewSite } from '#/navigation/frame/renewSite';
import { askUntilAnswered } from '#/services/http/askUntilAnswered';
import type * as sportsbookCode from '../sportsbook';

type SportsbookCode = typeof sportsbookCode;

/** Without this code a new start takes nothing away. The customer has read by then that the site can't be reached. */
const PAUSE_BETWEEN_STARTS_IN_MS = 30_000;

let code: Promise<SportsbookCode | undefined> | undefined;

/** The sportsbook itself, which is most of the app's code: it is read while the start looks for the region. */
export const loadSportsbook = () =>
  (code ??= askUntilAnswered(
    () => import('../sportsbook').catch((error: unknown) => renewSite(error, PAUSE_BETWEEN_STARTS_IN_MS)),
    () => true,
  ));

/** The same to draw from, as soon as it is there. */
export function useSportsbook() {
  const [sportsbook, setSportsbook] = useState<SportsbookCode>();
  useEffect(() => void loadSportsbook().then(setSportsbook), []);
  return sportsbook;
}
