/*
 * Filters the pills of an event by what there is to show and by who is looking, then puts the odds
 * back among them if something else is left. The incoming array isn't changed.
 */
import type { EventPageDocument, EventPagePill } from '#/services/documents/live/eventPage';
import type { LiveEventStatusDocument } from '#/services/documents/live/scores';
import { PillsOptions } from '../model/eventPageOptions';

interface PillRequest {
  /** As the service offers them. */
  pills: readonly EventPagePill[] | undefined;
  data: EventPageDocument | undefined;
  hasBegun: boolean;
  isUserLoggedIn: boolean;
  eventStatus: Partial<LiveEventStatusDocument> | undefined;
}

/** The pills that an event's page shows: with the odds alone there is nothing to choose between. */
export function pillEnhancer({ pills = [], data, hasBegun, isUserLoggedIn, eventStatus }: PillRequest) {
  // An id that isn't listed here gives undefined, so its pill is dropped. For those listed, either
  // source is enough: the page's document or the live status.
  const available: Readonly<Record<string, boolean | undefined>> = {
    [PillsOptions.BOX_SCORE]: data?.content.boxScore?.isAvailable || eventStatus?.isBoxScoreAvailable,
    [PillsOptions.PLAY_BY_PLAY]: data?.content.playByPlay?.isAvailable || eventStatus?.isPbpAvailable,
  };
  // The odds are kept out of this count, since on their own they mustn't make the row appear.
  const shown = pills.filter(
    ({ id, showLoggedOut, showPreLive }) =>
      id !== PillsOptions.ODDS && available[id] && (isUserLoggedIn || showLoggedOut) && (hasBegun || showPreLive),
  );
  const odds = pills.find(({ id }) => id === PillsOptions.ODDS);
  return shown.length > 0 && odds ? shown.toSpliced(pills.indexOf(odds), 0, odds) : shown;
}
