import type { EventPagePill } from '#/services/documents/live/eventPage';
import { PillsOptions } from '../model/eventPageOptions';

interface PillChoice {
  /** Most wanted first. */
  wanted: readonly (string | undefined)[];
  /** As the service offers them. */
  pills: readonly EventPagePill[] | undefined;
  isInPlay: boolean;
}

/** The pill whose content shows. What is told about a live game only gives way to the odds before and after it. */
export function choosePill({ wanted, pills, isInPlay }: PillChoice): string {
  const isShown = (wantedId: string | undefined) =>
    isInPlay || pills?.some(({ id, showPreLive }) => id === wantedId && showPreLive);
  return wanted.find((id) => id && isShown(id)) ?? PillsOptions.ODDS;
}
