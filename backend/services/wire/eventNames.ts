import type { SportEvent } from '../../world/worldTypes.ts';

/** "OTT @ FOX" and "Otters @ Foxes", in the order of the event's own name. */
export function nameShortly({ name, home, away }: Pick<SportEvent, 'name' | 'home' | 'away'>) {
  const [first, sign, second] = name.includes(' @ ') ? [away, '@', home] : [home, 'v', away];
  return {
    abbreviatedEventNameShort: `${first.abbreviation} ${sign} ${second.abbreviation}`,
    abbreviatedEventNameLong: `${first.shortName} ${sign} ${second.shortName}`,
  };
}
