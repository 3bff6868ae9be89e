/*
 * Builds the spoken description of a race card from its place in the list, the race, its stream
 * and its time.
 */
import type { LiveRace } from '../../model/inPlaySlice';
import { ONE_HOUR_IN_MINUTES, omitTrackCountry, renderLocalRaceStartTime } from '../../races/racingTime';

type Race = Pick<LiveRace, 'trackName' | 'raceNumber' | 'country' | 'flag' | 'mtp' | 'postTime' | 'hasVideo'>;

/** A race in words, for who can't see its card. */
export function createRacingCardLabel(race: Race, position: number, total: number): string {
  const { trackName, raceNumber, country, flag, mtp, postTime, hasVideo } = race;
  const place = [`Link ${position} of ${total}:`, omitTrackCountry(trackName), `Race ${raceNumber}`];
  const stream = QVLocalisedString(`liveRacing.accessibility.stream.${hasVideo ? 'available' : 'unavailable'}`);
  // Minutes left are used up to and including the hour: an mtp of 1 gives '1 MINUTE', and 0 gives
  // '0 MINUTES'.
  const time =
    mtp > ONE_HOUR_IN_MINUTES
      ? QVLocalisedString('liveRacing.accessibility.raceTime.time', { mins: renderLocalRaceStartTime(postTime) })
      : QVLocalisedString('liveRacing.accessibility.raceTime.minutesLeft', {
          minutesLeft: `${mtp} ${mtp === 1 ? 'MINUTE' : 'MINUTES'}`,
        });
  // The flag's own text is preferred, and the country's code steps in when there is no flag or it
  // has no alt.
  return `${[...place, flag?.alt ?? country].join(', ')}${stream}${time}`;
}
