/*
 * Turns an event's details into the props of the small event chip and renders it. The hook also
 * serves callers that pass the props on to another component, as the key insight does.
 */
import { MiniEventInfo, type MiniEventInfoProps } from '#/content-components/chips/MiniEventInfo';
import { format12HourDateTime } from '#/config/dates/dateFormats';
import type { EventDetails } from './playerRecords';
import { usePlayerPropsModalContext } from './PlayerPropsModalContext';

export function useMiniEventInfoProps(eventDetails: EventDetails | undefined): MiniEventInfoProps | undefined {
  // Read before the early return, since hooks must run in the same order on every render. Outside
  // a provider the context is empty and the event counts as not live.
  const { isLive = false } = usePlayerPropsModalContext();
  if (!eventDetails) return undefined;
  const { matchupDelimiter, opposingTeam, eventDate } = eventDetails;
  return {
    delimiter: matchupDelimiter,
    teamAbbreviation: opposingTeam?.abbrName ?? '',
    iconUrl: opposingTeam?.logoSvg || opposingTeam?.logo || '',
    dateTime: eventDate ? format12HourDateTime(eventDate) : '',
    isLive,
  };
}

/** Against whom the player's team plays, and when. */
export function MiniEventInfoWrapper({ eventDetails }: { eventDetails: EventDetails | undefined }) {
  const info = useMiniEventInfoProps(eventDetails);
  return info && <MiniEventInfo {...info} />;
}
