import type { EventPagePill } from '#/services/documents/live/eventPage';
import { PillsOptions } from '../model/eventPageOptions';

interface PillChoice {
  /** Most wanted first. */
  wanted: readonly (string | undefined)[];
  /** As the service offers them. */
  pills: readonly EventPagePill[] | undefined;
  hasBegun: boolean;
}

/** The pill whose content shows. Before a game begins, what is told about its course gives way to the odds. */
export function choosePill({ wanted, pills, hasBegun }: PillChoice): string {
  const isShown = (wantedId: string | undefined) =>
    hasBegun || pills?.some(({ id, showPreLive }) => id === wantedId && showPreLive);
  return wanted.find((id) => id && isShown(id)) ?? PillsOptions.ODDS;
}
