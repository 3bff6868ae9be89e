import { isWeb } from '#/config/platform/platformChecks';
import type { UserGeolocation } from '#/services/customer/customerMethods';
import type { VideoStreamDetails } from '#/services/documents/live/scores';

/** One supplier serves web pages, another the app. */
const CHANNEL = isWeb ? 1 : 2;

/** A part of a country is judged by its own code: a league may be blocked in one state only. */
export const isBlockedCountry = (
  blockedCountries: readonly string[] = [],
  { subDivisionCode, countryCode }: UserGeolocation,
) => blockedCountries.includes(subDivisionCode || countryCode || '');

/** Whether a customer may watch an event where they are. One that isn't listed may be watched by all. */
export function isEligibleForStreaming(
  eventId: number,
  user: UserGeolocation,
  streams: readonly VideoStreamDetails[],
): boolean {
  const ofEvent = streams.filter((stream) => stream.eventId === eventId);
  if (ofEvent.length === 0) return true;
  const stream = ofEvent.find(({ channelTypeId }) => channelTypeId === CHANNEL);
  if (!stream || isBlockedCountry(stream.blockedCountries, user)) return false;
  return stream.allowedDmaIds?.some((area) => String(area) === String(user.dmaId)) ?? true;
}
