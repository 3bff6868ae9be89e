import { rulesOf } from '../../world/sports/sports.ts';
import type { SportEvent } from '../../world/worldTypes.ts';

/** "OTT @ FOX" and "Otters @ Foxes", in the order of the event's own name. */
export function nameShortly({ eventTypeId, home, away }: SportEvent) {
  const [first, sign, second] = rulesOf(eventTypeId).isAwayFirst ? [away, '@', home] : [home, 'v', away];
  return {
    abbreviatedEventNameShort: `${first.abbreviation} ${sign} ${second.abbreviation}`,
    abbreviatedEventNameLong: `${first.shortName} ${sign} ${second.shortName}`,
  };
}
