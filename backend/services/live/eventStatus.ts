/*
 * Tells the state of an event: its phase in the client's words, its league code, and what there is
 * to see of it.
 */
import type { LiveEventStatusDocument } from '#/services/documents/live/scores';
import type { SportEvent } from '../../world/worldTypes.ts';
import { availabilityOf, leagueCodeOf } from './leagues.ts';

const statuses = { upcoming: 'notstarted', live: 'inprogress', finished: 'finished' } as const;

export const statusOf = ({ phase }: SportEvent) => statuses[phase];

export function createEventStatus(event: SportEvent): LiveEventStatusDocument {
  return { status: statusOf(event), comp: leagueCodeOf(event), ...availabilityOf(event) };
}
